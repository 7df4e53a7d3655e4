/*
 * Checks for combinations of platform, edition and experiment variant whether the reminder row is
 * shown and which route a press leads to. The device and the app name are replaced before
 * rendering, because the row decides while it is drawn whether to appear.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import { setExpermientData } from '@/core/flags/features';
import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';

import { ReminderRow } from './ReminderRow';

// The variant 'Treatment' leads to the experiment route on iOS but not on Android, where the first
// row keeps the ordinary one. A null route stands for a row that must not be drawn.
test.each([
  ['android', 'quillbury', 'Treatment', 'DonationReminderModalTrayStack'],
  ['android', 'ambervale', 'Treatment', null],
  ['ios', 'ambervale', 'Treatment', 'DonationReminderExperimentTrayStack'],
  ['ios', 'quillbury', 'treatment', 'DonationReminderModalTrayStack'],
])('on %s, %s, %s: the row opens %s', (platform, edition, variantName, route) => {
  jest.spyOn(device, 'isIOS').mockReturnValue(platform === 'ios');
  jest.spyOn(device, 'isAndroid').mockReturnValue(platform === 'android');
  jest.spyOn(device, 'isPhone').mockReturnValue(true);
  jest.replaceProperty(AppConfig as { appName: string }, 'appName', edition);
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const store = setupStore();
  store.dispatch(setExpermientData('mobile-improve-dr-tray', { variantName } as never));
  render(
    <Provider store={store}>
      <ReminderRow close={() => {}} containerStyle={null} />
    </Provider>,
  );
  if (!route) {
    expect(screen.queryByText('Donation Reminder')).toBeNull();
    return;
  }
  // The status line exists on Android only. Nothing has switched the reminder on in this fresh
  // store, so there it reads 'Not enabled'.
  expect(screen.queryAllByText('Not enabled')).toHaveLength(platform === 'android' ? 1 : 0);
  fireEvent.press(screen.getByText('Donation Reminder'));
  expect(navigate).toHaveBeenLastCalledWith(route, { isAndroidDR: platform === 'android' });
});
