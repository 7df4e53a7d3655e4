/*
 * Runs the in-store page against a fake service and checks what the member sees, what the partner
 * is asked and what is logged. `showPage` renders the page in a real store and navigator and hands
 * back readers for the requests sent so far. Tests change the answers through `answer` or by
 * altering the `cards` array they passed in. The two mapping functions are also tested directly,
 * without a page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { displayFailure } from '@/core/appState/actions';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { fakeService, OFFLINE, signInMember, type SentRequest } from '@/core/http/testing';
import { setupStore } from '@/core/store';
import { appState } from '@/platform/appState';

import { InStorePage } from './InStorePage';
import { getMappedRetailersOffers, transformCardResponse } from './mapping';

/**
 * A card as the service sends it. The number ends in 000 and the id, so an id of one digit gives
 * four last digits: 7 is shown as 0007.
 */
const card = (id: number, fields = {}) => ({
  id,
  card_number: `************000${id}`,
  expiry_month: 4,
  expiry_year: 2029,
  active: true,
  scheme: 'VISA',
  ...fields,
});

/**
 * Lets pending answers arrive and the renders that follow them finish. The wait is in real time,
 * so an answer that takes longer than 20 ms would be missed.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

const Stack = createStackNavigator();

/** Each token that the login gives has the next number. `answer` overrides what a call is given. */
async function showPage({
  cards = [card(7)],
  answer = () => undefined,
}: {
  /**
   * This array is the service's own record: a deletion takes a card out of it, and a test may push
   * to it later.
   */
  cards?: object[];
  answer?: (request: SentRequest) => unknown;
}) {
  let tokens = 0;
  // Whatever `answer` returns wins, and undefined lets the request through to the usual answers.
  // An overridden deletion therefore leaves `cards` as it was, unless the test removes the card
  // itself.
  const sent = fakeService((request) => {
    const given = answer(request);
    if (given !== undefined) return given;
    const { method, url } = request;
    // Counted up before use, so the first login gives T1 and the second T2. The numbers show in
    // `calls` which login a request relied on.
    if (url.endsWith('/instore-login/auth')) return { userToken: { token: `T${++tokens}` } };
    if (url.endsWith('/retailer')) return [{ id: 1, title: 'Corner Shop' }];
    if (url.endsWith('/member-offers')) {
      return {
        _embedded: { items: [{ trading_name_id: 1, highest_rebate_rate: { value: 2.5 } }] },
      };
    }
    if (method === 'DELETE') cards.shift();
    // A copy, so that a later change to the array does not reach into an answer already given.
    return url.includes('/card') ? cards.slice() : {};
  });
  const store = setupStore();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="InstoreMainPage" component={InStorePage} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  return {
    store,
    /** What the partner was asked, and with which token. */
    calls: () =>
      sent
        .filter(({ url }) => url.includes('/instore-api/'))
        .map(({ method, url, headers }) =>
          [method, url.split('/instore-api')[1], headers.Authorization].join(' '),
        ),
    // Takes both page events and reported failures out of the request bodies. A failure is shown
    // by its message, the rest by their event name.
    events: () =>
      sent
        .map(({ body }) => body as { event?: string; eventData: { message?: string } })
        .filter((body) => /^dashboard|monitoring/.test(body?.event ?? ''))
        .map(({ event, eventData }) => eventData.message ?? event),
  };
}

beforeEach(() => signInMember());

test('cards take their colours in turn and show the end of their number', () => {
  // Seven cards for five colours, so the sixth starts again with the first colour. Only index 0 is
  // inactive, which makes it the pending one.
  const cards = Array.from({ length: 7 }, (_, index) => card(index, { active: index > 0 }));
  const shown = cards.map(transformCardResponse);
  expect(shown.map(({ color }) => color)).toEqual([
    '#0c4758',
    '#1373B4',
    '#088c6f',
    '#666fb4',
    '#be3737',
    '#0c4758',
    '#1373B4',
  ]);
  expect(shown[0]).toMatchObject({
    last4digits: '0000',
    expiryDate: '4/2029',
    pending: true,
    cardId: 0,
  });
  expect(shown[1].pending).toBe(false);
});

