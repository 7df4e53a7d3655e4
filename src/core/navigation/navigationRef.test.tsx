/*
 * Draws a small tree of real React Navigation navigators and checks where navigation leads in it.
 * The same tree is also described as data: navigate searches that for the ways to a screen, while
 * the drawn navigators decide which of those ways exist. Tests start on home in a freshly drawn
 * tree, move about through the shared navigationRef, and then look at the open routes, written as
 * one string, or at the parameters of the current one.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigate, navigationRef, rememberRoute, reset, returnToRoute } from './navigationRef';
import { ROUTES, type RouteName } from './routes';
import { provideScreenTree, type ScreenTree } from './tree';
import { watchPage } from './watchPage';

const Screen = () => null;

type Screens = Record<string, ComponentType<object>>;

/**
 * Each call makes a navigator of its own, so a name such as RetailerScreen can live in several
 * stacks. The first key is the screen a stack starts on, so the order of the keys matters.
 */
function stackOf(screens: Screens) {
  const { Navigator, Screen: StackScreen } = createStackNavigator<ParamListBase>();
  return function Stack() {
    return (
      <Navigator>
        {Object.entries(screens).map(([name, component]) => (
          <StackScreen key={name} name={name} component={component} />
        ))}
      </Navigator>
    );
  };
}

const Tab = createBottomTabNavigator<ParamListBase>();
const HomeStack = stackOf({ HomeMainPage: Screen, BrowseMainPage: Screen, RetailerScreen: Screen });
const OffersStack = stackOf({
  OffersMainPage: Screen,
  OffersCategory: Screen,
  RetailerScreen: Screen,
});
/**
 * Holds no retailer, so a retailer asked for from here has to open in another tab.
 */
const CauseStack = stackOf({ CauseMainPage: Screen });
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HomeTab" component={HomeStack} />
    <Tab.Screen name="OffersTab" component={OffersStack} />
    <Tab.Screen name="CauseTab" component={CauseStack} />
  </Tab.Navigator>
);
const Drawer = createDrawerNavigator<ParamListBase>();
const DrawerScreen = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="TabNavStack" component={Tabs} />
  </Drawer.Navigator>
);
/**
 * RouteDrawerNavigator comes first and is therefore where a fresh tree starts. RewardsTab is drawn
 * here and not among the tabs, which rules out the way to it through them.
 */
const Root = stackOf({
  RouteDrawerNavigator: DrawerScreen,
  RetailerModalStack: stackOf({ RetailerModal: Screen }),
  StreaksStack: stackOf({ StreaksMainPage: Screen, RetailerScreen: Screen }),
  RewardsTab: stackOf({ RewardsMainScreen: Screen }),
  SettingsModalTrayStack: stackOf({ SettingsPage: Screen, NotificationSettings: Screen }),
  AuthStack: stackOf({ Onboarding: Screen, Login: Screen, NonSupporterChangeCause: Screen }),
});

const holding = (...names: RouteName[]) => ({
  screens: Object.fromEntries(names.map((name) => [name, {}])),
});
// Two of these are not drawn above, as for a member who may not see them.
const tabs: ScreenTree = {
  HomeTab: holding('HomeMainPage', 'BrowseMainPage', 'RetailerScreen'),
  OffersTab: holding('OffersMainPage', 'OffersCategory', 'RetailerScreen'),
  CauseTab: holding('CauseMainPage', 'CauseAdminMainPage'),
  RewardsTab: holding('RewardsMainScreen'),
};
// The order counts: between ways that are equally near the first wins, which puts HomeTab before
// OffersTab for a retailer.
provideScreenTree(() => ({
  RouteDrawerNavigator: { screens: { TabNavStack: { screens: tabs } } },
  RetailerModalStack: holding('RetailerModal'),
  StreaksStack: holding('StreaksMainPage', 'RetailerScreen'),
  RewardsTab: holding('RewardsMainScreen'),
  SettingsModalTrayStack: holding('SettingsPage', 'NotificationSettings'),
  AuthStack: holding('Onboarding', 'Login', 'NonSupporterChangeCause'),
}));

