import type { CauseDetailsRecord } from './causeDetailsRecord';

/** Whether the cause's web site and charity number may be shown. */
export type CauseFacts = { showCauseUrl: boolean; showCauseCharity: boolean };

export type CausePageProps = {
  /** Both are missing while they load. */
  causeDetails?: CauseDetailsRecord;
  inviteText?: string;
  facts: CauseFacts;
};
