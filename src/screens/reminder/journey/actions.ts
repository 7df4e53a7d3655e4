/*
 * Reports the steps of the journey and decides where its buttons lead. Both button thunks log the
 * tap first, then prefer the link from the content and fall back on a built-in destination.
 * enableReminder also stores that the journey is done, and opens nothing if that fails.
 */
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { reportFailure } from '@/core/analytics/reportFailure';
import { adobeTrackAction } from '@/core/analytics/tracking';
import { setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { isIOS } from '@/core/config/device';
import { processDestinationUrl } from '@/core/links/destination';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { buildTrackedUrl, isQbyUrl } from '@/core/links/visitLinks';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { whenDrawn } from '@/core/navigation/whenDrawn';
import type { JourneyLink } from '@/core/reminder/journey';
import type { AppThunk } from '@/core/store';
import { storage } from '@/platform/storage';

export function reportStep(event: EventName, data?: { contentStackCTAUrl?: string | null }) {
  Analytics.drOnboarding(event, data);
  adobeTrackAction(event, { category: 'drOnboarding', ...data });
}

/** A screen of the app can only open once the app has taken the journey's place. */
const follow =
  (url: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (isQbyUrl(url)) {
      dispatch(setInitialNavigationState({ isDREnableFlow: false }));
      await whenDrawn(ROUTES.RouteDrawerNavigator);
    }
    await processDestinationUrl(url);
  };

export const continueJourney =
  (cta: JourneyLink): AppThunk =>
  (dispatch) => {
    reportStep('drWelcomeContinueTapped', { contentStackCTAUrl: cta?.url });
    // A missing cta and an empty address are treated alike.
    if (cta?.url) dispatch(follow(cta.url));
    else navigate(ROUTES.DREnable);
  };

/** Leads to where the reminder is switched on. Whoever has been there is not asked again. */
export const enableReminder =
  (event: EventName, cta: JourneyLink): AppThunk<Promise<void>> =>
  async (dispatch) => {
    reportStep(event, { contentStackCTAUrl: cta?.url });
    try {
      // Awaited before anything opens, so whoever reaches the destination already has the mark
      // stored.
      await storage.setItem(AppConfig.hadMDRFlow, 'true');
    } catch (error) {
      reportFailure('The end of the reminder journey could not be stored', error);
      return;
    }
    if (cta?.url) {
      dispatch(follow(cta.url));
    } else if (isIOS()) {
      // On iOS the way leads to a web address, elsewhere to the permission screen.
      openAuthenticatedUrl(buildTrackedUrl(AppConfig.donationReminderUrls.mandatoryDRIos));
    } else {
      navigate(ROUTES.DonationReminderGuideStack, { screen: ROUTES.DonationReminderPermission });
    }
  };
