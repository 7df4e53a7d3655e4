import type { useReferralDetails } from '../invitation/useReferralDetails';
import type { CauseDetailsRecord } from './causeDetailsRecord';

/** Whether the cause's web site and charity number may be shown. */
export type CauseFacts = { showCauseUrl: boolean; showCauseCharity: boolean };

export type CausePageProps = {
  /** Missing while they load. */
  causeDetails?: CauseDetailsRecord;
  /** With which the member invites others. */
  invitation: ReturnType<typeof useReferralDetails>;
  facts: CauseFacts;
};
