import { ScrollView, View } from 'react-native';

import type { FormScrollViewType, KeyboardAreaType, KeyboardProviderType } from './types';

/** Browsers keep the field in view themselves. */
export const KeyboardProvider: KeyboardProviderType = ({ children }) => children;

export const FormScrollView: FormScrollViewType = (props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);

export const KeyboardArea: KeyboardAreaType = (props) => <View {...props} />;
