import { useRef } from 'react';
import {
  StyleSheet,
  View,
  type Animated,
  type StyleProp,
  type TextInput,
  type TextStyle,
} from 'react-native';

import { useWindow } from '@/platform/windowFacts';
import { DummySearchBarStrings } from '@/strings';
import { spacing } from '@/theme';

import { byWidth } from './Breakpoint';
import { Input } from './Input';

type DummySearchBarProps = {
  placeholderText?: string;
  onPress?: () => void;
  inputHeight?: number;
  inputStyle?: StyleProp<TextStyle>;
  /** Of the band that the field then stands in. */
  backgroundColor?: string;
  /** The scroll offset of the list around the bar; the bar looks the same at each. */
  scrollPosition?: Animated.Value | number;
};

/** Stands in for a search field: taking the focus opens the real search. */
export function DummySearchBar({
  placeholderText,
  onPress,
  inputHeight,
  inputStyle,
  backgroundColor,
}: DummySearchBarProps) {
  const { width } = useWindow();
  const inputRef = useRef<TextInput>(null);
  const field = (
    <Input
      inputRef={inputRef}
      accessibilityLabel={DummySearchBarStrings.accessibility.searchBox}
      placeholder={placeholderText}
      inputHeight={inputHeight}
      inputStyle={inputStyle}
      onFocus={() => {
        // Given back at once, or the next tap after the search would change nothing.
        inputRef.current?.blur();
        onPress?.();
      }}
    />
  );
  if (!backgroundColor) return field;
  const paddingHorizontal = byWidth(width, spacing[12], spacing[24], spacing[40]);
  return <View style={[styles.band, { backgroundColor, paddingHorizontal }]}>{field}</View>;
}

const styles = StyleSheet.create({
  band: { paddingVertical: spacing[8] },
});
