/*
 * Renders the reminder's settings screens on a fresh store and checks what the member sees and
 * what gets reported. Every test goes through `show`, which stubs the content request with the
 * given entry, mounts the screen and waits until the loaded content is drawn. Dispatching
 * `setDRStatus(true)` afterwards stands for the reminder being switched on, so the same mounted
 * screen is checked in both states.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { setDRStatus } from '@/core/appState/actions';
import * as device from '@/core/config/device';
import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { windowFacts } from '@/platform/windowFacts';

import { AndroidDRScreen } from './AndroidDRScreen';
import { DonationReminderEnable } from './DonationReminderEnable';
import { DonationReminderTrayModal } from './DonationReminderTrayModal';

const ENABLE = 'Enable the Donation Reminder';
const SETTINGS = {
  tab1: { drEnableContent: { description: 'All set' }, drDisableContent: { description: 'Do it' } },
};

// Spies and replaced properties outlive a test, so they are put back first. The fresh `monitoring`
// spy sends nothing and counts from zero, which the call counts below depend on.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
});

async function show(Screen: () => React.ReactNode, entry: object) {
  jest.spyOn(ContentCacheClient, 'getContentByTypeAndId').mockResolvedValue(entry);
  const store = setupStore();
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
  // The empty async `act` lets the stubbed request settle and its state update render. Without it
  // the checks would run against the screen before its content.
  await act(async () => {});
  return store;
}

test('on Android the page follows what the phone says', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const sendIntent = jest.spyOn(links, 'sendIntent').mockRejectedValue(new Error('refused'));
  const store = await show(AndroidDRScreen, SETTINGS);
  expect(screen.getByText('Do it')).toBeOnTheScreen();
  expect(screen.queryByText('Open device settings')).toBeNull();
  fireEvent.press(screen.getByText(ENABLE));
  expect(navigate).toHaveBeenCalledWith('DonationReminderGuideStack', {
    screen: 'DonationReminderPermission',
  });

  // `void` drops the action that `dispatch` returns, so that `act` gets a callback without a
  // result.
  act(() => void store.dispatch(setDRStatus(true)));
  expect(screen.getByText('All set')).toBeOnTheScreen();
  expect(screen.queryByText(ENABLE)).toBeNull();
  fireEvent.press(screen.getByText('Open device settings'));
  await act(async () => {});
  expect(sendIntent).toHaveBeenCalledWith('android.settings.ACCESSIBILITY_SETTINGS');
  // The refused intent has to end in one report, not in an unhandled rejection.
  expect(Analytics.monitoring).toHaveBeenCalledTimes(1);
});

// The button needs both iOS and a version of at least 15: 14.8 gives none, 15.0 gives one, and 16
// off iOS gives none. The link is there in each row.
test.each([
  [true, '14.8', 0],
  [true, '15.0', 1],
  [false, '16', 0],
])('on iOS: %s, version %s: the tray has %s buttons', async (isIOS, version, count) => {
  jest.spyOn(device, 'isIOS').mockReturnValue(isIOS);
  jest.replaceProperty(windowFacts, 'platformVersion', version);
  await show(DonationReminderTrayModal, {});
  expect(screen.queryAllByRole('button', { name: ENABLE })).toHaveLength(count);
  expect(screen.getByRole('link', { name: ENABLE })).toBeOnTheScreen();
});

// In the first row the text block has to be passed over to reach the film. An entry without a
// video block, or without blocks at all, shows no film and is reported once, yet the member can
// still enable the reminder.
test.each([
  [{ modularBlocks: [{ text: {} }, { video: { video: [{ embedId: 'film' }] } }] }, 1, 0],
  [{ modularBlocks: [{ video: { video: [{ embedId: '' }] } }] }, 0, 0],
  [{ modularBlocks: [{ text: {} }] }, 0, 1],
  [{}, 0, 1],
])('the improved tray with the film of %j', async (entry, films, failures) => {
  const store = await show(DonationReminderEnable, entry);
  expect(screen.queryAllByTestId('VideoWebView')).toHaveLength(films);
  expect(Analytics.monitoring).toHaveBeenCalledTimes(failures);

  expect(screen.getByText('Enable now')).toBeOnTheScreen();
  act(() => void store.dispatch(setDRStatus(true)));
  expect(screen.queryByText('Enable now')).toBeNull();
  expect(screen.getByText('Enabled')).toBeOnTheScreen();
});
