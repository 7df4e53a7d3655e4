/** Whether the donation reminder is on, and whether its mandatory journey is due. */
import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import { AppConfig } from '../config/AppConfig';
import { isIOS, isTablet } from '../config/device';
import { NativeBridge } from '../native/NativeBridge';
import type { UDO } from '../api/account';

const JOURNEY_TOGGLE = 'mandatory-donation-reminder-flow';

export async function checkMDRFlowFlagEnabled() {
  try {
    return (await ApiClient.getFeatureToggles())[JOURNEY_TOGGLE] ?? false;
  } catch (error) {
    reportFailure(`Failed read "${JOURNEY_TOGGLE}" flag`, error);
    return false;
  }
}

/** An install from before the journey existed has nothing stored, and is spared it. */
export const isSparedJourney = async () =>
  (await storage.getItem(AppConfig.hadMDRFlow)) !== 'false';

let isJourneyBroken = false;

/**
 * A journey that could not be loaded would stand in the way again at every return to the app. Until the
 * next launch or sign-out it is not due.
 */
export const setJourneyBroken = (isBroken: boolean) => {
  isJourneyBroken = isBroken;
};

/** Whether to lead the member through the journey, given whether the reminder is on. */
export async function checkIsDREnableFlow(isReminderOn: boolean) {
  const [isSpared, isOffered] = await Promise.all([isSparedJourney(), checkMDRFlowFlagEnabled()]);
  return isOffered && !isTablet() && !isSpared && !isReminderOn && !isJourneyBroken;
}

/**
 * On iOS the service knows whether the member has the browser extension; on Android only the device
 * knows whether its reminder service is on.
 */
export async function checkIsDREnabledByUDO(udo?: UDO | null): Promise<boolean> {
  if (isIOS()) return udo?.history_installed_ios_dr === true;
  return new Promise((resolve) => NativeBridge.isDREnabled(resolve));
}

export const checkIsDREnabled = async () =>
  checkIsDREnabledByUDO(isIOS() ? await ApiClient.getUDO() : null);
