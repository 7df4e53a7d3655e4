import type { AdministeredCause } from '../../types';
import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

/** The administered cause on view. */
export type AdminCausesState = { activeCause: AdministeredCause | null };

export const adminCauses = sliceReducer<AdminCausesState>(
  { activeCause: null },
  {
    [ACTIONS.SetCurrentAdministeredCause]: replaceField<AdminCausesState>()('activeCause'),
    [ACTIONS.ResetAdministeredCause]: assignFields<AdminCausesState>()({ activeCause: null }),
  },
);
