import { reset } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';

/**
 * Shows `Login` above the welcome screen. The sign-in stack exists only once the flags that show it
 * have been drawn, hence the timer.
 */
export function navigateToLogin() {
  const routes = [{ name: ROUTES.Onboarding }, { name: ROUTES.Login }];
  setTimeout(
    () => reset({ index: 0, routes: [{ name: ROUTES.RouteAuthStack, state: { routes } }] }),
    0,
  );
}
