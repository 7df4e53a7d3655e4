/** Plain actions that more than one feature dispatches: the session, and flags of the whole app. */
import type { PushPermissionStatuses } from '../helpers/pushPermission';
import { ACTIONS } from '../store/actions';
import type { AppDispatch, AppThunk, RootState } from '../store';
import type { AppleAuthDetails, InitialNavigationState } from '../store/slices/appState';
import type { AdministeredCause } from '../api/account';
import type { Retailer } from '../api/retailers';
import type { UserData } from '../api/signIn';

export const loginBegin = () => ({ type: ACTIONS.LoginBegin });
export const loginEnd = () => ({ type: ACTIONS.LoginEnd });
export const loginReset = () => ({ type: ACTIONS.LoginReset });

export const receivedUserData = (payload: UserData) => ({
  type: ACTIONS.ReceivedUserData,
  payload,
});

export const setAppleAuthDetails = (payload: AppleAuthDetails) => ({
  type: ACTIONS.SetAppleAuthDetails,
  payload,
});

export const setIsNewUser = (payload: boolean) => ({ type: ACTIONS.SetIsNewUser, payload });

/** Changes the given flags of the root navigator; the others keep their values. */
export const setInitialNavigationState = (payload: Partial<InitialNavigationState>) => ({
  type: ACTIONS.SetInitialNavigationState,
  payload,
});

/** What stands in front of a member's app is theirs alone. */
const NOTHING_BEFORE_APP = {
  isNonSupporter: false,
  isDREnableFlow: false,
  isReferredUser: false,
  pushNotificationPermission: false,
};
export const clearWayIntoApp = () => setInitialNavigationState(NOTHING_BEFORE_APP);

/** Leads to the sign-in screens. */
export const showVisitorsApp = () =>
  setInitialNavigationState({ appIsLoading: false, isAuthenticated: false, ...NOTHING_BEFORE_APP });

export const setInitialDeepLinkState = (screen?: string, param?: string) => ({
  type: ACTIONS.SetInitialDeepLinkState,
  payload: { screen, param },
});

/** The link or push message that waits for a member to open for. A newer one may come until then. */
export const readWaitingLink = () => (_dispatch: AppDispatch, getState: () => RootState) =>
  getState().appState.initialDeepLinkState;

export const clearInitialDeepLinkState = () => ({ type: ACTIONS.ClearInitialDeepLinkState });

export const resetHomeDisplayState = () => ({ type: ACTIONS.CloseAutoComplete });
export const resetFavourites = () => ({ type: ACTIONS.ResetFavourites });
export const resetAdminCause = () => ({ type: ACTIONS.ResetAdministeredCause });
export const resetUserTransactions = () => ({ type: ACTIONS.ResetUserTransactions });
export const resetCauseTransactions = () => ({ type: ACTIONS.ResetCauseTransactions });

export const initialiseFavourites = (data: Retailer[], supportingRegisteredCharity: boolean) => ({
  type: ACTIONS.InitialiseFavourites,
  payload: { data, supportingRegisteredCharity },
});

export const setIsGuidedFavouritesEnabled = (payload: boolean) => ({
  type: ACTIONS.SetIsGuidedFavouritesEnabled,
  payload,
});

export const setCauseToAdministrate = (payload: AdministeredCause) => ({
  type: ACTIONS.SetCurrentAdministeredCause,
  payload,
});

/** Puts the administered cause on view that the member has chosen, if any, and else the first. */
export const setDefaultAdministeredCause =
  (adminCauses: AdministeredCause[], chosenId?: string | null): AppThunk =>
  (dispatch) => {
    const chosen = adminCauses.find(({ id }) => String(id) === chosenId);
    dispatch(setCauseToAdministrate(chosen ?? adminCauses[0]));
  };

export const setPartnershipsData = (payload: string[]) => ({
  type: ACTIONS.SetPartnershipsData,
  payload,
});

export const setPushPermission = (payload: PushPermissionStatuses) => ({
  type: ACTIONS.SetPushPermission,
  payload,
});

/** Whether the donation reminder is on. */
export const setDRStatus = (payload: boolean) => ({ type: ACTIONS.SetDRStatus, payload });

export const setDRStatusLoading = (payload: boolean) => ({
  type: ACTIONS.SetDRStatusLoading,
  payload,
});

export const setHasMDRFlowBeenDisplayed = (payload: boolean) => ({
  type: ACTIONS.SetHasMDRFlowBeenDisplayed,
  payload,
});

/** Confirms a change of the favourites, with a way to undo it. */
export const displaySnackBar = (payload: string) => ({ type: ACTIONS.DisplaySnackBar, payload });
/** Says in the same place that something has failed. */
export const displayFailure = (payload: string) => ({ type: ACTIONS.DisplayFailure, payload });
export const hideSnackBar = () => ({ type: ACTIONS.HideSnackBar });

export const showBottomNavigation = () => ({ type: ACTIONS.SetBottomBarVisible, payload: true });
export const hideBottomNavigation = () => ({ type: ACTIONS.SetBottomBarVisible, payload: false });
