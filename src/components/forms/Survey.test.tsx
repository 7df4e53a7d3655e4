/*
 * Answers a `Survey` twice, first with the thumb up and then with the thumb down. A test ID joins
 * look and direction, so finding `GreyThumbsDown` proves the state of that thumb as well as its
 * presence.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Survey } from './Survey';

test('a survey takes an answer, and another one after it', () => {
  const calls: string[] = [];
  render(
    <Survey
      title="Was this helpful?"
      agreeText="Thank you"
      disagreeText="Sorry"
      disagreeLinkText="Tell us more"
      onDisagreeLinkPress={() => calls.push('link')}
      onAgreePress={() => calls.push('agree')}
      onDisagreePress={() => calls.push('disagree')}
    />,
  );
  fireEvent.press(screen.getByTestId('YellowThumbsUp'));
  expect(screen.getByTestId('GreenThumbsUp')).toBeChecked();
  expect(screen.getByTestId('GreyThumbsDown')).toBeOnTheScreen();
  expect(screen.getByText('Thank you')).toBeOnTheScreen();

  // The thumb that was not chosen has to stay pressable, and the first answer's text must go once
  // the second is given.
  fireEvent.press(screen.getByTestId('GreyThumbsDown'));
  expect(screen.getByTestId('GreyThumbsUp')).toBeOnTheScreen();
  expect(screen.getByTestId('RedThumbsDown')).toBeChecked();
  expect(screen.queryByText('Thank you')).toBeNull();
  fireEvent.press(screen.getByText('Tell us more'));
  expect(calls).toEqual(['agree', 'disagree', 'link']);
});
