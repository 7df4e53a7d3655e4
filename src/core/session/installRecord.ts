/** What the start-up does with the install record, and with the note of how the app was opened. */
import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { updateInstallInfo } from '../http/installStore';
import { requestHandler } from '../http/requestHandlerInstance';

const report = (operation: string) => (error: unknown) => {
  reportFailure(`error in saving installStorageKey in ${operation} method`, error);
};

export async function setInstallId(installId?: string | null) {
  if (installId == null) return;
  await updateInstallInfo((record) => ({ ...record, installId })).catch(report('setInstallId'));
}

/** Notes which version of the app last ran. */
export async function setAppVersion() {
  await updateInstallInfo((record) => record && { ...record, version: AppConfig.AppVersion }).catch(
    report('setAppVersion'),
  );
}

/** Without an answer the member stays signed in: only a refusal ends a session. */
export const checkIfUserIsAuthenticated = () =>
  requestHandler.ruok().then(() => true, requestHandler.isSignedIn);

/** Every key of the phone's storage. */
export const getAllKeys = () => storage.getAllKeys();

export const saveAppOpenMethod = (text: string) => storage.setItem(AppConfig.appOpenMethod, text);
export const getAppOpenMethod = () => storage.getItem(AppConfig.appOpenMethod);
export const deleteAppOpenMethod = () => storage.removeItem(AppConfig.appOpenMethod);
