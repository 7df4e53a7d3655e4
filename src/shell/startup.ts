/** The start of the app: from the install record to the first screen. */
import { Analytics } from '@/core/analytics/Analytics';
import { Event, Level } from '@/core/analytics/tables';
import {
  checkIfUserIsAuthenticated,
  setAppVersion,
  setInstallId,
  writeInstallInfo,
} from '@/core/api/installRecord';
import { AppConfig } from '@/core/config/AppConfig';
import { generateGuid, invalidInstallId } from '@/core/helpers/ids';
import { NativeBridge } from '@/core/native/NativeBridge';
import { RequestPlaystoreReferralDetails } from '@/core/native/push';
import { navigation } from '@/core/navigation/navigationRef';
import { setDRStatus, showVisitorsApp } from '@/core/appState/actions';
import { navigateToLogin } from '@/core/session/navigateToLogin';
import { displayFatalError } from '@/core/appState/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import type { InstallInfo, Tokens } from '@/core/types';
import { storage } from '@/platform/storage';
import { deleteDeviceKeys, getSensorAndIsEnabled } from '@/screens/signIn';
import { LoginScreenStrings } from '@/strings';

import { startAppAsLoggedInUser, type StartupTarget } from './memberStart';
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
export const loadSavedEventQueue = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const saved = await storage.getItem(AppConfig.eventStorageKey);
    Analytics.initializeEventQueue(saved, navigation, true);
  } catch (error) {
    Analytics.initializeEventQueue(null, navigation, true);
    dispatch(displayFatalError('loadSavedEventQueue threw an error', error));
  }
};

/** One pass of the start-up. Every link that arrives later begins another. */
export const loadApp =
  (target: StartupTarget | null): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(loadSavedEventQueue());
    return dispatch(loadInitialState(target));
  };

export const loadInitialState =
  (target: StartupTarget | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await startFromRecord(await storage.getItem(AppConfig.installStorageKey), dispatch, target);
    } catch (error) {
      dispatch(displayFatalError('Device storage - reading in loadInitialState failed', error));
    }
  };

/** Sign-ins on the web site that found no account come back with one of these as their token. */
const FAILED_SIGN_INS: Partial<Record<string, string>> = {
  [AppConfig.invalidAppleToken]: LoginScreenStrings.error.failedAppleSignIn,
  [AppConfig.invalidFaceBookToken]: LoginScreenStrings.error.failedFacebookLogin,
};

async function startFromRecord(
  storedText: string | null,
  dispatch: AppDispatch,
  target: StartupTarget | null,
) {
  if (!storedText) {
    // The key pair of an earlier install has outlived it.
    if ((await getSensorAndIsEnabled()).enabled) await deleteDeviceKeys();
    await dispatch(setupNonAuthDefaults());
    dispatch(showVisitorsApp());
    return;
  }

  const { installId, tokens, version } = JSON.parse(storedText) as InstallInfo;
  const isRegenerated = await restoreInstallId(installId);
  const isUpgraded = version !== AppConfig.AppVersion;
  if (isUpgraded) await setAppVersion();
  watchReminderStatus(dispatch);

  const failedSignIn = target && FAILED_SIGN_INS[target.accessToken];
  const signUpLink = target && SIGN_UP_LINKS[target.screen];
  // Both are for visitors: the app of a member who is signed in starts as ever.
  const isVisitor = (failedSignIn || signUpLink) && !(await checkIfUserIsAuthenticated());

  if (isVisitor && signUpLink) {
    await dispatch(signUpLink(target.parameter));
    return;
  }
  if (isVisitor && failedSignIn) {
    dispatch(showVisitorsApp());
    // `Login` clears the text when it opens, so the text has to come after it.
    navigateToLogin().then(() => dispatch(loginError(failedSignIn)));
  } else if (tokens.accessToken === null && tokens.refreshToken === null) {
    dispatch(showVisitorsApp());
    return;
  } else {
    await startAppAsLoggedInUser(dispatch, target, isRegenerated);
  }
  await (isUpgraded ? Analytics.appUpgraded() : Analytics.appStarted());
}

/** Gives analytics the stored id, or a new one when the stored id is unusable. */
async function restoreInstallId(storedId: string) {
  const isInvalid = invalidInstallId(storedId);
  const installId = isInvalid ? generateGuid() : storedId;
  if (isInvalid) await setInstallId(installId);
  adoptInstallId(installId);
  RequestPlaystoreReferralDetails();
  if (isInvalid) Analytics.notification(Event.RegeneratedInstallId, Level.Info);
  return isInvalid;
}

/** Only Android answers, and nobody waits for it. */
const watchReminderStatus = (dispatch: AppDispatch) =>
  NativeBridge.isDREnabled((isEnabled) => {
    Analytics.monitoring(Level.Info, { message: 'androidDRStatus', isEnabled });
    dispatch(setDRStatus(isEnabled));
  });

/** What a new install starts with. Ends when the install record can take tokens. */
export const setupNonAuthDefaults = (): AppThunk<Promise<void>> => async (dispatch) => {
  adoptInstallId(generateGuid());
  Analytics.appInstalled();
  Analytics.generatedNewInstallId();
  RequestPlaystoreReferralDetails();
  await storage.setItem(AppConfig.hadMDRFlow, 'false');
  await storage.setItem(AppConfig.finishSetupBannerFlag, 'true');
  await dispatch(saveTokens({ accessToken: null, refreshToken: null }));
};
