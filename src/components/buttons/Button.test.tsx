/*
 * Renders the button with the theme's real colours and checks three things: the busy state, the
 * order in which styles are laid over each other, and the colours of each type. Elements are found
 * by the default test ID, by text or by accessible name.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { colors } from '@/theme';

import { Button } from './Button';

test('a busy button shows its spinner in place of the label and takes no press', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button text="Go" onPress={onPress} />);
  fireEvent.press(screen.getByTestId('Button'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The same mock goes on counting, so a total still at 1 after the second press proves that the
  // busy button ignored it.
  rerender(<Button text="Go" onPress={onPress} isLoading />);
  expect(screen.queryByText('Go')).toBeNull();
  expect(screen.getByTestId('ButtonSpinner')).toBeOnTheScreen();
  // The label is no longer drawn, so the button is found by its accessible name, which outlasts
  // the spinner.
  fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("the caller's styles win over the button's own", () => {
  render(<Button text="Go" style={{ padding: 4 }} inactiveStyle={{ backgroundColor: 'red' }} />);
  expect(screen.getByTestId('Button')).toHaveStyle({ padding: 4, backgroundColor: 'red' });
});

test.each([
  ['primary', colors.buttonType1PrimaryBackground, colors.buttonType1PrimaryBackground],
  ['secondary', colors.buttonType1SecondaryBackground, colors.buttonType1SecondaryOutline],
  ['ghost', undefined, colors.buttonType1GhostOutline],
] as const)('a %s button has its colours of the theme', (type, backgroundColor, borderColor) => {
  render(<Button text="Go" type={type} />);
  expect(screen.getByTestId('Button')).toHaveStyle({ backgroundColor, borderColor });
});
