/** The member may have switched the reminder on outside the app: in the phone's settings, or on iOS in the browser. */
import { reportFailure } from '../analytics/reportFailure';
import { setDRStatus, setDRStatusLoading, setInitialNavigationState } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import { isAndroid } from '../config/device';
import { within } from '../helpers/within';
import { navigate } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import { store } from '../store';
import { checkIsDREnabled, checkIsDREnableFlow } from './status';

/** `route` tells analytics what has opened it. */
export const openReminderSuccess = (params?: { route: string }) =>
  whenDrawn(ROUTES.DonationReminderSuccessStack).then(() =>
    navigate(ROUTES.DonationReminderSuccessStack, {
      screen: ROUTES.DonationReminderSuccess,
      params,
    }),
  );

/** For each return to the app. */
export async function recheckReminder() {
  const { dispatch } = store;
  const { user, initialNavigationState } = store.getState().appState;
  // The journey would stand in front of whoever has signed out meanwhile.
  const isStillHere = () => {
    const now = store.getState().appState;
    return now.initialNavigationState.isAuthenticated && now.user.id === user.id;
  };
  const check = async () => {
    const isReminderOn = await checkIsDREnabled();
    // At once, however long the journey's toggle takes: the member has just switched it.
    if (isStillHere()) dispatch(setDRStatus(isReminderOn));
    const isJourneyDue = !isReminderOn && (await checkIsDREnableFlow(false));
    return { isReminderOn, isJourneyDue };
  };

  dispatch(setDRStatusLoading(true));
  try {
    const { isReminderOn, isJourneyDue } = await within(AppConfig.apiTimeoutMs, check());
    if (!isStillHere()) return;

    dispatch(setInitialNavigationState({ isDREnableFlow: isJourneyDue }));
    if (isAndroid() && initialNavigationState.isDREnableFlow && isReminderOn) openReminderSuccess();
  } catch (error) {
    reportFailure('handleAppStateChange throw an error', error);
  } finally {
    dispatch(setDRStatusLoading(false));
  }
}
