/*
 * Drives the rewards page and the page with the result of an entry through a real stack navigator,
 * with a plain search page as the place to go elsewhere. The fake service looks up its answers in
 * a shared world at the moment of each request, so a test changes world between steps to alter
 * what the next request gets. Requests are collected in sent. Since the cards load again when the
 * page returns to view, the new answer has to be in place before the step that goes back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { fakeService, OFFLINE, signInMember, type SentRequest } from '@/core/http/testing';
import { navigationRef } from '@/core/navigation/navigationRef';
import { provideScreenTree } from '@/core/navigation/tree';
import { setupStore } from '@/core/store';

import { RewardsProgramme } from './RewardsProgramme';
import { StampcardSubmissionResult } from './StampcardSubmissionResult';

jest.useFakeTimers();
/**
 * Lets answers, timers and the renders that follow them finish before the next check.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const card = (id: string, stampsRemaining: number) => ({ id, stampsRemaining });
/**
 * One card of each kind: c3 in progress with 3 of 5 stamps, c2 full and waiting, and c1 already
 * entered, which the page does not list.
 */
const FULL = {
  programme: { maxStampCards: null, endDate: '' },
  currentStampCard: card('c3', 2),
  completedStampCards: [card('c2', 0)],
  redeemedStampCards: [card('c1', 0)],
};
/**
 * What the service lists once c2 has been entered: the page is left with c3.
 */
const ENTERED = { ...FULL, completedStampCards: [] };
const prize = (uid: string) => ({ uid, cardTitle: `Prize ${uid}`, subTitle: '<p>Money</p>' });
/**
 * Holds four prizes, one more than the page shows.
 */
const DRAW = {
  titleText: 'Win £1,000',
  datePrefixText: 'Next prize draw:',
  date: '2034-06-01',
  cards: [{ cards: ['1', '2', '3', '4'].map(prize) }],
};

/**
 * A value may also be a promise, which keeps a request open until the test resolves it.
 */
type World = { cards?: unknown; draw?: object | typeof OFFLINE; redeem?: unknown };
let world: World;
let sent: SentRequest[];

const Stack = createStackNavigator();

