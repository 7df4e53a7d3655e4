/*
 * Draws a cause as a compact card with a logo, or a skeleton in its place while there are no
 * details. The presence of details alone decides between the two; there is no separate loading
 * flag. Both states share the card style, so padding, corners and shadow stay the same when the
 * content arrives. The texts come ready to read from the caller, and the name and place go through
 * the header that CauseCard also uses.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useScaleAnimation } from '@/components/buttons/useScaleAnimation';
import { LoadingLogo } from '@/components/loading/LoadingLogo';
import { LoadingText } from '@/components/loading/LoadingText';
import { Skeleton } from '@/components/loading/Skeleton';
import type { ImageSource } from '@/components/pictures/Image';
import { LogoImage } from '@/components/pictures/LogoImage';
import { borderRadius, colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { CauseCardHeader } from './CauseCard';

type CauseDetailsCardProps = {
  /** As they are to be read; missing while they are on their way. */
  details?: {
    name: string;
    location?: string;
    /**
     * Without a source the logo is still drawn, and LogoImage gets undefined along with the type
     * 'cause'.
     */
    logoSource?: ImageSource;
    raisedInformation: string;
    supporterInformation: string;
  };
  accessibilityLabel?: string;
  /** The least width of a card without details. */
  loadingWidth?: number;
  /**
   * Without it the card still scales under a finger, but a press does nothing more.
   */
  onPress?: () => void;
};

/** A cause that the search has found. */
export function CauseDetailsCard({
  details,
  accessibilityLabel,
  loadingWidth,
  onPress,
}: CauseDetailsCardProps) {
  // Has to stay above the early return: React needs the same hooks in the same order when a card
  // goes from skeleton to details.
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  if (!details) {
    // The skeleton is not pressable, so neither onPress nor the accessibility label has any effect
    // yet. loadingWidth counts only here; the finished card sets no least width and grows with its
    // container.
    return (
      <Skeleton style={[styles.card, { minWidth: loadingWidth }]}>
        <LoadingLogo size="S" />
        <LoadingText type="top" />
        <LoadingText type="bottom" containerStyle={styles.loadingFigures} />
      </Skeleton>
    );
  }
  return (
    <Pressable
      testID="Cause Details Card"
      role="link"
      aria-label={accessibilityLabel}
      onPress={onPress}
      onPressIn={scaleDown}
      onPressOut={scaleUp}
      style={styles.fill}
    >
      <Animated.View style={[styles.card, styles.fill, { transform: [{ scale }] }]}>
        <View style={styles.top}>
          <LogoImage
            type="cause"
            width={80}
            height={80}
            containerBackgroundColor={colors.white}
            source={details.logoSource}
          />
          <CauseCardHeader title={details.name} location={details.location} size="small" />
        </View>
        <CauseCardInformation
          size="small"
          raisedInformation={details.raisedInformation}
          supporterInformation={details.supporterInformation}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  card: {
    justifyContent: 'space-between',
    gap: spacing[16],
    padding: spacing[16],
    borderRadius: borderRadius[8],
    backgroundColor: colors.white,
    ...lightShadow,
  },
  top: { gap: spacing[16] },
  loadingFigures: { marginTop: spacing[48] },
});
