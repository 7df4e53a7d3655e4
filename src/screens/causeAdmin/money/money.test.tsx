/*
 * Runs the donations and payments screens of a cause's administrators with a store and a navigator
 * against a faked service, and checks the mappers behind them directly. A test first calls `serve`
 * to set up the answers, then `open` to render a screen for the school, then `pass` to let fake
 * time bring the answers in, and `shows` to look for texts. `serve` also hands back what was
 * requested, so tests can check which pages were asked for and which events were recorded.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setCauseToAdministrate } from '@/core/appState/actions';
import { fakeService, OFFLINE, signInMember } from '@/core/http/testing';
import { setupStore } from '@/core/store';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';

import { AdminCauseDonationsScreen } from './AdminCauseDonationsScreen';
import { AdminCausePaymentsScreen } from './AdminCausePaymentsScreen';
import { mapCauseDonations, mapCausePaymentStats } from './causePaymentDetails';
import { causeTransactionMapper } from './causeTransactions';

/**
 * `open` starts with this cause, and `serve` knows it by its id, 501, to give it more donations
 * and a slower answer.
 */
const SCHOOL = { id: 501, hash: 'H1', name: 'Riverside School', uri: 'riverside-school' };
const HOSPICE = { id: 502, hash: 'H2', name: 'Hilltop Hospice', uri: 'hilltop-hospice' };

// Answers that take time arrive only when a test moves the clock on with `pass`.
jest.useFakeTimers();
beforeEach(() => signInMember());

/**
 * A row that tests vary field by field. The amount is in pence, so 250 reads £2.50.
 */
const donation = {
  id: 9001,
  status: 'Confirmed',
  donationAmount: 250,
  transactionValue: 4000,
  donationDate: '2024-03-12T10:15:00.000Z',
  transactionType: 'Retailer',
  userName: 'Bea Example',
  reason: null,
};

/**
 * Statements are in pounds, `stats` and `totals` in pence. The unpaid April statement comes first,
 * so the latest payment has to be January's. `totals` has no Investigating: what is not ready is
 * 10000 + 5000 = 15000, and the total is 140000.
 */
const ANSWERS = {
  entry: { uid: 'next', paymentDate: '12 April 2024' },
  statements: [
    { title: 'April 2024', value: 80, paid: false },
    { title: 'January 2024', value: 12.5, paid: true },
    { title: 'October 2023', value: 310.4, paid: true },
  ],
  stats: { Paid: 250, Confirmed: 10000 },
  totals: { Paid: 100000, Tobepaid: 25000, Confirmed: 10000, Pending: 5000 },
};

/** The school has 45 donations of Bea's, the hospice one of Cal's. A service in `away` does not answer. */
function serve(toggles: Record<string, boolean> = {}) {
  // Read at each request, so a test can take services away or bring them back while a screen is
  // open.
  const away = new Set<string>();
  const sent = fakeService(async ({ url }) => {
    // Matches any part of the address, so '/transactions' in `away` also stops
    // '/transactions/stats'.
    const isAsked = (part: string) => url.includes(part);
    if ([...away].some(isAsked)) return OFFLINE;
    if (isAsked('feature-toggles')) return { details: { flags: toggles } };
    if (isAsked('fingerprint')) return { details: { fingerprint: 'F' } };
    if (isAsked('uid?uid=')) return ANSWERS.entry;
    if (isAsked('/statements')) return { details: { statements: ANSWERS.statements } };
    if (isAsked('/transactions/stats')) return { details: { stats: ANSWERS.stats } };
    if (isAsked('/donations/totals')) return { details: { totals: ANSWERS.totals } };
    // Takes the cause and the page out of the address. Requests that fit none of the patterns get
    // an empty answer instead of a failure.
    const [, causeId, page] = /id:(\d+)\/transactions\?page=(\d+)&perPage=20/.exec(url) ?? [];
    if (!causeId) return { details: {} };
    const isSchool = causeId === '501';
    const count = isSchool ? 45 : 1;
    // The larger cause takes longer.
    if (isSchool) await new Promise((resolve) => setTimeout(resolve, 500));
    // Pages hold 20 rows and are cut from the full list: page 3 of the school is slice(40, 60) of
    // 45 rows, which leaves 5.
    const transactions = Array.from({ length: count }, (_, index) => ({
      ...donation,
      id: index,
      userName: isSchool ? 'Bea Example' : 'Cal Example',
    })).slice(20 * (Number(page) - 1), 20 * Number(page));
    // The statistics count all rows, not those of the page, so each page of the school says 250 *
    // 45 = 11250, or £112.50.
    return {
      details: { transactions, stats: { totalAmount: 250 * count, totalTransactions: count } },
    };
  });
  // Keeps the names of events whose category starts with "cause" and a capital letter, in the
  // order they were sent.
  const events = () =>
    sent
      .map(({ body }) => body as { category?: string; event?: string } | undefined)
      .filter((body) => /^cause[A-Z]/.test(body?.category ?? ''))
      .map((body) => body?.event);
  // Gives the matching part of each address and drops requests without a match, as an empty array
  // vanishes in flatMap. A pattern with the g flag would not do, since exec would resume from its
  // last match.
  const asked = (part: RegExp) => sent.flatMap(({ url }) => part.exec(url)?.[0] ?? []);
  return { away, events, asked };
}

