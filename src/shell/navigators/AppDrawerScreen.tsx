import {
  createDrawerNavigator,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { ROUTES } from '@/core/navigation/routes';
import { Sidebar } from '@/screens/account';

import { TabNavigatorScreen } from './TabNavigatorScreen';

const Drawer = createDrawerNavigator();

/** The closed menu is drawn once the screen that the member is waiting for has come to rest. */
const QUIET_MS = 2500;

function DrawerContent(props: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), QUIET_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    // A browser's keyboard would otherwise reach the closed menu beside the screen.
    <View style={styles.content} {...{ inert: !isOpen }}>
      {(isDue || isOpen) && <Sidebar {...props} />}
    </View>
  );
}

/** Else a browser's Tab key would walk through the tabs behind the open menu. */
function BehindMenu({ children }: { children: ReactNode }) {
  const isOpen = useDrawerStatus() === 'open';
  return (
    <View style={styles.content} {...{ inert: isOpen }}>
      {children}
    </View>
  );
}

/** The account menu slides in front of the tabs. */
export function AppDrawerScreen() {
  const { isWide, isTabletDevice } = useLayout();
  return (
    <Drawer.Navigator
      initialRouteName={ROUTES.RouteTabNavigator}
      drawerContent={(props) => <DrawerContent {...props} />}
      screenLayout={({ children }) => <BehindMenu>{children}</BehindMenu>}
      screenOptions={{
        drawerType: 'front',
        drawerStyle: { width: isWide && isTabletDevice ? 400 : 320 },
        headerShown: false,
      }}
    >
      <Drawer.Screen name={ROUTES.RouteTabNavigator} component={TabNavigatorScreen} />
    </Drawer.Navigator>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
