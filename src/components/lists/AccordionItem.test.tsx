/*
 * Takes one accordion item through an open and a close, and checks that its text, its expanded
 * state and its callback agree.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AccordionItem } from './AccordionItem';

test('a press on the title or on the revealed text opens and closes the item', () => {
  const onPress = jest.fn();
  render(<AccordionItem title="When?" description="Soon." itemTestId="item" onPress={onPress} />);
  expect(screen.queryByText('Soon.', { includeHiddenElements: false })).toBeNull();

  fireEvent.press(screen.getByRole('button', { expanded: false }));
  expect(screen.getByRole('button', { expanded: true })).toBeOnTheScreen();
  // The text lies outside the title's button, so it is the toggle of the surrounding item that
  // answers.
  fireEvent.press(screen.getByText('Soon.', { includeHiddenElements: false }));
  expect(screen.getByRole('button', { expanded: false })).toBeOnTheScreen();
  expect(onPress.mock.calls).toEqual([[true], [false]]);
});
