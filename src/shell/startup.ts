/** The start of the app: from the install record to the first screen. */
import { Analytics } from '@/core/analytics/Analytics';
import { holdEvents, releaseEvents } from '@/core/analytics/queue';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import {
  loginEnd,
  readWaitingLink,
  setDRStatus,
  setInitialNavigationState,
  showVisitorsApp,
} from '@/core/appState/actions';
import { displayFatalError } from '@/core/appState/network';
import { AppConfig } from '@/core/config/AppConfig';
import { generateGuid, invalidInstallId } from '@/core/helpers/ids';
import { oneByOne } from '@/core/helpers/oneByOne';
import {
  type InstallInfo,
  readInstallText,
  type Tokens,
  writeInstallInfo,
} from '@/core/http/installStore';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { NativeBridge } from '@/core/native/NativeBridge';
import { navigation } from '@/core/navigation/navigationRef';
import type { RouteName } from '@/core/navigation/routes';
import { forgetFormerMember, forgetMember } from '@/core/session/end';
import { beginEntry, type IsOvertaken } from '@/core/session/entries';
import {
  checkIfUserIsAuthenticated,
  setAppVersion,
  setInstallId,
} from '@/core/session/installRecord';
import { RequestPlaystoreReferralDetails } from '@/core/session/push';
import { startAppAsLoggedInUser, type StartupTarget } from '@/core/session/restore';
import { isOnTheWayIn, navigateToLogin } from '@/core/session/signInStack';
import type { AppDispatch, AppThunk } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import { storage } from '@/platform/storage';
import { deleteDeviceKeys, getSensorAndIsEnabled } from '@/screens/signIn';
import { LoginScreenStrings } from '@/strings/signIn';

import { SIGN_UP_LINKS } from './signUpLinks';

/** The id that this install is known by; empty until the start-up has read or made one. */
let currentInstallId = '';

function adoptInstallId(installId: string) {
  currentInstallId = installId;
  Analytics.setInstallId(installId);
}

export const getBlankTokens = (): Tokens => ({ accessToken: '', refreshToken: '' });

/** Writes the whole install record. The promise ends with the write, also when that failed. */
export const saveTokens =
  (tokens: Tokens): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A record that could not be read has left none, and no sign-in can be told apart without it.
    if (invalidInstallId(currentInstallId)) adoptInstallId(generateGuid());
    const install = { installId: currentInstallId, version: AppConfig.AppVersion };
    try {
      await writeInstallInfo({ installId: install.installId, tokens, version: install.version });
    } catch {
      dispatch(displayFatalError('Device storage - writing in saveTokens failed', install));
    }
  };

/** Restarts the queue of events that could not be sent. */
export async function loadSavedEventQueue() {
  try {
    const saved = await storage.getItem(AppConfig.eventStorageKey);
    Analytics.initializeEventQueue(saved, navigation, true);
  } catch (error) {
    Analytics.initializeEventQueue(null, navigation, true);
    reportFailure('loadSavedEventQueue threw an error', error);
  }
}

/** An earlier start may have ended on the offline or the error screen. */
const showLoading = (): AppThunk => (dispatch) => {
  // The form of a log-in is gone, and the offline screen would stay blank until its answer.
  dispatch(loginEnd());
  dispatch(
    setInitialNavigationState({ appIsLoading: true, appIsOffline: false, fatalError: false }),
  );
};

/**
 * What a launch, a link, a push message or "Refresh" begins with. What is for members alone leaves a
 * visitor who is on the way in where they are, and opens afterwards.
 */
export const beginStart =
  (isForMembers = false): AppThunk<IsOvertaken> =>
  (dispatch) => {
    if (!isForMembers || !dispatch(isOnTheWayIn())) dispatch(showLoading());
    return beginEntry();
  };

/** One pass of the start-up. Every link that arrives later begins another. */
export const loadApp =
  (target: StartupTarget | null, isOvertaken?: IsOvertaken): AppThunk<Promise<void>> =>
  (dispatch) => {
    loadSavedEventQueue();
    return dispatch(loadInitialState(target, isOvertaken));
  };

/** Whether the newest pass was a member's second try, and failed. */
let hasResumedInVain = false;

export const loadInitialState =
  (target: StartupTarget | null, begun?: IsOvertaken): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOvertaken = begun ?? dispatch(beginStart());
    hasResumedInVain = false;
    holdEvents();
    try {
      await getItemCompleted(await readInstallText(), dispatch, target, isOvertaken);
    } catch (error) {
      const explain = displayFatalError(
        'Device storage - reading in loadInitialState failed',
        error,
      );
      if (!isOvertaken()) dispatch(explain);
    } finally {
      releaseEvents();
      requestHandler.finishLogout();
    }
  };

/** Goes on with a start that was held up, to the place that its link names. */
export const resumeStart =
  (isOvertaken?: IsOvertaken): AppThunk<Promise<void>> =>
  (dispatch) => {
    const { screen, param } = dispatch(readWaitingLink());
    const target = screen ? { screen: screen as RouteName, parameter: param } : null;
    return dispatch(loadInitialState(target, isOvertaken));
  };

