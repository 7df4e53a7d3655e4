/*
 * Checks the texts, the side margin and the button of the view shown after a failed load.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import * as windowFacts from '@/platform/windowFacts';

import { FullScreenErrorRetry } from './FullScreenErrorRetry';

test('the retry view names the trouble and tries again', () => {
  const onPress = jest.fn();
  // Fixes the width, as the expected margin of 24 depends on the window.
  jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width: 800, height: 800 });
  render(<FullScreenErrorRetry onPress={onPress} />);
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(
    screen.getByText("We're temporarily unable to show this page. Try and refresh it."),
  ).toBeOnTheScreen();
  expect(screen.getByTestId('FullScreenErrorView')).toHaveStyle({ paddingHorizontal: 24 });
  // The press on the label has to reach the button around it.
  fireEvent.press(screen.getByText('Refresh'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
