import { shallowEqual } from 'react-redux';

import { PushPermissionStatuses } from '../../helpers/pushPermission';
import type { Cause } from '../../api/causes';
import type { UDO, User } from '../../api/account';
import type { UserData } from '../../api/signIn';
import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

/** The flags from which the root navigator chooses what the whole screen shows. */
export type InitialNavigationState = {
  isAuthenticated: boolean;
  appIsLoading: boolean;
  appIsOffline: boolean;
  appIsOutdated: boolean;
  fatalError: boolean;
  isNonSupporter: boolean;
  isReferredUser: boolean;
  isDREnableFlow: boolean;
  /** Show the push-permission screen; absent until first set. */
  pushNotificationPermission?: boolean;
};

/** Where start-up goes once the session is ready. */
export type InitialDeepLinkState = { screen?: string; param?: string };

export type AppleAuthDetails = { givenName: string; familyName: string; email: string };

export type AppState = {
  user: User;
  cause: Cause;
  udo: UDO;
  errorMessage: string;
  isLoading: boolean;
  lastRoute: string;
  initialNavigationState: InitialNavigationState;
  initialDeepLinkState: InitialDeepLinkState;
  snackBarVisible: boolean;
  snackBarText: string;
  singlePageMessageOverride: string | null;
  pushNotificationPermission: PushPermissionStatuses;
  DREnabled: boolean;
  DREnabledLoading: boolean;
  isGuidedFavouritesEnabled: boolean;
  bottomTabBarVisible: boolean;
  interstitialDismissed: boolean;
  isNewUser: boolean;
};

const NO_DEEP_LINK: InitialDeepLinkState = {};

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
  isLoading: false,
  lastRoute: '',
  initialNavigationState: {
    isAuthenticated: false,
    appIsLoading: false,
    appIsOffline: false,
    appIsOutdated: false,
    fatalError: false,
    isNonSupporter: false,
    isReferredUser: false,
    isDREnableFlow: false,
  },
  initialDeepLinkState: NO_DEEP_LINK,
  snackBarVisible: false,
  snackBarText: '',
  singlePageMessageOverride: null,
  pushNotificationPermission: PushPermissionStatuses.UNKNOWN,
  DREnabled: false,
  DREnabledLoading: false,
  isGuidedFavouritesEnabled: false,
  bottomTabBarVisible: true,
  interstitialDismissed: false,
  isNewUser: false,
};

const replace = replaceField<AppState>();
const assign = assignFields<AppState>();

function mergeNavigationFlags(state: AppState, flags: Partial<InitialNavigationState>): AppState {
  const merged = { ...state.initialNavigationState, ...flags };
  if (shallowEqual(merged, state.initialNavigationState)) return state;
  return { ...state, initialNavigationState: merged };
}

export const appState = sliceReducer(initialState, {
  [ACTIONS.LoginBegin]: assign({ isLoading: true, errorMessage: '' }),
  [ACTIONS.LoginEnd]: assign({ isLoading: false }),
  [ACTIONS.LoginError]: replace('errorMessage'),
  [ACTIONS.ResetErrorStyling]: assign({ errorMessage: '' }),
  [ACTIONS.ReceivedUserData]: (state, { user, cause, udo = {} }: UserData) => ({
    ...state,
    user,
    cause,
    udo,
  }),
  [ACTIONS.SetPushPermission]: replace('pushNotificationPermission'),
  [ACTIONS.UpdateLastRoute]: replace('lastRoute'),
  [ACTIONS.DisplaySnackBar]: (state, snackBarText: string) => ({
    ...state,
    snackBarVisible: true,
    snackBarText,
  }),
  [ACTIONS.HideSnackBar]: assign({ snackBarVisible: false, snackBarText: '' }),
  [ACTIONS.AppIsLoading]: (state, appIsLoading: boolean) =>
    mergeNavigationFlags(state, { appIsLoading }),
  [ACTIONS.SetInitialNavigationState]: mergeNavigationFlags,
  [ACTIONS.SetInitialDeepLinkState]: replace('initialDeepLinkState'),
  [ACTIONS.ClearInitialDeepLinkState]: assign({ initialDeepLinkState: NO_DEEP_LINK }),
  [ACTIONS.SetOnboardingSinglePageMessageOverride]: replace('singlePageMessageOverride'),
  [ACTIONS.ClearOnboardingSinglePageMessageOverride]: assign({ singlePageMessageOverride: null }),
  [ACTIONS.SetAppleAuthDetails]: (state, { givenName, familyName, email }: AppleAuthDetails) => ({
    ...state,
    user: { firstName: givenName, lastName: familyName, emailAddress: email },
  }),
  [ACTIONS.UpdateUserCause]: (state, cause: Cause) => ({
    ...state,
    // Which causes the member administers does not change with the one they support.
    cause: { ...cause, isCauseAdmin: state.cause.isCauseAdmin },
  }),
  [ACTIONS.SetDRStatus]: replace('DREnabled'),
  [ACTIONS.SetDRStatusLoading]: replace('DREnabledLoading'),
  [ACTIONS.SetBottomBarVisible]: replace('bottomTabBarVisible'),
  [ACTIONS.SetInterstitialDismissed]: replace('interstitialDismissed'),
  [ACTIONS.SetIsNewUser]: replace('isNewUser'),
  [ACTIONS.SetIsGuidedFavouritesEnabled]: replace('isGuidedFavouritesEnabled'),
});

/** Shows a message on the sign-in form. */
export const loginError = (message: string) => ({ type: ACTIONS.LoginError, payload: message });
