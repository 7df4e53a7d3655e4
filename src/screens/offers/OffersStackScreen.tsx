/*
 * Builds the stack navigator of the tab, tying each route name to its component and header.
 * OffersStackParams types the parameters of the routes. Three routes share header constants
 * derived from one base, while the main page and the retailer page take theirs from helper
 * functions.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import {
  backButton,
  closeIcon,
  navigationOptionsWithTitleIconAndAccount,
  retailerPageHeaderOptions,
} from '@/components/headers/headerOptions';
import { ROUTES } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import { RetailerDetails, RetailerSearchEntryScreen } from '@/screens/retailers';
import { RouterStrings } from '@/strings';
import { globalHeaderOptions, HeaderType, screenCardStyle } from '@/theme/navigationStyles';

import { OffersCategory } from './OffersCategory';
import { OffersScreen } from './OffersScreen';
import { OfferTerms } from './OfferTerms';
import type { OffersStackParams } from './types';

/**
 * Created once for the module. Inside the component, each render would make new component types,
 * and the screens would be mounted afresh and lose their state.
 */
const Stack = createStackNavigator<OffersStackParams>();

/**
 * The empty title keeps the route name from being shown as the title, which is React Navigation's
 * default.
 */
const header: StackNavigationOptions = { title: '', ...globalHeaderOptions(HeaderType.WHITE) };
/**
 * The spread comes first so that the keys written after it win over the base.
 */
const closable: StackNavigationOptions = {
  ...header,
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage: closeIcon,
};
const returning: StackNavigationOptions = { ...header, ...backButton };

/** The Offers tab. */
export const OffersStackScreen = () => (
  <Stack.Navigator screenOptions={{ cardStyle: screenCardStyle }}>
    <Stack.Screen
      name={ROUTES.OffersMainPage}
      component={OffersScreen}
      options={({ navigation }) =>
        navigationOptionsWithTitleIconAndAccount(navigation, RouterStrings.tabOffers)
      }
    />
    <Stack.Screen name={ROUTES.OffersCategory} component={OffersCategory} options={closable} />
    <Stack.Screen name={ROUTES.OfferTerms} component={OfferTerms} options={returning} />
    <Stack.Screen
      name={ROUTES.RetailerSearchEntry}
      component={RetailerSearchEntryScreen}
      options={returning}
    />
    <Stack.Screen
      name={ROUTES.RetailerScreen}
      component={RetailerDetails}
      options={retailerPageHeaderOptions()}
      initialParams={{ targetScreen: SHOW_RETAILERS.TargetHomeScreen }}
    />
  </Stack.Navigator>
);