/**
 * The default of 600 ms outlasts the school's 500 ms, while `pass(100)` stops before it. The async
 * form also lets promises settle between timers.
 */
const pass = (ms = 600) => act(() => jest.advanceTimersByTimeAsync(ms));

const Stack = createStackNavigator();

/**
 * The cause is chosen before rendering, so the screen never starts without one. Passing the store
 * of an earlier visit makes this a second visit.
 */
function open(Screen: typeof AdminCauseDonationsScreen, store = setupStore()) {
  store.dispatch(setCauseToAdministrate(SCHOOL));
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Page" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    store,
    leave: unmount,
    choose: (cause: typeof SCHOOL) => act(() => store.dispatch(setCauseToAdministrate(cause))),
  };
}

/**
 * getByText throws if a text is missing or found twice, so each text has to appear exactly once.
 */
const shows = (...texts: (string | RegExp)[]) =>
  texts.forEach((text) => expect(screen.getByText(text)).toBeOnTheScreen());

// Unknown and missing statuses read as pending, an amount under investigation is left blank, and a
// date that cannot be read becomes an empty text. Parts of a penny are kept: 150.5 pence read
// £1.505.
test.each([
  [{ status: 'Paid' }, { status: 'Paid' }],
  [{ status: 'Tobepaid' }, { status: 'To be paid' }],
  [{ status: 'Queued' }, { status: 'Pending' }],
  [{ status: undefined }, { status: 'Pending', donationAmount: '£2.50' }],
  [{ status: 'Investigating' }, { status: 'Pending', donationAmount: '' }],
  [
    { donationDate: 'soon', userName: undefined },
    { createdDate: '', retailerName: '' },
  ],
  [
    { transactionType: 'Referral', reason: 'Welcome bonus', donationAmount: 150.5 },
    { transactionType: 'Referral', comments: 'Welcome bonus', donationAmount: '£1.505' },
  ],
])('a donation with %j reads %j', (fields, shown) => {
  const row = { ...donation, ...fields } as Parameters<typeof causeTransactionMapper>[0];
  expect(causeTransactionMapper(row)).toMatchObject(shown);
});

// Investigating is missing here, so what is not ready is 100 + 50 = 150, and the total is 1000 +
// 250 + 150 = 1400.
test('a sum that the service leaves out counts as nothing', () => {
  expect(mapCauseDonations({ Paid: 1000, Tobepaid: 250, Confirmed: 100, Pending: 50 })).toEqual({
    paid: 1000,
    availableForPayment: 250,
    notReadyForPayment: 150,
    total: 1400,
  });
  const empty = { confirmed: 0, declined: 0, paid: 0, pending: 0, tobepaid: 0 };
  // Status names are put in lower case, null counts as 0, and statuses that were not sent are
  // filled in with 0.
  expect(mapCausePaymentStats({ Paid: 12, Pending: null } as never)).toEqual({
    ...empty,
    paid: 12,
  });
});

test("a late answer never puts one cause's donations under another's name", async () => {
  serve();
  const { choose } = open(AdminCauseDonationsScreen);
  // Changes the cause while the school's answer is still on its way.
  choose(HOSPICE);
  await pass(100);
  shows('Cal Example');
  // Now the school's late answer has come in as well, and must not replace the hospice's rows.
  await pass();
  shows('Cal Example');
  expect(screen.queryByText('Bea Example')).toBeNull();
});

test('donations come page by page, each once, and a failure is no empty list', async () => {
  const { away, asked, events } = serve({ 'mobile-app-show-donation-claim-footer': true });
  // Stops the first load, which must show an error and not an empty list.
  away.add('/transactions');
  open(AdminCauseDonationsScreen);
  await pass();
  shows('Unable to load.');
  away.clear();
  fireEvent.press(screen.getByText('Refresh'));
  await pass();
  shows('£112.50', 'Supporters have raised');

  const list = () => screen.getByTestId('CauseDonationsList');
  // Each end is reached twice in a row but may ask for one page. The third round comes after the
  // last page and must ask for nothing.
  for (let end = 0; end < 3; end++) {
    fireEvent(list(), 'endReached');
    fireEvent(list(), 'endReached');
    await pass();
  }
  expect(list().props.data).toHaveLength(45);
  // Page 1 appears twice because the failed request counts too.
  expect(asked(/page=\d/)).toEqual(['page=1', 'page=1', 'page=2', 'page=3']);

  fireEvent.press(screen.getByText('Make a claim'));
  fireEvent.press(screen.getByLabelText('Back'));
  await pass();
  expect(events()).toEqual([
    'donationHistoryTappedMakeAClaim',
    'dashboardTappedCloseDonationsRaised',
  ]);
});