test('stores are listed with their first offer, and not without one', () => {
  const offer = (id: number, value: number) => ({
    trading_name_id: id,
    highest_rebate_rate: { value },
  });
  // Neither sorted by id nor in the order of the offers: the result has to follow this order, with
  // 2 before 1.
  const retailers = [
    { id: 2, title: 'B', images: { logo: 'b.png' } },
    { id: 3, title: 'C' },
    { id: 1, title: 'A' },
  ];
  // Store 1 matches although its offer has the id as a string, and its rate of 0 still counts as
  // an offer. Store 2 keeps 5 and not the later 9. Store 3 drops out because its offer has no
  // rate.
  expect(
    getMappedRetailersOffers(retailers, [
      { ...offer(1, 0), trading_name_id: '1' },
      offer(2, 5),
      offer(2, 9),
      // An offer that says nothing about its rate spoils none of the others.
      { trading_name_id: 3 },
    ]),
  ).toEqual([
    { id: 2, name: 'B', logo: 'b.png', percentage: 5 },
    { id: 1, name: 'A', logo: '', percentage: 0 },
  ]);
});

test('the page shows the cards and the stores that give for them', async () => {
  const { calls, events } = await showPage({
    cards: [card(1), card(2, { active: false, scheme: 'Visa' })],
  });
  expect(calls()).toEqual([
    'GET /card Bearer T1',
    'GET /retailer Bearer T1',
    'GET /member-offers Bearer T1',
  ]);
  expect(screen.getByText('0001')).toBeOnTheScreen();
  // One inactive card accounts for both: the pill on the card and the bold word in the note under
  // it.
  expect(screen.getAllByText('Pending')).toHaveLength(2);
  expect(screen.getByText('up to 2.5% donation')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('FAQs'));
  await settle();
  // The event of the retailer tab is there without a press, because that tab is mounted with the
  // page; the one for the questions follows the press.
  expect(events()).toEqual([
    'dashboardDisplayed',
    'dashboardRetailerTapped',
    'dashboardFAQTabTapped',
  ]);
});

test('a token that has ended is renewed on the way', async () => {
  const { calls } = await showPage({
    // Refuses the first token on partner calls alone, so the login that follows can succeed.
    answer: ({ url, headers }) =>
      url.includes('/instore-api/') && headers.Authorization === 'Bearer T1'
        ? { status: 401, data: {} }
        : undefined,
  });
  // The first call is repeated with the new token, and the calls after it start with T2 straight
  // away.
  expect(calls()).toEqual([
    'GET /card Bearer T1',
    'GET /card Bearer T2',
    'GET /retailer Bearer T2',
    'GET /member-offers Bearer T2',
  ]);
  expect(screen.getByText('Corner Shop')).toBeOnTheScreen();
});

test('one failed call is enough for the error view; the others are still made', async () => {
  // Read anew on each request, so setting it to false later brings the service back for the retry.
  let isDown = true;
  const { calls, events } = await showPage({
    answer: ({ url }) => (isDown && url.endsWith('/card') ? { status: 500, data: {} } : undefined),
  });
  expect(calls()).toHaveLength(3);
  expect(events()).toContain('Error calling getCards api');
  isDown = false;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  // Still T1: the retry repeats the content calls and does not log in again.
  expect(calls().at(-1)).toBe('GET /member-offers Bearer T1');
  expect(screen.getByText('0007')).toBeOnTheScreen();
});

test('the cards are asked for again when the member comes back', async () => {
  // Has to be in place before the page is rendered, since it is through the spy that the page's
  // listener is caught.
  const returnToApp = jest.spyOn(appState, 'onChange');
  const cards = [card(1)];
  const { calls } = await showPage({ cards });
  expect(calls()).toHaveLength(3);
  cards.push(card(2));
  act(() => returnToApp.mock.lastCall?.[0]('active'));
  // Checked before the new answer has arrived: the cards already loaded stay on view while the
  // page asks again.
  expect(screen.getByText('0001')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('0002')).toBeOnTheScreen();
});

test("a log-in that ends once the member has signed out leaves the next one's token alone", async () => {
  // Replaced at once by the promise's own resolve, as the executor runs synchronously. Until the
  // test calls it, the request stays open.
  let answerLate = (_: unknown) => {};
  const late = new Promise((resolve) => (answerLate = resolve));
  const { store, calls } = await showPage({
    answer: ({ url }) => (url.endsWith('/instore-login/auth') ? late : undefined),
  });
  await requestHandler.logout();
  answerLate({ userToken: { token: 'SAM' } });
  await settle();
  // The late token is thrown away and not stored, and with no token the page makes no partner
  // call.
  expect(store.getState().inStoreDetails.token).toBe('');
  expect(calls()).toEqual([]);
});

