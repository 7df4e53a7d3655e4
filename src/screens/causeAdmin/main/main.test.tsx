/*
 * Runs the cause administration pages through a real store and navigator, with a fake member
 * service giving the answers. `start` fills the store with administered causes and mounts the
 * navigator at an empty home page, then `go` and `press` move through it and wait for pending work
 * to settle. The tests compare what is on screen with the requests and analytics events that the
 * service recorded. The navigator, the screen tree and the shared answers must agree on route
 * names and addresses, so a new page or request has to be added to each of them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { receivedUserData, resetAdminCause, setCauseToAdministrate } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import * as opener from '@/core/links/openAuthenticatedUrl';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { provideScreenTree } from '@/core/navigation/tree';
import { fakeMemberService, refusal, settled, storeInstall } from '@/core/session/testing';
import { setupStore } from '@/core/store';
import { marketing } from '@/platform/marketing';

import { CauseAdminMain } from './CauseAdminMain';
import { CauseSettingsScreen } from './CauseSettingsScreen';

// Jest hoists this call above the imports, so the pages and this test share the web implementation
// of the module, and the address set in `beforeEach` is the one that the pages find.
jest.mock('@/platform/marketing', () => jest.requireActual('@/platform/marketing/index.web'));

/**
 * The id and the hash both occur in the keys of `ANSWERS`: H1 and 501 belong to the same cause, so
 * changing one here means changing its answers too.
 */
const SCHOOL = { id: 501, hash: 'H1', name: 'Riverside School', uri: 'riverside-school' };
const HOSPICE = { id: 502, hash: 'H2', name: 'Hilltop Hospice', uri: 'hilltop-hospice' };

const { contentStackV2Config: content, v3Urls } = AppConfig;
const GRAPHQL = `${content.apiBase}/stacks/${content.apiKey}`;
const REFERRAL = {
  data: {
    all_referral_section: { items: [{ heading: 'Grow', paragraph: '<p>Invite people</p>' }] },
  },
};
const MESSAGES = `${AppConfig.iterableHost}/embedded-messaging/messages`;
const { ADMIN_TOOLS_TAB_ID } = AppConfig.embeddedPlacements;
const NEWS = {
  metadata: { messageId: 'm1', placementId: ADMIN_TOOLS_TAB_ID, priorityOrder: 1 },
  elements: { title: 'Posters for your cause' },
};

/** Cannot be drawn. */
const ODD = {
  metadata: { ...NEWS.metadata, messageId: 'm2' },
  elements: { title: { en: 'No text' } },
};

const cause = (donationTotal: number, numberOfSupporters: number) => ({
  details: { cause: { donationTotal, numberOfSupporters } },
});
/**
 * Only the length matters to the tests: `statements(3)` makes three paid entries, and the
 * dashboard then shows a 3.
 */
const statements = (count: number) => ({
  details: { statements: Array.from({ length: count }, () => ({ paid: true })) },
});
/**
 * Short keys are paths of the member service, the others whole addresses. There is no entry for
 * `GRAPHQL`, so a test that needs the texts of the Tools tab has to add `REFERRAL` itself. `ODD`
 * stands before `NEWS` with the same priority, so a message that breaks while drawing comes first
 * and must not take the next one with it.
 */
const ANSWERS = {
  'cause/H1': cause(12345.5, 1250),
  'causes/id:501/statements': statements(3),
  'cause/H2': cause(80, 12),
  'causes/id:502/statements': statements(0),
  [`${v3Urls.donationsStats}/`]: { donationTotal: 1234.5, numberDonations: 87 },
  [`${v3Urls.causeStats}/501/`]: { supporterCountFromTo: 4, supporterCount: 1250 },
  [MESSAGES]: { placements: [{ placementId: ADMIN_TOOLS_TAB_ID, embeddedMessages: [ODD, NEWS] }] },
};

/**
 * Pages that the tests only need to arrive at. They are drawn empty, so they add no requests or
 * events of their own to the recorded ones.
 */
const PAGES = [
  'AdminCauseDonationsScreen',
  'AdminCauseLeaderboardScreen',
  'AdminCausePaymentsScreen',
  'CauseReferralModalTrayStack',
  'SummaryPlaybackMonthlyTray',
];
const NOTHING = () => null;
const Stack = createStackNavigator();
// Holds the same names as the navigator in `start`; `navigate` is tried only with routes that both
// of them know.
provideScreenTree(() =>
  Object.fromEntries(
    ['HomeTab', 'CauseAdminMainPage', 'CauseSettingsScreen', ...PAGES].map((name) => [name, {}]),
  ),
);

