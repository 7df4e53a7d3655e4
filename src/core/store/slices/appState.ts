/*
 * Keeps the signed-in member, the cause they support, the device's measurements and the flags that
 * steer start-up, messages and spinners. Actions reach the table at the end, where most handlers
 * replace one field or assign fixed values. `sliceReducer` then compares the result with the old
 * state field by field and keeps the old object if they match. That comparison is by identity, so
 * nested objects need care: an equal but newly built one counts as a change.
 */
import { shallowEqual } from 'react-redux';

import type { DeviceSettings } from '../../config/device';
import { PushPermissionStatuses } from '../../helpers/pushPermission';
import type { Cause } from '../../api/causes';
import type { UDO, User } from '../../api/account';
import type { UserData } from '../../api/signIn';
import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

/** The flags from which the root navigator chooses what the whole screen shows. */
export type InitialNavigationState = {
  isAuthenticated: boolean;
  /**
   * Has an action of its own, `AppIsLoading`, besides being set together with other flags.
   */
  appIsLoading: boolean;
  pushNotificationScreenDisplayed: boolean;
  appIsOffline: boolean;
  appIsOutdated: boolean;
  fatalError: boolean;
  /**
   * Merging keeps flags that are not named, so start-up has to pass `false` here to clear an
   * earlier `true`.
   */
  isNonSupporter: boolean;
  isReferredUser: boolean;
  /**
   * Set by start-up when a journey is due; a link's target is then opened afterwards.
   */
  isDREnableFlow: boolean;
  /** Show the push-permission screen; absent until first set. */
  pushNotificationPermission?: boolean;
};

/** Where start-up goes once the session is ready. */
export type InitialDeepLinkState = { screen?: string; param?: string };

export type AppleAuthDetails = { givenName: string; familyName: string; email: string };

/**
 * Taken from the function's result: a width added there must also get a starting value in
 * `initialState`.
 */
export type LayoutWidths = ReturnType<typeof makeDimensions>;

export type AppState = {
  user: User;
  cause: Cause;
  udo: UDO;
  /**
   * Empty means no message. `LoginBegin` clears it, so an old error does not outlast a new
   * attempt.
   */
  errorMessage: string;
  /**
   * Separate from the flag of the same name in `initialNavigationState`: `SetFatalError` sets only
   * this one.
   */
  fatalError: boolean;
  /**
   * Shared by the log-in and the button spinner: the end of either clears it for both.
   */
  isLoading: boolean;
  isConnected: boolean;
  lastRoute: string;
  onboardingActive: boolean;
  showAccountGuide: boolean;
  showPushNotificationRequest: boolean;
  initialNavigationState: InitialNavigationState;
  initialDeepLinkState: InitialDeepLinkState;
  platform: DeviceSettings;
  dimensions: LayoutWidths;
  snackBarVisible: boolean;
  snackBarText: string;
  /** The text tells that something has failed. */
  snackBarHasFailed: boolean;
  shopButtonTapped: boolean;
  pushNotificationScreenDisplayed: boolean;
  lastVisitedRetailerUrl: string;
  campaignTag: string;
  singlePageMessageOverride: string | null;
  pushNotificationPermission: PushPermissionStatuses;
  DREnabled: boolean;
  DREnabledLoading: boolean;
  isGuidedFavouritesEnabled: boolean;
  hasMDRFlowBeenDisplayed: boolean;
  bottomTabBarVisible: boolean;
  interstitialDismissed: boolean;
  isNewUser: boolean;
  /**
   * Left out of `initialState`, so it is undefined until its action first sets it.
   */
  biometricsWarningVisible?: boolean;
};

/** Layout widths of lists and pictures, from the window and the device kind. */
export function makeDimensions({
  width,
  portraitWidth,
  isTablet,
}: Pick<DeviceSettings, 'width' | 'portraitWidth' | 'isTablet'>) {
  // Serves both the account avatar and the cause logo. A phone with a `portraitWidth` of 390 gets
  // 390 / 4 = 97.5, rounded to 98; a tablet with 768 gets 768 / 7 = 109.7, rounded to 110. Sizes
  // below that use `width` instead follow the window's current width.
  const avatarWidth = Math.round(portraitWidth / (isTablet ? 7 : 4));
  return {
    listviewLogoContainerWidth: Math.round(portraitWidth / 5.5),
    promotionalCardWidth: width,
    retailerLogoWidth: Math.round((portraitWidth - 40) / (isTablet ? 5.5 : 3.2)),
    retailerCategoryHeaderWidth: width - 48,
    retailerDetailsLogoContainerWidth: Math.round(width / 5),
    donationButtonWidth: Math.round(width / 4),
    accountAvatarWidth: avatarWidth,
    causeLogoWidth: avatarWidth,
    viewLinkWidth: Math.round(width / 8),
    signUpCauseLogoWidth: Math.round(portraitWidth / 9),
    featuredCauseImageHeight: Math.round(portraitWidth / 2),
  };
}

