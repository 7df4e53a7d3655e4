import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationOptionsWithTitleIconAndAccount } from '@/components/headers/headerOptions';
import { ROUTES } from '@/core/navigation/routes';
import { RouterStrings } from '@/strings';
import { colors } from '@/theme';
import { screenCardStyle } from '@/theme/navigationStyles';

import { YourDonations } from './YourDonations';

type DonationScreenProps = {
  /** Keeps the tab bar from covering the end of the list. */
  calculateBottomTabBarHeight?: boolean;
};

export function DonationScreen({ calculateBottomTabBarHeight = true }: DonationScreenProps) {
  const tabBarHeight = useContext(BottomTabBarHeightContext) ?? 0;
  return (
    <View
      style={[styles.screen, { paddingBottom: calculateBottomTabBarHeight ? tabBarHeight : 0 }]}
    >
      <YourDonations />
    </View>
  );
}

const Stack = createStackNavigator();

/** The Donations tab. */
export function DonationStackScreens() {
  return (
    <Stack.Navigator screenOptions={{ cardStyle: screenCardStyle }}>
      <Stack.Screen
        name={ROUTES.CauseDonationsMainPage}
        options={({ navigation }) =>
          navigationOptionsWithTitleIconAndAccount(
            navigation,
            RouterStrings.tabCauseDonations,
            true,
          )
        }
      >
        {() => <DonationScreen />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.monoCanvas } });
