/*
 * Plays the monthly and the yearly tray through the real store and navigators, with the service's
 * answers faked. Each test first sets up the answers, then `open` signs in a supporter, mounts the
 * modal screens above an empty tab screen and navigates to the tray. From there the test presses
 * buttons, lets time run with `pass`, and looks at the texts, the requests sent or the route on
 * top. The clock is fake, so timers move only when a test advances them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, signInMember, type SentRequest } from '@/core/http/testing';
import { navigationRef, type NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { provideScreenTree } from '@/core/navigation/tree';
import { receivedUserData } from '@/core/appState/actions';
import { setupStore } from '@/core/store';
import { share } from '@/platform/share';
import { MODAL_SCREENS } from '@/shell/navigators/modalScreens';
import { mount } from '@/shell/navigators/ScreenStack';
import { SCREEN_TREE } from '@/shell/navigators/screenTree';

provideScreenTree(() => SCREEN_TREE);

// In March 2024 the month to be played is February of a leap year, which is why the expected range
// ends on the 29th.
jest.useFakeTimers({ now: new Date('2024-03-15T12:00:00Z') });
beforeEach(() => signInMember());

const Stack = createStackNavigator();
/** Stands for everything below the trays, the cause tab among it. */
const Tabs = () => null;
const navigation = navigationRef as NavigationObject;

/**
 * The async form lets promises settle between timers, so faked answers arrive as well; `act` has
 * the resulting state rendered before the next check.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const next = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }));
/**
 * The last route of the root state is the screen on top. Once a tray has closed, that is the
 * drawer route below it.
 */
const shownRoute = () => navigationRef.getRootState()?.routes.at(-1)?.name;

/**
 * The id stays 7 whatever the name, so a test can change the name or the number of supporters
 * alone. Each call makes a new cause object, even with equal values.
 */
const supporting = (name: string, numberOfSupporters = 1) =>
  receivedUserData({
    user: { id: 1, firstName: 'Ada', uniqueCode: 'AB12' } as never,
    cause: { id: 7, name, uri: 'owls', numberOfSupporters } as never,
  });

/** Opens a tray above the tabs. */
async function open(tray: string, params?: object) {
  // A new store for each tray keeps tests apart, and the cause is put in before rendering, so the
  // tray finds it at its first render.
  const store = setupStore();
  store.dispatch(supporting('Owls'));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name={ROUTES.RouteDrawerNavigator} component={Tabs} />
          {mount(MODAL_SCREENS)}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Navigation has to wait for the render, because the ref works only once the container is
  // mounted.
  act(() => navigation.navigate(tray, params));
  await pass(100);
  // The yearly tests use the store to change the cause while the tray is open.
  return store;
}

/**
 * Without params the tray has to take the cause from the store.
 */
const openMonth = (params?: object) => open(ROUTES.SummaryPlaybackMonthlyTray, params);
const openYear = () => open(ROUTES.SummaryPlaybackYearlyTray);

/**
 * Collects the data of one kind of analytics event from the bodies sent. Returning an empty list
 * makes flatMap drop a request that has no body or carries another event.
 */
const events = (sent: SentRequest[], event: string) =>
  sent.flatMap(({ body }) => {
    const record = body as { event?: string; eventData: object } | undefined;
    return record?.event === event ? record.eventData : [];
  });

/**
 * The numbers bring out all three wordings: £12.50 is variant A, no new supporters is C, and 3
 * donations are B.
 */
const figures = (url: string) => {
  if (url.includes('/donations/stats/')) return { donationTotal: 12.5, numberDonations: 3 };
  if (url.includes('/causes/')) return { supporterCountFromTo: 0, supporterCount: 120 };
  return { details: {} };
};