/**
 * One shared object, so that clearing a link that is already clear puts the same value back. A new
 * `{}` each time would count as a change.
 */
const NO_DEEP_LINK: InitialDeepLinkState = {};

/**
 * The ids of -1 and the empty texts stand until `ReceivedUserData` replaces member and cause as a
 * whole; the zero sizes stand until `SetDeviceSpecifics`.
 */
const initialState: AppState = {
  user: {
    id: -1,
    hash: '',
    firstName: '',
    lastName: '',
    emailAddress: '',
    amountRaised: { amount: '', currency: '' },
    avatar: '',
  },
  cause: {
    id: -1,
    hash: '',
    info: '',
    name: '',
    uri: '',
    status: 0,
    numberOfSupporters: 0,
    logo: '',
    logoHttps: '',
    url: '',
    isPublic: true,
    isCauseAdmin: false,
    isRegisteredCharity: false,
    amountRaised: { amount: '', currency: '' },
  },
  udo: {},
  errorMessage: '',
  fatalError: false,
  isLoading: false,
  isConnected: true,
  lastRoute: '',
  onboardingActive: false,
  showAccountGuide: false,
  showPushNotificationRequest: false,
  initialNavigationState: {
    isAuthenticated: false,
    appIsLoading: false,
    pushNotificationScreenDisplayed: false,
    appIsOffline: false,
    appIsOutdated: false,
    fatalError: false,
    isNonSupporter: false,
    isReferredUser: false,
    isDREnableFlow: false,
  },
  initialDeepLinkState: NO_DEEP_LINK,
  platform: {
    pixelDensity: 0,
    width: 0,
    height: 0,
    adjustedWidth: 0,
    adjustedHeight: 0,
    aspectRatio: 0,
    portraitWidth: 0,
    portraitHeight: 0,
    isPortrait: false,
    isLandscape: false,
    isIos: false,
    isAndroid: false,
    isTablet: false,
    isPhone: false,
    isSmallPhone: false,
    hasNotch: false,
    version: '',
    appName: '',
  },
  dimensions: {
    listviewLogoContainerWidth: 0,
    promotionalCardWidth: 0,
    retailerLogoWidth: 0,
    retailerCategoryHeaderWidth: 0,
    retailerDetailsLogoContainerWidth: 0,
    donationButtonWidth: 0,
    accountAvatarWidth: 0,
    causeLogoWidth: 0,
    viewLinkWidth: 0,
    signUpCauseLogoWidth: 0,
    featuredCauseImageHeight: 0,
  },
  snackBarVisible: false,
  snackBarText: '',
  snackBarHasFailed: false,
  shopButtonTapped: false,
  pushNotificationScreenDisplayed: false,
  lastVisitedRetailerUrl: '',
  campaignTag: '',
  singlePageMessageOverride: null,
  pushNotificationPermission: PushPermissionStatuses.UNKNOWN,
  DREnabled: false,
  DREnabledLoading: false,
  isGuidedFavouritesEnabled: false,
  hasMDRFlowBeenDisplayed: false,
  bottomTabBarVisible: true,
  interstitialDismissed: false,
  isNewUser: false,
};

/**
 * Binding the state type first lets TypeScript infer the field from each call's argument.
 */
const replace = replaceField<AppState>();
const assign = assignFields<AppState>();

/**
 * Flags that are not passed keep their value. The merged object is always new, so `sliceReducer`
 * alone would see a change each time; passing `appIsLoading: false` when it is already false must
 * therefore return `state` itself here.
 */
function mergeNavigationFlags(state: AppState, flags: Partial<InitialNavigationState>): AppState {
  const merged = { ...state.initialNavigationState, ...flags };
  if (shallowEqual(merged, state.initialNavigationState)) return state;
  return { ...state, initialNavigationState: merged };
}

/**
 * The outcome is fixed when the table is built, the text comes with the action. A second message
 * replaces the first, as there is no queue.
 */
const displayText =
  (snackBarHasFailed: boolean) =>
  (state: AppState, snackBarText: string): AppState => ({
    ...state,
    snackBarVisible: true,
    snackBarText,
    snackBarHasFailed,
  });

