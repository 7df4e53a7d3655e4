/*
 * Checks that the enhanced guide shows its hint once, and that the permission screen opens the
 * right guide or none. Analytics, navigation, brand, experiment and content are replaced by spies,
 * so the tests compare calls and route names instead of real screens. Fake timers are on in each
 * test, and pass moves the clock so that awaited work can finish.
 */
import '@/components/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import * as features from '@/core/flags/features';
import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { deviceInfo } from '@/platform/deviceInfo';
import { links } from '@/platform/links';

import { DREnableGuideEnhanced } from './DREnableGuideEnhanced';
import { DRPermissionScreen } from './DRPermissionScreen';

let sendIntent: jest.SpyInstance;
// Restoring comes first; done later it would undo the spies set up here.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers();
  jest.spyOn(Analytics, 'experimentAction').mockResolvedValue();
  sendIntent = jest.spyOn(links, 'sendIntent').mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between timers, and act applies the state updates they
 * cause.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await pass();
};
/**
 * Counts by name, because taps and page views go through the same spy.
 */
const timesLogged = (event: string) =>
  jest.mocked(Analytics.experimentAction).mock.calls.filter(([name]) => name === event).length;

// The numbers are the dismissals logged and the settings opened by leaving the hint: only "Close"
// counts as a dismissal.
test.each([
  ['Close', 1, 0],
  ['Go to Accessibility settings', 0, 1],
])('the hint comes once and is left by "%s"', async (button, dismissals, openings) => {
  render(<DREnableGuideEnhanced />);
  await press('Open Accessibility screen');
  // The first tap may bring up the hint but must not open the settings yet.
  expect(sendIntent).not.toHaveBeenCalled();
  await press(button);
  expect(screen.queryByText('How to follow the steps')).toBeNull();
  expect(timesLogged('andDREnableModalDismissed')).toBe(dismissals);
  expect(sendIntent).toHaveBeenCalledTimes(openings);

  // The second tap skips the hint, so the total of openings is 1 after "Close" and 2 after the
  // other button.
  await press('Open Accessibility screen');
  expect(sendIntent).toHaveBeenCalledTimes(openings + 1);
  expect(timesLogged('andDREnableModalDisplayed')).toBe(1);
});

// The row with the capital S pins down the exact brand comparison. Content is made to fail in each
// row, so the button pressed bears the built-in text.
test.each([
  ['samsung', 'treatment', 'DonationReminderGuideEnhanced'],
  ['samsung', 'control', 'DonationReminderGuide'],
  ['Samsung', 'treatment', 'DonationReminderGuide'],
  ['google', 'treatment', 'DonationReminderGuide'],
])('%s in the variant %s gets %s, also without texts', async (brand, variantName, route) => {
  jest.spyOn(deviceInfo, 'getBrand').mockReturnValue(brand);
  jest.spyOn(features, 'useExperiment').mockResolvedValue({ variantName } as never);
  jest.spyOn(ContentCacheClient, 'getContentByTypeAndId').mockRejectedValue(new Error('away'));
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  render(
    <Provider store={setupStore()}>
      <DRPermissionScreen navigation={{ goBack: () => {}, isFocused: () => true }} />
    </Provider>,
  );
  await pass();
  await press('Agree to continue');
  expect(navigate.mock.calls).toEqual([[route]]);
});

test('who goes back while the guide is chosen stays there', async () => {
  let answer = (_: null) => {};
  jest.spyOn(deviceInfo, 'getBrand').mockReturnValue('samsung');
  // A promise runs its executor at once, so answer already holds the resolver when the screen is
  // rendered, and the lookup stays open until the test calls it.
  jest.spyOn(features, 'useExperiment').mockReturnValue(new Promise((done) => (answer = done)));
  jest.spyOn(ContentCacheClient, 'getContentByTypeAndId').mockResolvedValue(null);
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const isFocused = jest.fn(() => true);
  // Going back only changes what isFocused returns; the screen stays mounted, and the waiting
  // agree runs on to its focus check.
  render(
    <Provider store={setupStore()}>
      <DRPermissionScreen
        navigation={{ goBack: () => isFocused.mockReturnValue(false), isFocused }}
      />
    </Provider>,
  );
  await pass();
  await press('Agree to continue');
  expect(screen.getByRole('button', { name: 'Agree to continue' })).toBeBusy();
  await press('Disagree');
  // The lookup ends only now, after the member has left.
  answer(null);
  await pass();
  expect(navigate).not.toHaveBeenCalled();
});
