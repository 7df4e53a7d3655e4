/*
 * Runs the favourites thunks against a real store, with the `ApiClient` methods replaced by fakes.
 * A tap changes the star at once, while the store's list follows only with the service's answer,
 * so the tests compare the two at chosen moments. Each test gets a new store, but the changes
 * under way live in the module of the thunks and outlast it. A test therefore lets its changes end
 * before it finishes.
 */
import { ApiClient } from '@/core/api/ApiClient';
import { setupStore } from '@/core/store';
import { forgetMember } from '@/core/session/end';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { RequestError, SystemError } from '@/core/http/RequestHandler';
import type { Retailer } from '@/core/api/retailers';

import { renewFavourites, toggleFavourite } from './actions';

/**
 * A timer of 0 ms fires only after the promise callbacks already queued, so one call lets a chain
 * of them run through.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

let store: ReturnType<typeof setupStore>;
beforeEach(() => {
  store = setupStore();
});
afterEach(() => jest.restoreAllMocks());

/**
 * The returned promise ends with the service's answer. Leaving it unawaited is what makes taps
 * overlap.
 */
const tap = () => store.dispatch(toggleFavourite(store.getState().userFavourites, 'a', () => {}));
/**
 * `stars` is the list as the service confirmed it; `starred` also counts changes still under way.
 */
const stars = () => store.getState().userFavourites.map(({ hash }) => hash);
const starred = () => selectStarred(store.getState()).map(({ hash }) => hash);
const message = () => store.getState().appState.snackBarText;

/** Notes each call as it is made; the service answers a moment later. */
function serveFavourites() {
  // Two entries for each call, at its start and at its end, so that overlapping calls would show
  // as 'PUT', 'DELETE' before 'added'.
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
  // The message comes within the tap itself, before anything has been sent. The second tap already
  // says "removed", because the running addition counts as a favourite.
  expect(store.getState().appState.snackBarText).toBe('Brand added to favourites');
  tap();
  expect(store.getState().appState.snackBarText).toBe('Brand removed from favourites');
  tap();
  // Each fake call takes one timer turn and the next starts only after it, so three calls need
  // several turns; five leave some to spare.
  for (let answers = 0; answers < 5; answers++) await settle();
  expect(sent).toEqual(['PUT', 'added', 'DELETE', 'removed', 'PUT', 'added']);
  expect(stars()).toEqual(['a']);

  tap();
  await settle();
  await settle();
  expect(stars()).toEqual([]);
});

test('the star shows a change while it is under way, and the next tap takes that back', async () => {
  const sent = serveFavourites();
  tap();
  expect([starred(), stars()]).toEqual([['a'], []]);
  tap();
  // The second tap replaces the entry of the first, yet both calls still go out in order instead
  // of cancelling each other.
  expect(starred()).toEqual([]);
  for (let answers = 0; answers < 4; answers++) await settle();
  expect(sent).toEqual(['PUT', 'added', 'DELETE', 'removed']);
});

test('a change that waits ends with the session', async () => {
  const sent = serveFavourites();
  tap();
  // Lets the first change send its PUT, so that just the second one is still waiting when the
  // session ends.
  await Promise.resolve();
  tap();
  await store.dispatch(forgetMember());
  expect(starred()).toEqual([]);
  for (let answers = 0; answers < 4; answers++) await settle();
  // The PUT under way still gets its answer, but the outcome is dropped. The waiting DELETE finds
  // its session over and is not sent.
  expect(sent).toEqual(['PUT', 'added']);
  expect(stars()).toEqual([]);
  // The next member's tap on the same star is their own.
  tap();
  expect(starred()).toEqual(['a']);
  for (let answers = 0; answers < 4; answers++) await settle();
  expect(stars()).toEqual(['a']);
});

const UNCHANGED = "Your favourites couldn't be changed. Try again.";
/**
 * Both errors leave open whether the service made the change, so the thunk reads the list to find
 * out.
 */
const lost = new SystemError('Network Error');
const gatewayTimeout = new RequestError('Gateway Timeout', undefined, '<html>', 504);

test.each([
  ['a lost answer', 'has done it', lost, true, ['a'], 'Brand added to favourites'],
  ["a gateway's 504", 'has done it', gatewayTimeout, true, ['a'], 'Brand added to favourites'],
  ['a lost answer', 'has not', lost, false, [], UNCHANGED],
])('%s is no failure when the service %s', async (_, _is, error, isDone, expected, said) => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(ApiClient, 'addUserFavourite').mockRejectedValue(error);
  jest
    .spyOn(ApiClient, 'getUserFavourites')
    .mockResolvedValue(isDone ? [{ hash: 'a', name: 'Shop' } as Retailer] : []);
  tap();
  await settle();
  // In the last row the list lacks 'a', so the first error stands and its message replaces the one
  // shown at the tap.
  expect([stars(), starred(), message()]).toEqual([expected, expected, said]);
});

test('a refused change is taken back, and the next tap tries it again', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const add = jest.spyOn(ApiClient, 'addUserFavourite').mockRejectedValue(new Error('refused'));
  tap();
  await settle();
  expect(store.getState().appState).toMatchObject({
    snackBarText: UNCHANGED,
    initialNavigationState: { fatalError: false },
  });
  tap();
  await settle();
  // The failed change no longer counts as running, so the second tap adds again instead of
  // removing.
  expect(add).toHaveBeenCalledTimes(2);
});

test('the favourites are read anew, unless a star is changed meanwhile', async () => {
  const answer = (...hashes: string[]) =>
    hashes.map((hash) => ({ hash, name: 'Shop', headlineRates: { percentage: '1%' } }) as Retailer);
  const read = jest.spyOn(ApiClient, 'getUserFavourites');
  read.mockResolvedValue(answer('b'));
  const renew = () => store.dispatch(renewFavourites(true));
  await renew();
  expect(store.getState().userFavourites).toMatchObject([
    { hash: 'b', donation: 'up to 1% donation' },
  ]);

  serveFavourites();
  // The change begins before the answer, and ends before or after it.
  for (const answersAfter of [3, 0]) {
    const changed = tap();
    read.mockImplementationOnce(async () => {
      for (let answers = 0; answers < answersAfter; answers++) await settle();
      return answer('b', 'c');
    });
    await expect(renew()).rejects.toThrow();
    // A change still running would make the next read reject too.
    await changed;
    // The star of 'a' is set in the first round and taken back in the second, so 'c' is what tells
    // whether the answer got in.
    expect(stars()).not.toContain('c');
  }
  await renew();
  expect(stars()).toEqual(['b']);
});
