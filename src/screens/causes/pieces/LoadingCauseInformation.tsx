/*
 * Draws a placeholder made of a logo and a column of bars, with the logo above the bars or to
 * their right. The bars come from a fixed table and share one animation duration.
 */
import { StyleSheet, View } from 'react-native';

import { LoadingContent } from '@/components/loading/LoadingContent';
import { LoadingLogo, type LoadingLogoSize } from '@/components/loading/LoadingLogo';
import { Skeleton } from '@/components/loading/Skeleton';
import { borderRadius, spacing } from '@/theme';

type LoadingCauseInformationProps = {
  imageAlign: 'top' | 'right';
  imageSize?: LoadingLogoSize;
  accessibilityLabel?: string;
  testID?: string;
};

/**
 * Listed from top to bottom. The wider margin above the fifth bar sets the last two apart as a
 * group of their own. The list never changes order, so the index will do as a key.
 */
const BARS = [
  { width: 69, height: 16 },
  { width: 284, height: 24, marginTop: spacing[8] },
  { width: 241, height: 24, marginTop: spacing[8] },
  { width: 143, height: 16, marginTop: spacing[8] },
  { width: 241, height: 24, marginTop: spacing[24] },
  { width: 143, height: 16, marginTop: spacing[8] },
];

/** The shape of a cause's header while the cause is on its way. */
export function LoadingCauseInformation({
  imageAlign,
  imageSize,
  accessibilityLabel,
  testID = 'LoadingCauseInformation',
}: LoadingCauseInformationProps) {
  // Each bar's own entry follows the shared bar style, which adds the rounding and the width
  // limit.
  return (
    <Skeleton
      testID={testID}
      aria-label={accessibilityLabel}
      style={[styles.header, imageAlign === 'top' ? styles.logoOnTop : styles.logoOnTheRight]}
    >
      <LoadingLogo size={imageSize} />
      <View style={styles.bars}>
        {BARS.map((bar, index) => (
          <LoadingContent key={index} visible duration={1500} containerStyle={[styles.bar, bar]} />
        ))}
      </View>
    </Skeleton>
  );
}

/**
 * The logo is the first child, so row-reverse is what puts it on the right. The bars' column may
 * shrink and maxWidth holds each bar to it: in a column 200 wide, the bar of 284 becomes 200.
 */
const styles = StyleSheet.create({
  header: { overflow: 'hidden' },
  logoOnTop: { flexDirection: 'column', gap: spacing[32] },
  logoOnTheRight: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    gap: spacing[24],
  },
  bars: { flexShrink: 1 },
  bar: { maxWidth: '100%', borderRadius: borderRadius[2] },
});
