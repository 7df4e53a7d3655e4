/*
 * Checks two rules of `Header`: its title ignores the phone's font setting, and children that
 * aren't actions are dropped.
 */
import { render, screen } from '@testing-library/react-native';
import { Text as PlainText } from 'react-native';

import { windowFacts } from '@/platform/windowFacts';

import { Header } from './Header';

test('a smaller font setting does not enlarge the title', () => {
  // Below 1, where a text that counters small settings would be given a larger font size than 18.
  jest.spyOn(windowFacts, 'getFontScale').mockReturnValue(0.85);
  render(<Header title="Supporters" />);
  const title = screen.getByText('Supporters');
  expect(title).toHaveStyle({ fontSize: 18 });
  expect(title).toHaveProp('allowFontScaling', false);
});

test('only actions are drawn beside the title', () => {
  render(
    <Header title="Supporters">
      <Header.HeaderAction icon="arrow-left" iconLabel="Back" onPress={jest.fn()} />
      <PlainText>stray</PlainText>
    </Header>,
  );
  // `getByRole` also fails on a second button, so this proves there is just one.
  expect(screen.getByRole('button')).toHaveTextContent(/Back/);
  expect(screen.queryByText('stray')).toBeNull();
});
