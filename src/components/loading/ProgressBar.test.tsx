/*
 * Moves a pretended clock through the stages of the bar and reads the colours to tell which stage
 * it is in.
 */
import '../testing';

import { act, render, screen } from '@testing-library/react-native';

import { ProgressBar } from './ProgressBar';

jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const colours = { color: 'teal', containerColor: 'grey', errorColor: 'red' };
const bar = () => screen.getByTestId('bar');

test('a failure fills the bar, then once more in the colour of the error', () => {
  const onErrorCompleted = jest.fn();
  const progress = (failed: boolean) => (
    <ProgressBar
      {...colours}
      testID="bar"
      completeAnimation={failed}
      errored={failed}
      onErrorCompleted={onErrorCompleted}
    />
  );
  const { rerender } = render(progress(false));
  pass(3000);
  rerender(progress(true));
  // The last fill takes half of the initial 1000 ms. After 400 ms it is still under way, after 600
  // ms the bar is full and the red one has set out.
  pass(400);
  expect(bar()).toHaveStyle({ backgroundColor: 'teal' });
  pass(200);
  expect(bar()).toHaveStyle({ backgroundColor: 'red' });
  expect(screen.getByRole('progressbar')).toHaveStyle({ backgroundColor: 'teal' });
  expect(onErrorCompleted).not.toHaveBeenCalled();
  // The red fill takes 500 ms as well, so it has ended 1100 ms after the failure.
  pass(500);
  expect(onErrorCompleted).toHaveBeenCalledTimes(1);
});

test('without any word from the caller the bar is full after its crawl', () => {
  render(<ProgressBar {...colours} testID="bar" errored />);
  // The stages add up to 1000 + 30000 + 500 = 31500 ms, so these two steps stop just before and
  // just after the end.
  pass(31_400);
  expect(bar()).toHaveStyle({ backgroundColor: 'teal' });
  pass(200);
  expect(bar()).toHaveStyle({ backgroundColor: 'red' });
});
