/*
 * Runs the whole log-out against a pretend service and looks at what is left in the store, in
 * storage, on the navigator and among the requests sent. The second test covers requests that
 * several callers share: a log-out stops new callers from joining an old one, but keeps answers
 * that have arrived.
 */
import { storage } from '@/platform/storage';
import { webCookies } from '@/platform/webCookies';

import { ApiClient } from '../api/ApiClient';
import { setInitialNavigationState } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import { OFFLINE } from '../http/testing';
import { pretendNavigators } from '../navigation/testing';
import { setupStore } from '../store';
import { logout } from './end';
import { fakeMemberService, settled, storeInstall } from './testing';

jest.mock('../navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

const storedTokens = async () =>
  JSON.parse((await storage.getItem(AppConfig.installStorageKey))!).tokens;

test.each([
  ['with a connection', {}],
  ['without one', { 'auth/logout': OFFLINE, 'feature-toggles': OFFLINE }],
])('a member signs out %s: the tokens go, the install stays', async (_, answers) => {
  const reset = pretendNavigators();
  await storeInstall('TOKEN');
  await storage.setItem(AppConfig.memberIdStorageKey, '42');
  const service = fakeMemberService({ answers });
  const store = setupStore();
  store.dispatch(setInitialNavigationState({ isAuthenticated: true }));

  // A spy from the case before may still hold its calls, and exactly one is expected below.
  const forgetSites = jest.spyOn(webCookies, 'clear').mockClear();
  await store.dispatch(logout());
  // The log-out does not wait for the way to `Login` or for the removal of the member id.
  await settled();
  expect(store.getState().appState.initialNavigationState.isAuthenticated).toBe(false);
  expect(await storedTokens()).toEqual({ accessToken: '', refreshToken: '' });
  expect(await storage.getItem(AppConfig.memberIdStorageKey)).toBeNull();
  expect(reset.mock.lastCall?.[0]?.routes[0].state?.routes.at(-1)?.name).toBe('Login');
  expect(forgetSites).toHaveBeenCalledTimes(1);
  // The service has to be told with the old token, although the stored one is empty by now.
  expect(service.requestTo('auth/logout')?.headers.Authorization).toBe('Bearer TOKEN');
  expect(service.events('system', 'authenticationStatus')).toContainEqual([
    'authenticationChange',
    'Logged Out',
  ]);
});

test('after a log-out nobody waits for what hangs since before it; what is known stays', async () => {
  await storeInstall('TOKEN');
  const hanging = new Promise(() => {});
  const { calls } = fakeMemberService({
    answers: { 'feature-toggles': () => hanging },
  });
  // Not awaited, as its answer never comes.
  ApiClient.getFeatureToggles();
  await ApiClient.getSupporterTerms();
  await setupStore().dispatch(logout());
  ApiClient.getFeatureToggles();
  await ApiClient.getSupporterTerms();
  const questions = calls().map((call) => call.split('?')[0]);
  // One request from before the log-out and one after it, which did not join the first. The terms
  // were answered before, so asking again sends nothing.
  expect(questions.filter((call) => call === 'GET feature-toggles')).toHaveLength(2);
  expect(questions.filter((call) => call === 'GET terms')).toHaveLength(1);
});