/**
 * Goes on with a failed start, with the session kept. Only if that fails too does the next try begin
 * at the sign-in.
 */
export const retryFailedStart =
  (hasFailed: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (hasResumedInVain) {
      hasResumedInVain = false;
      await dispatch(startAtSignIn());
    } else {
      const isOvertaken = dispatch(beginStart());
      await dispatch(resumeStart(isOvertaken));
      if (!isOvertaken()) hasResumedInVain = hasFailed();
    }
  };

/** Signs the member out and writes the install record anew, in case that it is what failed. */
const startAtSignIn = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isOvertaken = beginEntry();
  await dispatch(forgetMember());
  if (isOvertaken()) return;
  await dispatch(saveTokens(getBlankTokens()));
  if (isOvertaken()) return;
  dispatch(
    setInitialNavigationState({ appIsLoading: false, fatalError: false, isAuthenticated: false }),
  );
};

const FAILED_SIGN_INS = {
  Apple: 'failedAppleSignIn',
  Facebook: 'failedFacebookLogin',
  outage: 'unavailable',
} as const;

async function getItemCompleted(
  storedText: string | null,
  dispatch: AppDispatch,
  target: StartupTarget | null,
  isOvertaken: IsOvertaken,
) {
  if (!storedText) return handleFreshInstall(dispatch, target, isOvertaken);

  const { installId, tokens, version } = JSON.parse(storedText) as InstallInfo;
  const isRegenerated = await restoreInstallId(installId);
  const isUpgraded = version !== AppConfig.AppVersion;
  if (isUpgraded) await setAppVersion();
  watchReminderStatus(dispatch);

  const failedSignIn = target?.failedSignIn;
  const signUpLink = target && SIGN_UP_LINKS[target.screen];
  // Both are for visitors: the app of a member who is signed in starts as ever.
  const isMember =
    tokens.refreshToken && ((!failedSignIn && !signUpLink) || (await checkIfUserIsAuthenticated()));
  if (isOvertaken()) {
    // The next one finds the version written.
    if (isUpgraded) Analytics.appUpgraded();
    return;
  }

  if (isMember) {
    dispatch(showLoading());
    await startAppAsLoggedInUser(dispatch, target, isRegenerated, isOvertaken);
  } else if (signUpLink) {
    dispatch(forgetFormerMember());
    await dispatch(signUpLink(isOvertaken, target.parameter));
    return;
  } else if (dispatch(isOnTheWayIn())) {
    dispatch(forgetFormerMember());
  } else {
    dispatch(forgetFormerMember());
    dispatch(showVisitorsApp());
    const hasNeverSignedIn = tokens.refreshToken === null;
    if (hasNeverSignedIn && !failedSignIn) return;
    navigateToLogin(isOvertaken).then(() => {
      if (!failedSignIn || isOvertaken()) return;
      dispatch(loginError(LoginScreenStrings.error[FAILED_SIGN_INS[failedSignIn]]));
    });
  }
  releaseEvents();
  await (isUpgraded ? Analytics.appUpgraded() : Analytics.appStarted());
}

/** An invitation is often what made somebody get the app. */
async function handleFreshInstall(
  dispatch: AppDispatch,
  target: StartupTarget | null,
  isOvertaken: IsOvertaken,
) {
  await dispatch(setupNonAuthDefaults());
  if (isOvertaken()) return;
  const signUpLink = target && SIGN_UP_LINKS[target.screen];
  await dispatch(signUpLink ? signUpLink(isOvertaken, target.parameter) : showVisitorsApp());
}

/** Gives analytics the stored id, or a new one when the stored id is unusable. */
async function restoreInstallId(storedId: string) {
  const isInvalid = invalidInstallId(storedId);
  const installId = isInvalid ? generateGuid() : storedId;
  if (isInvalid) await setInstallId(installId);
  adoptInstallId(installId);
  RequestPlaystoreReferralDetails();
  if (isInvalid) Analytics.notification('regeneratedInstallId', Level.Info);
  return isInvalid;
}

/** Only Android answers, and nobody waits for it. */
const watchReminderStatus = (dispatch: AppDispatch) =>
  NativeBridge.isDREnabled((isEnabled) => {
    Analytics.monitoring(Level.Info, { message: 'androidDRStatus', isEnabled });
    dispatch(setDRStatus(isEnabled));
  });

const installInTurn = oneByOne();

/**
 * What a new install starts with. Ends when the install record can take tokens: a link may sign somebody
 * in at the same time, whom a second install would sign out.
 */
export const setupNonAuthDefaults = (): AppThunk<Promise<void>> => (dispatch) =>
  installInTurn(async () => {
    if (!(await readInstallText())) await dispatch(install());
  });

const install = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The key pair of an earlier install has outlived it.
  if ((await getSensorAndIsEnabled()).enabled) await deleteDeviceKeys();
  adoptInstallId(generateGuid());
  Analytics.appInstalled();
  Analytics.generatedNewInstallId();
  RequestPlaystoreReferralDetails();
  await storage.setItem(AppConfig.hadMDRFlow, 'false');
  await storage.setItem(AppConfig.finishSetupBannerFlag, 'true');
  await dispatch(saveTokens({ accessToken: null, refreshToken: null }));
};
