import { DrawerActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { HeaderRewards, HeaderStreak } from '@/screens/rewards';
import { RouterStrings } from '@/strings/navigation';
import { colors, spacing } from '@/theme';

import { HomeProfileContainer } from './HomeProfileContainer';

/** The top of the home list. */
export function HomeNavigationHeader({ inStreaksExperiment }: { inStreaksExperiment: boolean }) {
  const navigation = useNavigation();
  const { byWidth, pageMargin } = useLayout();
  const hasCardLinking = useAppSelector((state) => state.featureToggle['mobile-card-linking']);
  return (
    <View
      style={[
        styles.header,
        {
          paddingHorizontal: pageMargin,
          paddingTop: byWidth(spacing[12], spacing[16], spacing[16]),
        },
      ]}
    >
      <HomeProfileContainer
        accessibilityLabel={RouterStrings.accessibility.accountIconLink}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
      <View style={styles.buttons}>
        {inStreaksExperiment && <HeaderStreak onPress={() => navigate(ROUTES.StreaksStack)} />}
        {hasCardLinking === true && <HeaderRewards />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: spacing[2],
    backgroundColor: colors.primary,
  },
  buttons: { flexDirection: 'row', alignItems: 'flex-start' },
});
