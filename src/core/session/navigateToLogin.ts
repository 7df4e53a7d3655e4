import { reset } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';

/** Shows `Login` above the welcome screen, and resolves when it stands there. */
export async function navigateToLogin() {
  await whenDrawn(ROUTES.RouteAuthStack);
  const routes = [{ name: ROUTES.Onboarding }, { name: ROUTES.Login }];
  reset({ index: 0, routes: [{ name: ROUTES.RouteAuthStack, state: { routes } }] });
  await new Promise((resolve) => setTimeout(resolve, 0));
}
