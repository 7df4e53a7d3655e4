/*
 * Lays a square and two text bars in a row on a white card, all inside one `Skeleton` that speaks
 * for them to a screen reader.
 */
import { StyleSheet } from 'react-native';

import { borderRadius, colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

import { LoadingLogo } from './LoadingLogo';
import { LoadingText } from './LoadingText';
import { Skeleton } from './Skeleton';

type LoadingRetailerCardProps = { accessibilityLabel?: string; testID?: string };

/** Stands where the card of a retailer will appear. */
export function LoadingRetailerCard({
  accessibilityLabel,
  testID = 'RetailerCard',
}: LoadingRetailerCardProps) {
  // Without a label `undefined` is passed on, and `Skeleton` falls back to its own name for the
  // indicator: a default in destructuring also covers `undefined`.
  return (
    <Skeleton testID={testID} aria-label={accessibilityLabel} style={styles.card}>
      <LoadingLogo size="S" containerStyle={styles.logo} />
      <LoadingText type="bottom" containerStyle={styles.text} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 120,
    backgroundColor: colors.white,
    borderRadius: borderRadius[4],
    paddingHorizontal: spacing[16],
    ...lightShadow,
  },
  logo: { marginRight: spacing[8] },
  text: { flex: 1 },
});
