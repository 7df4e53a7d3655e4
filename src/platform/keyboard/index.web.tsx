import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import type {
  FormScrollViewType,
  KeyboardAreaType,
  KeyboardProviderType,
  UseEscapeKey,
} from './types';

/** Browsers keep the field in view themselves. */
export const KeyboardProvider: KeyboardProviderType = ({ children }) => children;

export const FormScrollView: FormScrollViewType = (props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);

export const KeyboardArea: KeyboardAreaType = (props) => <View {...props} />;

export const useEscapeKey: UseEscapeKey = (onPress) => {
  useEffect(() => {
    const follow = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') onPress?.();
    };
    // As the dialogs do, which keep the key to themselves while they are open.
    window.addEventListener('keyup', follow);
    return () => window.removeEventListener('keyup', follow);
  }, [onPress]);
};