async function show() {
  render(
    <Provider store={setupStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="RewardsMainScreen" component={RewardsProgramme} />
          <Stack.Screen name="StampcardSubmissionResult" component={StampcardSubmissionResult} />
          <Stack.Screen name="RetailerSearchEntry">{() => <Text>Search</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
}

/**
 * Takes the last match, because the stack keeps screens below the top one mounted and the same
 * text may occur there too. It throws when the text is absent, so a press also checks that the
 * button is there.
 */
const press = async (text: string) => {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await settle();
};
const goBack = async () => {
  act(() => navigationRef.goBack());
  await settle();
};
const entries = () => sent.filter(({ url }) => url.includes('/redeem'));

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  provideScreenTree(() => ({
    RewardsMainScreen: {},
    StampcardSubmissionResult: {},
    RetailerSearchEntry: {},
  }));
  await signInMember();
  world = { cards: FULL };
  sent = fakeService(({ url }) => {
    // Has to come before the check for '/cards', as the URL of an entry contains both:
    // cards/c2/redeem.
    if (url.includes('/redeem')) return world.redeem ?? {};
    if (url.includes('/cards')) return world.cards;
    if (url.includes('prize_draw_info')) return world.draw ?? DRAW;
    return {};
  });
});

test('shows full cards first, and three prizes', async () => {
  await show();
  // The matches come in the order of rendering, so the comparison checks that the full card stands
  // first.
  expect(screen.getAllByText(/Completed!|2 shops left/).map(({ props }) => props.children)).toEqual(
    ['Completed!', '2 shops left'],
  );
  expect(screen.getByLabelText('3 of 5 stamps')).toBeTruthy();
  expect(screen.getByText('Next prize draw: 01/06/2034')).toBeTruthy();
  expect(screen.getByTestId('RewardWinnersPannel')).toBeTruthy();
  expect(screen.queryByText('Prize 4')).toBeNull();
});

// The changes are laid over a world with FULL cards, so each row names just what differs.
test.each([
  [
    'a draw without a date or prizes',
    { draw: { ...DRAW, date: null, cards: [] } },
    'RewardEmptyWinnersPannel',
  ],
  ['no answer', { cards: OFFLINE }, 'FullScreenErrorView'],
])('%s', async (_, changes, view) => {
  Object.assign(world, changes);
  await show();
  expect(screen.getByTestId(view)).toBeTruthy();
});

// The cards and the prize draw load separately, so a failure of the draw leaves the cards on view,
// without the panel for an empty draw.
test('without the texts of the prize draw the cards show alone', async () => {
  world.draw = OFFLINE;
  await show();
  expect(screen.getByText('Completed!')).toBeTruthy();
  expect(screen.queryByText(/Next prize draw/)).toBeNull();
  expect(screen.queryByTestId('RewardEmptyWinnersPannel')).toBeNull();
});

test('the cards are asked for anew whenever they come into view, and stay when that fails', async () => {
  await show();
  // Leaves the page and comes back, which sets off a new request with whatever world.cards holds
  // by then.
  const lookElsewhere = async () => {
    act(() => navigationRef.navigate('RetailerSearchEntry'));
    await goBack();
  };
  world.cards = OFFLINE;
  await lookElsewhere();
  expect(screen.getByText('Completed!')).toBeTruthy();
  world.cards = ENTERED;
  await lookElsewhere();
  expect(screen.queryByText('Completed!')).toBeNull();
  expect(screen.getByText('2 shops left')).toBeTruthy();
});

// The limit is 1 and one card, c1, has been redeemed, so the programme counts as completed. The
// failed request on return must not undo that.
test('a completed programme stays completed, whatever fails later', async () => {
  world = { cards: { ...ENTERED, programme: { maxStampCards: 1, endDate: '' } }, draw: OFFLINE };
  await show();
  expect(screen.getByTestId('reward-complete-screen')).toBeTruthy();
  act(() => navigationRef.navigate('RetailerSearchEntry'));
  world.cards = OFFLINE;
  await goBack();
  expect(screen.getByTestId('reward-complete-screen')).toBeTruthy();
});

test('a card is entered once, and is gone however the member goes back', async () => {
  await show();
  await press('Enter the prize draw');
  await press('Submit this Stamp card');
  // toMatchObject also compares the length of the array, so this fails if a second entry was sent.
  expect(entries()).toMatchObject([{ body: { type: 'competitionPrize' } }]);
  expect(entries()[0].url).toMatch(/programmes\/2\/cards\/c2\/redeem$/);
  expect(screen.getByText('Stamp card submitted!')).toBeTruthy();

  world.cards = ENTERED;
  await goBack();
  expect(screen.queryByText('Enter the prize draw')).toBeNull();
  expect(screen.getByText('2 shops left')).toBeTruthy();
});

// The first retry fails again at once. The second is held open, to show that the button is gone
// while an entry is under way and cannot be pressed twice.
test('a failed entry is told as such, and can be tried again', async () => {
  world.redeem = OFFLINE;
  await show();
  await press('Enter the prize draw');
  await press('Submit this Stamp card');
  expect(screen.getByTestId('StampacrdSubmissionFailed')).toBeTruthy();
  await press('Try again');
  expect(screen.getByTestId('StampacrdSubmissionFailed')).toBeTruthy();

  let accept = (_: unknown) => {};
  world.redeem = new Promise((resolve) => (accept = resolve));
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
  accept({});
  await settle();
  expect(screen.getByText('Stamp card submitted!')).toBeTruthy();
  world.cards = ENTERED;
  await press('Back to your Stamp cards');
  expect(screen.queryByText('Enter the prize draw')).toBeNull();
  // One route left means that the result page was taken off the stack, not covered by another
  // rewards page.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test('an entry of which only the answer was lost is told as a success', async () => {
  await show();
  world.redeem = OFFLINE;
  // The entry itself fails, but the list that enterCard then asks for has c2 among the redeemed
  // cards, and that decides for success. It is set after the first render, which still needs c2 as
  // a full card.
  world.cards = { ...ENTERED, redeemedStampCards: [card('c1', 0), card('c2', 0)] };
  await press('Enter the prize draw');
  await press('Submit this Stamp card');
  expect(screen.getByText('Stamp card submitted!')).toBeTruthy();
});

// The member moves on while the entry is open. Its result must not pull them to another page, yet
// the entered card has to be gone when they return.
test('the result of an entry leaves those alone who have gone elsewhere', async () => {
  await show();
  let accept = (_: unknown) => {};
  world.redeem = new Promise((resolve) => (accept = resolve));
  await press('Enter the prize draw');
  await press('Submit this Stamp card');
  act(() => navigationRef.navigate('RetailerSearchEntry'));
  await settle();
  world.cards = ENTERED;
  accept({});
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe('RetailerSearchEntry');
  await goBack();
  expect(screen.queryByText('Enter the prize draw')).toBeNull();
});

test('who leaves while the cards load finds them on return', async () => {
  // This request stays open for good, so the cards seen at the end can come from nothing but a new
  // request on return.
  world.cards = new Promise(() => {});
  await show();
  act(() => navigationRef.navigate('RetailerSearchEntry'));
  await settle();
  world.cards = FULL;
  await goBack();
  expect(screen.getByText('Completed!')).toBeTruthy();
});

test('Refresh shows that it is at work', async () => {
  world.cards = OFFLINE;
  await show();
  let answerLate = (_: unknown) => {};
  // While this answer is outstanding the error view stays, but without the text of its button.
  world.cards = new Promise((resolve) => (answerLate = resolve));
  await press('Refresh');
  expect(screen.getByTestId('FullScreenErrorView')).toBeTruthy();
  expect(screen.queryByText('Refresh')).toBeNull();
  answerLate(FULL);
  await settle();
  expect(screen.getByText('Completed!')).toBeTruthy();
  expect(screen.getByTestId('RewardWinnersPannel')).toBeTruthy();
});

// Two refreshes overlap: the first is held back and the second answers at once without c2. When
// the first then arrives with c2 in it, it is out of date and must be ignored.
test('an older answer does not bring back a card', async () => {
  await show();
  let answerLate = (_: unknown) => {};
  world.cards = new Promise((resolve) => (answerLate = resolve));
  const { refreshControl } = screen.getByTestId('reward-premium-screen').props;
  // The void drops what onRefresh returns, so act gets no promise and ends at once, although the
  // request is still open.
  act(() => void refreshControl.props.onRefresh());
  await settle();
  world.cards = ENTERED;
  act(() => void refreshControl.props.onRefresh());
  await settle();
  answerLate(FULL);
  await settle();
  expect(screen.queryByText('Completed!')).toBeNull();
  expect(screen.getByText('2 shops left')).toBeTruthy();
});
