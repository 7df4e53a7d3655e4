/*
 * Renders the settings and the fees against a real store and a fake member service, and presses
 * rows as a member would. `open` puts the administered causes into the store before the screen
 * mounts, then lets the pending work settle. The opener of web pages is replaced by a spy, so the
 * tests read the address it was given instead of leaving the app.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { receivedUserData, setCauseToAdministrate } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import * as opener from '@/core/links/openAuthenticatedUrl';
import { fakeMemberService, settled, storeInstall } from '@/core/session/testing';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { biometrics, type SensorType } from '@/platform/biometrics';
import { windowFacts } from '@/platform/windowFacts';

import { Fees } from './Fees';
import { SettingsScreen } from './SettingsScreen';

/**
 * The tests compare these objects by identity, so the store has to hold the very object that was
 * chosen, not a copy.
 */
const SCHOOL = { id: 501, hash: 'H1', name: 'Riverside School', uri: 'riverside-school' };
const HOSPICE = { id: 502, hash: 'H2', name: 'Hilltop Hospice', uri: 'hilltop-hospice' };
const TABS = { 'feature.settings_tray.settings_tabs': true };

let opened: jest.SpyInstance;
// The spy is made anew for each test, so calls from an earlier one cannot count.
beforeEach(async () => {
  opened = jest.spyOn(opener, 'openAuthenticatedUrl').mockResolvedValue(true);
  await storeInstall('TOKEN');
});
// Also puts back the properties that `runEdition` and the tests replaced, or the next test would
// run in the wrong edition.
afterEach(() => jest.restoreAllMocks());

/**
 * Must come before the render, as the screen reads these values while it mounts. Without a second
 * argument no cause is the edition's own.
 */
const runEdition = (appName: string, defaultCauseId: number | null = null) => {
  jest.replaceProperty(AppConfig as { appName: string }, 'appName', appName);
  jest.replaceProperty(AppConfig as { defaultCauseId: unknown }, 'defaultCauseId', defaultCauseId);
};

/**
 * An empty list makes a plain member; one cause or more makes an administrator, with the first
 * cause active.
 */
async function open(adminCauses: (typeof SCHOOL)[], toggles = {}) {
  const service = fakeMemberService({ toggles });
  const store = setupStore();
  const cause = { ...store.getState().appState.cause, isCauseAdmin: adminCauses.length > 0 };
  const user = { ...store.getState().appState.user, adminCauses };
  store.dispatch(receivedUserData({ user, cause }));
  if (adminCauses[0]) store.dispatch(setCauseToAdministrate(adminCauses[0]));
  render(
    <Provider store={store}>
      <SettingsScreen />
    </Provider>,
  );
  // Toggles and sensor are answered in here, so after `open` the rows are normally on view.
  await act(settled);
  return { store, service };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

async function showCauseSettings() {
  press('Cause settings');
  await act(settled);
}
/**
 * Undefined as long as nothing was opened.
 */
const openedAddress = () => opened.mock.lastCall?.[0];

test.each([
  ['quillbury', 'android', '15', ['Change the cause you raise for'], ['Our fees']],
  [
    'ambervale',
    'ios',
    '14.8',
    ['Our fees'],
    ['Create a new cause', 'Enable our Donation Reminder'],
  ],
  [
    'corbelton',
    'ios',
    '15.0',
    ['Create a new cause', 'Enable our Donation Reminder'],
    ['Our fees'],
  ],
])(
  '%s on %s %s has the rows that make sense there',
  async (edition, platform, version, has, lacks) => {
    // Edition, platform and version are all set before `open`, since they decide which rows are
    // drawn.
    runEdition(edition);
    jest.spyOn(device, 'isIOS').mockReturnValue(platform === 'ios');
    jest.replaceProperty(windowFacts, 'platformVersion', version);
    await open([]);
    has.forEach((text) => expect(screen.getByText(text)).toBeOnTheScreen());
    lacks.forEach((text) => expect(screen.queryByText(text)).toBeNull());
    // A plain member gets no tabs in any edition.
    expect(screen.queryByRole('tablist')).toBeNull();
  },
);

test("an administrator's rows wait for the tabs above them", async () => {
  const opening = open([SCHOOL], TABS);
  // `open` runs up to its first `await` without a pause, so the screen is already rendered here
  // while the toggle is still unread.
  expect(screen.queryByText('Notifications')).toBeNull();
  await opening;
  expect(screen.getByText('Notifications')).toBeOnTheScreen();
});

test("everybody's wait for the sensor, whose row stands above them, but not for ever", async () => {
  // The promise's executor replaces this at once with its `resolve`, so the test decides when the
  // sensor answers.
  let tellSensor = (_: SensorType) => {};
  jest
    .spyOn(biometrics, 'sensorType')
    .mockReturnValue(new Promise((resolve) => (tellSensor = resolve)));
  // The fake clock also moves on with real time, so that waiting inside `open` can still end.
  jest.useFakeTimers({ advanceTimers: true });
  await open([], { [`mobile-app-enable-biometrics-${windowFacts.platformName}`]: true });
  expect(screen.queryByText('Notifications')).toBeNull();
  // Five seconds is the longest wait of the screen. The sensor has still not answered, so the
  // limit alone brings the rows.
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText('Notifications')).toBeOnTheScreen();
  jest.useRealTimers();

  // An answer after the limit is not lost: the row is added then.
  await act(async () => tellSensor('TouchID'));
  await act(settled);
  expect(screen.getByText('Touch ID')).toBeOnTheScreen();
});

