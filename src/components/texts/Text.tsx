import { createContext, use, type ReactNode } from 'react';
import {
  StyleSheet,
  Text as PlainText,
  type Insets,
  type PressableProps,
  type StyleProp,
  type TextProps as PlainTextProps,
  type TextStyle,
} from 'react-native';

import { windowFacts } from '@/platform/windowFacts';

import { Pressable } from '../buttons/Pressable';

/**
 * The size to hand to the toolkit, which multiplies it by the device's font scale. A scale below 1
 * is countered, so that text is never drawn smaller than designed.
 */
export const getFontSizeScaled = (size: number, scale: number): number =>
  scale >= 1 || scale <= 0 ? size : Math.ceil(size / scale);

export type TextProps = Pick<
  PlainTextProps,
  | 'accessibilityLabel'
  | 'adjustsFontSizeToFit'
  | 'allowFontScaling'
  | 'ellipsizeMode'
  | 'maxFontSizeMultiplier'
  | 'numberOfLines'
  | 'role'
  | 'selectable'
  | 'testID'
> & {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  /** Makes the text pressable. */
  onPress?: (() => void) | null;
  onPressStyle?: PressableProps['style'];
  hitSlop?: Insets;
  pressRetentionOffset?: Insets;
  /** Stands in for the device's font scale. */
  overrideFontScaling?: number | null;
};

const dimWhilePressed = ({ pressed }: { pressed: boolean }) => (pressed ? styles.pressed : null);

/** Keeps the room of a line whose text is still on its way. */
export const EMPTY_LINE = '\u00a0';

/** A line of text is lower than a finger: what is pressed on it reaches beyond it. */
export const LINE_SLOP = { top: 12, bottom: 12, left: 8, right: 8 };

/** A text within a text looks like its parent, so the defaults are not for it. */
const WithinText = createContext(false);

/** The text element of every screen. */
export function Text({
  children,
  style,
  selectable = false,
  allowFontScaling = true,
  onPress,
  onPressStyle = dimWhilePressed,
  hitSlop = LINE_SLOP,
  pressRetentionOffset,
  overrideFontScaling,
  ...rest
}: TextProps) {
  const isWithinText = use(WithinText);
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const scale = overrideFontScaling ?? windowFacts.getFontScale();
  const drawnSize = fontSize !== undefined && {
    fontSize: getFontSizeScaled(fontSize, scale),
    // The toolkit scales it as well: lines lower than their letters would cut them off.
    ...(lineHeight !== undefined && { lineHeight: getFontSizeScaled(lineHeight, scale) }),
  };

  const text = (
    <PlainText
      {...rest}
      style={[!isWithinText && styles.defaults, style, drawnSize]}
      selectable={selectable}
      allowFontScaling={allowFontScaling}
    >
      {typeof children === 'string' ? children : <WithinText value>{children}</WithinText>}
    </PlainText>
  );
  if (!onPress) return text;

  return (
    <Pressable
      testID="PressableText"
      role="button"
      style={onPressStyle}
      onPress={onPress}
      hitSlop={hitSlop}
      pressRetentionOffset={pressRetentionOffset}
    >
      {text}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  defaults: { fontSize: 14, letterSpacing: -0.5 },
  pressed: { opacity: 0.5 },
});
