/*
 * Tests the loading of the journey and the ways out of it against a real store, with navigation,
 * links and analytics replaced by spies. The first tests render MandatoryJourney with a small page
 * inside and watch the journey flag; the later ones dispatch enableReminder directly and compare
 * where it leads.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import * as destination from '@/core/links/destination';
import * as authenticated from '@/core/links/openAuthenticatedUrl';
import * as navigation from '@/core/navigation/navigationRef';
import * as journey from '@/core/reminder/journey';
import { checkIsDREnableFlow, setJourneyBroken } from '@/core/reminder/status';
import { ApiClient } from '@/core/api/ApiClient';
import { setupStore } from '@/core/store';
import { storage } from '@/platform/storage';

import { enableReminder } from './actions';
import { MandatoryJourney, useMDRJourney } from './MandatoryJourney';

// No navigator is mounted here, so the wait for it is made to end at once.
jest.mock('@/core/navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

/**
 * Reads the context as a real page does, and would throw if it were rendered before the words are
 * there.
 */
const Page = () => <Text>{useMDRJourney().welcomePage.headingText}</Text>;

/**
 * Returns a function instead of the state itself, so that a test sees the flags as they are after
 * later dispatches.
 */
function show() {
  const store = setupStore();
  store.dispatch(setInitialNavigationState({ isAuthenticated: true, isDREnableFlow: true }));
  render(
    <Provider store={store}>
      <MandatoryJourney>
        <Page />
      </MandatoryJourney>
    </Provider>,
  );
  return () => store.getState().appState.initialNavigationState;
}

let navigate: jest.SpyInstance;
let follow: jest.SpyInstance;
let openPage: jest.SpyInstance;
// Restores first, since doing so after the spies are set would remove them again.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  jest.spyOn(Analytics, 'drOnboarding').mockResolvedValue();
  navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  follow = jest.spyOn(destination, 'processDestinationUrl').mockResolvedValue(true);
  openPage = jest.spyOn(authenticated, 'openAuthenticatedUrl').mockResolvedValue(true);
});

test('the journey shows the words of the content', async () => {
  const pages = { welcomePage: { headingText: 'Welcome!' } };
  jest.spyOn(journey, 'loadJourney').mockResolvedValue(pages as never);
  const getFlags = show();
  expect(await screen.findByText('Welcome!')).toBeOnTheScreen();
  expect(getFlags().isDREnableFlow).toBe(true);
});

// The last column is how far the clock is moved: a rejection needs no time, while silence has to
// last beyond the time limit of the load.
test.each([
  ['fails', () => Promise.reject(new Error('away')), 0],
  ['never answers', () => new Promise<never>(() => {}), 15_000],
])('when the content service %s, the member gets into the app and stays there', async (...row) => {
  const [, answer, wait] = row;
  // Fake timers let the 15 seconds pass without real waiting; real ones return before the storage
  // and the flow check are awaited.
  jest.useFakeTimers();
  jest.spyOn(journey, 'loadJourney').mockImplementation(answer);
  const getFlags = show();
  await act(() => jest.advanceTimersByTimeAsync(wait));
  jest.useRealTimers();
  expect(getFlags()).toMatchObject({ isAuthenticated: true, isDREnableFlow: false });

  // The toggle is on and the journey is not marked as done, so the broken mark is what this check
  // relies on to answer false.
  jest
    .spyOn(ApiClient, 'getFeatureToggles')
    .mockResolvedValue({ 'mandatory-donation-reminder-flow': true });
  await storage.setItem(AppConfig.hadMDRFlow, 'false');
  expect(await checkIsDREnableFlow(false)).toBe(false);
  // The mark is not part of the store, so a new store would not clear it for the tests that
  // follow.
  setJourneyBroken(false);
});

const isShown = () => {
  const store = setupStore();
  store.dispatch(setInitialNavigationState({ isDREnableFlow: true }));
  return store;
};

// The columns are platform, address from the content, expected destination, and whether the
// journey flag stays on. Only the app's own address switches it off; the empty and the null
// address both use the built-in way of the platform.
test.each([
  ['android', '', 'permission', true],
  ['ios', null, 'web site', true],
  ['ios', 'https://a.example/', 'https://a.example/', true],
  ['android', 'qby://home', 'qby://home', false],
] as const)('on %s with the address %j, enabling leads to %s', async (platform, url, to, stays) => {
  jest.spyOn(device, 'isIOS').mockReturnValue(platform === 'ios');
  await storage.setItem(AppConfig.hadMDRFlow, 'false');
  const store = isShown();
  await store.dispatch(enableReminder('drInfoEnableTapped', { label: 'Go', url }));
  // enableReminder does not wait for the link it follows, so this gives that work a turn to
  // finish.
  await act(async () => {});

  expect(await storage.getItem(AppConfig.hadMDRFlow)).toBe('true');
  // The three destinations are compared together, so a row also fails if a second one opens beside
  // the expected one.
  expect({
    permission: navigate.mock.lastCall?.[1],
    site: openPage.mock.lastCall?.[0].includes('utm_source=app-dr-first'),
    followed: follow.mock.lastCall?.[0],
  }).toEqual({
    permission: to === 'permission' ? { screen: 'DonationReminderPermission' } : undefined,
    site: to === 'web site' ? true : undefined,
    followed: url || undefined,
  });
  expect(store.getState().appState.initialNavigationState.isDREnableFlow).toBe(stays);
});

// With the mark unsaved the thunk has to stop before navigating, and the failure must still reach
// monitoring.
test('nothing opens when the end of the journey cannot be stored', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
  await isShown().dispatch(enableReminder('drInfoEnableTapped', null));
  expect(navigate).not.toHaveBeenCalled();
  expect(Analytics.monitoring).toHaveBeenCalled();
});
