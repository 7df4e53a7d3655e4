/**
 * Which of their causes an administrator looks after. The phone keeps the choice until they sign out:
 * each start and each link reads the account anew, and it always begins with the same cause.
 */
import { storage } from '@/platform/storage';

import type { AdministeredCause } from '../api/account';
import { setCauseToAdministrate } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import type { AppThunk } from '../store';

export const chooseAdministeredCause =
  (cause: AdministeredCause): AppThunk =>
  (dispatch) => {
    dispatch(setCauseToAdministrate(cause));
    storage.setItem(AppConfig.administeredCause, String(cause.id)).catch(() => {});
  };

export const readAdministeredCause = () =>
  storage.getItem(AppConfig.administeredCause).catch(() => null);

export const forgetAdministeredCause = () => {
  storage.removeItem(AppConfig.administeredCause).catch(() => {});
};
