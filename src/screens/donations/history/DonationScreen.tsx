import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { YourDonations } from './YourDonations';

export function DonationScreen() {
  // Keeps the tab bar from covering the end of the list.
  const tabBarHeight = useContext(BottomTabBarHeightContext) ?? 0;
  return (
    <View style={[styles.screen, { paddingBottom: tabBarHeight }]}>
      <YourDonations />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.monoCanvas } });
