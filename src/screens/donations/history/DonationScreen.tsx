/*
 * Fills the screen with the member's donations and, unless told otherwise, keeps room free below
 * them.
 */
import { StyleSheet, View } from 'react-native';

import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { colors } from '@/theme';

import { YourDonations } from './YourDonations';

type DonationScreenProps = {
  /** Keeps the tab bar from covering the end of the list. */
  calculateBottomTabBarHeight?: boolean;
};

export function DonationScreen({ calculateBottomTabBarHeight = true }: DonationScreenProps) {
  // Read on each render, as hooks must not be conditional; the flag only decides whether the value
  // becomes padding.
  const bottomRoom = useBottomRoom();
  return (
    <View style={[styles.screen, calculateBottomTabBarHeight && { paddingBottom: bottomRoom }]}>
      <YourDonations />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.monoCanvas } });
