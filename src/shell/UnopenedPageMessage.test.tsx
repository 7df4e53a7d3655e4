/*
 * Makes the opening of links fail and checks that the message about it appears and can be closed.
 */
import './wiring';

import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { openUrl } from '@/core/links/openAuthenticatedUrl';
import { links } from '@/platform/links';

import { UnopenedPageMessage } from './UnopenedPageMessage';

test('each page that cannot be opened outside the app says so', async () => {
  jest.spyOn(links, 'openURL').mockRejectedValue(new Error('No browser'));
  render(<UnopenedPageMessage />);
  // The second round shows that closing the first message does not silence a later failure.
  for (const page of ['help', 'claims']) {
    await act(() => openUrl(`https://shop.example/${page}`));
    expect(screen.getByText("The page couldn't be opened. Try again.")).toBeVisible();
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(screen.queryByText(/couldn't be opened/)).toBeNull();
  }
});
