/*
 * Calls recheckReminder on the real store, with the status checks, navigation and toggle request
 * replaced by spies. Most of the cases are about timing: answers that are late, never come or
 * arrive in the wrong order. Tests hold back an answer by passing a promise and then look at the
 * store before and after it settles. The store is shared between tests, so the sign-in and the
 * journey flag are set anew before each.
 */
import { storage } from '@/platform/storage';

import { Analytics } from '../analytics/Analytics';
import { ApiClient } from '../api/ApiClient';
import {
  receivedUserData,
  setDRStatus,
  setInitialNavigationState,
  showVisitorsApp,
} from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import * as device from '../config/device';
import * as navigation from '../navigation/navigationRef';
import { store } from '../store';
import { recheckReminder } from './recheck';
import * as status from './status';

// No navigator is mounted here, so the real whenDrawn would stay pending and the success screen
// would never be navigated to.
jest.mock('../navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

const flags = () => store.getState().appState.initialNavigationState;
type Answer = boolean | Promise<boolean>;
/**
 * A promise passed in is adopted by the mocked result, so a pending one keeps the check waiting
 * until the test resolves it.
 */
const answers = (isReminderOn: Answer, isJourneyOffered: Answer) => {
  jest.spyOn(status, 'checkIsDREnabled').mockResolvedValue(isReminderOn);
  jest.spyOn(status, 'checkIsDREnableFlow').mockResolvedValue(isJourneyOffered);
};

let navigate: jest.SpyInstance;
beforeEach(() => {
  // Comes first, as it would otherwise undo the spies set below.
  jest.restoreAllMocks();
  navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  jest.spyOn(ApiClient, 'getFeatureToggles').mockResolvedValue({});
  store.dispatch(receivedUserData({ user: { id: 42 }, cause: {} } as never));
  // The journey starts out on view, which is one of the conditions for the success screen on
  // Android.
  store.dispatch(setInitialNavigationState({ isAuthenticated: true, isDREnableFlow: true }));
});

// The last two columns are the journey flag afterwards and the number of navigations. In the first
// row the reminder is on, so the journey ends although it is offered, and the success screen opens
// once. On iOS the same answers open nothing.
test.each([
  ['android', true, true, false, 1],
  ['android', false, false, false, 0],
  ['android', false, true, true, 0],
  ['ios', true, true, false, 0],
])(
  'on %s, reminder on: %s, journey offered: %s: it goes on: %s',
  async (platform, isReminderOn, isOffered, goesOn, successes) => {
    jest.spyOn(device, 'isAndroid').mockReturnValue(platform === 'android');
    answers(isReminderOn, isOffered);
    await recheckReminder();
    expect(flags().isDREnableFlow).toBe(goesOn);
    expect(store.getState().appState).toMatchObject({
      DREnabled: isReminderOn,
      DREnabledLoading: false,
    });
    // recheckReminder does not await the navigation; it has happened by now because the mocked
    // whenDrawn resolves at once.
    expect(navigate).toHaveBeenCalledTimes(successes);
  },
);

test('nobody who signs out meanwhile is led into the journey', async () => {
  answers(false, true);
  const check = recheckReminder();
  // recheckReminder has already run up to its first await, so it has noted the member as signed in
  // and finds the change when the answer comes.
  store.dispatch(showVisitorsApp());
  await check;
  expect(flags().isDREnableFlow).toBe(false);
});

test('a phone that never answers holds the member up for 15 seconds at most', async () => {
  // Has to precede the call, so that the timeout started inside it runs on the fake clock.
  jest.useFakeTimers();
  answers(new Promise<boolean>(() => {}), true);
  const check = recheckReminder();
  expect(store.getState().appState.DREnabledLoading).toBe(true);
  await jest.advanceTimersByTimeAsync(15_000);
  await check;
  jest.useRealTimers();
  expect(store.getState().appState.DREnabledLoading).toBe(false);
  expect(Analytics.monitoring).toHaveBeenCalledWith(
    'Error',
    expect.objectContaining({ message: 'handleAppStateChange throw an error' }),
  );
});

test('who has switched the reminder on leaves the journey without waiting for its toggle', async () => {
  // The pending toggle is not even asked for: with the reminder on, the check stops before
  // checkIsDREnableFlow.
  answers(true, new Promise<boolean>(() => {}));
  await recheckReminder();
  expect(store.getState().appState.DREnabled).toBe(true);
  expect(flags().isDREnableFlow).toBe(false);
});

test('the reminder counts as off while the toggle of the journey is still on its way', async () => {
  store.dispatch(setDRStatus(true));
  // A placeholder until the promise below is created; its executor runs at once and puts the real
  // resolver here.
  let offerJourney = (_: boolean) => {};
  answers(false, new Promise<boolean>((resolve) => (offerJourney = resolve)));
  const check = recheckReminder();
  // Two turns of the microtask queue let the reminder's answer reach the store while the journey's
  // is still held back.
  await Promise.resolve();
  await Promise.resolve();
  expect(store.getState().appState.DREnabled).toBe(false);
  offerJourney(false);
  await check;
});

// With 'false' stored the toggles are requested, the request fails and the flag is left untouched.
// With 'true' the journey is spared, no request is made, and the mocked false is written to the
// flag.
test.each([
  [true, 'false', true],
  [false, 'false', false],
  // Who has tapped its button is through with it, whatever the service says.
  [true, 'true', false],
])(
  'without a network the journey stays as it is: on view %s, been through %s',
  async (isOnView, hadJourney, staysOnView) => {
    await storage.setItem(AppConfig.hadMDRFlow, hadJourney);
    store.dispatch(setInitialNavigationState({ isDREnableFlow: isOnView }));
    answers(false, false);
    jest.spyOn(ApiClient, 'getFeatureToggles').mockRejectedValue(new Error('No network'));
    await recheckReminder();
    expect(flags().isDREnableFlow).toBe(staysOnView);
  },
);

test('of two quick returns the newer one tells about the reminder', async () => {
  store.dispatch(setDRStatus(true));
  let answerOlder = (_: boolean) => {};
  answers(new Promise<boolean>((resolve) => (answerOlder = resolve)), true);
  const older = recheckReminder();
  let answerNewer = (_: boolean) => {};
  // Affects later calls only: the older check has already taken its own promise.
  answers(new Promise<boolean>((resolve) => (answerNewer = resolve)), true);
  const newer = recheckReminder();

  answerOlder(false);
  await older;
  // The overtaken check changes neither value. Its false is dropped, and it leaves the loading
  // state for the newer one to clear.
  expect(store.getState().appState).toMatchObject({ DREnabled: true, DREnabledLoading: true });
  answerNewer(true);
  await newer;
  expect(store.getState().appState).toMatchObject({ DREnabled: true, DREnabledLoading: false });
});