/**
 * Goes through the dialog as a member would, and checks on the way that it names the right card.
 * It needs a page with a single card, ending in 0007.
 */
async function confirmDelete() {
  fireEvent.press(screen.getByTestId('PaymentCard-Delete'));
  expect(screen.getByText('Delete this card')).toBeOnTheScreen();
  expect(screen.getByText(/the card ending in 0007/)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Delete card'));
  await settle();
}

test('a deleted card is gone once the service has taken it off', async () => {
  const { calls, events, store } = await showPage({});
  // A failure message is already on show, so the last check proves that a deletion that succeeds
  // takes it away.
  store.dispatch(displayFailure('An earlier attempt'));
  await confirmDelete();
  // The first three calls belong to opening the page. After the deletion the cards alone are
  // fetched again, not the stores.
  expect(calls().slice(3)).toEqual(['DELETE /card/7 Bearer T1', 'GET /card Bearer T1']);
  expect(events()).toEqual(
    expect.arrayContaining(['dashboardDeleteCardTapped', 'dashboardDeleteCardContinue']),
  );
  expect(screen.getByText('No cards added yet')).toBeOnTheScreen();
  expect(store.getState().appState.snackBarVisible).toBe(false);
});

test('the cards stay where they are while one is deleted, and nobody else reads of its failure', async () => {
  let answerLate = (_: unknown) => {};
  const late = new Promise((resolve) => (answerLate = resolve));
  const { store } = await showPage({
    answer: ({ method }) => (method === 'DELETE' ? late : undefined),
  });
  const list = screen.getByTestId('PaymentCardCarousel');
  await confirmDelete();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  // The same instance as before, so the carousel was not mounted anew, which would lose its scroll
  // position. It has to be looked for among hidden elements, because the page is hidden from
  // assistive technology while loading.
  expect(screen.getByTestId('PaymentCardCarousel', { includeHiddenElements: true })).toBe(list);
  // The member has left before the deletion fails, so the message must not appear for whoever
  // comes next.
  await requestHandler.logout();
  answerLate({ status: 500, data: {} });
  await settle();
  expect(store.getState().appState.snackBarVisible).toBe(false);
});

// The columns are the title, the answer to the deletion, whether the service really took the card
// off, and how many cards are left. The two OFFLINE rows look alike to the app at first; what the
// service lists afterwards tells them apart.
test.each([
  ['a refused deletion keeps the card, and says so', { status: 500, data: {} }, false, 1],
  ['a deletion whose answer is lost has taken the card off', OFFLINE, true, 0],
  ['a deletion that never arrived keeps the card, and says so', OFFLINE, false, 1],
])('%s', async (_, answer, isDone, count) => {
  const cards = [card(7)];
  const { events, store } = await showPage({
    cards,
    answer: ({ method }) => {
      if (method !== 'DELETE') return undefined;
      // Done by hand, because overriding the answer skips the removal in `showPage`.
      if (isDone) cards.shift();
      return answer;
    },
  });
  await confirmDelete();
  expect(events()).toContain('Error calling deleteCard api');
  expect(screen.queryAllByText('0007')).toHaveLength(count);
  // A message is expected just where the card remains. The failure is logged in all three cases,
  // even when the card turns out to be gone.
  expect(store.getState().appState.snackBarText).toBe(
    count ? "The card couldn't be deleted. Try again." : '',
  );
});

test.each([
  ['Cancel', ['dashboardDeleteCardTapped', 'dashboardDeleteCardCancel']],
  ['Close', ['dashboardDeleteCardTapped']],
])('"%s" keeps the card', async (button, logged) => {
  const { calls, events } = await showPage({});
  // Leaves out what opening the page has logged, so the comparison starts at the press on delete.
  const before = events().length;
  fireEvent.press(screen.getByTestId('PaymentCard-Delete'));
  fireEvent.press(screen.getByText(button));
  await settle();
  expect(events().slice(before)).toEqual(logged);
  // No more than the three calls of opening the page, so nothing was sent to delete the card.
  expect(calls()).toHaveLength(3);
  expect(screen.queryByText('Delete this card')).toBeNull();
});
