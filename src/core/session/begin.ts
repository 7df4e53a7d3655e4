/** From a session that has just begun to the signed-in app. Every way of signing in or up ends here. */
import { Analytics } from '../analytics/Analytics';
import { adobeTrackAction } from '../analytics/tracking';
import { loginEnd, loginReset, setInitialNavigationState, setIsNewUser } from '../appState/actions';
import { PushPermissionStatuses } from '../helpers/pushPermission';
import { readPrizeNote } from '../rewards/prizeNotes';
import type { AppDispatch, AppThunk } from '../store';
import type { InitialDeepLinkState } from '../store/slices/appState';
import {
  createAccountIsBusy,
  createUserIsWorking,
  resetAllFields,
} from '../store/slices/createAccountViewState';
import type { UDO, User } from '../api/account';
import type { UserSession } from '../api/signIn';
import { explainFailedEntry, openWhenDrawn } from './enter';
import { identifyMember, loadMember, storeMember, unlessReplaced } from './member';
import { evaluatePartnerships, stopNonSupporter } from './partnerGate';

/** The ways of signing in, as events name them. */
export type SignInSource = 'Email' | 'Apple' | 'Facebook' | 'biometrics';

/** The ways of signing up, as events and the terms that are accepted name them. */
export type SignUpSource = Exclude<SignInSource, 'biometrics'>;

async function isReferredMember({ id }: User, udo: UDO) {
  if (udo.experiment_referral_improvements_allocated !== 'treatment') return false;
  return !(await readPrizeNote(id)).isShown;
}

/** Fills the store for the member and shows the signed-in app, or what comes before it. */
export async function loginExistingUser(
  { userDataResponse: { user, cause } }: UserSession,
  dispatch: AppDispatch,
  source: SignInSource,
  deepLink?: InitialDeepLinkState,
) {
  try {
    identifyMember(user);
    const [partnerships, loaded] = await unlessReplaced(
      Promise.all([evaluatePartnerships(String(user.id)), loadMember(user)]),
    );
    Analytics.login('loginSuccess', { source });
    adobeTrackAction('loginSuccess', { source });
    storeMember(dispatch, { user, cause }, loaded);
    dispatch(setIsNewUser(false));
    dispatch(loginReset());
    if (await stopNonSupporter(dispatch, cause, partnerships)) return;

    const { udo, permission, isJourneyDue } = loaded;
    const isAskedForPush =
      permission === PushPermissionStatuses.NOT_DETERMINED && !deepLink?.screen;
    dispatch(
      setInitialNavigationState({
        appIsLoading: false,
        isAuthenticated: true,
        isNonSupporter: false,
        isReferredUser: await isReferredMember(user, udo),
        isDREnableFlow: isJourneyDue,
        // The journey asks for the permission in its own place.
        ...(isAskedForPush && { pushNotificationPermission: !isJourneyDue }),
      }),
    );
    if (deepLink?.screen) openWhenDrawn(dispatch, deepLink.screen, deepLink.param);
  } catch (error) {
    await dispatch(explainFailedEntry('Login Existing User Error', error));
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
    identifyMember(user);
    Analytics.signUp('createUserAccount', { source });
    // Nobody has data or favourites of their own yet.
    const loaded = await unlessReplaced(loadMember(user, Promise.resolve([{}, []]), true));
    storeMember(dispatch, { user, cause }, loaded);
    dispatch(setIsNewUser(true));
    if (extra) dispatch(extra);

    const isAskedForPush = loaded.permission === PushPermissionStatuses.NOT_DETERMINED;
    dispatch(
      setInitialNavigationState({
        appIsLoading: false,
        ...(loaded.isJourneyDue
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
      await dispatch(explainFailedEntry('Initialize new user threw error', error));
      dispatch(createAccountIsBusy(false));
      dispatch(createUserIsWorking(false));
    }
  };
