/*
 * Builds the stack navigator of the Home tab from a table of rows, each pairing a route name with
 * its component, header options and, for retailer pages, starting parameters. The header presets
 * are made once at module level and shared between rows. To add a screen, add a row; the navigator
 * maps over the table and needs no change. Order matters for the first row, which is the screen
 * the stack opens on, as no initial route is named.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import {
  backButton,
  closeIcon,
  retailerPageHeaderOptions,
} from '@/components/headers/headerOptions';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import {
  BrowseScreen,
  BrowseSubCategoryScreen,
  FavouritesScreen,
  HomeSubCategoryScreen,
  RetailerDetails,
  RetailerListScreen,
  RetailerSearchEntryScreen,
} from '@/screens/retailers';
import { globalHeaderOptions, HeaderType, screenCardStyle } from '@/theme/navigationStyles';

import { HomeScreen } from './HomeScreen';

const Stack = createStackNavigator();

type HomeStackRow = {
  route: RouteName;
  // Screens type their own parameters.

  component: ComponentType<any>;
  options: StackNavigationOptions;
  /**
   * Merged by the navigator with whatever navigate() passes; a passed value wins over the one
   * given here for the same key.
   */
  initialParams?: object;
};

const header: StackNavigationOptions = { title: '', ...globalHeaderOptions(HeaderType.WHITE) };
/**
 * Keys after the spread override those of the shared header, so the back image here is the close
 * icon whatever the header sets.
 */
const closable: StackNavigationOptions = {
  ...header,
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage: closeIcon,
};
const returning: StackNavigationOptions = { ...header, ...backButton };

/**
 * RetailerDetails is registered under several route names, and targetScreen is how one component
 * can tell which of them opened it.
 */
const retailerPage = (route: RouteName, targetScreen: string): HomeStackRow => ({
  route,
  component: RetailerDetails,
  options: retailerPageHeaderOptions(),
  initialParams: { targetScreen },
});

/** What can be opened from the home screen without leaving its tab. */
const SCREENS: HomeStackRow[] = [
  { route: ROUTES.HomeMainPage, component: HomeScreen, options: { headerShown: false } },
  { route: ROUTES.HomeSubCategory, component: HomeSubCategoryScreen, options: closable },
  retailerPage(ROUTES.RetailerScreen, SHOW_RETAILERS.TargetHomeScreen),
  { route: ROUTES.RetailerSearchEntry, component: RetailerSearchEntryScreen, options: returning },
  { route: ROUTES.BrowseMainPage, component: BrowseScreen, options: closable },
  { route: ROUTES.BrowseSubCategory, component: BrowseSubCategoryScreen, options: closable },
  { route: ROUTES.BrowseRetailerList, component: RetailerListScreen, options: closable },
  retailerPage(ROUTES.Retailer, SHOW_RETAILERS.TargetBrowseScreen),
  { route: ROUTES.FavouritesMainPage, component: FavouritesScreen, options: closable },
  retailerPage(ROUTES.FavouritesScreenRetailer, SHOW_RETAILERS.TargetFavouriteScreen),
];

/** The Home tab. */
export function HomeStackScreen() {
  // The route is taken out of the row because it serves as both key and name; component, options
  // and initialParams are spread on as they are.
  return (
    <Stack.Navigator screenOptions={{ cardStyle: screenCardStyle }}>
      {SCREENS.map(({ route, ...screen }) => (
        <Stack.Screen key={route} name={route} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
