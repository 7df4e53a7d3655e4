/*
 * Draws a placeholder in the form of a white card, with a small loading logo on the left and
 * loading text beside it.
 */
import { StyleSheet, View } from 'react-native';

import { borderRadius, colors, shadowOffsetX, shadowOffsetY, shadowRadius, spacing } from '@/theme';

import { LoadingLogo } from './LoadingLogo';
import { LoadingText } from './LoadingText';

type LoadingRetailerCardProps = { accessibilityLabel?: string; testID?: string };

/** Stands where the card of a retailer will appear. */
export function LoadingRetailerCard({
  accessibilityLabel,
  testID = 'RetailerCard',
}: LoadingRetailerCardProps) {
  // Unless the caller passes a `testID`, the placeholder answers to 'RetailerCard', so a test that
  // looks for that ID can match it while loading.
  return (
    <View testID={testID} aria-label={accessibilityLabel} style={styles.card}>
      <LoadingLogo size="S" containerStyle={styles.logo} />
      <LoadingText type="bottom" containerStyle={styles.text} />
    </View>
  );
}

/**
 * The `shadow` offset, radius and opacity take effect on iOS, while Android draws its shadow from
 * `elevation`. `flex: 1` gives the text the width that the logo leaves.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 120,
    backgroundColor: colors.white,
    borderRadius: borderRadius[4],
    paddingHorizontal: spacing[16],
    shadowColor: '#000000',
    shadowOffset: { width: shadowOffsetX.light, height: shadowOffsetY.light },
    shadowRadius: shadowRadius.light,
    shadowOpacity: 0.07,
    elevation: 16,
  },
  logo: { marginRight: spacing[8] },
  text: { flex: 1 },
});
