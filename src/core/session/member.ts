/** What every way into the signed-in app does: the restored session, each sign-in, each sign-up. */
import { isCauseAdmin } from '../causes';
import { ApiClient } from '../api/ApiClient';
import { AppConfig } from '../config/AppConfig';
import { expectHomepageContent } from '../content/homeContent';
import {
  checkIsGuidedFavouritesEnabled,
  fetchFeatureToggle,
  getFinishSetupBannerExperiment,
  setExpermientData,
  setFeatureToggleData,
  useExperiment,
} from '../flags/features';
import {
  GetCurrentNotificationPermission,
  RegisterUserIdForPushNotifications,
} from '../native/push';
import { ROUTES } from '../navigation/routes';
import { getWhitelabelPartnerships } from '../causes/partnerships';
import { checkIsDREnabledByUDO, checkIsDREnableFlow } from '../reminder/status';
import type { AppDispatch } from '../store';
import type { Cause, Experiment, UserData } from '../types';
import {
  initialiseFavourites,
  receivedUserData,
  setDefaultAdministeredCause,
  setDRStatus,
  setInitialNavigationState,
  setIsGuidedFavouritesEnabled,
  setPartnershipsData,
  setPushPermission,
} from '../appState/actions';
import { showSignInStack } from './navigateToLogin';

/** What the service keeps for whoever is signed in, apart from the account. */
export const fetchOwnData = () => Promise.all([ApiClient.getUDO(), ApiClient.getUserFavourites()]);

type OwnData = Awaited<ReturnType<typeof fetchOwnData>>;

/** A new member has no data of their own yet to ask for. */
export const NO_OWN_DATA: OwnData = [{}, []];

/**
 * Puts the member into the store. Gives what decides about the first screen, and asks for what the
 * home screen shows.
 */
export async function storeMember(
  dispatch: AppDispatch,
  { user, cause }: Pick<UserData, 'user' | 'cause'>,
  ownData: OwnData | Promise<OwnData> = fetchOwnData(),
) {
  const isAdmin = isCauseAdmin(user.isCauseAdmin);
  expectHomepageContent();
  const [[udo, favourites], permission, isGuidedFavouritesEnabled, isJourneyDueWithoutReminder] =
    await Promise.all([
      ownData,
      GetCurrentNotificationPermission(),
      checkIsGuidedFavouritesEnabled(),
      checkIsDREnableFlow(false),
    ]);
  const isReminderOn = await checkIsDREnabledByUDO(udo);

  if (isAdmin && user.adminCauses) dispatch(setDefaultAdministeredCause(user.adminCauses));
  dispatch(initialiseFavourites(favourites, cause.isRegisteredCharity ?? false));
  dispatch(setIsGuidedFavouritesEnabled(isGuidedFavouritesEnabled));
  dispatch(setDRStatus(isReminderOn));
  dispatch(receivedUserData({ user, udo, cause: { ...cause, isCauseAdmin: isAdmin } }));
  dispatch(setPushPermission(permission));
  return {
    udo,
    permission,
    isJourneyDue: isJourneyDueWithoutReminder && !isReminderOn,
  };
}

/** Nobody waits for the push service, and without one the member is signed in all the same. */
export const registerForPush = (userId: string) => {
  RegisterUserIdForPushNotifications(userId).catch(() => {});
};

type ReadFlag = (
  userId: string,
) => Promise<ReturnType<typeof setExpermientData | typeof setFeatureToggleData>>;

const experiment =
  (name: string): ReadFlag =>
  async (userId) =>
    setExpermientData(name, await useExperiment(name, userId));

const SETUP_BANNER = 'mobile-finish-setup-banner';
const CARD_LINKING = 'mobile-card-linking';

/** What every signed-in session keeps in the store. */
const SESSION_FLAGS = {
  streaks: experiment('mobile-experiment-streaks'),
  reminderTray: experiment('mobile-improve-dr-tray'),
  setupBanner: async (userId) =>
    setExpermientData(SETUP_BANNER, await getFinishSetupBannerExperiment(userId)),
  cardLinking: async () =>
    setFeatureToggleData(CARD_LINKING, await fetchFeatureToggle(CARD_LINKING)),
  retailerCampaign: experiment('feature.retailer.app.campaign'),
} satisfies Record<string, ReadFlag>;

/** Gives the actions that store them. A member who could not be loaded must leave none behind. */
export const readSessionFlags = (userId: string, flags: readonly (keyof typeof SESSION_FLAGS)[]) =>
  Promise.all(flags.map((flag) => SESSION_FLAGS[flag](userId)));

export const evaluatePartnerships = (userId: string) =>
  useExperiment('enable-cause-partnerships', userId, { customApp: AppConfig.appName });

/** The edition's partners go into the store on the way, for the search for another cause. */
async function isNonSupporter(
  dispatch: AppDispatch,
  cause: Cause,
  partnerships: Experiment | null,
) {
  const { appName, defaultCauseHash } = AppConfig;
  const supportsDefaultCause = defaultCauseHash !== '' && cause.hash === defaultCauseHash;

  if (partnerships?.variantName !== appName)
    return defaultCauseHash !== '' && !supportsDefaultCause;

  const partnerUris = await getWhitelabelPartnerships();
  dispatch(setPartnershipsData(partnerUris));
  return !supportsDefaultCause && !partnerUris.some((uri) => uri === cause.partnerUri);
}

/**
 * Sends a member of a partner edition who supports none of its causes to change theirs, and tells
 * whether it did.
 */
export async function stopNonSupporter(
  dispatch: AppDispatch,
  cause: Cause,
  partnerships: Experiment | null,
) {
  if (!(await isNonSupporter(dispatch, cause, partnerships))) return false;
  dispatch(
    setInitialNavigationState({ appIsLoading: false, isAuthenticated: true, isNonSupporter: true }),
  );
  // Alone in the stack, so that nobody gets past it by going back.
  showSignInStack({ name: ROUTES.NonSupporterChangeCause });
  return true;
}
