/*
 * Tests the donations screen from the outside, with a real store and navigator and only the
 * service and the native side replaced. Each test starts a fake service, opens the screen and lets
 * time pass so that the answers arrive; then it checks what is shown and which requests were sent.
 * The service can be changed in the middle of a test, which is how failures and new donations are
 * played.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { useMessageBottom } from '@/components/messages/messagePlace';
import { setPushPermission } from '@/core/appState/actions';
import type { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { fakeService, OFFLINE, signInMember } from '@/core/http/testing';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { nativeModules } from '@/platform/nativeModules';
import { windowFacts } from '@/platform/windowFacts';

import { YourDonations } from './YourDonations';

// Time moves only through the pass helper, so the row animation and pending answers need no real
// waiting.
jest.useFakeTimers();
beforeEach(() => signInMember());

const PROMPT = 'Stay in the know';

/**
 * Odd ids are shop donations and even ones Goodwill. Only the first has a transaction value, and
 * that is 0, to tell a zero that must be shown from a null that must not. Amounts are in pence:
 * 250 is £2.50.
 */
const makeTransaction = (id: number) => ({
  id,
  transactionType: id % 2 ? 'Retailer' : 'Goodwill',
  status: 'Confirmed',
  donationAmount: 250,
  transactionValue: id === 1 ? 0 : null,
  donationDate: '2024-05-01T10:15:00.000Z',
  causeName: 'Owls',
  comments: null,
});

/** Serves so many donations; `isAway` takes the service off the net. */
function serveDonations(count: number) {
  // Read anew at each request, so a test can change the count or cut the connection after the
  // screen has opened.
  const service = { isAway: false, count };
  const sent = fakeService(({ url }) => {
    // Any other address gives NaN here, which the check below treats as a request for something
    // other than donations and answers with the account.
    const page = Number(/user\/me\/transactions\?page=(\d+)&perPage=25/.exec(url)?.[1]);
    if (service.isAway) return OFFLINE;
    if (!page) {
      const flags = {
        'mobile-app-show-donation-pushnotification-primer': true,
        'mobile-app-show-donation-claim-footer': true,
      };
      return { details: { flags, fingerprint: 'F' } };
    }
    const ids = Array.from({ length: service.count }, (_, index) => index + 1);
    const stats = { totalAmount: 250 * service.count, totalTransactions: service.count };
    // With 30 donations page 2 is slice(25, 50), which leaves the ids 26 to 30.
    const transactions = ids.slice((page - 1) * 25, page * 25).map(makeTransaction);
    return { details: { transactions, stats } };
  });
  // The page numbers in the order they were asked for; requests to other addresses add nothing.
  const pages = () =>
    sent.flatMap(({ url }) => (/transactions\?page=(\d+)/.exec(url)?.[1] ?? []) as string[]);
  // Matches the end of the address, so the transaction requests below the same path are not
  // counted.
  const accountReads = () => sent.filter(({ url }) => url.endsWith('user/me')).length;
  const events = (category: string) =>
    sent
      .map(({ body }) => body as { category?: string; event?: string; eventData: object })
      .filter((body) => body?.category === category);
  return { service, pages, accountReads, events };
}

/**
 * Even with 0 it lets settled promises and due timers run, inside act so that React applies the
 * updates.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

const Stack = createStackNavigator();
const Elsewhere = () => null;

async function open(permission: PushPermissionStatuses = 'AUTHORISED') {
  // A new store for each opening, so nothing from an earlier one in the same test carries over.
  const store = setupStore();
  store.dispatch(setPushPermission(permission));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Donations" component={YourDonations} />
          <Stack.Screen name="Elsewhere" component={Elsewhere} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass();
  return store;
}

const reachEnd = () => fireEvent(screen.getByTestId('YourDonationsList'), 'endReached');
/**
 * Counts the list's data and not the rows on screen, since a list may render only some of them.
 */
const rowCount = () => screen.getByTestId('YourDonationsList').props.data.length;

test('a first page that fails is told as a failure, and asked for again', async () => {
  const { service, events } = serveDonations(0);
  service.isAway = true;
  await open();
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(screen.queryByText('No donations raised yet.')).toBeNull();
  expect(events('monitoring').length).toBeGreaterThan(0);

  service.isAway = false;
  fireEvent.press(screen.getByText('Refresh'));
  await pass();
  expect(screen.getByText('No donations raised yet.')).toBeOnTheScreen();
  // The empty list does not show the claim text, though its flag is on.
  expect(screen.queryByText("Can't see your donation?")).toBeNull();
});

test.each([
  [25, ['1']],
  [26, ['1', '2']],
])('%i donations come in the pages %j', async (count, expected) => {
  const { pages } = serveDonations(count);
  await open();
  expect(screen.getByText(`£${(count * 2.5).toFixed(2)}`)).toBeOnTheScreen();
  reachEnd();
  // The second call comes while page 2 is still on its way and must not ask for it twice. The one
  // after the wait finds everything loaded and must ask for nothing. With 25 donations the first
  // page is full, yet the total says there is no second.
  reachEnd();
  await pass();
  reachEnd();
  await pass();
  expect(pages()).toEqual(expected);
  expect(rowCount()).toBe(count);
});

