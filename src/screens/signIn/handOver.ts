/** From a session that has just begun to the signed-in app. Every way of signing in ends here. */
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { adobeTrackAction } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { isCauseAdmin } from '@/core/causes';
import { AppConfig } from '@/core/config/AppConfig';
import { checkIsGuidedFavouritesEnabled } from '@/core/flags/features';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { updateIterableUserEmail } from '@/core/marketing';
import {
  GetCurrentNotificationPermission,
  RegisterUserIdForPushNotifications,
} from '@/core/native/push';
import { navigation, reset } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { whenDrawn } from '@/core/navigation/whenDrawn';
import { navigateToScreen } from '@/core/ports';
import { checkIsDREnabledByUDO, checkIsDREnableFlow } from '@/core/reminder/status';
import {
  initialiseFavourites,
  loginEnd,
  receivedUserData,
  setDefaultAdministeredCause,
  setDRStatus,
  setInitialNavigationState,
  setIsGuidedFavouritesEnabled,
  setIsNewUser,
  setPushPermission,
} from '@/core/session/actions';
import { evaluatePartnerships, isNonSupporter, storeSessionFlags } from '@/core/session/member';
import { displayFatalError, setCrashlyticsAttributes } from '@/core/session/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import type { InitialDeepLinkState } from '@/core/store/slices/appState';
import {
  createAccountIsBusy,
  createUserIsWorking,
  resetAllFields,
} from '@/core/store/slices/createAccountViewState';
import type { UDO, UserSession } from '@/core/types';
import { storage } from '@/platform/storage';

import type { SignInSource, SignUpSource } from './types';

/** Without a push service the member is signed in all the same. */
export const registerForPush = (userId: string) => {
  RegisterUserIdForPushNotifications(userId).catch(() => {});
};

/** Nobody leaves the change of cause by going back: the sign-in stack holds it alone. */
async function showChangeOfCause() {
  await whenDrawn(ROUTES.RouteAuthStack);
  const routes = [{ name: ROUTES.NonSupporterChangeCause }];
  reset({ index: 0, routes: [{ name: ROUTES.RouteAuthStack, state: { routes } }] });
}

async function isReferredMember(udo: UDO) {
  if (udo.experiment_referral_improvements_allocated !== 'treatment') return false;
  return (await storage.getItem(AppConfig.referredScreenShown)) !== 'true';
}

/**
 * Fills the store for the member and shows the signed-in app. The start of a signed-in member does
 * nearly the same, in an order of its own.
 */
export async function loginExistingUser(
  { userDataResponse: { user, cause } }: UserSession,
  dispatch: AppDispatch,
  source: SignInSource,
  deepLink?: InitialDeepLinkState,
) {
  try {
    const userId = String(user.id);
    const isAdmin = isCauseAdmin(user.isCauseAdmin);
    const [udo, favourites, permission] = await Promise.all([
      ApiClient.getUDO(),
      ApiClient.getUserFavourites(),
      GetCurrentNotificationPermission(),
    ]);
    const isReminderOn = await checkIsDREnabledByUDO(udo);
    const [isJourneyDue, isGuidedFavouritesEnabled] = await Promise.all([
      checkIsDREnableFlow(isReminderOn),
      checkIsGuidedFavouritesEnabled(),
    ]);

    if (isAdmin && user.adminCauses) dispatch(setDefaultAdministeredCause(user.adminCauses));
    dispatch(initialiseFavourites(favourites, cause.isRegisteredCharity));
    dispatch(setIsGuidedFavouritesEnabled(isGuidedFavouritesEnabled));
    dispatch(receivedUserData({ user, udo, cause: { ...cause, isCauseAdmin: isAdmin } }));
    dispatch(setPushPermission(permission));
    dispatch(setIsNewUser(false));
    dispatch(loginEnd());

    await setCrashlyticsAttributes(userId);
    Analytics.login(Event.LoginSuccess, { source });
    adobeTrackAction(Event.LoginSuccess, { source });
    Analytics.onAppStart(user.id!, isAdmin, true, false);
    registerForPush(userId);
    await updateIterableUserEmail(user.emailAddress);
    await storeSessionFlags(dispatch, userId, [
      'streaks',
      'reminderTray',
      'setupBanner',
      'cardLinking',
      'retailerCampaign',
    ]);
    dispatch(setDRStatus(isReminderOn));

    if (await isNonSupporter(dispatch, cause, await evaluatePartnerships(userId))) {
      dispatch(
        setInitialNavigationState({
          appIsLoading: false,
          isAuthenticated: true,
          isNonSupporter: true,
        }),
      );
      showChangeOfCause();
      return;
    }

    const isAskedForPush =
      permission === PushPermissionStatuses.NOT_DETERMINED && !deepLink?.screen;
    dispatch(
      setInitialNavigationState({
        appIsLoading: false,
        isAuthenticated: true,
        isNonSupporter: false,
        isReferredUser: await isReferredMember(udo),
        isDREnableFlow: isJourneyDue,
        // The journey asks for the permission in its own place.
        ...(isAskedForPush && { pushNotificationPermission: !isJourneyDue }),
      }),
    );
    if (deepLink?.screen) {
      const { screen, param } = deepLink;
      whenDrawn(ROUTES.RouteDrawerNavigator).then(() =>
        dispatch(navigateToScreen(navigation, screen as RouteName, param)),
      );
    }
  } catch (error) {
    dispatch(displayFatalError('Login Existing User Error', error));
  }
}

