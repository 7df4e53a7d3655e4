/*
 * Lays out an optional icon, one line of text and a second optional icon in a row with rounded
 * corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Text } from './Text';

type InfoPillProps = {
  /**
   * When it is missing, an empty text still stands between the icons.
   */
  text?: string;
  /** Wins over a background in `containerStyle`. */
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the label's own style, so a `flexShrink` given here replaces the one that lets
   * long text give way.
   */
  textStyle?: StyleProp<TextStyle>;
  leftIconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
};

/** A short status or note in a rounded box that is as wide as its text. */
export function InfoPill({
  text,
  backgroundColor = colors.sky,
  containerStyle,
  textStyle,
  leftIconComponent,
  rightIconComponent,
}: InfoPillProps) {
  return (
    <View testID="Info Pill Container" style={[styles.pill, containerStyle, { backgroundColor }]}>
      {leftIconComponent}
      <Text
        style={[globalStyles.preminiRegularFont, styles.label, textStyle]}
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {text}
      </Text>
      {rightIconComponent}
    </View>
  );
}

/**
 * `alignSelf` stops a column from stretching the pill, and `maxWidth` holds it within its parent.
 * The label has to shrink inside that bound for its ellipsis to appear.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderRadius: borderRadius[16],
    paddingVertical: spacing[8],
    paddingHorizontal: spacing[12],
  },
  label: { flexShrink: 1 },
});
