import { StyleSheet, View, type Animated, type StyleProp, type TextStyle } from 'react-native';

import { borderRadius, borderWidth, colors, fontSize, letterSpacing, spacing } from '@/theme';
import { fontFamilyStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { useLayout } from '../layout/useLayout';
import { Text } from '../texts/Text';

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

/** Looks like `Input`, which loads with the real search that it opens. The focus alone passes it by. */
export function DummySearchBar({
  placeholderText = '',
  onPress,
  inputHeight = 48,
  inputStyle,
  backgroundColor,
}: DummySearchBarProps) {
  const { pageMargin } = useLayout();
  const field = (
    <Pressable role="button" onPress={onPress}>
      <View style={[styles.field, { minHeight: inputHeight }]}>
        <Text numberOfLines={1} style={[styles.hint, inputStyle]}>
          {placeholderText}
        </Text>
      </View>
    </Pressable>
  );
  if (!backgroundColor) return field;
  return (
    <View style={[styles.band, { backgroundColor, paddingHorizontal: pageMargin }]}>{field}</View>
  );
}

const styles = StyleSheet.create({
  field: {
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink300,
    borderRadius: borderRadius[4],
  },
  hint: {
    ...fontFamilyStyles.fontRegular,
    fontSize: fontSize.zunyPreMini,
    letterSpacing: letterSpacing.zunyPreMini,
    color: colors.ink400,
  },
  band: { paddingVertical: spacing[8] },
});
