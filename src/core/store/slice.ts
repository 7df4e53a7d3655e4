import type { UnknownAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

type Handlers<State> = Record<string, (state: State, payload: never) => State>;

/**
 * A slice's reducer from a table of what each action type does to the state. Where nothing changes
 * the state value itself stays in place, so that no reader of the slice renders again.
 */
export function sliceReducer<State>(initialState: State, handlers: Handlers<State>) {
  return (state: State = initialState, action: UnknownAction = { type: '' }): State => {
    const handler = handlers[action.type];
    if (!handler) return state;
    const next = handler(state, action.payload as never);
    return shallowEqual(state, next) ? state : next;
  };
}

/** A handler that replaces one field by the action's payload. */
export const replaceField =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, payload: State[Field]): State => ({ ...state, [field]: payload });

/** A handler for an action without payload, which gives fields fixed values. */
export const assignFields =
  <State>() =>
  (fields: Partial<State>) =>
  (state: State): State => ({ ...state, ...fields });
