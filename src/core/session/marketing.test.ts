/*
 * Checks which address the marketing platform ends up with when a member signs in or out, and
 * which message types reach it. The feature toggles come from a fake member service, so a test can
 * switch them on or off or let them fail.
 */
import { marketing } from '@/platform/marketing';

import { ApiClient } from '../api/ApiClient';
import { OFFLINE } from '../http/testing';
import { subscribeMessageTypeId, updateIterableUserEmail } from './marketing';
import { fakeMemberService } from './testing';

jest.mock('@/platform/marketing', () => jest.requireActual('@/platform/marketing/index.web'));

test.each([
  ['on', 'ann@b.co', 'ann@b.co'],
  ['off', 'ann@b.co', 'before@b.co'],
  ['unknown', 'ann@b.co', 'before@b.co'],
  // Else the next member on the phone would get the messages of the last one.
  ['on', null, null],
  ['off', null, null],
])('with the toggle %s, %s makes the platform know %s', async (toggle, email, known) => {
  // A known starting address shows the difference between leaving it alone and clearing it.
  marketing.setEmail('before@b.co');
  fakeMemberService(
    toggle === 'unknown'
      ? { answers: { 'feature-toggles': OFFLINE } }
      : { toggles: { 'send-data-to-iterable': toggle === 'on' } },
  );
  await updateIterableUserEmail(email);
  expect(await marketing.getEmail()).toBe(known);
});

test('who signs out is forgotten at once, and not named again by toggles that come late', async () => {
  fakeMemberService({ toggles: { 'send-data-to-iterable': true } });
  const signIn = updateIterableUserEmail('ann@b.co');
  ApiClient.getFeatureToggles.forget();
  const setEmail = jest.spyOn(marketing, 'setEmail');
  updateIterableUserEmail(null);
  // Checked before anything is awaited: the null must not wait for the toggles.
  expect(setEmail.mock.calls).toEqual([[null]]);
  // The sign-in now gets its toggles, finds itself overtaken and sets nothing, so the count stays
  // at one.
  await signIn;
  expect(setEmail).toHaveBeenCalledTimes(1);
});

test('only a real type of message can be subscribed to', () => {
  const subscribe = jest.spyOn(marketing, 'subscribe');
  // NaN, a negative number and a fraction are dropped, and 2001 alone gets through.
  [Number(''), Number('x'), -1, 1.5, 2001].forEach(subscribeMessageTypeId);
  expect(subscribe.mock.calls).toEqual([[2001]]);
});
