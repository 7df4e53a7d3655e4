/*
 * Draws a message in a rounded box and, under it, a link in small type. It keeps no state: the
 * text, the handler and the colours come from the caller, whose container style is laid over the
 * box's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { borderRadius, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Link } from '../buttons/Link';

type AlertBarProps = {
  children?: ReactNode;
  /**
   * The link needs both this text and `onLinkPress`; with one of them missing the box holds its
   * message alone.
   */
  linkText?: string;
  onLinkPress?: () => void;
  linkAccessibilityLabel?: string;
  /** Sets the background, among others. */
  containerStyle?: StyleProp<ViewStyle>;
  linkContainerStyle?: StyleProp<ViewStyle>;
  linkTextStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A rounded box with a message and, when it leads somewhere, a link under it. */
export function AlertBar({
  children,
  linkText,
  onLinkPress,
  linkAccessibilityLabel,
  containerStyle,
  linkContainerStyle,
  linkTextStyle,
  testID,
}: AlertBarProps) {
  return (
    <View testID={testID} style={[styles.bar, containerStyle]}>
      <View style={styles.content}>{children}</View>
      {linkText && onLinkPress ? (
        <Link
          testID="AlertBarLink"
          text={linkText}
          onPress={onLinkPress}
          iconName="arrow-right"
          accessibilityLabel={linkAccessibilityLabel}
          containerStyle={linkContainerStyle}
          textStyle={[globalStyles.miniRegularFont, linkTextStyle]}
        />
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` makes the box take the free room of its parent, so the parent's layout decides its
 * size.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, borderRadius: borderRadius[4], padding: spacing[16] },
  content: { marginBottom: spacing[8] },
});
