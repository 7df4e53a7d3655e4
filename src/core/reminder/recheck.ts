/** The member may have switched the reminder on outside the app: in the phone's settings, or on iOS in the browser. */
import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import { setDRStatus, setDRStatusLoading, setInitialNavigationState } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import { isAndroid } from '../config/device';
import { newestOnly } from '../helpers/newestOnly';
import { within } from '../helpers/within';
import { navigate } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import { store } from '../store';
import { checkIsDREnabled, checkIsDREnableFlow, isSparedJourney } from './status';

/** `route` tells analytics what has opened it. */
export const openReminderSuccess = (params?: { route: string }) =>
  whenDrawn(ROUTES.DonationReminderSuccessStack).then(() =>
    navigate(ROUTES.DonationReminderSuccessStack, {
      screen: ROUTES.DonationReminderSuccess,
      params,
    }),
  );

const begin = newestOnly();

/** For each return to the app. */
export async function recheckReminder() {
  const isOvertaken = begin();
  const { dispatch } = store;
  const { user, initialNavigationState } = store.getState().appState;
  // The journey would stand in front of whoever has signed out meanwhile.
  const isWanted = () => {
    const now = store.getState().appState;
    return !isOvertaken() && now.initialNavigationState.isAuthenticated && now.user.id === user.id;
  };
  const check = async () => {
    const isReminderOn = await checkIsDREnabled();
    // At once, however long the journey's toggle takes: the member has just switched it.
    if (isWanted()) dispatch(setDRStatus(isReminderOn));
    // A toggle that can't be read counts as off: without an answer the journey stays as it is instead.
    if (!isReminderOn && !(await isSparedJourney())) await ApiClient.getFeatureToggles();
    const isJourneyDue = !isReminderOn && (await checkIsDREnableFlow(false));
    return { isReminderOn, isJourneyDue };
  };

  dispatch(setDRStatusLoading(true));
  try {
    const { isReminderOn, isJourneyDue } = await within(AppConfig.apiTimeoutMs, check());
    if (!isWanted()) return;

    dispatch(setInitialNavigationState({ isDREnableFlow: isJourneyDue }));
    if (isAndroid() && initialNavigationState.isDREnableFlow && isReminderOn) openReminderSuccess();
  } catch (error) {
    reportFailure('handleAppStateChange throw an error', error);
  } finally {
    if (!isOvertaken()) dispatch(setDRStatusLoading(false));
  }
}
