/** From a session that the phone has kept to the signed-in app. */
import { crashReporter } from '@/platform/crashReporter';

import { adobeTrackAction } from '../analytics/tracking';
import { ApiClient } from '../api/ApiClient';
import { loginEnd, setInitialNavigationState } from '../appState/actions';
import { PushPermissionStatuses } from '../helpers/pushPermission';
import { ROUTES, type RouteName } from '../navigation/routes';
import type { AppDispatch } from '../store';
import type { UserSession } from '../api/signIn';
import { explainFailedEntry, navigateToOverride, openWhenDrawn } from './enter';
import { asThisMember, type IsOvertaken } from './entries';
import { fetchOwnData, identifyMember, loadMember, storeMember } from './member';
import { evaluatePartnerships, stopNonSupporter } from './partnerGate';
import { expectSessionFlags } from './sessionFlags';

/** Where one pass of the start-up is to end; null when the app was opened without a link. */
export type StartupTarget = {
  screen: RouteName;
  parameter?: string;
  /** The sign-in on the web site that the link comes back from found no account, or no service. */
  failedSignIn?: 'Apple' | 'Facebook' | 'outage';
  /** A sign-in on the web site may be followed by the question about notifications. */
  pushNotificationPermissionCheck?: boolean;
};

export async function startAppAsLoggedInUser(
  dispatch: AppDispatch,
  target: StartupTarget | null,
  isInstallIdRegenerated: boolean,
  isOvertaken: IsOvertaken,
) {
  const isLate = asThisMember(isOvertaken);
  let failure = 'Start app as logged in user threw error';
  try {
    // A phone sends only a few requests at once, and everything else waits for the account.
    const account = ApiClient.getUserData();
    const ownData = fetchOwnData();
    ownData.catch(() => {});
    expectSessionFlags().catch(() => {});
    const session = await account;
    if (isLate()) return;
    failure = 'Initialize user threw error';
    await dispatch(identifyMember(session.userDataResponse.user, isInstallIdRegenerated));
    adobeTrackAction('authenticationChange');
    await initialiseUser(dispatch, target, session, ownData, isLate);
  } catch (error) {
    crashReporter.recordError(error);
    if (!isLate()) await dispatch(explainFailedEntry(failure, error, isOvertaken));
  } finally {
    dispatch(loginEnd());
  }
}

/** What may come before the app differs from a sign-in's: see `loginExistingUser`. */
async function initialiseUser(
  dispatch: AppDispatch,
  target: StartupTarget | null,
  { userDataResponse: { user, cause } }: UserSession,
  ownData: ReturnType<typeof fetchOwnData>,
  isLate: IsOvertaken,
) {
  const [partnerships, loaded] = await Promise.all([
    evaluatePartnerships(String(user.id)),
    loadMember(user, ownData),
  ]);
  if (isLate()) return;
  storeMember(dispatch, { user, cause }, loaded);
  if (await stopNonSupporter(dispatch, cause, partnerships, isLate)) return;

  const { permission, isJourneyDue } = loaded;
  if (
    target?.pushNotificationPermissionCheck &&
    permission === PushPermissionStatuses.NOT_DETERMINED
  ) {
    dispatch(setInitialNavigationState({ appIsLoading: false, pushNotificationPermission: true }));
  } else if (isJourneyDue) {
    dispatch(
      setInitialNavigationState({
        isAuthenticated: true,
        appIsLoading: false,
        isNonSupporter: false,
        isDREnableFlow: true,
      }),
    );
    // Once the journey is out of the way.
    if (target) openWhenDrawn(dispatch, isLate, target.screen, target.parameter);
  } else {
    navigateToOverride(target?.screen ?? ROUTES.HomeTab, target?.parameter, dispatch, isLate);
  }
}
