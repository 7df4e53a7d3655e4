import { useEffect } from 'react';

import { productAnalytics } from '@/platform/productAnalytics';

import { getSessionId } from '../helpers/ids';
import { Analytics } from './Analytics';

type TrackedData = Record<string, unknown>;

const withSession = (data: TrackedData) => {
  const texts = Object.entries(data)
    .filter(([, value]) => value != null)
    .map(([name, value]) => [name, String(value)]);
  return { ...Object.fromEntries(texts), sessionId: getSessionId() };
};

/** Tells product analytics which screen or view is shown. */
export const adobeTrackState = (name: string, data: TrackedData = {}) =>
  productAnalytics.trackState(name, withSession(data));

export const adobeTrackAction = (name: string, data: TrackedData = {}) =>
  productAnalytics.trackAction(name, withSession(data));

/** The members of `Analytics` that a screen may report itself under. */
export type ScreenArea =
  | 'homepage'
  | 'search'
  | 'favorites'
  | 'offers'
  | 'reward'
  | 'rewardComplete'
  | 'account'
  | 'cause'
  | 'login'
  | 'signUp'
  | 'signUpOptions'
  | 'signUpCauseInfo'
  | 'signUpCauseSearch'
  | 'coBrandNonSupporter'
  | 'pushNotification'
  | 'walkthrough'
  | 'donationHelp';

/** Reports once that a screen is shown. `searchType` matters to the search alone. */
export function useScreenDisplayedEvent(area: ScreenArea, searchType?: string) {
  useEffect(() => {
    if (area === 'search') Analytics.search('displayedScreen', undefined, searchType);
    else Analytics[area]('displayedScreen');
    adobeTrackState(area);
    // Once for each time the screen is opened, whatever changes meanwhile.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
