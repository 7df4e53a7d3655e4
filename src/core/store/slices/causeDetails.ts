/*
 * Tracks the loading of one cause through a started, a completed and a failed action, and keeps
 * the result beside the flags. A failure changes only the flags, so a cause loaded earlier stays
 * in place with dataAvailable still true.
 */
import type { Charity } from '../../api/causes';
import { ACTIONS } from '../actions';
import { assignFields, sliceReducer } from '../slice';

/** The public details of a cause. */
export type CauseInfo = {
  hash: string;
  logo: string;
  name: string;
  /** May hold HTML. */
  info: string;
  /** In pounds. */
  amountRaised: number;
  supporters: number;
  location?: string;
  website?: string | null;
  charity?: Charity | null;
};

export type CauseDetailsState = {
  isError: boolean;
  isLoading: boolean;
  dataAvailable: boolean;
  /** Empty until loaded. */
  cause: Partial<CauseInfo>;
};

const assign = assignFields<CauseDetailsState>();

export const causeDetails = sliceReducer<CauseDetailsState>(
  { isError: false, isLoading: false, dataAvailable: false, cause: {} },
  {
    [ACTIONS.GetCauseInfoStarted]: assign({ isLoading: true }),
    // Ignores the old state and builds all four fields anew, so neither an earlier error nor a
    // field of the previous cause survives.
    [ACTIONS.GetCauseInfoCompleted]: (_, { data }: { data: CauseInfo }) => ({
      isError: false,
      isLoading: false,
      dataAvailable: true,
      cause: data,
    }),
    [ACTIONS.GetCauseInfoFailed]: assign({ isError: true, isLoading: false }),
  },
);