/** The same for a member whose account has just been made. Rejects when something fails. */
export const initializeNewUser =
  (
    { userDataResponse: { user, cause } }: UserSession,
    source: SignUpSource,
    extra?: ReturnType<typeof resetAllFields>,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const userId = String(user.id);
    const isAdmin = isCauseAdmin(user.isCauseAdmin);
    const permission = await GetCurrentNotificationPermission();
    const isReminderOn = await checkIsDREnabledByUDO();
    const [isJourneyDue, isGuidedFavouritesEnabled] = await Promise.all([
      checkIsDREnableFlow(isReminderOn),
      checkIsGuidedFavouritesEnabled(),
    ]);
    await setCrashlyticsAttributes(userId);

    Analytics.setUserId(user.id!);
    Analytics.setUserRole(isAdmin);
    Analytics.authenticationChange(true);
    Analytics.signUp(Event.CreateUserAccount, { source });
    registerForPush(userId);
    await updateIterableUserEmail(user.emailAddress);

    if (isAdmin && user.adminCauses) dispatch(setDefaultAdministeredCause(user.adminCauses));
    dispatch(initialiseFavourites([], cause.isRegisteredCharity));
    dispatch(receivedUserData({ user, udo: {}, cause: { ...cause, isCauseAdmin: isAdmin } }));
    dispatch(setPushPermission(permission));
    dispatch(setIsNewUser(true));
    dispatch(setIsGuidedFavouritesEnabled(isGuidedFavouritesEnabled));
    if (extra) dispatch(extra);

    await storeSessionFlags(dispatch, userId, ['streaks', 'reminderTray', 'setupBanner']);
    dispatch(setDRStatus(isReminderOn));

    const isAskedForPush = permission === PushPermissionStatuses.NOT_DETERMINED;
    dispatch(
      setInitialNavigationState({
        appIsLoading: false,
        ...(isJourneyDue
          ? { isAuthenticated: true, isDREnableFlow: true }
          : isAskedForPush
            ? { pushNotificationPermission: true }
            : { isAuthenticated: true }),
      }),
    );
  };

/**
 * What every sign-up form ends with. The account exists by now, so what fails here is no fault of
 * the form and must not look like a refused sign-up.
 */
export const enterAsNewUser =
  (session: UserSession, source: SignUpSource): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(initializeNewUser(session, source, resetAllFields()));
    } catch (error) {
      dispatch(displayFatalError('Initialize new user threw error', error));
      dispatch(createAccountIsBusy(false));
      dispatch(createUserIsWorking(false));
    }
  };
