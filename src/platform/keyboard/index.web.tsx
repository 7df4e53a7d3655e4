import { useEffect } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import type {
  FormScrollViewType,
  KeyboardAreaType,
  KeyboardProviderType,
  UseEscapeKey,
} from './types';

/** Browsers keep the field in view themselves. */
export const KeyboardProvider: KeyboardProviderType = ({ children }) => children;

export const FormScrollView: FormScrollViewType = ({ style, ...props }) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={[styles.form, style]} {...props} />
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

const styles = StyleSheet.create({
  // The title of a field, and what is wrong with it, come into view with it.
  form: { scrollPaddingTop: 144 } as ViewStyle,
});
