/*
 * Renders the root navigator with a real store and navigation container, but with mocked pages
 * that print their own name. `show` puts the flags into the store, draws the tree and hands the
 * store back, so that a test can change state afterwards. The tests then read the visible text, or
 * the shared `navigationRef` for the routes that the root holds.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { CoversFeet, useMessageBottom } from '@/components/messages/messagePlace';
import { Text } from '@/components/texts/Text';
import { displaySnackBar, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import * as features from '@/core/flags/features';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import type { InitialNavigationState } from '@/core/store/slices/appState';
import { tabBarOptions } from '@/theme/navigationStyles';

import { MainNavigationStackScreen } from './RootNavigator';

/**
 * Jest lifts `jest.mock` above the other code and lets its factories refer to outer variables
 * whose names begin with `mock`, hence the prefix.
 */
const mockScreen = (name: string) => ({ screen: () => () => <Text>{`screen ${name}`}</Text> });
const mockTab = (name: string) => ({ screens: { [`${name}Page`]: mockScreen(name) } });

jest.mock('./tabScreens', () => ({
  // A getter, because the factory runs while the imports load, before `mockTab` has its value; the
  // list is built when a render reads it.
  get TAB_SCREENS() {
    const tabs = [
      'HomeTab',
      'OffersTab',
      'CauseTab',
      'RewardsTab',
      'InstoreTab',
      'CauseDonationsTab',
    ];
    return Object.fromEntries(tabs.map((name) => [name, mockTab(name)]));
  },
}));
jest.mock('./modalScreens', () => ({
  TRAYS: {},
  // `RewardsTab` is a root screen here as well as a tab, which the sign-out and message tests rely
  // on.
  get MODAL_SCREENS() {
    return { RewardsTab: mockScreen('RewardsTab') };
  },
}));
jest.mock('@/screens/rewards', () => ({
  get RefferedPrizeScreen() {
    return mockScreen('Prize').screen();
  },
}));
jest.mock('./signInScreens', () => ({
  get SIGN_IN_STACK() {
    return { screens: { Onboarding: mockScreen('Onboarding') } };
  },
}));

/**
 * The flags are dispatched before rendering, so the first drawing already follows them.
 */
async function show(flags: Partial<InitialNavigationState>, hasCardLinking = false) {
  const store = setupStore();
  store.dispatch(setInitialNavigationState(flags));
  store.dispatch(features.setFeatureToggleData('mobile-card-linking', hasCardLinking));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <MainNavigationStackScreen />
      </NavigationContainer>
    </Provider>,
  );
  // Lets work that was queued during mounting settle inside `act` before a test looks at the
  // screen.
  await act(async () => {});
  return store;
}

// Animations do not run on by themselves.
jest.useFakeTimers();

/**
 * Answers for every toggle read through `useToggle`, whichever is asked for; card linking is set
 * in the store by `show` instead. The cast lets a row pass a value that is not a boolean.
 */
const setOffersToggle = (value: unknown) =>
  jest.spyOn(features, 'useToggle').mockReturnValue([value as boolean, false, async () => {}]);

// The restore comes first, as it would otherwise undo the offers toggle too. It also puts back the
// edition name that a test has replaced.
beforeEach(() => {
  jest.restoreAllMocks();
  setOffersToggle(true);
});

const IN = { isAuthenticated: true };

// Rows with two competing flags pin down the order: offline wins over a fatal error, and a fatal
// error wins over loading.
test.each<[string, Partial<InitialNavigationState>]>([
  ['screen Onboarding', {}],
  ['screen Onboarding', { isNonSupporter: true }],
  ['screen HomeTab', IN],
  ['screen HomeTab', { ...IN, isNonSupporter: true }],
  ['Unable to load.', { ...IN, fatalError: true, appIsLoading: true }],
  ['Unable to connect.', { ...IN, appIsOffline: true, fatalError: true }],
  ['screen Prize', { ...IN, isReferredUser: true, pushNotificationPermission: true }],
  ['Stay in the know', { pushNotificationPermission: true, appIsOffline: true }],
])('shows "%s" for %j', async (text, flags) => {
  await show(flags);
  expect(screen.getByText(text)).toBeTruthy();
});