test('the month of the own cause plays, and its overview invites in the name of the member', async () => {
  const sent = fakeService(({ url }) => figures(url));
  const sharing = jest.spyOn(share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await openMonth();
  const range = 'startDate=2024-02-01T00:00:00.000Z&endDate=2024-02-29T23:59:59.999Z';
  // Opening the tray may send other requests too, so only those with the month's range are
  // compared; the check then fixes their number and order.
  const asked = sent.map(({ url }) => url).filter((url) => url.includes(range));
  expect(asked).toEqual([
    expect.stringContaining('/donations/stats/?causeId=7&'),
    expect.stringContaining('/causes/7/?'),
  ]);
  expect(screen.getByText('Owls’s \nFebruary update')).toBeOnTheScreen();

  // There are four pages: three presses reach the last one, and the fourth leads on to the
  // overview.
  for (let page = 0; page < 4; page++) next();
  await pass(1000);
  expect(screen.getByText('Share your monthly update!')).toBeOnTheScreen();
  // An array has to match in length as well, so a second display event would fail the test.
  expect(events(sent, 'CauseStatsOverviewDisplayed')).toMatchObject([{ variant: 'high' }]);

  fireEvent.press(screen.getByText('Copy text and share'));
  // The link carries the cause's uri, the member's code and the role of a member who is no admin,
  // and ends in the figures 12.50, 0 and 3.
  expect(sharing.mock.lastCall?.[0].message).toMatch(
    /sign up now and support them for free:\nhttp.*\/owls\/AB12\/s2s\/.*12\.50%7C0%7C3$/,
  );
});

test('playing again plays the cause that the tray was opened for', async () => {
  const sent = fakeService(({ url }) => figures(url));
  // The store holds the cause Owls, so Hens can only come from these params. They have to outlive
  // the way to the overview and back.
  await openMonth({
    screen: ROUTES.SummaryPlaybackMonthlyCarouselScreen,
    params: { causeId: 8, causeName: 'Hens', causeUri: 'hens' },
  });
  for (let page = 0; page < 4; page++) next();
  await pass(1000);
  fireEvent.press(screen.getByText('Play again'));
  await pass(1000);
  expect(screen.getByText('Hens’s \nFebruary update')).toBeOnTheScreen();
  // One request for both rounds: playing again uses the figures that are already loaded.
  expect(sent.filter(({ url }) => url.includes('/donations/stats/'))).toHaveLength(1);
});

// Both cases open a screen inside the tray without the params it needs. The tray is then expected
// to close itself and uncover the tabs.
test.each([
  ['no cause is named', { screen: ROUTES.SummaryPlaybackMonthlyCarouselScreen, params: {} }],
  ['the overview has no figures', { screen: ROUTES.SummaryPlaybackMonthlyOverviewScreen }],
])('the month closes when %s', async (_, params) => {
  fakeService(() => ({ details: {} }));
  await openMonth(params);
  await pass(1000);
  expect(shownRoute()).toBe(ROUTES.RouteDrawerNavigator);
});

/**
 * The empty personal list gets no welcome, so the year starts with the cause's: a welcome and two
 * pages. The bullet points come without second_content_title, and the overview must therefore
 * leave them out.
 */
const YEAR = {
  wrappedData: { personal: [], cause: [{ big_number: '£310' }, { title_text: 'Thanks' }] },
  wrappedSummaryData: {
    page_title: 'Your year',
    stats_cards: ['A good one'],
    bullet_points: ['Not shown without a title'],
  },
};

test('the year plays up to its overview, whoever joins the cause meanwhile', async () => {
  fakeService(({ url }) => ({ details: url.includes('wrapped-yearly') ? YEAR : {} }));
  const store = await openYear();
  expect(screen.getByText('Owls \nhas been paid this Donation Day')).toBeOnTheScreen();
  next();
  // The cause is a new object with the same id and name. That must neither load the year again nor
  // send the member back to the first page.
  act(() => void store.dispatch(supporting('Owls', 2)));
  await pass(1000);
  next();
  next();
  await pass(1000);
  expect(screen.getByText('A good one')).toBeOnTheScreen();
  expect(screen.queryByText(/Not shown/)).toBeNull();
});

test('a year without pages counts as a failure, and the year of a new cause plays', async () => {
  // Every list is empty, so makeYearlyData throws and the tray shows its failure message.
  let details: object = { ...YEAR, wrappedData: { personal: [], cause: [] } };
  const sent = fakeService(({ url }) => ({
    details: url.includes('wrapped-yearly') ? details : {},
  }));
  const store = await openYear();
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(events(sent, 'monitoringEvent')).toMatchObject([
    { message: 'Error fetching yearly stats data' },
  ]);

  // The fake reads this variable at each request, so the next answer has pages. The new name of
  // the cause has to set off that request, as nobody presses Refresh.
  details = YEAR;
  act(() => {
    store.dispatch(supporting('Hens'));
  });
  await pass(1000);
  expect(screen.getByText('Hens \nhas been paid this Donation Day')).toBeOnTheScreen();
});

describe.each([
  ['month', openMonth, 'Owls’s \nFebruary update'],
  ['year', openYear, 'Owls \nhas been paid this Donation Day'],
])('the %s', (_, openSummary, firstPage) => {
  // For the month this matches the donations request. One failed or pending request is enough,
  // because the summary waits for both of its answers.
  const isSummary = (url: string) => /stats|wrapped-yearly/.test(url);
  const close = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await pass(1000);
  };

  test('can be closed while it loads', async () => {
    // A promise that never settles keeps the tray loading for as long as the test runs.
    fakeService(({ url }) => (isSummary(url) ? new Promise(() => {}) : { details: {} }));
    await openSummary();
    await close();
    expect(shownRoute()).toBe(ROUTES.RouteDrawerNavigator);
  });

  test('can be closed or asked for again when it could not be loaded', async () => {
    // Stands for the service being down; the fake looks at it on each request, so a test can
    // switch it in between.
    let isAway = true;
    fakeService(({ url }) => {
      if (isAway && isSummary(url)) return { status: 500, data: {} };
      return url.includes('wrapped-yearly') ? { details: YEAR } : figures(url);
    });
    await openSummary();
    await pass(1000);
    expect(screen.getByText('Unable to load.')).toBeOnTheScreen();

    isAway = false;
    fireEvent.press(screen.getByText('Refresh'));
    await pass(1000);
    expect(screen.getByText(firstPage)).toBeOnTheScreen();

    // With the service down once more, closing has to work without an answer from it.
    isAway = true;
    await close();
    expect(shownRoute()).toBe(ROUTES.RouteDrawerNavigator);
  });
});
