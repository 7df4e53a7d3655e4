/*
 * Checks that each preview shows its not-found message when the content request fails. Each case
 * picks a preview in the list, fills in its fields and submits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE } from '@/core/http/testing';
import { setupStore } from '@/core/store';

import { HiddenTestPage } from './HiddenTestPage';

jest.useFakeTimers();
/**
 * Moves the fake clock on by a second inside act, so that pending promises and state updates can
 * finish before the next step.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

test.each([
  ['Test Interstitial', 'Interstitial', /Please check the content reference/],
  ['Test Carousel', 'Content Reference', 'Content reference could not be found.'],
  ['Test Promo Card', 'Content Reference', 'Content reference could not be found.'],
])('the preview says that there is no such content: %s', async (name, field, message) => {
  fakeService(({ url }) => (url.includes('type=') ? OFFLINE : {}));
  render(
    <Provider store={setupStore()}>
      <HiddenTestPage />
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('causeSelectorLabel'));
  fireEvent.press(screen.getByRole('radio', { name }));
  await settle();
  // Without a valid date TestCarousel does not start a load.
  if (name === 'Test Carousel') fireEvent.changeText(screen.getByLabelText('Date'), '24/12/2026');
  fireEvent.changeText(screen.getByLabelText(field), 'none');
  fireEvent.press(screen.getByText('Submit'));
  await settle();
  expect(screen.getByText(message)).toBeOnTheScreen();
});
