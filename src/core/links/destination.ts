import type { NavigationObject } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import { navigateToScreen } from '../ports';
import type { AppThunk } from '../store';
import { matchScreenToRoute } from './deepLinks';
import { openAuthenticatedUrl } from './openAuthenticatedUrl';
import { isQbyUrl, splitUrlIntoRouteAndParams } from './visitLinks';

/** Goes where a link of the content service leads: into the app, or to a page in the browser. */
export const processDestinationUrl =
  (url: string | null | undefined, navigation: NavigationObject): AppThunk =>
  (dispatch) => {
    if (!url) return;
    if (!isQbyUrl(url)) {
      openAuthenticatedUrl(url);
      return;
    }
    const [word = '', parameter] = splitUrlIntoRouteAndParams(url);
    const route = matchScreenToRoute(word) ?? ROUTES.HomeTab;
    dispatch(navigateToScreen(navigation, route, parameter?.split('?at=')[0]));
  };
