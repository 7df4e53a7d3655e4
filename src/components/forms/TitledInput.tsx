/*
 * Stacks a title, an optional hint, an optional error and an `Input`. `errorMessage` alone decides
 * both whether the message shows and whether the field looks errored, so the two can't drift
 * apart. Props that aren't used here pass through to `Input`.
 */
import { StyleSheet, View } from 'react-native';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { FormError } from './FormError';
import { Input, type InputProps } from './Input';
import { Text } from '../texts/Text';

/**
 * `isErrored` and `accessibilityLabel` are left out because they are derived here. They are also
 * set after the spread, so a value slipped in through `inputProps` would lose.
 */
type TitledInputProps = Omit<
  InputProps,
  'accessibilityLabel' | 'inputHeight' | 'isErrored' | 'overrideFontScaling'
> & {
  titleText: string;
  /**
   * Only undefined leaves the hint out; an empty string still draws its element with the margins.
   */
  subtitleText?: string;
  /** Shown above the field, which then looks errored. */
  errorMessage?: string;
  /**
   * Falls back to the title when undefined.
   */
  inputAccessibilityLabel?: string;
};

/** A field of the sign-in forms: title, hint, what is wrong, and the field itself. */
export const TitledInput = ({
  titleText,
  subtitleText,
  errorMessage = '',
  inputAccessibilityLabel = titleText,
  containerStyle,
  ...inputProps
}: TitledInputProps) => (
  <View testID="TitledInputContainer">
    <Text
      testID="TitledInputTitle"
      style={[globalStyles.miniRegularFont, globalStyles.colorInk500, styles.title]}
    >
      {titleText}
    </Text>
    {subtitleText !== undefined && (
      <Text testID="TitledInputSubtitle" style={[globalStyles.preminiRegularFont, styles.subtitle]}>
        {subtitleText}
      </Text>
    )}
    {errorMessage !== '' && <FormError text={errorMessage} containerStyle={styles.error} />}
    <Input
      {...inputProps}
      accessibilityLabel={inputAccessibilityLabel}
      isErrored={errorMessage !== ''}
      containerStyle={[styles.field, containerStyle]}
    />
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: spacing[4] },
  subtitle: { color: colors.ink400, marginTop: spacing[0], marginBottom: spacing[4] },
  error: { marginVertical: spacing[4] },
  field: { marginTop: spacing[4] },
});
