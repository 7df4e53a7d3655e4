import { AppState, type AppStateStatus } from 'react-native';

import type { AppState as AppStateFacility, AppStateName } from './types';

export type * from './types';

/** The system also knows states in which the app counts as in use, such as "unknown" at launch. */
const toName = (status: AppStateStatus): AppStateName =>
  status === 'background' || status === 'inactive' ? status : 'active';

export const appState: AppStateFacility = {
  currentState: () => toName(AppState.currentState),
  onChange: (listener) => AppState.addEventListener('change', (status) => listener(toName(status))),
};
