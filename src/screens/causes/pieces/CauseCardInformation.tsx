/*
 * Shows two finished texts, one above the other, in the same font family, colour and alignment.
 * The size applies to the upper text; the lower one stays at the smallest step.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/components/texts/Text';
import { colors, spacing } from '@/theme';
import { fontFamilyStyles, typeStep } from '@/theme/textStyles';

/**
 * The keys double as the type of the size prop, so an entry added here can be requested by callers
 * without a further change.
 */
const AMOUNT_STEPS = {
  small: 'zunyMini',
  medium: 'zunyTiny',
  large: 'zunyBase',
  xl: 'zunyXl',
} as const;

type CauseCardInformationProps = {
  /** Both texts as they are to be read. */
  raisedInformation: string;
  supporterInformation: string;
  /** Of the amount; the supporters keep theirs. */
  size?: keyof typeof AMOUNT_STEPS;
  fontFamily?: TextStyle;
  textAlign?: 'left' | 'center';
  fontColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a cause has raised, and by how many. */
export function CauseCardInformation({
  raisedInformation,
  supporterInformation,
  size = 'large',
  fontFamily = fontFamilyStyles.fontRegular,
  textAlign = 'left',
  fontColor = colors.ink400,
  containerStyle,
}: CauseCardInformationProps) {
  // Stands first in both style arrays. Later entries win in React Native, so the type step that
  // follows overrides any property the two have in common.
  const look = [fontFamily, { textAlign, color: fontColor }];
  return (
    <View testID="Cause Card Information" style={containerStyle}>
      <Text style={[look, typeStep(AMOUNT_STEPS[size]), styles.amount]}>{raisedInformation}</Text>
      <Text style={[look, typeStep('zunyMini')]}>{supporterInformation}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ amount: { marginBottom: spacing[4] } });
