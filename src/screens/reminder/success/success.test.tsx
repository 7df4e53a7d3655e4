/*
 * Tests the success screen and its chat through what the member sees and where the app navigates.
 * Platform, experiment, content request, analytics and navigation are replaced by spies, while the
 * store and the components are real. `show` sets the spies for one situation and draws the screen;
 * the tests then press buttons and look at the recorded calls. The chat test draws its component
 * directly and moves a fake clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import * as device from '@/core/config/device';
import * as features from '@/core/flags/features';
import * as navigation from '@/core/navigation/navigationRef';
import * as pages from '@/core/navigation/watchPage';
import { setupStore } from '@/core/store';

import { DRSuccessOnboarding } from './DRSuccessOnboarding';
import { DRSuccessScreen } from './DRSuccessScreen';

/**
 * Reads the first argument of each recorded call, in the order the calls were made.
 */
const events = () => jest.mocked(Analytics.experimentAction).mock.calls.map(([event]) => event);

let navigate: jest.SpyInstance;
// Restoring comes first: it undoes the spies of the previous test, and done later it would also
// remove the two set here.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'experimentAction').mockResolvedValue();
  navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
});

/**
 * The spies have to be in place before `render`, because the screen may ask for them in its first
 * drawing. Without an `entry` the content request fails, which stands for a member who is offline.
 */
async function show(platform: 'ios' | 'android', variantName: string | null, entry?: object) {
  jest.spyOn(device, 'isIOS').mockReturnValue(platform === 'ios');
  jest.spyOn(device, 'isAndroid').mockReturnValue(platform === 'android');
  // Only experiments with 'onboarding' in their name get the variant; others resolve to null, as
  // does everything when `variantName` is null.
  jest
    .spyOn(features, 'useExperiment')
    .mockImplementation(async (name) =>
      variantName && name.includes('onboarding') ? ({ variantName } as never) : null,
    );
  const request = jest.spyOn(ContentCacheClient, 'getContentByTypeAndId');
  if (entry) request.mockResolvedValue(entry);
  else request.mockRejectedValue(new Error('away'));
  render(
    <Provider store={setupStore()}>
      <DRSuccessScreen route={{}} />
    </Provider>,
  );
  // Lets the promises of the experiment and the request settle, so that the tests find the
  // finished screen and not the loading one.
  await act(async () => {});
}

const ENTRY = {
  headerTitle: 'It is on',
  retailersList: [{ image: { url: 'a' }, retailerLink: { title: 'Shop' } }],
};

// With the same entry, only the Android 'Treatment' row leads to the tour; 'control' and no
// variant both show the entry's own title. Without an entry both platforms end at the error text.
test.each([
  ['android', 'Treatment', ENTRY, "Let's take a quick look at how it works"],
  ['android', 'control', ENTRY, 'It is on'],
  ['android', null, ENTRY, 'It is on'],
  ['ios', 'treatment', ENTRY, 'All set!'],
  ['ios', null, undefined, 'Unable to load.'],
  ['android', null, undefined, 'Unable to load.'],
] as const)('on %s in the variant %s', async (platform, variant, entry, text) => {
  await show(platform, variant, entry);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('whoever cannot be shown the success gets home all the same', async () => {
  await show('ios', null);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigate).toHaveBeenCalledWith('HomeMainPage');
});

// The spelling of the variant counts: 'treatment' leads to the onboarding stack, 'Treatment' goes
// home. The second press comes before the first has been dealt with, and still a single navigation
// may be recorded.
test.each([
  ['treatment', 'DonationReminderSuccessOnboardingStack'],
  ['Treatment', 'HomeMainPage'],
  [null, 'HomeMainPage'],
])('an iPhone in the variant %s goes on to %s, once', async (variant, route) => {
  await show('ios', variant, ENTRY);
  fireEvent.press(screen.getByText('Continue'));
  fireEvent.press(screen.getByText('Continue'));
  await act(async () => {});
  expect(navigate.mock.calls).toEqual([[route]]);
});

// The page watcher is replaced after the screen is drawn and before the press, so the press meets
// one that answers true, and no navigation may follow.
test('an iPhone stays where the member has gone meanwhile', async () => {
  await show('ios', 'treatment', ENTRY);
  jest.spyOn(pages, 'watchPage').mockReturnValue(() => true);
  fireEvent.press(screen.getByText('Continue'));
  await act(async () => {});
  expect(navigate).not.toHaveBeenCalled();
});

// The promise here never settles, so only a time limit can let the member go on. The fake clock
// starts before the press, to catch a timer set by it, and 5000 ms is the longest the limit may
// take.
test('whoever goes on does not wait for an experiment that never answers', async () => {
  await show('ios', null, ENTRY);
  jest.spyOn(features, 'useExperiment').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  fireEvent.press(screen.getByText('Continue'));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  expect(navigate).toHaveBeenCalledWith('HomeMainPage');
});

// After 900 ms the second message is there but not the picture; at 900 + 700 = 1600 ms the picture
// and the button have come. Each later round gets the same 1600 ms before its button is pressed.
test('the chat runs in rounds, each reported once and closed by its button', async () => {
  jest.useFakeTimers();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const view = render(
    <Provider store={setupStore()}>
      <DRSuccessOnboarding />
    </Provider>,
  );
  await pass(900);
  expect(screen.getByText(/^Now, when you are on Safari/)).toBeOnTheScreen();
  expect(screen.queryByText('Open image')).toBeNull();
  expect(screen.queryByText('Got it')).toBeNull();

  await pass(700);
  expect(screen.getByText('Open image')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Got it'));
  // The next round's button must not appear together with the answer, only after its messages.
  expect(screen.queryByText('Continue')).toBeNull();
  await pass(1600);
  fireEvent.press(screen.getByText('Continue'));
  await pass(1600);
  fireEvent.press(screen.getByText('Go to app home screen'));
  await pass(5000);
  expect(navigate).toHaveBeenCalledWith('HomeMainPage');
  // The whole list is compared, so a round reported twice or out of order fails here.
  expect(events()).toEqual([
    'iOSBackToAppChat1Displayed',
    'iOSBackToAppChat1CTATapped',
    'iOSBackToAppChat2Displayed',
    'iOSBackToAppChat2CTATapped',
    'iOSBackToAppChat3Displayed',
    'iOSBackToAppChat3CTATapped',
  ]);
  // Unmounting comes before the real clock returns, so that whatever the chat clears on leaving is
  // cleared on the clock it was set on.
  view.unmount();
  jest.useRealTimers();
});