/**
 * Handlers may copy the state freely: a `LoginEnd` while `isLoading` is already false yields an
 * equal copy, which `sliceReducer` drops.
 */
export const appState = sliceReducer(initialState, {
  [ACTIONS.SetFatalError]: assign({ fatalError: true }),
  // Measurements and widths change in one step, so no reader sees new ones beside old ones.
  [ACTIONS.SetDeviceSpecifics]: (state, platform: DeviceSettings) => ({
    ...state,
    platform,
    dimensions: makeDimensions(platform),
  }),
  [ACTIONS.OnboardingScreenActive]: replace('onboardingActive'),
  [ACTIONS.LoginBegin]: assign({ isLoading: true, errorMessage: '' }),
  [ACTIONS.LoginEnd]: assign({ isLoading: false }),
  [ACTIONS.LoginError]: replace('errorMessage'),
  [ACTIONS.ResetErrorStyling]: assign({ errorMessage: '' }),
  // Replaces all three and merges nothing. A missing `udo` empties the stored one, so a caller
  // that wants to keep it passes it along, as `rereadAccount` does.
  [ACTIONS.ReceivedUserData]: (state, { user, cause, udo = {} }: UserData) => ({
    ...state,
    user,
    cause,
    udo,
  }),
  [ACTIONS.SetPushPermission]: replace('pushNotificationPermission'),
  [ACTIONS.SetNetworkState]: replace('isConnected'),
  [ACTIONS.UpdateLastRoute]: replace('lastRoute'),
  [ACTIONS.DisplaySnackBar]: displayText(false),
  [ACTIONS.DisplayFailure]: displayText(true),
  [ACTIONS.HideSnackBar]: assign({ snackBarVisible: false, snackBarText: '' }),
  [ACTIONS.ShopButtonTapped]: assign({ shopButtonTapped: true }),
  [ACTIONS.ButtonSpinnerStarted]: assign({ isLoading: true }),
  [ACTIONS.ButtonSpinnerStopped]: assign({ isLoading: false, shopButtonTapped: false }),
  [ACTIONS.SetCurrentRetailerUrl]: replace('lastVisitedRetailerUrl'),
  // The payload is a bare boolean, wrapped here to go through the same merge.
  [ACTIONS.AppIsLoading]: (state, appIsLoading: boolean) =>
    mergeNavigationFlags(state, { appIsLoading }),
  [ACTIONS.SetInitialNavigationState]: mergeNavigationFlags,
  [ACTIONS.SetInitialDeepLinkState]: replace('initialDeepLinkState'),
  [ACTIONS.ClearInitialDeepLinkState]: assign({ initialDeepLinkState: NO_DEEP_LINK }),
  [ACTIONS.SetOnboardingSinglePageMessageOverride]: replace('singlePageMessageOverride'),
  [ACTIONS.ClearOnboardingSinglePageMessageOverride]: assign({ singlePageMessageOverride: null }),
  [ACTIONS.SetCampaignTag]: replace('campaignTag'),
  // Replaces the whole user, so `id`, `hash` and the other fields are absent afterwards.
  [ACTIONS.SetAppleAuthDetails]: (state, { givenName, familyName, email }: AppleAuthDetails) => ({
    ...state,
    user: { firstName: givenName, lastName: familyName, emailAddress: email },
  }),
  // Builds a new cause object even for equal content. `rereadAccount` compares causes by identity
  // and so notices a choice made while its request was under way.
  [ACTIONS.UpdateUserCause]: (state, cause: Cause) => ({
    ...state,
    // Which causes the member administers does not change with the one they support.
    cause: { ...cause, isCauseAdmin: state.cause.isCauseAdmin },
  }),
  [ACTIONS.SetBiometricsWarningVisible]: replace('biometricsWarningVisible'),
  [ACTIONS.SetDRStatus]: replace('DREnabled'),
  [ACTIONS.SetDRStatusLoading]: replace('DREnabledLoading'),
  [ACTIONS.SetBottomBarVisible]: replace('bottomTabBarVisible'),
  [ACTIONS.SetInterstitialDismissed]: replace('interstitialDismissed'),
  [ACTIONS.SetIsNewUser]: replace('isNewUser'),
  [ACTIONS.SetIsGuidedFavouritesEnabled]: replace('isGuidedFavouritesEnabled'),
  [ACTIONS.SetHasMDRFlowBeenDisplayed]: replace('hasMDRFlowBeenDisplayed'),
});

/** Shows a message on the sign-in form. */
export const loginError = (message: string) => ({ type: ACTIONS.LoginError, payload: message });