/** Every open route from the root to the screen on view, stacks with all they hold. */
function openRoutes() {
  const levels: string[] = [];
  let state = navigationRef.getRootState();
  while (state) {
    const names = state.routes.map(({ name }) => name);
    // A stack gives all its routes, since those below can be gone back to, while tabs and the
    // drawer give just the one in focus. OffersCategory opened in its tab thus ends in "OffersTab
    // > OffersMainPage OffersCategory".
    levels.push(state.type === 'stack' ? names.join(' ') : names[state.index]);
    state = state.routes[state.index].state as typeof state;
  }
  return levels.join(' > ');
}

/**
 * The async act lets the new state and the navigators it mounts settle before the next step reads
 * them.
 */
const go = (name: string, params?: object) => act(async () => navigate(name, params));

const TABS = 'RouteDrawerNavigator > TabNavStack';

// Transitions do not run on by themselves.
jest.useFakeTimers();

beforeEach(async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
  await act(async () => {});
});

// Each row gives the screens visited in turn and the routes open at the end. From CauseTab, the
// ways to a retailer through HomeTab and OffersTab both share two steps with the page on view,
// RouteDrawerNavigator and TabNavStack, so the first is taken. No way to a retailer shares a step
// with RetailerModal, so the search moves down to the root route below it, and going there closes
// the modal.
it.each<[string, string[], string]>([
  ['a tab', ['OffersTab'], `${TABS} > OffersTab > OffersMainPage`],
  [
    'a screen of a tab not opened yet, with the tab’s first screen below',
    ['OffersCategory'],
    `${TABS} > OffersTab > OffersMainPage OffersCategory`,
  ],
  [
    'a screen of a tray',
    ['NotificationSettings'],
    'RouteDrawerNavigator SettingsModalTrayStack > SettingsPage NotificationSettings',
  ],
  [
    'the partner gate, with nothing below',
    ['NonSupporterChangeCause'],
    'RouteDrawerNavigator AuthStack > NonSupporterChangeCause',
  ],
  [
    'a retailer from a tab that holds none',
    ['CauseTab', 'RetailerScreen'],
    `${TABS} > HomeTab > HomeMainPage RetailerScreen`,
  ],
  [
    'a retailer within the current tab',
    ['OffersTab', 'RetailerScreen'],
    `${TABS} > OffersTab > OffersMainPage RetailerScreen`,
  ],
  [
    'a retailer within the current modal stack',
    ['StreaksStack', 'RetailerScreen'],
    'RouteDrawerNavigator StreaksStack > StreaksMainPage RetailerScreen',
  ],
  [
    'the retailer that a modal was opened from',
    ['OffersTab', 'RetailerScreen', 'RetailerModal', 'RetailerScreen'],
    `${TABS} > OffersTab > OffersMainPage RetailerScreen`,
  ],
  [
    'the retailer in the modal stack that another modal covers',
    ['StreaksStack', 'RetailerScreen', 'RetailerModal', 'RetailerScreen'],
    'RouteDrawerNavigator StreaksStack > StreaksMainPage RetailerScreen',
  ],
  [
    'a screen open further down, closing what lies above',
    ['BrowseMainPage', 'RetailerScreen', 'BrowseMainPage'],
    `${TABS} > HomeTab > HomeMainPage BrowseMainPage`,
  ],
  [
    'a tab below two modals',
    ['StreaksStack', 'SettingsPage', 'CauseTab'],
    `${TABS} > CauseTab > CauseMainPage`,
  ],
  [
    'the full-screen copy of a tab that does not exist',
    ['RewardsTab'],
    'RouteDrawerNavigator RewardsTab > RewardsMainScreen',
  ],
])('goes to %s', async (_, names, expected) => {
  for (const name of names) await go(name);
  expect(openRoutes()).toBe(expected);
});

it('hands the parameters to the screen, also when it is open already', async () => {
  await go('RetailerScreen', { hash: 'first' });
  // Goes back to the open retailer with new parameters; a second push would put RetailerScreen
  // twice into the string expected below.
  await go('RetailerScreen', { hash: 'second' });
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RetailerScreen',
    params: { hash: 'second' },
  });
  expect(openRoutes()).toBe(`${TABS} > HomeTab > HomeMainPage RetailerScreen`);
});

