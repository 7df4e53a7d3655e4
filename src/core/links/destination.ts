/**
 * The one rule for addresses that come from content: a text, a card, a push message, what a cause's
 * administrator typed. The app's own addresses open their screen and never sign anybody in; pages,
 * mail and phone numbers open outside; anything else opens nothing.
 */
import { links } from '@/platform/links';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { navigation } from '../navigation/navigationRef';
import { ROUTES, type RouteName } from '../navigation/routes';
import { navigateToScreen, tellUnopenedPage } from '../ports';
import { store } from '../store';
import { matchScreenToRoute } from './deepLinks';
import { openAuthenticatedUrl } from './openAuthenticatedUrl';
import { isQbyUrl, splitUrlIntoRouteAndParams } from './visitLinks';

type Destination =
  | { opens: 'screen'; route: RouteName; parameter?: string }
  | { opens: 'page' | 'otherApp'; url: string };

export function readDestination(address: string): Destination {
  const url = address.trim();
  if (isQbyUrl(url)) {
    const [withoutSession] = url.split(/[?&]fp=/i);
    const [word = '', parameter] = splitUrlIntoRouteAndParams(withoutSession);
    return {
      opens: 'screen',
      route: matchScreenToRoute(word) ?? ROUTES.HomeTab,
      parameter: parameter?.split('?at=')[0],
    };
  }
  if (/^https?:\/\//i.test(url)) return { opens: 'page', url };
  if (url.startsWith('/')) return { opens: 'page', url: AppConfig.mainWebsiteUrl + url };
  if (/^(mailto|tel):/i.test(url)) return { opens: 'otherApp', url };
  throw new Error('Content may not open such an address');
}

const showScreen = ({ route, parameter }: Extract<Destination, { opens: 'screen' }>) =>
  store.dispatch(navigateToScreen(navigation, route, parameter));

/**
 * Follows a link; a web page opens as it is. Fails when nothing could be opened, and gives false when a
 * screen has said so itself, or nobody has waited for it.
 */
export async function openContentLink(address: string) {
  const destination = readDestination(address);
  if (destination.opens === 'screen') return (await showScreen(destination)) !== false;
  await links.openURL(destination.url);
  return true;
}

const reportUnopened = (error: unknown, url: string) => {
  reportFailure('Failed to open a destination of the content', error, { url });
  tellUnopenedPage();
};

/** The same for a press: the member is told when nothing could be opened. */
export const followContentLink = (address: string) =>
  openContentLink(address).catch((error: unknown) => reportUnopened(error, address));

/**
 * Goes where a card or a button of the content leads; a web page opens signed in as the member. Gives
 * whether anything has opened.
 */
export async function processDestinationUrl(address: string | null | undefined) {
  if (!address) return false;
  try {
    const destination = readDestination(address);
    return await (destination.opens === 'page'
      ? openAuthenticatedUrl(destination.url)
      : openContentLink(address));
  } catch (error) {
    reportUnopened(error, address);
    return false;
  }
}

/** Opens what a push message names. */
export async function openClickoutURL(url: string) {
  try {
    await openContentLink(url);
    Analytics.pushNotification('pushNotificationUrlOpened', { url });
  } catch (error) {
    reportFailure('Failed to open clickout url push', error, { url });
  }
}
