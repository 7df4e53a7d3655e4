/*
 * Plays the carousel inside a real stack navigator and checks paging, sharing, leaving and failure
 * through what is on the screen. Only the capture and share platform modules are replaced, so the
 * delays and focus changes between a press and a share run as written. Time is faked: each test
 * renders through the play helper and then moves the clock by hand with the pass helper.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { Analytics } from '@/core/analytics/Analytics';
import { navigationRef } from '@/core/navigation/navigationRef';
import { capture } from '@/platform/capture';
import { share } from '@/platform/share';

import type { SummaryPlaybackCarouselType } from './records';
import { SummaryPlaybackCarousel } from './SummaryPlaybackCarousel';

// Jest lifts these mocks above the imports, so the carousel gets the fakes when it loads them.
jest.mock('@/platform/capture', () => ({ capture: { captureScreen: jest.fn() } }));
jest.mock('@/platform/share', () => ({ share: { share: jest.fn() } }));
jest.useFakeTimers();

/**
 * The welcome page has neither page id nor share copy. The other two differ in both, so a share of
 * the wrong page would show in the message.
 */
const PAGES = [
  { title: 'Welcome', isWelcomeScreen: true },
  { title: 'First', pageId: 'first', shareCopy: 'Look at the first' },
  { title: 'Last', pageId: 'last', shareCopy: 'Look at the last' },
];

const Stack = createStackNavigator();
const Other = () => null;

// A reset drops recorded calls and also any answer a test has set, such as the rejection in the
// last one, so the successful answers are given anew each time.
beforeEach(() => {
  jest.mocked(capture.captureScreen).mockReset().mockResolvedValue('file:///page.png');
  jest.mocked(share.share).mockReset().mockResolvedValue({ action: 'dismissedAction' });
});

/**
 * The async timer call lets pending promises settle too, so even zero milliseconds is of use after
 * a render.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

async function play(statsCarouselType: SummaryPlaybackCarouselType = 'yearly') {
  const calls = { onNextPressCallback: jest.fn(), onBackPressCallback: jest.fn() };
  // Made inside the helper so that it closes over this run's mock callbacks; the navigator takes a
  // component, not props for it.
  const Player = () => (
    <SummaryPlaybackCarousel
      summaryPlaybackItemData={PAGES}
      statsCarouselType={statsCarouselType}
      {...calls}
    />
  );
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Player" component={Player} />
        <Stack.Screen name="Other" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pass();
  return calls;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('taps turn the pages, and the last one tells that the member wants to go on', async () => {
  const { onNextPressCallback, onBackPressCallback } = await play();
  // Back is disabled on the first page, so this press must reach no callback.
  press('Back');
  expect(onBackPressCallback).not.toHaveBeenCalled();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  press('Next');
  expect(announce).toHaveBeenLastCalledWith('First', { queue: true });
  expect(screen.getByText('First')).toBeOnTheScreen();
  // All pages stay mounted side by side. The query leaves out hidden elements, so this passes
  // because the page is marked hidden, not because it is gone.
  expect(screen.queryByText('Welcome')).toBeNull();
  press('Next');
  press('Next');
  expect(screen.getByText('Last')).toBeOnTheScreen();
  press('Back');
  expect(screen.getByText('First')).toBeOnTheScreen();
  // Each call gets the page that was left: the third press stays on page 2 and still reports 2.
  // Back reports only the press made on page 2.
  expect(onNextPressCallback.mock.calls).toEqual([[0], [1], [2]]);
  expect(onBackPressCallback.mock.calls).toEqual([[2]]);
});

test('only a yearly page that tells something can be shared', async () => {
  await play('monthly');
  press('Next');
  expect(screen.getByText('Tap to continue')).toBeOnTheScreen();
  // The first carousel has to go before the second is rendered, or the queries could find both.
  screen.unmount();

  await play('yearly');
  expect(screen.queryByText('Share with others')).toBeNull();
  press('Next');
  expect(screen.getByText('Share with others')).toBeOnTheScreen();
});

test('the picture shows the page that its message is about, without the controls', async () => {
  await play();
  press('Next');
  fireEvent.press(screen.getByText('Share with others'));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('Turn your shopping into donations')).toBeOnTheScreen();
  await pass(400);
  const picture = { message: 'Look at the first', fileUrl: 'file:///page.png' };
  expect(share.share).toHaveBeenCalledWith(picture);
  expect(screen.getByText('Share with others')).toBeOnTheScreen();
});

test('leaving the screen calls the share off', async () => {
  await play();
  press('Next');
  fireEvent.press(screen.getByText('Share with others'));
  // A stack keeps the screen below mounted, so the carousel loses focus here but is not unmounted.
  act(() => navigationRef.navigate('Other' as never));
  await pass(1000);
  expect(capture.captureScreen).not.toHaveBeenCalled();
  act(() => navigationRef.goBack());
  await pass(1000);
  expect(capture.captureScreen).not.toHaveBeenCalled();
  // The share began on the second page; the return shows the first because gaining focus restarts
  // the playback.
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
});

test('a failed share is reported, and the controls come back', async () => {
  const monitoring = jest.spyOn(Analytics, 'monitoring');
  jest.mocked(capture.captureScreen).mockRejectedValue(new Error('no room'));
  await play();
  press('Next');
  fireEvent.press(screen.getByText('Share with others'));
  await pass(400);
  // The trailing space belongs to the message that the carousel builds, and the match on the
  // string is exact.
  expect(monitoring.mock.lastCall?.[1]).toMatchObject({
    message: 'Error while sharing content for page: first ',
  });
  expect(screen.getByRole('button', { name: 'Next' })).toBeOnTheScreen();
});
