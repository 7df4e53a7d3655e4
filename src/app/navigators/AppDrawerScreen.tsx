/*
 * Puts the tab navigator inside a drawer that draws `Sidebar`, which receives the drawer's props.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';

import { isTablet } from '@/core/device';
import { ROUTES } from '@/core/navigation/routes';
import { Sidebar } from '@/screens/account';

import { TabNavigatorScreen } from './TabNavigatorScreen';

/**
 * Created once, outside the component: a navigator made during rendering would be a new type each
 * time and lose its state.
 */
const Drawer = createDrawerNavigator();

/** The account menu slides in front of the tabs. */
export function AppDrawerScreen() {
  return (
    <Drawer.Navigator
      initialRouteName={ROUTES.RouteTabNavigator}
      drawerContent={(props) => <Sidebar {...props} />}
      screenOptions={{
        drawerType: 'front',
        drawerStyle: { width: isTablet() ? 400 : 320 },
        headerShown: false,
      }}
    >
      <Drawer.Screen name={ROUTES.RouteTabNavigator} component={TabNavigatorScreen} />
    </Drawer.Navigator>
  );
}
