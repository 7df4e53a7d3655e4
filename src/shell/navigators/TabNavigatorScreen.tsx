/*
 * Draws the bottom tab bar and mounts a stack of screens behind each tab. The rows of TABS are
 * filtered by feature toggles, edition and the presence of a stack in TAB_SCREENS, and what
 * remains decides the order, the item width and the spoken position. The bar can leave the view in
 * two separate ways: the screen options shift it when the focused tab is deeper than its first
 * screen, and AppBottomNavBar slides its wrapper when bottomTabBarVisible in the store turns
 * false. Both move it by its height plus PILL_RISE, and either one takes it out of reach of screen
 * readers.
 */
import {
  BottomTabBar,
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import type {
  NavigationProp,
  NavigationState,
  ParamListBase,
  RouteProp,
} from '@react-navigation/native';
import { useEffect, useRef, type ComponentType } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SvgProps } from 'react-native-svg';

import { Pressable } from '@/components/buttons/Pressable';
import {
  CauseActive,
  CauseInactive,
  Check,
  CheckActive,
  House,
  HouseActive,
  InStore,
  InStoreInactive,
  Pound,
  PoundActive,
  Tag,
  TagActive,
} from '@/components/illustrations/tabIcons';
import { useLayout } from '@/components/layout/useLayout';
import { useFoot } from '@/components/messages/messagePlace';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { hideSnackBar } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { isMainEdition } from '@/core/config/edition';
import { useToggle } from '@/core/flags/features';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isCauseAdmin } from '@/core/store/slices/adminCauses';
import { canUseNativeDriver } from '@/platform/windowFacts';
import { RouterStrings } from '@/strings/navigation';
import { colors } from '@/theme';
import {
  causeTabBarIconStyle,
  causeTabIconContainer,
  tabBarLabelStyle,
  tabBarOptions,
  tabBarStyle,
} from '@/theme/navigationStyles';

import { screenLayout, ScreenStack } from './ScreenStack';
import { TAB_SCREENS } from './tabScreens';

const Tab = createBottomTabNavigator();

/**
 * The order counts: tabIcon takes the pair apart by position, so swapped drawings would show a tab
 * as focused when it is not.
 */
type Icons = [unfocused: ComponentType<SvgProps>, focused: ComponentType<SvgProps>];
type TabFacts = { hasOffers: boolean; hasCardLinking: boolean };

type TabRow = {
  route: RouteName;
  title: string;
  /** What a screen reader calls the tab, if not by its title. */
  spokenName?: string;
  icons: Icons;
  event: EventName;
  /**
   * A row without this test is shown whenever TAB_SCREENS holds a stack for its route.
   */
  exists?: (facts: TabFacts) => boolean;
};

/**
 * The order here is the order in the bar, and also the position that a screen reader announces.
 */
const TABS: TabRow[] = [
  {
    route: ROUTES.HomeTab,
    title: RouterStrings.tabHome,
    spokenName: RouterStrings.accessibility.tabHome,
    icons: [House, HouseActive],
    event: 'tappedHome',
  },
  {
    route: ROUTES.OffersTab,
    title: RouterStrings.tabOffers,
    icons: [Tag, TagActive],
    event: 'tappedOffers',
    exists: ({ hasOffers }) => hasOffers,
  },
  {
    route: ROUTES.CauseTab,
    title: RouterStrings.tabCause,
    icons: [CauseInactive, CauseActive],
    event: 'tappedCause',
  },
  {
    route: ROUTES.RewardsTab,
    title: RouterStrings.tabRewards,
    icons: [Check, CheckActive],
    event: 'tappedRewards',
    // Rewards and Instore exclude each other: card linking brings Instore and removes Rewards.
    // Without card linking, an edition other than the main one gets neither.
    exists: ({ hasCardLinking }) => isMainEdition() && !hasCardLinking,
  },
  {
    route: ROUTES.InstoreTab,
    title: RouterStrings.inStore,
    icons: [InStoreInactive, InStore],
    event: 'tappedInstore',
    exists: ({ hasCardLinking }) => hasCardLinking,
  },
  {
    route: ROUTES.CauseDonationsTab,
    title: RouterStrings.tabCauseDonations,
    spokenName: RouterStrings.accessibility.tabCauseDonations,
    icons: [Pound, PoundActive],
    event: 'tappedDonations',
  },
];

const tabLabel = (title: string) =>
  function TabLabel({ focused }: { focused: boolean }) {
    return (
      <Text allowFontScaling={false} numberOfLines={1} style={tabBarLabelStyle(focused)}>
        {title}
      </Text>
    );
  };

const tabIcon = ([Unfocused, Focused]: Icons, size: number) =>
  function TabIcon({ focused }: { focused: boolean }) {
    const Drawing = focused ? Focused : Unfocused;
    return <Drawing width={size} height={size} />;
  };

/** The Cause tab's icon stands up out of the bar, in a pill. */
const PILL_RISE = 12;

/**
 * Drawing is made here and not inside CauseTabIcon, because a component created during a render is
 * a new type each time, and React would unmount and remount the icon on every change of focus.
 */
const causeIcon = (icons: Icons, size: number) => {
  const Drawing = tabIcon(icons, size);
  return function CauseTabIcon({ focused }: { focused: boolean }) {
    return (
      <View style={[causeTabIconContainer, focused ? styles.focusedPill : styles.pill]}>
        <Drawing focused={focused} />
      </View>
    );
  };
};

/** The bar gives way while the focused tab shows anything but its first screen. */
const isDeep = (tabs: NavigationState, key: string) => {
  // A tab that has not been opened yet has no nested state, and a state can lack its index; both
  // count as 0, the first screen. With index 1, one screen lies on top and the tab is deep.
  const state = tabs.routes.find((route) => route.key === key)?.state;
  return (state?.index ?? 0) > 0;
};

