/*
 * Keeps a set of named switches, to which actions add or overwrite one entry, remove one, or go
 * back to the empty set.
 */
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** Feature toggles by name; a missing one is off. */
export type FeatureToggleState = Partial<Record<string, boolean>>;

const NONE: FeatureToggleState = {};

export const featureToggle = sliceReducer(NONE, {
  [ACTIONS.AppendFeatureToggleData]: (
    state,
    { featureName, isEnabled }: { featureName: string; isEnabled: boolean },
  ) => ({ ...state, [featureName]: isEnabled }),
  [ACTIONS.RemoveFeatureToggleData]: (state, featureName: string) => {
    // Copies all but the named entry, so the previous state object stays unchanged.
    const { [featureName]: removed, ...rest } = state;
    return rest;
  },
  [ACTIONS.ResetFeatureToggleData]: () => NONE,
});
