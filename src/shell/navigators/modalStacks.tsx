/*
 * Builds three modal stacks directly as navigator components: the in-app browser, the guided
 * favourites and the big donations. They take their screens from SCREENS through getComponent, so
 * a screen is looked up when it is first rendered. The non-null assertions depend on SCREENS
 * keeping an entry for each of these routes; without one, React Navigation throws as the stack
 * renders.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';

import { CloseButton } from '@/components/buttons/CloseButton';
import { retailerPageHeaderOptions } from '@/components/headers/headerOptions';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Event, Level } from '@/core/analytics/tables';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import { globalHeaderOptions, HeaderType, screenCardStyle } from '@/theme/navigationStyles';
import { spacing } from '@/theme';

import { SCREENS } from './screens';

const Stack = createStackNavigator();

/**
 * With headerMode set to screen, each page carries its own header and moves together with it.
 */
const modal: StackNavigationOptions = { presentation: 'modal', headerMode: 'screen' };

/**
 * Returns a component, as headerLeft expects one to render, with the handler bound in. The props
 * that the header passes along are ignored.
 */
const closeButton = (onPress: () => void) =>
  function HeaderCloseButton() {
    return (
      <CloseButton
        containerStyle={styles.closeContainer}
        touchableStyle={styles.closeButton}
        onPress={onPress}
      />
    );
  };

/** Parameters of the in-app browser that its header needs. */
type RetailerModalParams = { name?: string; hash?: string; route: RouteName };

/** The in-app browser. Closing it leads back to the screen that opened it. */
export function RetailerModalStackScreen() {
  // The float after the spread replaces the screen mode from modal, so this stack has one header
  // that stays in place above its page.
  return (
    <Stack.Navigator screenOptions={{ ...modal, headerMode: 'float' }}>
      <Stack.Screen
        name={ROUTES.RetailerModal}
        getComponent={SCREENS[ROUTES.RetailerModal]!}
        options={({ route }) => {
          // Needs parameters to be present, or taking them apart throws. The opener's route name
          // is among them because closing navigates there, handing back hash and name.
          const { name, hash, route: opener } = route.params as RetailerModalParams;
          return {
            title: name ?? '',
            ...globalHeaderOptions(HeaderType.WHITE),
            headerLeft: closeButton(() => navigate(opener, { hash, name })),
          };
        }}
      />
    </Stack.Navigator>
  );
}

export function GuidedFavouritesStackScreen() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: screenCardStyle }}>
      <Stack.Screen
        name={ROUTES.GuidedFavourites}
        getComponent={SCREENS[ROUTES.GuidedFavourites]!}
      />
    </Stack.Navigator>
  );
}

export function BigDonationsStackScreen() {
  // Two pages share this stack. The retailer page gets its targetScreen as an initial parameter,
  // which stands unless the caller passes a targetScreen of its own.
  return (
    <Stack.Navigator screenOptions={modal}>
      <Stack.Screen
        name={ROUTES.BigDonationsMainPage}
        getComponent={SCREENS[ROUTES.BigDonationsMainPage]!}
        options={({ navigation }) => ({
          title: '',
          ...globalHeaderOptions(HeaderType.WHITE),
          headerLeft: closeButton(() => {
            // Reported before going back, and only for the close button. As the first page of the
            // stack, going back from here removes the stack itself.
            Analytics.submit(Category.BigDonations, Event.BigDonationsClosed, Level.Info);
            navigation.goBack();
          }),
        })}
      />
      <Stack.Screen
        name={ROUTES.RetailerScreen}
        getComponent={SCREENS[ROUTES.RetailerScreen]!}
        options={retailerPageHeaderOptions()}
        initialParams={{ targetScreen: SHOW_RETAILERS.TargetBigDonationsScreen }}
      />
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  closeContainer: { marginVertical: 0 },
  closeButton: { marginLeft: spacing[16] },
});
