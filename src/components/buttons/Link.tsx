/*
 * Renders pressable text with an optional glyph on either side, in one row that fades while
 * pressed. The glyph is built once and placed by iconAlign, and the text takes a gap on the side
 * facing it. The caller's textStyle comes after the built-in styles of both text and glyph, so it
 * can override colour, size and even that gap.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isIOS } from '@/core/config/device';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { GlyphName } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { LINE_SLOP, Text } from '../texts/Text';
import { Pressable } from './Pressable';

type LinkProps = {
  text?: string;
  onPress?: () => void;
  iconName?: GlyphName<'zuny-icons'>;
  iconAlign?: 'left' | 'right';
  /** Colours the glyph as well. */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Laid over textStyle, so the glyph can differ from the words where it has to.
   */
  iconStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Says more than the text, and holds its words: whoever speaks to the phone says those. */
  accessibilityLabel?: string;
  testID?: string;
};

/** Underlined text that can be pressed, with a glyph before or after it on request. */
export function Link({
  text,
  onPress,
  iconName,
  iconAlign = 'right',
  textStyle,
  iconStyle,
  containerStyle,
  accessibilityLabel,
  testID,
}: LinkProps) {
  // Without an icon name this stays falsy, which leaves out both the glyph and the gap in the
  // text's style below.
  const glyph = iconName && (
    <Icon
      name={iconName}
      iconSet="zuny-icons"
      size={height[16]}
      color={colors.ink500}
      style={[globalStyles.miniRegularFont, globalStyles.colorInk500, textStyle, iconStyle]}
    />
  );
  // A label that is left out falls back to the visible text, so the link still has a name to be
  // read out.
  return (
    <Pressable
      role="link"
      aria-label={accessibilityLabel ?? text}
      testID={testID}
      hitSlop={LINE_SLOP}
      onPress={onPress}
      activeOpacity={0.5}
      style={[styles.row, containerStyle]}
    >
      {iconAlign === 'left' && glyph}
      <Text
        style={[
          glyph && glyphGaps[iconAlign],
          globalStyles.miniRegularFont,
          globalStyles.colorInk500,
          styles.text,
          { paddingBottom: isIOS() ? spacing[4] : spacing[2] },
          textStyle,
        ]}
      >
        {text}
      </Text>
      {iconAlign === 'right' && glyph}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { textDecorationLine: 'underline', flexShrink: 1 },
});

/**
 * Keyed by the glyph's side but applied to the text: a glyph on the left gives the text a left
 * margin.
 */
const glyphGaps = StyleSheet.create({
  left: { marginLeft: spacing[8] },
  right: { marginRight: spacing[8] },
});
