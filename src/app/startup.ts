import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/analytics/failure';
import { Event, Level } from '@/core/analytics/tables';
import { adobeTrackAction } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import {
  checkIfUserIsAuthenticated,
  setAppVersion,
  setInstallId,
  writeInstallInfo,
} from '@/core/api/installRecord';
import { isCauseAdmin } from '@/core/causes';
import { AppConfig } from '@/core/config/AppConfig';
import { checkIsGuidedFavouritesEnabled } from '@/core/flags/features';
import { generateGuid, invalidInstallId } from '@/core/ids';
import { updateIterableUserEmail } from '@/core/marketing';
import { NativeBridge } from '@/core/native/NativeBridge';
import {
  GetCurrentNotificationPermission,
  navigateToOverride,
  RegisterUserIdForPushNotifications,
  RequestPlaystoreReferralDetails,
} from '@/core/native/push';
import { navigate, navigation, reset } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { checkIsDREnabledByUDO, checkIsDREnableFlow } from '@/core/reminder/status';
import {
  clearInitialDeepLinkState,
  initialiseFavourites,
  loginEnd,
  receivedUserData,
  setDefaultAdministeredCause,
  setDRStatus,
  setInitialNavigationState,
  setIsGuidedFavouritesEnabled,
  setPushPermission,
} from '@/core/session/actions';
import { evaluatePartnerships, isNonSupporter, storeSessionFlags } from '@/core/session/member';
import { navigateToLogin } from '@/core/session/navigateToLogin';
import { displayFatalError, setCrashlyticsAttributes } from '@/core/session/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import { getMarketingTermsContent } from '@/core/terms';
import type { Cause, InstallInfo, Tokens, UserSession } from '@/core/types';
import { deleteDeviceKeys, getSensorAndIsEnabled } from '@/screens/signIn';
import { LoginScreenStrings } from '@/strings';
import { crashReporter } from '@/platform/crashReporter';
import { storage } from '@/platform/storage';

/** Where one pass of the start-up is to end; null when the app was opened without a link. */
export type StartupTarget = {
  screen: RouteName;
  accessToken: string;
  refreshToken: string;
  pushNotificationPermissionCheck: boolean;
  parameter?: string;
};

const setNavigation = setInitialNavigationState;

/** The id that this install is known by; empty until the start-up has read or made one. */
let currentInstallId = '';

export const getBlankTokens = (): Tokens => ({ accessToken: '', refreshToken: '' });

function adoptInstallId(installId: string) {
  currentInstallId = installId;
  Analytics.setInstallId(installId);
}

