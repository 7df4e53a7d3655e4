import { navigationRef } from './navigationRef';
import type { RouteName } from './routes';

/**
 * Resolves once the root navigator holds the route. The flags that decide about it may only just
 * have changed, and what is navigated to before the change is drawn is lost.
 */
export const whenDrawn = (route: RouteName) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!navigationRef.isReady()) return;
      if (!navigationRef.getRootState()?.routeNames.includes(route)) return;
      stopWatching();
      resolve();
    };
    const stopWatching = navigationRef.addListener('state', check);
    setTimeout(check, 0);
  });
