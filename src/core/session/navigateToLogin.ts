import { reset } from '../navigation/navigationRef';
import { ROUTES, type RouteName } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';

/**
 * Shows the last of these screens of the sign-in stack above the others, and nothing else of the
 * app. Resolves when it stands there.
 */
export async function showSignInStack(...routes: { name: RouteName; params?: object }[]) {
  await whenDrawn(ROUTES.RouteAuthStack);
  reset({ index: 0, routes: [{ name: ROUTES.RouteAuthStack, state: { routes } }] });
  await new Promise((resolve) => setTimeout(resolve, 0));
}

export const navigateToLogin = () =>
  showSignInStack({ name: ROUTES.Onboarding }, { name: ROUTES.Login });
