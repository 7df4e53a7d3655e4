/*
 * Renders each screen on a real store and checks what a press does to the navigation flags, the
 * routes and the stored install record. Time is faked, so pauses and zero-delay tasks run only
 * when a test advances the clock. The last-route and sign-in cases change the store after
 * rendering, and the error screen's case breaks and repairs storage between presses.
 */
import NetInfo from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { loginBegin, setInitialNavigationState } from '@/core/appState/actions';
import { updateLastRoute } from '@/core/appState/network';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { loadInitialState, resumeStart } from '../startup';
import { ErrorScreen } from './ErrorScreen';
import { OfflineScreen } from './OfflineScreen';
import { UpgradeScreen } from './UpgradeScreen';

// Replaces `resumeStart` only for those who import it, such as the offline screen.
// `retryFailedStart` calls the one inside its own module, so the error screen's test still runs
// the real start.
jest.mock('../startup', () => ({
  ...jest.requireActual<typeof import('../startup')>('../startup'),
  resumeStart: jest.fn(() => () => {}),
}));

jest.useFakeTimers();

/**
 * Both flags begin as true, so a later false proves that the code under test cleared them.
 */
const show = (element: React.ReactElement) => {
  const store = setupStore();
  store.dispatch(setInitialNavigationState({ appIsOffline: true, fatalError: true }));
  render(<Provider store={store}>{element}</Provider>);
  return { store, flags: () => store.getState().appState.initialNavigationState };
};

const retry = () => screen.getByRole('button', { name: 'Retry connection' });
/**
 * Queues one network answer for this press alone. Advancing by 0 settles the promises and runs the
 * zero-delay navigation, but leaves the two-second pause pending.
 */
const pressRetry = async (isConnected: boolean) => {
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected } as never);
  fireEvent.press(retry());
  await act(() => jest.advanceTimersByTimeAsync(0));
};

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // Calls are counted over the whole file otherwise, and two tests below depend on the number.
  jest.mocked(resumeStart).mockClear();
  jest.spyOn(navigation, 'returnToRoute').mockImplementation(() => {});
});

test('a retry without a connection can be repeated after two seconds', async () => {
  const { flags } = show(<OfflineScreen />);
  await pressRetry(false);
  expect(flags().appIsOffline).toBe(true);
  expect(retry()).toBeDisabled();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(retry()).toBeEnabled();
});

test('with a connection a visitor returns to where they were', async () => {
  const { store, flags } = show(<OfflineScreen />);
  // A last route is what makes the screen return to it instead of resuming the start.
  act(() => void store.dispatch(updateLastRoute('SignUpCauseInfo')));
  await pressRetry(true);
  expect(flags().appIsOffline).toBe(false);
  expect(navigation.returnToRoute).toHaveBeenCalledWith('SignUpCauseInfo');
  expect(resumeStart).not.toHaveBeenCalled();
});

test('a start that found no connection goes on when there is one', async () => {
  show(<OfflineScreen />);
  await pressRetry(true);
  expect(resumeStart).toHaveBeenCalledTimes(1);
});

test('nothing shows while a sign-in is on its way', () => {
  const { store } = show(<OfflineScreen />);
  // The screen is already mounted here, so this also covers a sign-in that begins while it is
  // showing.
  act(() => void store.dispatch(loginBegin()));
  expect(screen.queryByText('Unable to connect.')).toBeNull();
});

test('the error screen tries again first, then leads to the sign-in, with a record to sign in by', async () => {
  const readRecord = () => storage.getItem(AppConfig.installStorageKey);
  const { store, flags } = show(<ErrorScreen />);
  expect(screen.getByText(/contact us at support@quillbury\.example and/)).toBeTruthy();
  expect(screen.getByText(Analytics.getInstallId())).toBeTruthy();
  const refresh = async () => {
    fireEvent.press(screen.getByText('Refresh'));
    await act(() => jest.advanceTimersByTimeAsync(0));
  };
  // Rejects each read until it is restored, which sends `loadInitialState` into its catch branch.
  const breakStorage = () =>
    jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Unreadable'));

  const outage = breakStorage();
  await refresh();
  // The press first clears the flag that `show` had set, so true here means that the new pass
  // failed as well.
  expect(flags().fatalError).toBe(true);

  // Once a link has started the app well, another outage begins from the front.
  outage.mockRestore();
  // A pass of its own resets the memory of the failed retry. Without that, the next press would go
  // straight to the sign-in.
  await act(() => store.dispatch(loadInitialState(null)));
  expect(flags().fatalError).toBe(false);
  // Leaves no record, so that the one found at the end must have been written by the last press.
  await storage.removeItem(AppConfig.installStorageKey);
  const nextOutage = breakStorage();
  await refresh();
  expect(flags().fatalError).toBe(true);

  nextOutage.mockRestore();
  expect(await readRecord()).toBeNull();
  // The retry before this one failed, so this press takes the way to the sign-in.
  await refresh();
  expect(flags()).toMatchObject({ fatalError: false, isAuthenticated: false });
  // The tokens are empty strings, not null: a later start reads a null `refreshToken` as never
  // having signed in, and would stop at the visitors' app without opening the login.
  expect(JSON.parse((await readRecord())!)).toEqual({
    installId: expect.stringMatching(/^[0-9a-f]{32}$/),
    tokens: { accessToken: '', refreshToken: '' },
    version: AppConfig.AppVersion,
  });
});

test('the upgrade screen leads to the newer version', () => {
  // The stub keeps the link from being opened and records it. The press on the label reaches the
  // handler of the button around it.
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const content = {
    title: 'Time to update',
    message: 'm',
    buttonText: 'Update',
    link: 'https://a/',
  };
  show(<UpgradeScreen upgradeContent={content} />);
  fireEvent.press(screen.getByText('Update'));
  expect(openURL).toHaveBeenCalledWith('https://a/');
});
