/*
 * Renders the prize screen of an invited member against a fake service and checks what the member
 * reads, which requests went out and what note is left behind. A test first sets up the answers
 * with serve, then renders with show and lets time pass with settle. The run behind the screen is
 * kept by session and the note by member, and both outlive a single render. That is why a new
 * session and a new member number are set before each test, while some tests unmount and render
 * again to meet the same run or note.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import type { UserData } from '@/core/api/signIn';
import { receivedUserData, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { fakeService, OFFLINE, signInMember, type SentRequest } from '@/core/http/testing';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { notePrize, readPrizeNote } from '@/core/rewards/prizeNotes';
import { setupStore } from '@/core/store';
import { storage } from '@/platform/storage';

import { RefferedPrizeScreen } from './RefferedPrizeScreen';

jest.useFakeTimers();
/**
 * Moves the fake clock inside act, so that pending answers arrive and React has rendered before
 * the test looks.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const PRIZE = 'You’ve been entered into our monthly prize draw of £1,000';
const FAILED = 'We encountered an error while submitting this Stamp card';

type World = {
  /** The full cards that each answer lists; the last one stays. */
  cards: (string[] | typeof OFFLINE)[];
  /**
   * May be a promise, which holds the answer back until the test resolves it.
   */
  stamps?: unknown;
  redeem?: (url: string) => unknown;
};

/**
 * Answers by URL. Each request for the cards takes the next answer from a copy of the list, so the
 * World of a test is left unchanged. With [[], ['new']] the first request finds no full card, and
 * the second and later ones find 'new'.
 */
function serve({ cards, stamps, redeem }: World) {
  const answers = [...cards];
  return fakeService(({ url }) => {
    if (url.includes('/redeem')) return redeem?.(url) ?? {};
    if (url.includes('/bulkAddStamps')) return stamps ?? {};
    if (!url.endsWith('/cards')) return {};
    const answer = answers.length > 1 ? answers.shift()! : answers[0];
    return Array.isArray(answer) ? programme(answer) : answer;
  });
}

/**
 * Lists no redeemed cards, so when an entry is refused, the second look that enterCard takes finds
 * nothing and the entry counts as failed.
 */
const programme = (full: string[]) => ({
  programme: { maxStampCards: null, endDate: '' },
  completedStampCards: full.map((id) => ({ id, stampsRemaining: 0 })),
});

/**
 * Signs in again with another token. Tests call it halfway to end the session in which a run was
 * begun.
 */
const beginSession = () =>
  requestHandler.login({ body: { details: { tokens: { accessToken: 'OTHER' } } } });

/**
 * Goes up with each test, as a prize note left by one test would otherwise decide whether the next
 * one gives stamps.
 */
let member = 100;

/**
 * Returns the store, so that a test can watch isReferredUser, the flag that tells whether the
 * screen is still due.
 */
function show() {
  const store = setupStore();
  const user = { ...store.getState().appState.user, id: member };
  store.dispatch(receivedUserData({ ...store.getState().appState, user } as UserData));
  store.dispatch(setInitialNavigationState({ isReferredUser: true }));
  render(
    <Provider store={store}>
      <RefferedPrizeScreen />
    </Provider>,
  );
  return store;
}

/**
 * The ids of the cards sent for entry, in the order of sending. A URL ending in cards/new/redeem
 * gives 'new'; other requests give an empty array, which flatMap drops.
 */
const entered = (sent: SentRequest[]) =>
  sent.flatMap(({ url }) => /cards\/(\w+)\/redeem$/.exec(url)?.[1] ?? []);
const gifts = (sent: SentRequest[]) => sent.filter(({ url }) => url.includes('/bulkAddStamps'));

beforeEach(async () => {
  member += 1;
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  await signInMember();
  await beginSession();
  await storage.removeItem(AppConfig.referredScreenShown);
});

test('five stamps fill a card, which is entered before the member reads so', async () => {
  // A placeholder until the card is sent for entry; from then on it resolves that request. This
  // keeps the entry open while the test checks that no success is shown yet.
  let accept = (_: unknown) => {};
  const sent = serve({
    cards: [[], ['new']],
    redeem: () => new Promise((resolve) => (accept = resolve)),
  });
  const store = show();
  await settle();
  expect(screen.queryByText(PRIZE)).toBeNull();
  accept({});
  await settle();
  expect(screen.getByText(PRIZE)).toBeOnTheScreen();
  expect(gifts(sent)[0].body).toEqual(
    Array(5).fill({ bonus: 'experiment_referral_improvements_allocated' }),
  );
  expect(entered(sent)).toEqual(['new']);

  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(store.getState().appState.initialNavigationState.isReferredUser).toBe(false);
  await settle();
  expect(await readPrizeNote(member)).toMatchObject({ isShown: true });
  expect(await readPrizeNote(member + 1)).toEqual({});
});

