/** The steps that every way into the signed-in app takes: a restored session, a sign-in, a sign-up. */
import { storage } from '@/platform/storage';

import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { ApiClient } from '../api/ApiClient';
import {
  initialiseFavourites,
  receivedUserData,
  setDefaultAdministeredCause,
  setDRStatus,
  setInitialNavigationState,
  setIsGuidedFavouritesEnabled,
  setPushPermission,
} from '../appState/actions';
import { readAdministeredCause } from '../causes/administeredCause';
import { AppConfig } from '../config/AppConfig';
import { setCrashlyticsAttributes } from '../appState/network';
import { isCauseAdmin } from '../store/slices/adminCauses';
import { setReferralId } from '../store/slices/createAccountViewState';
import { expectHome } from '../home/expectHome';
import { requestHandler } from '../http/requestHandlerInstance';
import { checkIsGuidedFavouritesEnabled } from '../flags/features';
import { GetCurrentNotificationPermission, registerForPush } from './push';
import { checkIsDREnabledByUDO, checkIsDREnableFlow } from '../reminder/status';
import type { AppDispatch, AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import type { User } from '../api/account';
import type { Retailer } from '../api/retailers';
import type { UserData } from '../api/signIn';
import { stopForeignKey } from './biometricKey';
import { forgetFormerMember } from './end';
import { updateIterableUserEmail } from './marketing';
import { loadLateFlags, readSessionFlags } from './sessionFlags';
import { resetConsent } from './terms';

/** From here on events, crash reports and push campaigns name the member, and the next start knows who it is. */
export const identifyMember =
  (user: User, isInstallIdReassigned = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(forgetFormerMember(user));
    setCrashlyticsAttributes(String(user.id));
    Analytics.setUserId(user.id!);
    Analytics.setUserRole(isCauseAdmin(user.isCauseAdmin));
    if (isInstallIdReassigned) Analytics.notification('reassignedInstallIdToUser', Level.Info);
    registerForPush(String(user.id));
    storage.setItem(AppConfig.memberIdStorageKey, String(user.id)).catch(() => {});
    stopForeignKey(String(user.id)).catch(() => {});
  };

/** What the service keeps for whoever is signed in, apart from the account. */
export const fetchOwnData = () => Promise.all([ApiClient.getUDO(), ApiClient.getUserFavourites()]);

/** Everything that the first screen waits for, at once: each further round costs a network's delay. */
export async function loadMember(user: User, ownData = fetchOwnData(), isNew = false) {
  const expectedUdo = ownData.then(([udo]) => udo);
  const reminderStatus = expectedUdo.then(checkIsDREnabledByUDO);
  const answers = Promise.all([
    ownData,
    reminderStatus,
    GetCurrentNotificationPermission(),
    checkIsGuidedFavouritesEnabled(),
    checkIsDREnableFlow(false),
    readSessionFlags(String(user.id), isNew),
    readAdministeredCause(),
    updateIterableUserEmail(user.emailAddress ?? null),
  ]);
  // After the others, some of which look into the storage first: a phone sends only a few requests
  // at once.
  setTimeout(() =>
    expectHome({ user, udo: expectedUdo, isReminderOn: reminderStatus, isNewUser: isNew }),
  );
  const [
    [udo, favourites],
    isReminderOn,
    permission,
    isGuidedFavouritesEnabled,
    isJourneyOffered,
    flags,
    administeredCauseId,
  ] = await answers;
  return {
    udo,
    favourites,
    permission,
    isGuidedFavouritesEnabled,
    isReminderOn,
    isJourneyDue: isJourneyOffered && !isReminderOn,
    flags,
    administeredCauseId,
    isNew,
  };
}

/** Nobody waits for the favourites that the first page had no room for. */
const completeFavourites =
  (first: Retailer[], supportingRegisteredCharity: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOver = requestHandler.watchSession();
    // The client has reported why.
    const data = await ApiClient.getFurtherFavourites(first).catch(() => []);
    if (data.length === 0 || isOver()) return;
    dispatch({ type: ACTIONS.AddFavourites, payload: { data, supportingRegisteredCharity } });
  };

export function storeMember(
  dispatch: AppDispatch,
  { user, cause }: Pick<UserData, 'user' | 'cause'>,
  loaded: Awaited<ReturnType<typeof loadMember>>,
) {
  // Not before: whoever has no data is not in the app yet, and tries again.
  Analytics.authenticationChange(true);
  // An earlier way into the app may have ended on one of these screens meanwhile.
  dispatch(setInitialNavigationState({ appIsOffline: false, fatalError: false }));
  const isAdmin = isCauseAdmin(user.isCauseAdmin);
  if (isAdmin && user.adminCauses) {
    dispatch(setDefaultAdministeredCause(user.adminCauses, loaded.administeredCauseId));
  }
  dispatch(initialiseFavourites(loaded.favourites, cause.isRegisteredCharity));
  dispatch(completeFavourites(loaded.favourites, cause.isRegisteredCharity));
  dispatch(setIsGuidedFavouritesEnabled(loaded.isGuidedFavouritesEnabled));
  dispatch(setDRStatus(loaded.isReminderOn));
  dispatch(receivedUserData({ user, udo: loaded.udo, cause: { ...cause, isCauseAdmin: isAdmin } }));
  dispatch(setPushPermission(loaded.permission));
  loaded.flags.forEach((flag) => dispatch(flag));
  dispatch(loadLateFlags(String(user.id), loaded.isNew));
  // What a visitor was invited with and has agreed to is not for whoever signs up next.
  dispatch(setReferralId(''));
  dispatch(resetConsent());
}
