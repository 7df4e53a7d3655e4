/*
 * Runs the card's animations on fake timers, and checks its heights and how often it reports its
 * closing. The test renderer lays nothing out, so a hand-made layout event gives the content its
 * size.
 */
import '@/components/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CampaignCard, fitPicture } from './CampaignCard';

jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const heightOf = (testID: string) =>
  (screen.getByTestId(testID).props.style as { height: number }).height;

test('the card unfolds to its content, and closes once however often it is told to', () => {
  const onClose = jest.fn();
  render(<CampaignCard visible headingText="News" backgroundColor="white" onClose={onClose} />);
  fireEvent(screen.getByTestId('CampaignCardContent'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 200 } },
  });
  expect(heightOf('CampaignCard')).toBe(0);
  pass(750);
  expect(heightOf('CampaignCard')).toBe(200);

  // The second press comes 400 ms into a fold of 650. It must not start the fold anew: 400 + 300
  // is just past the end of the first one.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pass(400);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).not.toHaveBeenCalled();
  pass(300);
  expect(heightOf('CampaignCard')).toBe(0);
  expect(onClose).toHaveBeenCalledTimes(1);
  pass(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

// 500 * 318 / 1000 = 159. The second picture is narrower than the limit and stays as it is,
// however high.
test.each([
  [{ width: 1000, height: 500 }, 318, { width: 318, height: 159 }],
  [{ width: 200, height: 500 }, 318, { width: 200, height: 500 }],
])('a picture of %j is drawn within %s as %j', (natural, limit, drawn) => {
  expect(fitPicture(natural, limit)).toEqual(drawn);
});