// Each row holds the answers, the title expected and the ids sent for entry in order. In the first
// row 'old' is entered before the gift; the next answer lists 'old' and 'new', and 'old' is passed
// over because it was just sent. One successful entry is enough for the prize title, as the second
// row shows.
test.each<[string, World, string, string[]]>([
  ['a card that was full before', { cards: [['old'], ['old', 'new']] }, PRIZE, ['old', 'new']],
  [
    'one of two cards refused',
    { cards: [['old'], ['old', 'new']], redeem: (url) => (url.includes('new') ? OFFLINE : {}) },
    PRIZE,
    ['old', 'new'],
  ],
  ['the card refused', { cards: [[], ['new']], redeem: () => OFFLINE }, FAILED, ['new']],
  ['no full card', { cards: [[]] }, FAILED, []],
  ['no stamps', { cards: [[]], stamps: OFFLINE }, FAILED, []],
  ['only the answer lost', { cards: [[], ['new']], stamps: OFFLINE }, PRIZE, ['new']],
  ['no answer after the stamps', { cards: [[], OFFLINE] }, FAILED, []],
])('with %s the screen opens and tells the truth', async (_, world, title, cards) => {
  const sent = serve(world);
  show();
  await settle();
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(entered(sent)).toEqual(cards);

  // A prize that failed is offered again at the next sign-in.
  fireEvent.press(screen.getByText('Continue'));
  await settle();
  expect((await readPrizeNote(member)).isShown).toBe(title === PRIZE);
});

// The second render comes before any answer, finds the run of this session under way and waits for
// the same promise.
test('the stamps are given once, even if something else comes in between', async () => {
  const sent = serve({ cards: [[], ['new'], []] });
  show();
  screen.unmount();
  show();
  await settle();
  expect(screen.getByText(PRIZE)).toBeOnTheScreen();
  expect(gifts(sent)).toHaveLength(1);
});

// The note says 0 stamps before the gift, and one full card now makes 5. As 5 reaches 0 + 5, the
// gift counts as received and what remains is to enter the card.
test('an app that was closed before the answer goes on where it was', async () => {
  await notePrize(member, { stampsBefore: 0 });
  const sent = serve({ cards: [['new']] });
  show();
  await settle();
  expect(screen.getByText(PRIZE)).toBeOnTheScreen();
  expect(gifts(sent)).toHaveLength(0);
  expect(entered(sent)).toEqual(['new']);
});

// The same note, but the service still counts 0 stamps, which is short of 0 + 5, so the gift is
// sent again.
test('stamps that never arrived are given at the next attempt', async () => {
  await notePrize(member, { stampsBefore: 0 });
  const sent = serve({ cards: [[], ['new']] });
  show();
  await settle();
  expect(screen.getByText(PRIZE)).toBeOnTheScreen();
  expect(gifts(sent)).toHaveLength(1);
});

// The screen gives way once 15 seconds have passed, without marking the prize as shown. The run
// itself goes on, and still enters the card when the late answer comes.
test('a service that never answers holds nobody up', async () => {
  let answerLate = (_: unknown) => {};
  const sent = serve({ cards: [[], ['new']], stamps: new Promise((r) => (answerLate = r)) });
  const store = show();
  const isOnView = () => store.getState().appState.initialNavigationState.isReferredUser;
  await act(() => jest.advanceTimersByTimeAsync(14_000));
  expect(isOnView()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(isOnView()).toBe(false);
  expect(await readPrizeNote(member)).toEqual({ stampsBefore: 0 });

  answerLate({});
  await settle();
  expect(entered(sent)).toEqual(['new']);
});

// The session ends while the gift is unanswered. The run then stops before asking for the cards
// again, so 'foreign' is not sent for entry.
test('a late answer touches no card of whoever is signing in by then', async () => {
  let answerLate = (_: unknown) => {};
  const sent = serve({ cards: [[], ['foreign']], stamps: new Promise((r) => (answerLate = r)) });
  show();
  await settle();
  screen.unmount();
  await beginSession();
  answerLate({});
  await settle();
  expect(entered(sent)).toEqual([]);
});

// Here the session ends during the entry of an earlier card, so the check ahead of the note and
// the gift stops the run.
test('nor are the stamps given to them', async () => {
  let enterLate = (_: unknown) => {};
  const sent = serve({ cards: [['old']], redeem: () => new Promise((r) => (enterLate = r)) });
  show();
  await settle();
  await beginSession();
  enterLate({});
  await settle();
  expect(gifts(sent)).toHaveLength(0);
});

// A failed run is forgotten, so the second render begins a new one. It finds the full card from
// the first gift, counts 5 against a note of 0, and enters the card without giving more stamps.
test('the stamps are not given again when the card is entered at the second attempt', async () => {
  let isDown = true;
  const sent = serve({ cards: [[], ['new']], redeem: () => (isDown ? OFFLINE : {}) });
  show();
  await settle();
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  screen.unmount();
  isDown = false;
  show();
  await settle();
  expect(screen.getByText(PRIZE)).toBeOnTheScreen();
  expect(gifts(sent)).toHaveLength(1);
});
