import { ScrollView } from 'react-native';

import type { FormScrollViewType, KeyboardProviderType } from './types';

/** Browsers keep the field in view themselves. */
export const KeyboardProvider: KeyboardProviderType = ({ children }) => children;

export const FormScrollView: FormScrollViewType = (props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
