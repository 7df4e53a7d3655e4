/*
 * Checks that an error boundary recovers once it is given something else to draw.
 */
import { render, screen } from '@testing-library/react-native';

import { Text } from '../texts/Text';

import { ErrorHandler } from './ErrorHandler';

function Broken(): never {
  throw new Error('Cannot be drawn');
}

test('what replaces a part that could not be drawn is drawn again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const onError = jest.fn();
  const { rerender } = render(
    <ErrorHandler onError={onError}>
      <Broken />
    </ErrorHandler>,
  );
  // No `subject` is given, so the new children count as one, and `componentDidUpdate` clears the
  // failure.
  rerender(
    <ErrorHandler onError={onError}>
      <Text>Spring sale</Text>
    </ErrorHandler>,
  );
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledTimes(1);
});
