/** From a session that has just begun to the signed-in app. Every way of signing in ends here. */
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { adobeTrackAction } from '@/core/analytics/tracking';
import { isCauseAdmin } from '@/core/causes';
import { AppConfig } from '@/core/config/AppConfig';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { updateIterableUserEmail } from '@/core/session/marketing';
import { navigation } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { whenDrawn } from '@/core/navigation/whenDrawn';
import { navigateToScreen } from '@/core/ports';
import { loginEnd, setInitialNavigationState, setIsNewUser } from '@/core/appState/actions';
import {
  evaluatePartnerships,
  NO_OWN_DATA,
  readSessionFlags,
  registerForPush,
  stopNonSupporter,
  storeMember,
} from '@/core/session/member';
import { displayFatalError, setCrashlyticsAttributes } from '@/core/appState/network';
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

async function isReferredMember(udo: UDO) {
  if (udo.experiment_referral_improvements_allocated !== 'treatment') return false;
  return (await storage.getItem(AppConfig.referredScreenShown)) !== 'true';
}

/** Fills the store for the member and shows the signed-in app, or what comes before it. */
export async function loginExistingUser(
  { userDataResponse: { user, cause } }: UserSession,
  dispatch: AppDispatch,
  source: SignInSource,
  deepLink?: InitialDeepLinkState,
) {
  try {
    const userId = String(user.id);
    await setCrashlyticsAttributes(userId);
    Analytics.onAppStart(user.id!, isCauseAdmin(user.isCauseAdmin), true, false);
    registerForPush(userId);
    // Together: the member waits for each request that waits for another.
    const [{ udo, permission, isJourneyDue }, partnerships, flags] = await Promise.all([
      storeMember(dispatch, { user, cause }),
      evaluatePartnerships(userId),
      readSessionFlags(userId, [
        'streaks',
        'reminderTray',
        'setupBanner',
        'cardLinking',
        'retailerCampaign',
      ]),
      updateIterableUserEmail(user.emailAddress),
    ]);
    Analytics.login(Event.LoginSuccess, { source });
    adobeTrackAction(Event.LoginSuccess, { source });
    flags.forEach((flag) => dispatch(flag));
    dispatch(setIsNewUser(false));
    if (await stopNonSupporter(dispatch, cause, partnerships)) return;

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
  } finally {
    // Not before the app shows: an idle form would take a second sign-in.
    dispatch(loginEnd());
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
    await setCrashlyticsAttributes(userId);
    Analytics.setUserId(user.id!);
    Analytics.setUserRole(isCauseAdmin(user.isCauseAdmin));
    Analytics.authenticationChange(true);
    Analytics.signUp(Event.CreateUserAccount, { source });
    registerForPush(userId);
    const [{ permission, isJourneyDue }, flags] = await Promise.all([
      storeMember(dispatch, { user, cause }, NO_OWN_DATA),
      readSessionFlags(userId, ['streaks', 'reminderTray', 'setupBanner']),
      updateIterableUserEmail(user.emailAddress),
    ]);
    flags.forEach((flag) => dispatch(flag));
    dispatch(setIsNewUser(true));

    if (extra) dispatch(extra);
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
