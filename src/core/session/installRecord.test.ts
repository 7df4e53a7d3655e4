/*
 * Checks how overlapping, partial and failing updates leave the one install record in the phone's
 * storage. The tests change it through the setters and then read it back, parsed where it must
 * hold certain fields and raw where it must be absent or unchanged. Each test puts the storage
 * into its own starting state first, and a fresh fake service collects in `sent` whatever is
 * posted meanwhile.
 */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { fakeService } from '../http/testing';
import { setAppVersion, setInstallId } from './installRecord';
import {
  deleteToken,
  getInstallationId,
  getTokens,
  setToken,
  TokenKeys,
  writeInstallInfo,
} from '../http/installStore';

const KEY = AppConfig.installStorageKey;
const tokens = { accessToken: 'A', refreshToken: 'R' };

/**
 * Throws on a record that is not valid JSON, so the test of the unreadable record reads the raw
 * string instead.
 */
const readRecord = async () => JSON.parse((await storage.getItem(KEY))!);

let sent: ReturnType<typeof fakeService>;
beforeEach(() => {
  sent = fakeService(() => ({}));
});

test('updates that overlap all reach the record', async () => {
  // Not waited for, as the start-up may leave it.
  writeInstallInfo({
    installId: 'old',
    tokens: { accessToken: null, refreshToken: null },
    version: '1',
  });
  // Each update changes another field. One that worked on a copy read before its neighbour's write
  // would put the old value back, for example 'old' over 'new'.
  await Promise.all([
    setToken(TokenKeys.AccessToken, 'A'),
    setInstallId('new'),
    setToken(TokenKeys.RefreshToken, 'R'),
    setAppVersion(),
  ]);
  expect(await readRecord()).toEqual({ installId: 'new', tokens, version: AppConfig.AppVersion });
});

test('one cleared token leaves the other', async () => {
  await writeInstallInfo({ installId: 'id', tokens, version: '1' });
  await deleteToken(TokenKeys.AccessToken);
  // A cleared token reads as an empty string, while a missing record gives undefined for the pair.
  expect(await getTokens()).toEqual({ accessToken: '', refreshToken: 'R' });
});

test('a fresh device has no record until an install id is set', async () => {
  await storage.removeItem(KEY);
  // The error is the resolved value here, not a rejection, so a caller has to look at the result.
  expect(await setToken(TokenKeys.AccessToken, 'A')).toEqual(new Error('Install data is not set'));
  await setAppVersion();
  expect([await getTokens(), await getInstallationId(), await storage.getItem(KEY)]).toEqual([
    undefined,
    undefined,
    null,
  ]);
  // Spreading an undefined record adds nothing, so the new record holds the id alone.
  await setInstallId('id');
  expect(await readRecord()).toEqual({ installId: 'id' });
  expect(sent).toEqual([]);
});

test('an unreadable record stays as it is, and its updates are reported', async () => {
  await storage.setItem(KEY, '{"installId":');
  expect(await getTokens()).toBeUndefined();
  expect(await setToken(TokenKeys.AccessToken, 'A')).toBeInstanceOf(Error);
  await setInstallId('id');
  await setAppVersion();
  expect(await storage.getItem(KEY)).toBe('{"installId":');

  // The reports are posted without anybody waiting for them.
  await new Promise((resolve) => setTimeout(resolve, 20));
  // Only two reports: the failed `setToken` hands its error to the caller instead.
  const messages = sent.map(({ body }) => (body as { eventData: { message: string } }).eventData);
  expect(messages.map(({ message }) => message)).toEqual([
    'error in saving installStorageKey in setInstallId method',
    'error in saving installStorageKey in setAppVersion method',
  ]);
});
