/**
 * Whose key pair the phone holds. It outlives a log-out, and signs in the member it was made for,
 * whoever passes the prompt.
 */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';

export const getKeyOwner = () => storage.getItem(AppConfig.biometricKeyOwner);

/** Null while it is unknown. */
export const setKeyOwner = (memberId: string | null) =>
  memberId === null
    ? storage.removeItem(AppConfig.biometricKeyOwner)
    : storage.setItem(AppConfig.biometricKeyOwner, memberId);

/** Or this member's face would lead into the owner's account when they next log in. */
export async function stopForeignKey(memberId: string) {
  const owner = await getKeyOwner();
  if (owner === null || owner === memberId) return;
  await storage.setItem(AppConfig.biometricPermissionCheckFlag, 'false');
}
