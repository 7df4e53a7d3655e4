/*
 * Checks that the sign-in flag is switched off only when the stored owner of the key is known to
 * be another member; an unknown owner leaves it on.
 */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { setKeyOwner, stopForeignKey } from './biometricKey';

test.each([
  ['their own key', '42', 'true'],
  ['the key of somebody else', '7', 'false'],
  ['no key', null, 'true'],
])('a member finds %s on the phone', async (_, owner, signsInByItself) => {
  await storage.setItem(AppConfig.biometricPermissionCheckFlag, 'true');
  await setKeyOwner(owner);
  await stopForeignKey('42');
  expect(await storage.getItem(AppConfig.biometricPermissionCheckFlag)).toBe(signsInByItself);
});
