import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** The variant a member is in; kept under the experiment's name. */
export type Experiment = {
  experimentName: string;
  experimentId: number;
  segmentId: number;
  variantName: string;
  variantId: number;
  variantData?: Record<string, unknown> | null;
};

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