let opened: jest.SpyInstance;
beforeEach(async () => {
  // Resolves without opening anything, and lets a test read the address that was asked for.
  opened = jest.spyOn(opener, 'openAuthenticatedUrl').mockResolvedValue(true);
  marketing.setEmail('ann@example.org');
  await storeInstall('TOKEN');
});

/** Starts at Home, with the Cause tab behind it once it has been opened. */
async function start({ answers = {}, adminCauses = [SCHOOL, HOSPICE], active = true } = {}) {
  // The test's own answers are spread last, so they replace a shared answer with the same key and
  // leave the others as they are.
  const service = fakeMemberService({ answers: { ...ANSWERS, ...answers } });
  const store = setupStore();
  // The action takes user and cause together, so the current ones are read first and put back with
  // nothing but `adminCauses` changed.
  const { user, cause: ownCause } = store.getState().appState;
  store.dispatch(receivedUserData({ user: { ...user, adminCauses }, cause: ownCause }));
  // The first administered cause is put on view before the first render. With `active: false` this
  // step is left to the page, which one of the tests relies on.
  if (active) store.dispatch(setCauseToAdministrate(adminCauses[0]));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="HomeTab" component={NOTHING} />
          <Stack.Screen name="CauseAdminMainPage" component={CauseAdminMain} />
          <Stack.Screen name="CauseSettingsScreen" component={CauseSettingsScreen} />
          {PAGES.map((name) => (
            <Stack.Screen key={name} name={name} component={NOTHING} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { service, store };
}

/**
 * Waiting inside `act` lets the answers and the state changes that follow them land before the
 * next expectation.
 */
async function go(route: string, params?: object) {
  act(() => navigate(route, params));
  await act(settled);
}
async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await act(settled);
}
/**
 * `getByRole` throws on no match and on several, so each use also checks that exactly one tab is
 * selected.
 */
const selectedTab = () => screen.getByRole('button', { selected: true });

test('an answer for the cause before never stands under the name of the next', async () => {
  // A promise runs its executor at once, so `answerLate` already holds the resolver when `start`
  // is called; the empty function only satisfies the type until then.
  let answerLate = (_: unknown) => {};
  const late = new Promise((resolve) => {
    answerLate = resolve;
  });
  // The figures of cause 501 are answered but its statements stay open, so its card is still
  // loading when the member moves on to the other cause.
  const { service } = await start({ answers: { 'causes/id:501/statements': () => late } });
  await go('CauseAdminMainPage');
  expect(screen.getByLabelText('Loading performance card')).toBeOnTheScreen();

  await press('View other causes you manage');
  await press('Hilltop Hospice');
  expect(screen.getByText('£80.00')).toBeOnTheScreen();
  // The answer for 501 arrives while 502 is on view. If it were accepted, the card could fall back
  // to the school's £12,345.50; it has to stay at £80.00 under the hospice's name.
  answerLate(statements(3));
  await act(settled);
  expect(screen.getByText('Hilltop Hospice')).toBeOnTheScreen();
  expect(screen.getByText('£80.00')).toBeOnTheScreen();

  // The list is exact: each cause is asked for once, and the late answer sets off no further
  // request.
  expect(service.calls().filter((call) => call.includes('cause'))).toEqual([
    'GET cause/H1',
    'GET causes/id:501/statements',
    'GET cause/H2',
    'GET causes/id:502/statements',
  ]);
  expect(service.events('causeAdmin').flat()).toEqual([
    'displayedScreen',
    'dashboardTabDisplayed',
    'tappedCauseSelector',
    'tappedCauseSelector',
  ]);
});

test('figures that failed to load can be asked for again', async () => {
  // Read at each request, not when the service is set up, so the same service refuses first and
  // answers after the flag is turned.
  let isFailing = true;
  await start({
    answers: { 'cause/H1': () => (isFailing ? refusal(500, 'Down') : ANSWERS['cause/H1']) },
    adminCauses: [SCHOOL],
  });
  await go('CauseAdminMainPage');
  // A failure must not look like a cause that has raised nothing.
  expect(screen.queryByText('£0.00')).toBeNull();
  isFailing = false;
  await press('Refresh');
  // 12345.5 is shown with a thousands separator and two decimals, 1250 as 1,250, and the three
  // statements as a plain 3.
  ['Riverside School', '£12,345.50', '1,250', '3'].forEach((text) =>
    expect(screen.getByText(text)).toBeOnTheScreen(),
  );
  // With a single administered cause there is nothing to switch to, so the selector is left out.
  expect(screen.queryByText('View other causes you manage')).toBeNull();
});

test('Tools without its texts still has its messages, but for one that cannot be drawn', async () => {
  // Failures are expected here, from the missing texts and from `ODD`, and would otherwise fill
  // the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await start();
  await go('CauseAdminMainPage', { initialTabKey: 'tools' });
  // The texts offer another try, while the messages below them are shown regardless.
  expect(screen.getByText('Refresh')).toBeOnTheScreen();
  expect(screen.getByText('Posters for your cause')).toBeOnTheScreen();
});

test('a link opens its tab, also from another one', async () => {
  await start();
  // An unknown key falls back to the first tab instead of leaving none selected.
  await go('CauseAdminMainPage', { initialTabKey: 'xyz' });
  expect(selectedTab()).toHaveTextContent('Dashboard');
  await go('CauseAdminMainPage', { initialTabKey: 'insights' });
  expect(selectedTab()).toHaveTextContent('Insights');

  // Returning without a key keeps the tab that was open; a key given on a later visit wins over
  // it. Both halves matter, since a key that was remembered for good would undo the member's own
  // choice.
  await press('Tools');
  await go('CauseSettingsScreen');
  await go('CauseAdminMainPage');
  expect(selectedTab()).toHaveTextContent('Tools');
  await go('CauseAdminMainPage', { initialTabKey: 'insights' });
  expect(selectedTab()).toHaveTextContent('Insights');
});

test.each([
  ['Dashboard', 'Donations raised', 'dashboardTappedDonationsRaised', 'AdminCauseDonationsScreen'],
  ['Dashboard', 'Supporters', 'dashboardTappedSupportersRecruited', 'AdminCauseLeaderboardScreen'],
  ['Dashboard', 'Payments', 'dashboardTappedPaymentReceived', 'AdminCausePaymentsScreen'],
  ['Tools', 'Share your cause', 'toolsTappedSharing', 'CauseReferralModalTrayStack'],
])('%s: "%s" is told as %s and opens %s', async (tab, text, event, name) => {
  const { service } = await start({ answers: { [GRAPHQL]: REFERRAL } });
  // The key of a tab is its label in lower case here: 'Tools' gives 'tools'.
  await go('CauseAdminMainPage', { initialTabKey: tab.toLowerCase() });
  await press(text);
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
  // Opening the tab has sent events of its own before, so only the last one belongs to the press.
  expect(service.events('causeAdmin').at(-1)).toEqual([event]);
});

test('Insights tells how this month goes, and plays the last one of the same cause', async () => {
  const { service } = await start();
  await go('CauseAdminMainPage');
  await press('Insights');
  expect(service.events('causeAdmin', 'tabName')).toContainEqual(['tappedTab', 'Insights']);
  // The amount has no thousands separator on this tab, unlike on the dashboard. The 4 is
  // `supporterCountFromTo`, the supporters of the period, and not the 1250 of `supporterCount`.
  ['£1234.50', '87', '4'].forEach((text) => expect(screen.getByText(text)).toBeOnTheScreen());
  await press("View last month's summary");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SummaryPlaybackMonthlyTray',
    params: {
      screen: 'SummaryPlaybackMonthlyCarouselScreen',
      params: { causeId: 501, causeName: 'Riverside School', causeUri: 'riverside-school' },
    },
  });
});

