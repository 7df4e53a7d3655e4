import {
  Pressable,
  StyleSheet,
  View,
  type Animated,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { DummySearchBarStrings } from '@/strings/shared';
import { spacing } from '@/theme';

import { Input } from '../forms/Input';
import { useLayout } from '../layout/useLayout';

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
  const { byWidth } = useLayout();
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
  const paddingHorizontal = byWidth(spacing[12], spacing[24], spacing[40]);
  return <View style={[styles.band, { backgroundColor, paddingHorizontal }]}>{field}</View>;
}

const styles = StyleSheet.create({
  band: { paddingVertical: spacing[8] },
});
