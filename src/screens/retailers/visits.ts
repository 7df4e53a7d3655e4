/** Shopping trips inside the app. */
import { ApiClient } from '@/core/api/ApiClient';
import { readDestination } from '@/core/links/destination';
import { appendFingerprint, isOwnWebsite } from '@/core/links/fingerprint';
import { openLoadedPage } from '@/core/links/openLoadedPage';
import { retailerVisitUrl } from '@/core/links/retailerVisitUrl';
import { appendOriginTag, isQbyUrl, splitUrlIntoRouteAndParams } from '@/core/links/visitLinks';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { AppThunk } from '@/core/store';
import { InAppBrowserStrings } from '@/strings/retailers';

/** What the route of the in-app browser takes. */
export type RetailerModalParams = {
  /** The retailer's path on the web site or, with `deepLinkedUrl`, the address to show as it is. */
  uri: string;
  /** The close control opens `route` with these two. */
  hash: string;
  name?: string;
  route: string;
  /** The alert id of the visit. */
  uuid?: string;
  deepLinkedUrl?: boolean;
};

/** The page that sends a member on to the shop; nothing for a retailer without a path. */
export async function generateInAppBrowserUrl(uri: string, alertId: string) {
  if (uri === '') return undefined;
  return appendOriginTag(await appendFingerprint(retailerVisitUrl(uri, alertId)));
}

async function readRetailerLink(link: string): Promise<RetailerModalParams> {
  const [, parameter] = splitUrlIntoRouteAndParams(link);
  const linkedHash = parameter?.split('?')[0];
  if (!linkedHash) throw new Error('The link names no retailer');
  const { uri, hash, name } = await ApiClient.getRetailerByHash(linkedHash, false);
  return { uri, hash, name, route: ROUTES.RetailerScreen };
}

async function readLink(link: string): Promise<RetailerModalParams> {
  if (isQbyUrl(link)) return readRetailerLink(link);
  const destination = readDestination(link);
  // Anything else could run in the app or read its files.
  if (destination.opens !== 'page') throw new Error('The link is no web address');
  return {
    uri: destination.url,
    hash: '',
    // The header of any other page names its host.
    name: isOwnWebsite(destination.url) ? InAppBrowserStrings.linkedPage : '',
    route: ROUTES.RouteTabNavigator,
    deepLinkedUrl: true,
  };
}

/** Opens a web page, or the shop of the retailer that a link of the app names. */
export const loadURLInAppBrowser =
  (uri: string, navigation: NavigationObject): AppThunk<Promise<boolean>> =>
  () =>
    openLoadedPage(
      readLink(uri),
      (params) =>
        navigation.navigate(ROUTES.RouteRetailerModalStack, {
          screen: ROUTES.RetailerModal,
          params,
        }),
      'loadAndOpenRetailerInAppBrowser threw an error',
    );