test('a next page that failed is asked for again at the end of the list', async () => {
  const { service, pages } = serveDonations(30);
  await open();
  service.isAway = true;
  reachEnd();
  await pass();
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(rowCount()).toBe(25);
  service.isAway = false;
  // The 25 rows stayed in spite of the failure, and the retry asks for page 2 again, which brings
  // the last five.
  reachEnd();
  await pass();
  expect(pages().at(-1)).toBe('2');
  expect(rowCount()).toBe(30);
});

/** Looks at another screen, and comes back. */
async function comeBack() {
  // The stack keeps the donations screen mounted underneath, so coming back is a return of focus
  // and not a first opening.
  act(() => navigationRef.navigate('Elsewhere' as never));
  await pass();
  act(() => navigationRef.goBack());
  await pass();
}

test('who comes back finds new donations, and what was there when that fails', async () => {
  const { service, pages, accountReads } = serveDonations(0);
  await open();
  expect(screen.getByText('No donations raised yet.')).toBeOnTheScreen();
  service.count = 30;
  await comeBack();
  expect(accountReads()).toBe(2);
  expect(rowCount()).toBe(25);
  reachEnd();
  await pass();
  service.count = 31;
  await comeBack();
  expect(rowCount()).toBe(31);
  // Page 1 on opening, page 1 on the first return, page 2 at the end of the list, then both pages
  // again on the second return, because both had been loaded.
  expect(pages()).toEqual(['1', '1', '2', '1', '2']);
  service.isAway = true;
  await comeBack();
  expect(rowCount()).toBe(31);
  expect(screen.queryByText('Unable to load.')).toBeNull();
});

test('a row opens to its details, and to questions where the web site takes them', async () => {
  const { events } = serveDonations(2);
  const openUrl = jest.spyOn(links, 'openURL').mockResolvedValue();
  await open();
  const [shop, goodwill] = screen.getAllByTestId('transactionSummaryTouchable');
  fireEvent.press(goodwill);
  // Checked before any time passes: the details are there from the start of the opening motion.
  expect(screen.getByText('Transaction ID')).toBeOnTheScreen();
  expect(screen.queryByText('Spent')).toBeNull();
  expect(screen.queryByText('Query this donation')).toBeNull();
  fireEvent.press(goodwill);
  // The closing motion lasts 500 ms, and the details are removed only once it has finished.
  await pass(500);
  expect(screen.queryByText('Transaction ID')).toBeNull();

  fireEvent.press(shop);
  // The value of 0 appears as an amount, whereas the null of the other row left out its field.
  expect(screen.getByText('£0.00')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Query this donation'));
  await pass(500);
  expect(events('donationHistory')).toMatchObject([
    {
      event: 'donationHistoryTappedQueriedDonation',
      eventData: { queryUrl: expect.stringMatching(/\/claim\/missing-donation\/new\/1\/$/) },
    },
  ]);
  expect(openUrl.mock.calls[0][0]).toContain('/claim/missing-donation/new/1/?origin=');
});

test.each([
  [1.3, false],
  [1.4, true],
])('with letters %d times as large, a claim is the last row: %s', async (fontScale, isRow) => {
  jest.spyOn(windowFacts, 'getFontScale').mockReturnValue(fontScale);
  serveDonations(2);
  await open();
  const claim = "Can't see your donation?";
  const strip = screen.getByText(claim);
  expect(strip).toBeOnTheScreen();
  const list = within(screen.getByTestId('YourDonationsList'));
  expect(list.queryByText(claim) !== null).toBe(isRow);

  // Below the list it stays in reach under a message.
  fireEvent(strip, 'layout', { nativeEvent: { layout: { height: 84 } } });
  // The strip was given a height of 84 above. Below the list it lifts messages to 8 + 84 = 92; as
  // a row of the list it leaves them at 8.
  const { result: messageBottom } = renderHook(() => useMessageBottom(8));
  expect(messageBottom.current).toBe(isRow ? 8 : 92);
});

test('the offer of notifications is made to members who have not been asked', async () => {
  const { events } = serveDonations(1);
  await open('DENIED');
  expect(screen.queryByText(PROMPT)).toBeNull();
  screen.unmount();

  // Stands in for the system's dialog and answers yes at once.
  const ask = jest
    .spyOn(nativeModules.Bridge, 'askForNotificationPermission')
    .mockImplementation((callback) => callback('YES'));
  let store = await open('NOT DETERMINED');
  fireEvent.press(screen.getByTestId('closeButton'));
  expect(screen.queryByText(PROMPT)).toBeNull();
  expect(ask).not.toHaveBeenCalled();
  expect(store.getState().appState.pushNotificationPermission).toBe('NOT DETERMINED');
  screen.unmount();

  // The new store makes the offer appear again, although it was closed a moment ago.
  store = await open('NOT DETERMINED');
  fireEvent.press(screen.getByText(PROMPT));
  await pass();
  expect(screen.queryByText(PROMPT)).toBeNull();
  expect(store.getState().appState.pushNotificationPermission).toBe('AUTHORISED');
  // The fake service has recorded since the start of the test and the array must match in length,
  // so this also shows that closing the card sent no such event.
  expect(events('pushNotification')).toMatchObject([
    { event: 'tappedTurnOnNotificationsButton' },
    {
      event: 'pushNotificationUserResponse',
      eventData: { message: 'User granted permission', primer: 'your donations primer' },
    },
  ]);
});
