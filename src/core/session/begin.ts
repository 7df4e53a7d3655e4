/** From a session that has just begun to the signed-in app. Every way of signing in or up ends here. */
import { Analytics } from '../analytics/Analytics';
import { adobeTrackAction } from '../analytics/tracking';
import {
  loginEnd,
  loginReset,
  readWaitingLink,
  setInitialNavigationState,
  setIsNewUser,
} from '../appState/actions';
import { PushPermissionStatuses } from '../helpers/pushPermission';
import { readPrizeNote } from '../rewards/prizeNotes';
import type { AppDispatch, AppThunk } from '../store';
import {
  createAccountIsBusy,
  createUserIsWorking,
  resetAllFields,
} from '../store/slices/createAccountViewState';
import type { UDO, User } from '../api/account';
import type { UserSession } from '../api/signIn';
import { explainFailedEntry, openWhenDrawn } from './enter';
import { asThisMember, beginEntry, type IsOvertaken } from './entries';
import { identifyMember, loadMember, storeMember } from './member';
import { evaluatePartnerships, stopNonSupporter } from './partnerGate';

/** The ways of signing in, as events name them. */
export type SignInSource = 'Email' | 'Apple' | 'Facebook' | 'biometrics';

/** The ways of signing up, as events and the terms that are accepted name them. */
export type SignUpSource = Exclude<SignInSource, 'biometrics'>;

async function isReferredMember({ id }: User, udo: UDO) {
  if (udo.experiment_referral_improvements_allocated !== 'treatment') return false;
  return !(await readPrizeNote(id)).isShown;
}

/**
 * Fills the store for the member and shows the signed-in app, or what comes before it. A link that was
 * followed while nobody was signed in, or while this sign-in was on its way, opens then.
 */
export async function loginExistingUser(
  { userDataResponse: { user, cause } }: UserSession,
  dispatch: AppDispatch,
  source: SignInSource,
  isOvertaken = beginEntry(),
) {
  const isLate = asThisMember(isOvertaken);
  try {
    // While the phone asked for a face: whoever is signed in now is on the way into the app already.
    if (isOvertaken()) return;
    await dispatch(identifyMember(user));
    const [partnerships, loaded] = await Promise.all([
      evaluatePartnerships(String(user.id)),
      loadMember(user),
    ]);
    Analytics.login('loginSuccess', { source });
    adobeTrackAction('loginSuccess', { source });
    dispatch(setIsNewUser(false));
    dispatch(loginReset());
    if (isLate()) return;
    storeMember(dispatch, { user, cause }, loaded);
    if (await stopNonSupporter(dispatch, cause, partnerships, isLate)) return;

    const { udo, permission, isJourneyDue } = loaded;
    const isReferredUser = await isReferredMember(user, udo);
    if (isLate()) return;
    const { screen, param } = dispatch(readWaitingLink());
    const isAskedForPush = permission === PushPermissionStatuses.NOT_DETERMINED && !screen;
    dispatch(
      setInitialNavigationState({
        appIsLoading: false,
        isAuthenticated: true,
        isNonSupporter: false,
        isReferredUser,
        isDREnableFlow: isJourneyDue,
        // The journey asks for the permission in its own place.
        ...(isAskedForPush && { pushNotificationPermission: !isJourneyDue }),
      }),
    );
    if (screen) openWhenDrawn(dispatch, isLate, screen, param);
  } catch (error) {
    if (!isLate()) {
      await dispatch(explainFailedEntry('Login Existing User Error', error, isOvertaken));
    }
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
    isOvertaken = beginEntry(),
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLate = asThisMember(isOvertaken);
    dispatch(setIsNewUser(true));
    if (isOvertaken()) {
      if (extra) dispatch(extra);
      return;
    }
    await dispatch(identifyMember(user));
    Analytics.signUp('createUserAccount', { source });
    // Nobody has data or favourites of their own yet.
    const loaded = await loadMember(user, Promise.resolve([{}, []]), true);
    // Not before: an idle form would take a second sign-up.
    if (extra) dispatch(extra);
    if (isLate()) return;
    storeMember(dispatch, { user, cause }, loaded);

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
    const { screen, param } = dispatch(readWaitingLink());
    if (screen) openWhenDrawn(dispatch, isLate, screen, param);
  };

/**
 * What every sign-up form ends with. The account exists by now, so what fails here is no fault of
 * the form and must not look like a refused sign-up.
 */
export const enterAsNewUser =
  (session: UserSession, source: SignUpSource, isOvertaken: IsOvertaken): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLate = asThisMember(isOvertaken);
    try {
      await dispatch(initializeNewUser(session, source, resetAllFields(), isOvertaken));
    } catch (error) {
      if (!isLate()) {
        await dispatch(explainFailedEntry('Initialize new user threw error', error, isOvertaken));
      }
      dispatch(createAccountIsBusy(false));
      dispatch(createUserIsWorking(false));
    }
  };
