/*
 * Draws a message in a box with a stripe in the error colour and brings it to screen readers as
 * well, by the alert role with its live region and by useAnnouncement. It draws whatever text it
 * gets, even an empty one, so the caller decides when it is shown.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { borderRadius, colors, spacing, width } from '@/theme';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import { Text } from '../texts/Text';
import { useAnnouncement } from '../messages/useAnnouncement';

type FormErrorProps = {
  text: string;
  /**
   * Applied last, so it wins over the font, colour and margins set here.
   */
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Names the box only: the announcement still takes text.
   */
  accessibilityLabel?: string;
};

/** What is wrong with a field, or with the form as a whole. */
export function FormError({ text, textStyle, containerStyle, accessibilityLabel }: FormErrorProps) {
  useAnnouncement(text);
  return (
    <View
      role="alert"
      aria-live="assertive"
      aria-label={accessibilityLabel}
      style={[styles.box, containerStyle]}
    >
      <Text style={[globalStyles.preminiRegularFont, styles.text, textStyle]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    padding: spacing[8],
    backgroundColor: colors.white,
    borderRadius: borderRadius[2],
    borderLeftWidth: width[4],
    borderLeftColor: colors.semanticError,
    ...lightShadow,
  },
  text: {
    color: colors.ink500,
    marginLeft: spacing[4],
    marginRight: spacing[8],
    flexShrink: 1,
    overflow: 'hidden',
  },
});