test('an administrator manages the cause chosen here or elsewhere', async () => {
  const { store, service } = await open([SCHOOL, HOSPICE], {
    ...TABS,
    'mobile-app-new-account-links': true,
  });
  await showCauseSettings();
  fireEvent.press(screen.getByTestId('causeSelectorTouchable'));
  fireEvent.press(screen.getByRole('radio', { name: HOSPICE.name }));
  await act(settled);
  // Picking by name went through the id 502 and back to the whole cause.
  expect(store.getState().adminCauses.activeCause).toBe(HOSPICE);
  press('View and edit your cause payment information');
  expect(openedAddress()).toMatch(/\/account\/causes\/502\/settings\/payment-methods\/$/);

  // A change made elsewhere in the app has to reach the label too.
  act(() => void store.dispatch(setCauseToAdministrate(SCHOOL)));
  expect(screen.getByTestId('causeSelectorLabel')).toHaveTextContent('Riverside School');
  await settled();
  expect(service.events('account')).toContainEqual(['viewEditPaymentDetails']);
});

test('a row does nothing while the app is busy, nor for a cause that is missing', async () => {
  const { store, service } = await open([SCHOOL], TABS);
  await showCauseSettings();
  // A single cause leaves no choice, so the heading is missing.
  expect(screen.queryByText('You are managing:')).toBeNull();

  // Without an active cause the edit row has no address.
  act(() => void store.dispatch({ type: ACTIONS.ResetAdministeredCause }));
  press('Edit your cause information');
  // The transfer row needs no cause, so this time only the busy state can stop the press. The same
  // press works once the spinner has stopped.
  act(() => void store.dispatch({ type: ACTIONS.ButtonSpinnerStarted }));
  press('Pass your cause onto a new admin');
  await settled();
  expect(opened).not.toHaveBeenCalled();
  // Flattened so that each event name is matched by itself. A press that opens nothing must not be
  // counted either.
  expect(service.events('account').flat()).not.toContainEqual(expect.stringMatching(/^view/));

  act(() => void store.dispatch({ type: ACTIONS.ButtonSpinnerStopped }));
  press('Pass your cause onto a new admin');
  expect(openedAddress()).toContain('/requests/new?ticket_form_id=');
});

test('a partner edition puts its own cause on view, without a choice', async () => {
  runEdition('ambervale', 502);
  const { store } = await open([SCHOOL, HOSPICE], TABS);
  // `open` had made the school active, so the screen itself must have switched to the hospice.
  expect(store.getState().adminCauses.activeCause).toBe(HOSPICE);
  await showCauseSettings();
  expect(screen.queryByText('You are managing:')).toBeNull();
});

test('fees without a word to say can be asked for again', async () => {
  runEdition('ambervale');
  const { sent } = fakeMemberService();
  const requests = () => sent.filter(({ url }) => url.endsWith('id=charges_and_fees_ambervale'));
  render(<Fees />);
  await act(settled);
  press('Refresh');
  // One request from the mount and one from the press.
  expect(requests()).toHaveLength(2);
  // Lets the second answer arrive inside `act`, before the test ends.
  await act(settled);
});
