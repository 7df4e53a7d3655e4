import { ApiClient } from '@/core/api/ApiClient';
import { setupStore } from '@/core/store';
import type { Retailer } from '@/core/api/retailers';

import { toggleFavourite } from './actions';

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

let store: ReturnType<typeof setupStore>;
beforeEach(() => {
  store = setupStore();
});
afterEach(() => jest.restoreAllMocks());

const tap = () => store.dispatch(toggleFavourite(store.getState().userFavourites, 'a', () => {}));
const stars = () => store.getState().userFavourites.map(({ hash }) => hash);

/** Notes each call as it is made; the service answers a moment later. */
function serveFavourites() {
  const sent: string[] = [];
  jest.spyOn(ApiClient, 'addUserFavourite').mockImplementation(async (hash) => {
    sent.push('PUT');
    await settle();
    sent.push('added');
    return { hash, name: 'Shop', headlineRates: {} } as Retailer;
  });
  jest.spyOn(ApiClient, 'removeUserFavourite').mockImplementation(async () => {
    sent.push('DELETE');
    await settle();
    sent.push('removed');
  });
  return sent;
}

test('quick taps reach the service one after another, each with the other change', async () => {
  const sent = serveFavourites();
  tap();
  expect(store.getState().appState.snackBarText).toBe('Brand added to favourites');
  tap();
  expect(store.getState().appState.snackBarText).toBe('Brand removed from favourites');
  tap();
  for (let answers = 0; answers < 5; answers++) await settle();
  expect(sent).toEqual(['PUT', 'added', 'DELETE', 'removed', 'PUT', 'added']);
  expect(stars()).toEqual(['a']);

  tap();
  await settle();
  await settle();
  expect(stars()).toEqual([]);
});

test('a refused change is taken back, and the next tap tries it again', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const add = jest.spyOn(ApiClient, 'addUserFavourite').mockRejectedValue(new Error('refused'));
  tap();
  await settle();
  expect(store.getState().appState).toMatchObject({
    snackBarText: "Your favourites couldn't be changed. Try again.",
    initialNavigationState: { fatalError: false },
  });
  tap();
  await settle();
  expect(add).toHaveBeenCalledTimes(2);
});