/** Writes the whole install record. The promise ends with the write, also when that failed. */
export const saveTokens =
  (tokens: Tokens): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without this a record could be written that no later sign-in can be told apart by.
    if (invalidInstallId(currentInstallId)) adoptInstallId(generateGuid());
    const record: InstallInfo = {
      installId: currentInstallId,
      tokens,
      version: AppConfig.AppVersion,
    };
    try {
      await writeInstallInfo(record);
    } catch {
      const { installId, version } = record;
      dispatch(displayFatalError('AsyncStorage - saveTokens failed', { installId, version }));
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

/** One pass of the start-up: from the install record to the screen that the member is to see. */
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
      dispatch(displayFatalError('AsyncStorage - loadInitialState failed', error));
    }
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
    dispatch(setNavigation({ appIsLoading: false, isAuthenticated: false }));
    return;
  }

  const { installId, tokens, version } = JSON.parse(storedText) as InstallInfo;
  const isRegenerated = await restoreInstallId(installId);
  const isUpgraded = version !== AppConfig.AppVersion;
  if (isUpgraded) await setAppVersion();
  watchReminderStatus(dispatch);

  if (target && isFailedSocialSignIn(target)) {
    await showFailedSocialSignIn(dispatch, target);
  } else {
    const signUpLink = target && signUpLinks[target.screen];
    if (signUpLink && !(await checkIfUserIsAuthenticated())) {
      await dispatch(signUpLink(target.parameter));
      return;
    }
    if (tokens.accessToken === null && tokens.refreshToken === null) {
      dispatch(setNavigation({ appIsLoading: false, isAuthenticated: false }));
      return;
    }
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

const FAILED_SIGN_INS: Record<string, string> = {
  [AppConfig.invalidAppleToken]: LoginScreenStrings.error.failedAppleSignIn,
  [AppConfig.invalidFaceBookToken]: LoginScreenStrings.error.failedFacebookLogin,
};

const isFailedSocialSignIn = ({ accessToken, refreshToken }: StartupTarget) =>
  accessToken in FAILED_SIGN_INS || refreshToken in FAILED_SIGN_INS;

/** A member who was signed in all along keeps the session; anybody else is told on `Login`. */
async function showFailedSocialSignIn(dispatch: AppDispatch, { accessToken }: StartupTarget) {
  const isSignedIn = await checkIfUserIsAuthenticated();
  dispatch(setNavigation({ appIsLoading: false, isAuthenticated: isSignedIn }));
  if (isSignedIn) return;
  // `Login` clears the text when it opens, so the text has to come after it.
  navigateToLogin().then(() =>
    dispatch(loginError(FAILED_SIGN_INS[accessToken] ?? LoginScreenStrings.error.login)),
  );
}

export async function startAppAsLoggedInUser(
  dispatch: AppDispatch,
  target: StartupTarget | null,
  isInstallIdRegenerated: boolean,
) {
  try {
    const session = await ApiClient.getUserData();
    await setCrashlyticsAttributes(String(session.userDataResponse.user.id));
    await dispatch(initialiseUser(target, isInstallIdRegenerated, session));
  } catch (error) {
    crashReporter.recordError(error);
    Analytics.monitoring(Level.Error, {
      message: 'Start app as logged in user threw error',
      error: errorToText(error),
    });
    dispatch(setNavigation({ appIsLoading: false, isAuthenticated: false }));
    navigateToLogin();
  }
}

/**
 * Fills the store for a member whose session was restored and leads to the target. The sign-in's
 * hand-over (`loginExistingUser`) does nearly the same, in an order of its own.
 */
const initialiseUser =
  (
    target: StartupTarget | null,
    isInstallIdRegenerated: boolean,
    { userDataResponse: { user, cause }, nextScreen }: UserSession,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const userId = String(user.id);
      const [udo, favourites, permission] = await Promise.all([
        ApiClient.getUDO(),
        ApiClient.getUserFavourites(),
        GetCurrentNotificationPermission(),
      ]);
      const isAdmin = isCauseAdmin(user.isCauseAdmin);
      const isReminderOn = await checkIsDREnabledByUDO(udo);
      const [isJourneyDue, isGuidedFavouritesEnabled, partnerships] = await Promise.all([
        checkIsDREnableFlow(isReminderOn),
        checkIsGuidedFavouritesEnabled(),
        evaluatePartnerships(userId),
      ]);

      if (isAdmin && user.adminCauses) dispatch(setDefaultAdministeredCause(user.adminCauses));
      dispatch(initialiseFavourites(favourites, cause.isRegisteredCharity ?? false));
      dispatch(setIsGuidedFavouritesEnabled(isGuidedFavouritesEnabled));
      dispatch(setDRStatus(isReminderOn));
      dispatch(receivedUserData({ user, udo, cause: { ...cause, isCauseAdmin: isAdmin } }));

      Analytics.onAppStart(user.id!, isAdmin, true, isInstallIdRegenerated);
      adobeTrackAction(Event.AuthenticationChange);
      dispatch(setPushPermission(permission));
      await RegisterUserIdForPushNotifications(userId);
      await updateIterableUserEmail(user.emailAddress ?? null);
      await storeSessionFlags(dispatch, userId, [
        'streaks',
        'cardLinking',
        'reminderTray',
        'setupBanner',
        'retailerCampaign',
      ]);

      if (await isNonSupporter(dispatch, cause, partnerships)) {
        dispatch(
          setNavigation({ appIsLoading: false, isAuthenticated: true, isNonSupporter: true }),
        );
        setTimeout(
          () => navigate(ROUTES.RouteAuthStack, { screen: ROUTES.NonSupporterChangeCause }),
          0,
        );
        return;
      }
      if (target?.pushNotificationPermissionCheck && permission === 'NOT DETERMINED') {
        dispatch(setNavigation({ appIsLoading: false, pushNotificationPermission: true }));
        return;
      }
      if (isJourneyDue) {
        dispatch(
          setNavigation({
            isAuthenticated: true,
            appIsLoading: false,
            isNonSupporter: false,
            isDREnableFlow: true,
          }),
        );
        return;
      }
      const screen = target ? target.screen : (nextScreen as RouteName);
      navigateToOverride(screen, target?.parameter, dispatch);
    } catch (error) {
      dispatch(displayFatalError('Initialize user threw error', error));
    } finally {
      dispatch(loginEnd());
    }
  };

/** Loads the cause of a sign-up link and shows the sign-up journey as far as `routesFor` says. */
const openSignUpLink =
  (
    causeId: string,
    routesFor: (cause: Cause) => { name: RouteName; params?: object }[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const showWelcome = () =>
      dispatch(setNavigation({ appIsLoading: false, isAuthenticated: false }));
    dispatch(getMarketingTermsContent(ROUTES.SignUpCauseInfo, navigation));
    try {
      const cause = await ApiClient.getCauseById(causeId);
      showWelcome();
      if (!cause.name || !cause.hash) return;
      const routes = [{ name: ROUTES.Onboarding }, ...routesFor(cause)];
      setTimeout(
        () => reset({ index: 0, routes: [{ name: ROUTES.RouteAuthStack, state: { routes } }] }),
        0,
      );
    } catch (error) {
      Analytics.monitoring(Level.Error, {
        message: 'Error fetching cause by ID',
        error: errorToText(error),
      });
      showWelcome();
      navigate(ROUTES.RouteAuthStack, { screen: ROUTES.Onboarding });
    }
  };

const causeInfoRoute = ({ name, hash }: Cause) => ({
  name: ROUTES.SignUpCauseInfo,
  params: { name, causeHash: hash },
});

/** The links that show a visitor a sign-up screen in place of the welcome screen. */
const signUpLinks: Partial<Record<RouteName, (parameter?: string) => AppThunk<Promise<void>>>> = {
  [ROUTES.SignUpCauseInfo]: (causeId = '') =>
    openSignUpLink(causeId, (cause) => [causeInfoRoute(cause)]),
  [ROUTES.SignUpOptions]:
    (parameter = '') =>
    (dispatch) => {
      const [causeId, referralId] = parameter.split(',');
      // The journey carries the target itself; a later sign-in must not come back to it.
      dispatch(clearInitialDeepLinkState());
      return dispatch(
        openSignUpLink(causeId, (cause) => [
          causeInfoRoute(cause),
          { name: ROUTES.SignUpOptions, params: { cause, referralId } },
        ]),
      );
    },
};