// For the last row both branches are mounted: the drawer, `RewardsTab` from the mocked modal
// screens, nothing from the empty `TRAYS`, then the sign-in stack.
test.each<[string[], Partial<InitialNavigationState>]>([
  [['Loading'], { ...IN, appIsLoading: true }],
  [['AuthStack'], { isNonSupporter: true }],
  [['RouteDrawerNavigator', 'RewardsTab'], IN],
  [['RouteDrawerNavigator', 'RewardsTab', 'AuthStack'], { ...IN, isNonSupporter: true }],
])('holds %j for %j', async (routeNames, flags) => {
  await show(flags);
  expect(navigationRef.getRootState()?.routeNames).toEqual(routeNames);
});

test('signing out takes the place of whatever was open', async () => {
  const store = await show(IN);
  await act(async () => navigationRef.navigate('RewardsTab'));
  expect(screen.getByText('screen RewardsTab')).toBeTruthy();
  // Signing out removes the drawer and `RewardsTab` from the navigator, leaving the sign-in stack
  // as the route to fall back on.
  await act(async () => {
    store.dispatch(setInitialNavigationState({ isAuthenticated: false }));
  });
  expect(screen.queryByText('screen RewardsTab')).toBeNull();
  expect(screen.getByText('screen Onboarding')).toBeTruthy();
});

// With card linking, In-store replaces Rewards in the first edition and is added in the second.
// The value `'yes'` is truthy, yet no Offers tab is expected there.
test.each([
  ['quillbury', true, false, ['Home', 'Offers', 'Cause', 'Rewards', 'Donations']],
  ['quillbury', true, true, ['Home', 'Offers', 'Cause', 'In-store', 'Donations']],
  ['ambervale', false, false, ['Home', 'Cause', 'Donations']],
  ['ambervale', 'yes', true, ['Home', 'Cause', 'In-store', 'Donations']],
])(
  'the tabs of %s with offers %s and card linking %s: %j',
  async (edition, hasOffers, hasCardLinking, tabs) => {
    jest.replaceProperty(AppConfig as { appName: string }, 'appName', edition);
    setOffersToggle(hasOffers);
    await show(IN, hasCardLinking);
    // The anchors keep page texts such as `screen HomeTab` out, so the matches are the tab labels
    // in drawn order.
    const labels = screen.getAllByText(/^(Home|Offers|Cause|Rewards|In-store|Donations)$/);
    expect(labels.map(({ props }) => props.children)).toEqual(tabs);
    const count = tabs.length;
    expect(screen.getByLabelText(`Cause Donations, tab ${count} of ${count}`)).toBeOnTheScreen();
  },
);

test('a press on a tab closes the snack bar', async () => {
  const store = await show(IN);
  store.dispatch(displaySnackBar('Removed'));
  // Home is already the open tab, so the snack bar must close even though the press leads nowhere
  // new.
  fireEvent.press(screen.getByText('Home'));
  expect(store.getState().appState.snackBarVisible).toBe(false);
});

test('messages stand above the tab bar, where there is one', async () => {
  await show(IN);
  // Rendered outside the store provider and the navigation container, so the hook gets nothing
  // from their contexts.
  const { result: place } = renderHook(() => useMessageBottom(8));
  expect(place.current).toBeGreaterThan(tabBarOptions(0, 375).tabBarHeight);
  const { result: placeInDialog } = renderHook(() => useMessageBottom(8), {
    wrapper: ({ children }) => <CoversFeet value>{children}</CoversFeet>,
  });
  expect(placeInDialog.current).toBe(8);
  // The name of a tab too, which would take it for itself.
  const target = navigationRef.getRootState()?.key;
  // The `target` key sends the push to the root stack. The page then covers the tab bar, and the
  // distance drops back to the 8 passed in.
  await act(async () => navigationRef.dispatch({ ...StackActions.push('RewardsTab'), target }));
  expect(place.current).toBe(8);
});
