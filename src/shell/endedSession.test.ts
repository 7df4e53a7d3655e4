/*
 * Runs several actions against a member service that refuses the session, then reads the outcome
 * from the shared store, the navigation resets and the spied link opener. Each case must end
 * signed out at the login, with no browser page and no fatal error. A last test covers a visit
 * with an empty stored token and the fake service's default answers.
 */
import './wiring';

import { ApiClient } from '@/core/api/ApiClient';
import { setInitialNavigationState } from '@/core/appState/actions';
import { openUrl } from '@/core/links/openAuthenticatedUrl';
import { retailerVisitUrl } from '@/core/links/retailerVisitUrl';
import { pretendNavigators } from '@/core/navigation/testing';
import { tellUnopenedPage } from '@/core/ports';
import { fakeMemberService, refusal, settled, storeInstall } from '@/core/session/testing';
import { store } from '@/core/store';
import { links } from '@/platform/links';
import { toggleFavourite } from '@/screens/retailers';

jest.mock('@/core/navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
const HASH = 'a'.repeat(40);
const visit = () => openUrl(retailerVisitUrl('books', 'ID'));

/**
 * Refuses the refresh and fingerprint paths as well as the data, so no new session can be got from
 * them.
 */
const refusingEverything = () => {
  const refused = refusal(401, 'The session is over');
  const favourite = `user/me/favourites/retailers/${HASH}`;
  const paths = ['auth/refresh', 'auth/fingerprint', 'user/me', 'user/me/udo', favourite];
  return Object.fromEntries(paths.map((path) => [path, refused]));
};

const tell = jest.fn();
tellUnopenedPage.provide(tell);

// The optional third entry is the stored token: left out it becomes 'OLD', while an empty string
// stays empty, because a default replaces undefined alone.
test.each<[string, () => unknown, string?]>([
  ['a visit to a shop', visit],
  ['a visit without any token', visit, ''],
  ['a new favourite', () => store.dispatch(toggleFavourite([], HASH, () => {}, false))],
  [
    'several loads of a page',
    () => Promise.allSettled([ApiClient.getUDO(), ApiClient.getUserData()]),
  ],
])('%s that finds the session over leads to the login, once', async (_, act, token = 'OLD') => {
  const reset = pretendNavigators();
  await storeInstall(token);
  fakeMemberService({ answers: refusingEverything() });
  // Starts out authenticated, so that the false expected below is a real change.
  store.dispatch(setInitialNavigationState({ isAuthenticated: true }));

  await act();
  await settled();
  expect(store.getState().appState.initialNavigationState).toMatchObject({
    isAuthenticated: false,
    fatalError: false,
  });
  // Takes the last nested route of each reset. A list of exactly one Login also fails if two
  // refused loads each reset the navigation.
  expect(reset.mock.calls.map(([state]) => state?.routes[0].state?.routes.at(-1)?.name)).toEqual([
    'Login',
  ]);
  expect(store.getState().appState.errorMessage).toMatch('session has ended');
  expect(openURL).not.toHaveBeenCalled();
  expect(tell).not.toHaveBeenCalled();
});

test("a member's visit never opens without a fingerprint", async () => {
  await storeInstall('');
  fakeMemberService();
  store.dispatch(setInitialNavigationState({ isAuthenticated: true, appIsLoading: true }));
  await visit();
  expect(openURL).not.toHaveBeenCalled();
});