export function TabNavigatorScreen() {
  const { bottom } = useSafeAreaInsets();
  const { width } = useLayout();
  const dispatch = useAppDispatch();
  const hasCardLinking = useAppSelector((state) =>
    Boolean(state.featureToggle['mobile-card-linking']),
  );
  const [hasOffers] = useToggle(`enable-offers-in-app-${AppConfig.appName}`);

  const role = useAppSelector((state) =>
    isCauseAdmin(state.appState.user.adminCauses) ? 'administrator' : 'supporter',
  );

  // itemWidth is a function because the width of an item depends on how many tabs survive the
  // filter below.
  const { iconSize, itemWidth, tabBarBottomPadding, tabBarHeight } = tabBarOptions(bottom, width);
  // The strict comparison keeps the Offers tab hidden for any toggle value but true, undefined
  // included.
  const facts = { hasOffers: hasOffers === true, hasCardLinking };
  // The check against TAB_SCREENS is what allows the non-null assertion where the stack is
  // mounted. With offers off and card linking on, the rows left are Home, Cause, Instore and
  // Donations, so Cause is announced as 2 of 4, not as 3 of 6.
  const tabs = TABS.filter(({ route, exists }) => TAB_SCREENS[route] && (exists?.(facts) ?? true));

  // Runs for each tab's route, and the bar takes its style from the focused one. The shift
  // includes PILL_RISE because the Cause pill stands above the bar's edge: a bar of 60 has to move
  // 72, or the top of the pill would stay in view.
  const options = ({
    navigation,
    route,
  }: {
    navigation: NavigationProp<ParamListBase>;
    route: RouteProp<ParamListBase>;
  }): BottomTabNavigationOptions => ({
    headerShown: false,
    tabBarStyle: [
      tabBarStyle,
      {
        paddingBottom: tabBarBottomPadding,
        paddingHorizontal: 10,
        height: tabBarHeight,
        transform: [
          { translateY: isDeep(navigation.getState(), route.key) ? tabBarHeight + PILL_RISE : 0 },
        ],
      },
    ],
    // The framework's own doesn't hear a browser's Space key.
    tabBarButton: ({ ref, href, ...props }) => <Pressable {...props} />,
    tabBarItemStyle: { ...styles.item, minWidth: itemWidth(tabs.length) },
  });

  // Each tab's content is a render function and not a component, so that the stack and the role
  // can be handed down as props and a change of role reaches the mounted stacks.
  return (
    <Tab.Navigator
      initialRouteName={ROUTES.HomeTab}
      screenOptions={options}
      screenLayout={screenLayout}
      tabBar={(props) => <AppBottomNavBar {...props} height={tabBarHeight} />}
    >
      {tabs.map(({ route, title, spokenName = title, icons, event }, index) => (
        <Tab.Screen
          key={route}
          name={route}
          options={{
            title,
            tabBarLabel: tabLabel(title),
            tabBarAccessibilityLabel: RouterStrings.accessibility.tab(
              spokenName,
              index + 1,
              tabs.length,
            ),
            tabBarIcon: (route === ROUTES.CauseTab ? causeIcon : tabIcon)(icons, iconSize),
            ...(route === ROUTES.CauseTab && { tabBarIconStyle: causeTabBarIconStyle }),
          }}
          listeners={{
            // Fires on a press of the tab, even of the one already focused, but not when code
            // navigates to it, so the event counts taps and not visits. The default is not
            // prevented, and the switch of tabs still follows.
            tabPress: () => {
              dispatch(hideSnackBar());
              Analytics.tabBar(event);
            },
          }}
        >
          {() => <ScreenStack stack={TAB_SCREENS[route]!} role={role} />}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

/** The framework's tab bar, which slides out of view while a screen asks for the room. */
function AppBottomNavBar({ height, ...props }: BottomTabBarProps & { height: number }) {
  const isVisible = useAppSelector((state) => state.appState.bottomTabBarVisible);
  // The ref keeps one animated value for the life of the bar. It starts at 0, in view, so a bar
  // that mounts hidden slides out from there.
  const shift = useRef(new Animated.Value(0)).current;

  // Height is a dependency so that a hidden bar whose height changes moves on to its new distance
  // instead of leaving a strip in view.
  useEffect(() => {
    Animated.timing(shift, {
      toValue: isVisible ? 0 : height + PILL_RISE,
      duration: 250,
      useNativeDriver: canUseNativeDriver,
    }).start();
  }, [height, isVisible, shift]);

  const { routes, index } = props.state;
  // Only the store's flag drives the slide above; the depth is handled by the transform in the
  // screen options. Both must be asked here, or a bar that was moved away for a deep screen could
  // still be focused.
  const isAway = !isVisible || isDeep(props.state, routes[index].key);
  // The room at the foot changes at once, while the slide takes 250 ms. A bar of 60 claims 72
  // because of the pill, and none when it is away.
  useFoot(isAway ? 0 : height + PILL_RISE);
  return (
    <Animated.View
      testID="AnimatedWrapper"
      // Out of sight is not yet out of reach, for screen readers and a browser's Tab key.
      aria-hidden={isAway}
      {...{ inert: isAway }}
      style={{ transform: [{ translateY: shift }] }}
    >
      <BottomTabBar {...props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'column', marginHorizontal: 6, flexGrow: 0 },
  pill: { backgroundColor: colors.monoCanvas, borderColor: '#F5F5F5' },
  focusedPill: { backgroundColor: colors.canvas, borderColor: '#FFF7DF' },
});
