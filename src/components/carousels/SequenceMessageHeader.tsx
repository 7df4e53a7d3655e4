/*
 * Stacks an icon, a title, a description and a button, leaving out the icon, description or button
 * when it is not given. Alignment and the tablet flag only select styles, and the caller's styles
 * are applied last.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { spacing } from '@/theme';

import { Button } from '../buttons/Button';
import { Text } from '../texts/Text';

export type SequenceMessageHeaderProps = {
  headerIcon?: ReactNode;
  /**
   * Unlike the description, its text element is drawn even when this is undefined;
   * `SequenceMessage` draws the header only for pages with a title.
   */
  title?: string;
  description?: string;
  /** The button is drawn only with its action. */
  buttonLabel?: string;
  /**
   * A label without this action, or the action without a label, draws no button.
   */
  onButtonPress?: () => void;
  align?: 'left' | 'center';
  isTablet?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/** The texts and the call to action at the top of a page of `SequenceMessage`. */
export function SequenceMessageHeader({
  headerIcon,
  title,
  description,
  buttonLabel,
  onButtonPress,
  align = 'center',
  isTablet = false,
  buttonStyle,
  titleStyle,
  descriptionStyle,
}: SequenceMessageHeaderProps) {
  // Both alignments are needed: `alignItems` places the blocks in the column, while `textAlign`
  // places the lines within a text that wraps. It precedes the caller's text styles, which may
  // override it.
  const textAlign = { textAlign: align };
  return (
    <View testID="SequenceMessageHeader" style={isTablet ? styles.tablet : styles.phone}>
      <View style={align === 'left' ? styles.left : styles.center}>
        {headerIcon ? <View style={styles.icon}>{headerIcon}</View> : null}
        <Text style={[styles.title, textAlign, titleStyle]}>{title}</Text>
        {description ? <Text style={[textAlign, descriptionStyle]}>{description}</Text> : null}
      </View>
      {buttonLabel && onButtonPress ? (
        <Button
          boxHeight={56}
          text={buttonLabel}
          onPress={onButtonPress}
          style={[styles.button, buttonStyle]}
        />
      ) : null}
    </View>
  );
}

/**
 * Only the phone variant has side padding. The button takes the full width and stays outside the
 * aligned group, so `align` does not move it.
 */
const styles = StyleSheet.create({
  tablet: { width: '100%', marginBottom: spacing[48] },
  phone: { marginBottom: spacing[24], paddingHorizontal: spacing[16] },
  left: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
  icon: { marginBottom: spacing[16] },
  title: { marginBottom: spacing[4] },
  button: { marginTop: spacing[24], width: '100%', alignSelf: 'flex-start' },
});
