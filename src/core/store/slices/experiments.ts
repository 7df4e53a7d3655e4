import type { Experiment } from '../../types';
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** Experiments the member takes part in, by flag key. */
export type ExperimentsState = Partial<Record<string, Experiment>>;

const NONE: ExperimentsState = {};

export const experiments = sliceReducer(NONE, {
  [ACTIONS.AppendExperimentData]: (
    state,
    { name, experiment }: { name: string; experiment: Experiment },
  ) => ({ ...state, [name]: experiment }),
  [ACTIONS.RemoveExperimentData]: (state, name: string) => {
    const { [name]: removed, ...rest } = state;
    return rest;
  },
  [ACTIONS.ResetExperimentData]: () => NONE,
});
