import type { AdministeredCause } from '../../api/account';
import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

/** Whether the list of causes that a member administers names any. */
export const isCauseAdmin = (causes: AdministeredCause[] | null | undefined) =>
  Array.isArray(causes) && causes.length > 0;

/** The administered cause on view. */
export type AdminCausesState = { activeCause: AdministeredCause | null };

export const adminCauses = sliceReducer<AdminCausesState>(
  { activeCause: null },
  {
    [ACTIONS.SetCurrentAdministeredCause]: replaceField<AdminCausesState>()('activeCause'),
    [ACTIONS.ResetAdministeredCause]: assignFields<AdminCausesState>()({ activeCause: null }),
  },
);