it('follows a nested way into the tree', async () => {
  // Puts a tray on top, so that the way has to start at the root and close it.
  await go('SettingsPage');
  await go(ROUTES.RouteDrawerNavigator, {
    screen: ROUTES.RouteTabNavigator,
    params: {
      screen: ROUTES.OffersTab,
      params: { screen: ROUTES.RetailerScreen, params: { hash: 'h' }, initial: false },
    },
  });
  expect(openRoutes()).toBe(`${TABS} > OffersTab > OffersMainPage RetailerScreen`);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ hash: 'h' });
});

it('shows the navigator when it does not hold the screen asked for', async () => {
  // The tab is visited first because only a navigator with state can tell that it lacks
  // CauseAdminMainPage; one not opened yet counts as able to hold it. The screen is then dropped
  // together with its parameters.
  await go(ROUTES.CauseTab);
  await go(ROUTES.HomeTab);
  await go(ROUTES.CauseTab, {
    screen: ROUTES.CauseAdminMainPage,
    params: { initialTabKey: 'tools' },
  });
  expect(openRoutes()).toBe(`${TABS} > CauseTab > CauseMainPage`);
});

it('takes the screen and its parameters as one object too', async () => {
  await act(async () => navigate({ name: 'RetailerScreen', params: { hash: 'h' } }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RetailerScreen',
    params: { hash: 'h' },
  });
});

it('stays where it is, with a warning, when no navigator holds the screen', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // ReferTab is not in the tree, so there is no way to choose from.
  await go(ROUTES.ReferTab);
  expect(openRoutes()).toBe(`${TABS} > HomeTab > HomeMainPage`);
  expect(warn).toHaveBeenCalledTimes(1);
});

it('replaces what the root shows', async () => {
  await go('StreaksStack');
  await act(async () =>
    reset({
      routes: [
        { name: 'AuthStack', state: { routes: [{ name: 'Onboarding' }, { name: 'Login' }] } },
      ],
    }),
  );
  expect(openRoutes()).toBe('AuthStack > Onboarding Login');
});

it('returns to the interrupted screen with its parameters, and to any other without', async () => {
  await go('RetailerScreen', { hash: 'h' });
  // Has to run before the reset, which takes the retailer and its parameters out of the tree.
  rememberRoute();
  await act(async () => reset({ routes: [{ name: 'RouteDrawerNavigator' }] }));
  await act(async () => returnToRoute('RetailerScreen'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RetailerScreen',
    params: { hash: 'h' },
  });
  // The remembered name is still RetailerScreen, so its hash is not handed to this tab.
  await act(async () => returnToRoute('OffersTab'));
  expect(navigationRef.getCurrentRoute()?.params).toBeUndefined();
});

it('tells who has left a page from who is there, or there again', async () => {
  const hasLeftHome = watchPage();
  await go('OffersTab');
  expect(hasLeftHome()).toBe(true);
  await go('HomeTab');
  expect(hasLeftHome()).toBe(false);

  await go('RetailerScreen', { hash: 'h' });
  const hasLeftRetailer = watchPage();
  await act(async () => navigationRef.goBack());
  // Same name and same parameters, yet a new page, since goBack closed the one being watched. A
  // tab keeps its page while another is on view, which is why home counted as there again.
  await go('RetailerScreen', { hash: 'h' });
  expect(hasLeftRetailer()).toBe(true);
});

it('takes a tap that closes its own page for one on the page below', async () => {
  await go('OffersTab');
  await go('StreaksStack');
  // Starts as true, so the later check for false fails unless the watch was really set.
  let hasLeft = () => true;
  await act(async () => {
    navigationRef.goBack();
    // Runs in the same act as goBack, before the tree is drawn again, and must already watch
    // OffersMainPage and not the stack that is closing.
    hasLeft = watchPage();
  });
  expect(openRoutes()).toBe(`${TABS} > OffersTab > OffersMainPage`);
  expect(hasLeft()).toBe(false);
  await go('HomeTab');
  expect(hasLeft()).toBe(true);
});

it('does nothing while no navigator is drawn', () => {
  screen.unmount();
  // Without a drawn navigator the ref is not ready, and both calls return before they touch any
  // state.
  expect(() => {
    navigate('HomeTab');
    reset({ routes: [{ name: 'AuthStack' }] });
  }).not.toThrow();
});
