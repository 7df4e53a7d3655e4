/*
 * Stacks a rate above the purchase it applies to and closes the pair with a thin line, so that
 * items placed one after another read as a list.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type DonationItemProps = { rate: string; description: string; accessibilityLabel?: string };

/** What a retailer gives for one kind of purchase. */
export function DonationItem({ rate, description, accessibilityLabel }: DonationItemProps) {
  return (
    <View aria-label={accessibilityLabel} style={styles.item}>
      <Text style={styles.rate}>{rate}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

/**
 * Stretching makes the line span the list even where the parent aligns its children otherwise.
 * Equal padding and margin put it midway between two items.
 */
const styles = StyleSheet.create({
  item: {
    alignSelf: 'stretch',
    paddingBottom: spacing[16],
    marginBottom: spacing[16],
    borderBottomWidth: borderWidth[1],
    borderBottomColor: colors.ink100,
  },
  rate: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500 },
  description: { ...globalStyles.miniLightFont, ...globalStyles.colorInk400 },
});
