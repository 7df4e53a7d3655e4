import { StyleSheet, View } from 'react-native';

import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { colors } from '@/theme';

import { YourDonations } from './YourDonations';

export function DonationScreen() {
  const paddingBottom = useBottomRoom();
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <YourDonations />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.monoCanvas } });
