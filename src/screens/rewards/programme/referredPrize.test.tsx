import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import type { UserData } from '@/core/api/signIn';
import { receivedUserData, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { fakeService, OFFLINE, signInMember, type SentRequest } from '@/core/http/testing';
import { setupStore } from '@/core/store';
import { storage } from '@/platform/storage';

import { RefferedPrizeScreen } from './RefferedPrizeScreen';

jest.useFakeTimers();
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const PRIZE = 'You’ve been entered into our monthly prize draw of £1,000';
const FAILED = 'We encountered an error while submitting this Stamp card';

type World = {
  /** The full cards that each answer lists; the last one stays. */
  cards: (string[] | typeof OFFLINE)[];
  stamps?: typeof OFFLINE;
  redeem?: (url: string) => unknown;
};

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

const programme = (full: string[]) => ({
  programme: { maxStampCards: null, endDate: '' },
  completedStampCards: full.map((id) => ({ id, stampsRemaining: 0 })),
});

let member = 100;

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

const entered = (sent: SentRequest[]) =>
  sent.flatMap(({ url }) => /cards\/(\w+)\/redeem$/.exec(url)?.[1] ?? []);
const gifts = (sent: SentRequest[]) => sent.filter(({ url }) => url.includes('/bulkAddStamps'));

beforeEach(async () => {
  member += 1;
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  await signInMember();
  await storage.removeItem(AppConfig.referredScreenShown);
});

test('five stamps fill a card, which is entered before the member reads so', async () => {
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
  expect(await storage.getItem('@referredScreenShown')).toBe('true');
});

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
  ['no answer after the stamps', { cards: [[], OFFLINE] }, FAILED, []],
])('with %s the screen opens and tells the truth', async (_, world, title, cards) => {
  const sent = serve(world);
  show();
  await settle();
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByText('Continue')).toBeOnTheScreen();
  expect(entered(sent)).toEqual(cards);
});

test('the stamps are given once, even if something else comes in between', async () => {
  const sent = serve({ cards: [[], ['new'], []] });
  show();
  screen.unmount();
  show();
  await settle();
  expect(screen.getByText(PRIZE)).toBeOnTheScreen();
  expect(gifts(sent)).toHaveLength(1);
});

test('nor are they given again when the card is entered at the second attempt', async () => {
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
