import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { borderRadius } from '@/theme';

type BannerCardProps = {
  width: number;
  /** Large letters may need more. */
  height: number;
  backgroundColor?: string;
  /** Names a promotion that is a picture alone. */
  accessibilityLabel?: string;
  testID: string;
  onPress: () => void;
  children: ReactNode;
};

/** The pressable, rounded area of a promotion. Its content fills it. */
export const BannerCard = ({
  width,
  height,
  backgroundColor,
  accessibilityLabel,
  testID,
  onPress,
  children,
}: BannerCardProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={accessibilityLabel}
    onPress={() => onPress()}
    activeOpacity={0.9}
    style={[styles.card, { width, minHeight: height, backgroundColor }]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: borderRadius[4],
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 8,
    shadowOpacity: 0.1,
    elevation: 8,
  },
});