test('donations stay on view while they load again, and only under the name of their cause', async () => {
  const { away, asked } = serve();
  const { store, leave } = open(AdminCauseDonationsScreen);
  await pass();
  fireEvent(screen.getByTestId('CauseDonationsList'), 'endReached');
  await pass();
  leave();

  // The second visit starts with the service away, so its 40 rows can come only from the store.
  away.add('/transactions');
  const { choose } = open(AdminCauseDonationsScreen, store);
  const list = () => screen.getByTestId('CauseDonationsList');
  // Checked before any time passes: the rows are there from the first render.
  expect(list().props.data).toHaveLength(40);
  await pass();
  shows('£112.50');
  // The renewal has failed by now, and the rows still stay.
  expect(list().props.data).toHaveLength(40);

  away.clear();
  // The first end reached repeats the failed page 1, and the second goes on to page 2, as the list
  // of requests below shows.
  fireEvent(list(), 'endReached');
  await pass();
  fireEvent(list(), 'endReached');
  await pass();
  expect(asked(/page=\d/)).toEqual(['page=1', 'page=2', 'page=1', 'page=1', 'page=2']);
  expect(store.getState().causeTransactions.transactions).toEqual(list().props.data);

  choose(HOSPICE);
  // The school's sum has to go at once, before the hospice has answered.
  expect(screen.queryByText('£112.50')).toBeNull();
  await pass();
  shows('Cal Example');
});

test('a return to the app renews the donations, and keeps no gap among them for the next visit', async () => {
  // Spied on without being replaced, so that the test can get hold of the listener the screen
  // registers.
  const returnToApp = jest.spyOn(appState, 'onChange');
  const { asked } = serve();
  const { store } = open(AdminCauseDonationsScreen);
  await pass();
  const list = () => screen.getByTestId('CauseDonationsList');
  const reachEnd = () => fireEvent(list(), 'endReached');
  reachEnd();
  await pass();

  // Calls that listener as if the app had come back to the foreground.
  act(() => returnToApp.mock.lastCall?.[0]('active'));
  await pass();
  // The next page breaks the renewal off.
  reachEnd();
  await pass();
  expect(asked(/page=\d/)).toEqual(['page=1', 'page=2', 'page=1', 'page=2', 'page=3']);
  expect(list().props.data).toHaveLength(45);
  // The store may hold fewer rows than the list, since a page is stored only right after the one
  // before it. What it holds has to be the beginning of the list, without a gap.
  const kept = store.getState().causeTransactions.transactions;
  expect(kept).toEqual(list().props.data.slice(0, kept.length));
});

test('without the totals, administrators see their next and their latest payment', async () => {
  const openUrl = jest.spyOn(links, 'openURL').mockResolvedValue();
  const { asked } = serve();
  open(AdminCausePaymentsScreen);
  // Long enough for the payment details but not for the school's donations, so the sum is still
  // loading below.
  await pass(100);
  shows('12 April 2024', 'January 2024', '£12.50', '£2.50');
  expect(screen.getByTestId('LoadingContent')).toBeOnTheScreen();
  await pass();
  shows('£112.50');
  expect(asked(/donations\/totals/)).toEqual([]);
  fireEvent.press(screen.getByText('View Payment Statements'));
  await pass();
  expect(openUrl.mock.lastCall?.[0]).toContain('/settings/cause/501/statements?origin=');
});

test.each([
  [false, ['£112.50', '£12.50']],
  [true, ['£1,400.00', '£1,000.00']],
])('after an outage one "Refresh" brings all payments (totals: %s)', async (withTotals, sums) => {
  const { away } = serve({ 'mobile-app-admin-show-donations-totals': withTotals });
  // The toggles are away too, so one press has to bring back both the choice of sums and the sums
  // themselves.
  ['feature-toggles', 'uid?uid=', '/causes/'].forEach((part) => away.add(part));
  open(AdminCausePaymentsScreen);
  await pass();
  away.clear();
  fireEvent.press(screen.getByText('Refresh'));
  await pass();
  await pass();
  shows(...sums);
});

test('with the totals, each sum explains itself', async () => {
  const { away, asked, events } = serve({ 'mobile-app-admin-show-donations-totals': true });
  // Only the totals fail, yet the whole page does, because getCausePaymentDetails gives either
  // everything or an error.
  away.add('/donations/totals');
  open(AdminCausePaymentsScreen);
  await pass();
  shows('Unable to load.');
  away.clear();
  fireEvent.press(screen.getByText('Refresh'));
  await pass();
  shows('£1,400.00', '£1,000.00', '£250.00', '£150.00', 'Next payment date: 12 April 2024');
  // The sums come from the totals alone, so neither the donations nor their statistics are asked
  // for.
  expect(asked(/transactions/)).toEqual([]);
  // Matched by its beginning, as the label goes on with the link text.
  fireEvent.press(screen.getByLabelText(/^Available for payment/));
  await pass();
  shows(/above £15 to be eligible/);
  expect(events()).toEqual(['totalDonationsNotYetPaidTapped']);
});
