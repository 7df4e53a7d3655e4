import {
  Pressable,
  StyleSheet,
  View,
  type Animated,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { useWindow } from '@/platform/windowFacts';
import { DummySearchBarStrings } from '@/strings';
import { spacing } from '@/theme';

import { byWidth } from '../layout/Breakpoint';
import { Input } from '../forms/Input';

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

/** Looks like a search field and opens the real search. The focus alone passes it by. */
export function DummySearchBar({
  placeholderText,
  onPress,
  inputHeight,
  inputStyle,
  backgroundColor,
}: DummySearchBarProps) {
  const { width } = useWindow();
  const field = (
    <Pressable
      role="button"
      aria-label={DummySearchBarStrings.accessibility.searchBox}
      onPress={onPress}
    >
      <View pointerEvents="none" {...{ inert: true }}>
        <Input placeholder={placeholderText} inputHeight={inputHeight} inputStyle={inputStyle} />
      </View>
    </Pressable>
  );
  if (!backgroundColor) return field;
  const paddingHorizontal = byWidth(width, spacing[12], spacing[24], spacing[40]);
  return <View style={[styles.band, { backgroundColor, paddingHorizontal }]}>{field}</View>;
}

const styles = StyleSheet.create({
  band: { paddingVertical: spacing[8] },
});
