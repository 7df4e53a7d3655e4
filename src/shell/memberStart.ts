import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Event, Level } from '@/core/analytics/tables';
import { adobeTrackAction } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { isCauseAdmin } from '@/core/causes';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { updateIterableUserEmail } from '@/core/session/marketing';
import { navigateToOverride } from '@/core/native/push';
import type { RouteName } from '@/core/navigation/routes';
import { loginEnd, setInitialNavigationState, showVisitorsApp } from '@/core/appState/actions';
import {
  evaluatePartnerships,
  fetchOwnData,
  readSessionFlags,
  registerForPush,
  stopNonSupporter,
  storeMember,
} from '@/core/session/member';
import { navigateToLogin } from '@/core/session/navigateToLogin';
import { displayFatalError, setCrashlyticsAttributes } from '@/core/appState/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import type { UserSession } from '@/core/types';
import { crashReporter } from '@/platform/crashReporter';

/** Where one pass of the start-up is to end; null when the app was opened without a link. */
export type StartupTarget = {
  screen: RouteName;
  /** Also tells that a sign-in on the web site has failed. */
  accessToken: string;
  refreshToken: string;
  /** A sign-in on the web site may be followed by the question about notifications. */
  pushNotificationPermissionCheck: boolean;
  parameter?: string;
};

/** Restores the session of the member whose tokens are stored; without one it shows `Login`. */
export async function startAppAsLoggedInUser(
  dispatch: AppDispatch,
  target: StartupTarget | null,
  isInstallIdRegenerated: boolean,
) {
  try {
    // A phone sends only a few requests at once, and everything else waits for the account.
    const account = ApiClient.getUserData();
    const ownData = fetchOwnData();
    ownData.catch(() => {});
    const session = await account;
    await setCrashlyticsAttributes(String(session.userDataResponse.user.id));
    await dispatch(initialiseUser(target, isInstallIdRegenerated, session, ownData));
  } catch (error) {
    crashReporter.recordError(error);
    Analytics.monitoring(Level.Error, {
      message: 'Start app as logged in user threw error',
      error: errorToText(error),
    });
    dispatch(showVisitorsApp());
    navigateToLogin();
  }
}

/**
 * Fills the store for a member whose session was restored and leads to the target. The hand-over
 * after a sign-in, `loginExistingUser`, has rules of its own for what comes before the app.
 */
const initialiseUser =
  (
    target: StartupTarget | null,
    isInstallIdRegenerated: boolean,
    { userDataResponse: { user, cause }, nextScreen }: UserSession,
    ownData: ReturnType<typeof fetchOwnData>,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const userId = String(user.id);
      // Every event from here on names the member.
      const isAdmin = isCauseAdmin(user.isCauseAdmin);
      Analytics.onAppStart(user.id!, isAdmin, true, isInstallIdRegenerated);
      adobeTrackAction(Event.AuthenticationChange);
      registerForPush(userId);
      // Together: the member waits for each request that waits for another.
      const [{ permission, isJourneyDue }, partnerships, flags] = await Promise.all([
        storeMember(dispatch, { user, cause }, ownData),
        evaluatePartnerships(userId),
        readSessionFlags(userId, [
          'streaks',
          'cardLinking',
          'reminderTray',
          'setupBanner',
          'retailerCampaign',
        ]),
        updateIterableUserEmail(user.emailAddress ?? null),
      ]);
      flags.forEach((flag) => dispatch(flag));

      if (await stopNonSupporter(dispatch, cause, partnerships)) return;
      if (
        target?.pushNotificationPermissionCheck &&
        permission === PushPermissionStatuses.NOT_DETERMINED
      ) {
        dispatch(
          setInitialNavigationState({ appIsLoading: false, pushNotificationPermission: true }),
        );
        return;
      }
      if (isJourneyDue) {
        dispatch(
          setInitialNavigationState({
            isAuthenticated: true,
            appIsLoading: false,
            isNonSupporter: false,
            isDREnableFlow: true,
          }),
        );
        return;
      }
      navigateToOverride(
        target ? target.screen : (nextScreen as RouteName),
        target?.parameter,
        dispatch,
      );
    } catch (error) {
      dispatch(displayFatalError('Initialize user threw error', error));
    } finally {
      dispatch(loginEnd());
    }
  };
