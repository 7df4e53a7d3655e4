/*
 * Renders the favourites screen on a store of its own and a faked service, with navigation
 * replaced by a spy. showFavourites fills the store, draws the screen and hands back readers over
 * the requests sent, so that a test can press something, wait with settle and then look at the
 * events. Sign-in and spy are renewed before each test, and the mocks are restored after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, signInMember } from '@/core/http/testing';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setIsGuidedFavouritesEnabled } from '@/core/appState/actions';
import { setupStore } from '@/core/store';
import type { Favourite } from '@/core/store/slices/userFavourites';

import { FavouritesScreen } from './FavouritesScreen';

/**
 * Unsorted and of mixed case: a plain string comparison would put "Acorn" before "acme", because
 * capitals come before small letters.
 */
const favourites = ['zebra', 'Acorn', 'acme'].map(
  (name, index) => ({ id: index, hash: `h-${name}`, name, donation: '' }) as Favourite,
);

let navigate: jest.SpyInstance;
beforeEach(async () => {
  await signInMember();
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/**
 * Waits 20 ms of real time inside act, so that the faked answers and the renders they cause can
 * finish before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

async function showFavourites(userFavourites: Favourite[], isGuided = false) {
  const sent = fakeService(() => ({}));
  const store = setupStore({ userFavourites });
  store.dispatch(setIsGuidedFavouritesEnabled(isGuided));
  render(
    <Provider store={store}>
      <FavouritesScreen />
    </Provider>,
  );
  await settle();
  // Filters the requests anew at each call, so events sent after a press are found too. Requests
  // without a body drop out here.
  const events = () =>
    sent
      .map(({ body }) => body as { category: string; event: string; eventData: object })
      .filter((body) => body?.category === 'favourites');
  return { events, names: () => events().map(({ event }) => event) };
}

test('favourites stand in the order of their names, whatever the case', async () => {
  const { events } = await showFavourites(favourites);
  expect(screen.getAllByText(/^(zebra|acorn|acme)$/i).map(({ props }) => props.children)).toEqual([
    'acme',
    'Acorn',
    'zebra',
  ]);
  fireEvent.press(screen.getByText('Acorn'));
  await settle();
  expect(navigate).toHaveBeenCalledWith('FavouritesScreenRetailer', {
    hash: 'h-Acorn',
    name: 'Acorn',
  });
  // Positions count from 0 in the sorted list: acme 0, Acorn 1, zebra 2.
  expect(events().at(-1)).toMatchObject({
    event: 'tappedRetailer',
    eventData: { cardPosition: 1 },
  });
});

test('the last favourite leaves an empty screen', async () => {
  const { names } = await showFavourites(favourites.slice(0, 1));
  // With one favourite left there must be no event about an empty list yet; it may follow only
  // after the removal below.
  expect(names()).toEqual(['displayedScreen']);
  fireEvent.press(screen.getByLabelText('remove from favourites zebra'));
  await settle();
  expect(screen.getByText('No favourites yet.')).toBeTruthy();
  expect(names()).toEqual(['displayedScreen', 'noFavouritesListed']);
});

test.each([
  [[], true],
  [[], false],
  [favourites, true],
  [favourites, false],
])('the wizard is offered by its flag alone', async (list, isGuided) => {
  await showFavourites(list, isGuided);
  const button = screen.queryByText('Favourite top brands');
  expect(Boolean(button)).toBe(isGuided);
  if (!button) return;
  fireEvent.press(button);
  expect(navigate).toHaveBeenCalledWith('GuidedFavouritesStack');
});