test('the public page of the cause opens for the member', async () => {
  await start({ answers: { [GRAPHQL]: REFERRAL } });
  await go('CauseAdminMainPage', { initialTabKey: 'tools' });
  await press('View your public cause page');
  expect(opened).toHaveBeenCalledWith(`${AppConfig.mainWebsiteUrl}/causes/riverside-school/`);
});

test('an administrator without a cause on view gets the first, but not while signing out', async () => {
  const { store } = await start({ active: false });
  await go('CauseAdminMainPage');
  expect(screen.getByText('Riverside School')).toBeOnTheScreen();
  // `void` keeps the dispatched action from becoming the return value of the callback given to
  // `act`.
  act(() => void store.dispatch(resetAdminCause()));
  await act(settled);
  // The page is still mounted at this point. If it chose the first cause whenever there was none,
  // it would undo the reset at once.
  expect(store.getState().adminCauses.activeCause).toBeNull();
});

test('the arrow of the settings leads back to the tab that was open', async () => {
  const { service } = await start();
  await go('CauseAdminMainPage', { initialTabKey: 'insights' });
  fireEvent.press(screen.getByRole('button', { name: 'Cause settings' }));
  await act(settled);
  expect(screen.getByText('Edit your cause information')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await act(settled);
  expect(selectedTab()).toHaveTextContent('Insights');
  // Opening the first page has sent events too, so only the last three are compared, in order.
  expect(service.events('causeAdmin').flat().slice(-3)).toEqual([
    'tappedCauseSettings',
    'displayedCauseSettings',
    'tappedCloseCauseSettings',
  ]);
});
