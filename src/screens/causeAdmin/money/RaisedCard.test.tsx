/*
 * Checks that the link in a card's explanation calls `infoLink` once and takes the dialog away.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RaisedCard } from './RaisedCard';

jest.useFakeTimers();

test('the link of the explanation closes it, so that a message about the link can be read', () => {
  const infoLink = jest.fn();
  render(
    <RaisedCard
      headerText="Raised"
      currencyText="£5"
      showInfoIcon
      infoTitle="What counts"
      infoLinkText="Learn more"
      infoLink={infoLink}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Raised: Learn more' }));
  fireEvent.press(screen.getByRole('link', { name: 'Learn more' }));
  // Lets a second of fake time pass, so that a dialog that takes a while to close is gone before
  // the query.
  act(() => jest.advanceTimersByTime(1000));
  expect(infoLink).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('What counts')).toBeNull();
});
