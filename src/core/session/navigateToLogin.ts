import { navigationRef, reset } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';

const isSignInStackDrawn = () =>
  navigationRef.isReady() &&
  navigationRef.getRootState()?.routeNames.includes(ROUTES.RouteAuthStack);

/**
 * Shows `Login` above the welcome screen, and resolves when it stands there. The flags that call for
 * the sign-in stack may only just have changed: it is waited for.
 */
export const navigateToLogin = () =>
  new Promise<void>((resolve) => {
    const showOnceDrawn = () => {
      if (!isSignInStackDrawn()) return;
      stopWaiting();
      const routes = [{ name: ROUTES.Onboarding }, { name: ROUTES.Login }];
      reset({ index: 0, routes: [{ name: ROUTES.RouteAuthStack, state: { routes } }] });
      setTimeout(resolve, 0);
    };
    const stopWaiting = navigationRef.addListener('state', showOnceDrawn);
    setTimeout(showOnceDrawn, 0);
  });
