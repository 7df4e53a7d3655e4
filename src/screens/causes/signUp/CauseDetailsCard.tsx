import { memo } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { LogoImage } from '@/components/pictures/LogoImage';
import { useScaleAnimation } from '@/components/buttons/useScaleAnimation';
import type { CauseHit } from '@/core/api/causes';
import { AppConfig } from '@/core/config/AppConfig';
import { SignUpCauseSearchStrings, buildCauseAmount } from '@/strings/causes';
import { borderRadius, colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { CauseCardHeader } from './CauseCard';

type CauseDetailsCardProps = {
  hit: CauseHit;
  position: number;
  onPress: (hit: CauseHit, position: number) => void;
};

/** A cause that the search has found. */
export const CauseDetailsCard = memo(function CauseDetailsCard({
  hit,
  position,
  onPress,
}: CauseDetailsCardProps) {
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  const { name, formattedLocation, logo, donationTotal, numberOfSupporters } = hit;
  return (
    <Pressable
      testID="Cause Details Card"
      role="link"
      onPress={() => onPress(hit, position)}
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
            source={typeof logo === 'string' ? { uri: AppConfig.imageBase + logo } : undefined}
          />
          <CauseCardHeader title={name} location={formattedLocation} size="small" />
        </View>
        <CauseCardInformation
          size="small"
          raisedInformation={buildCauseAmount(String(donationTotal))}
          supporterInformation={SignUpCauseSearchStrings.supporters(
            String(numberOfSupporters ?? 0),
          )}
        />
      </Animated.View>
    </Pressable>
  );
});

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
});
