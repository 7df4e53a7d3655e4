import { navigationRef, reset } from '../navigation/navigationRef';
import { ROUTES, type RouteName } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import type { AppDispatch, RootState } from '../store';
import type { IsOvertaken } from './entries';

type SignInRoute = { name: RouteName; key?: string; params?: object };

const SIGN_UP_FORMS: (string | undefined)[] = [ROUTES.SignUp, ROUTES.SignUpAdditionalInformation];

/** Whether a visitor waits for an answer to their log-in or sign-up, or is filling in its form. */
export const isOnTheWayIn = () => (_dispatch: AppDispatch, getState: () => RootState) => {
  const { appState, createAccountViewState } = getState();
  const { isAuthenticated, appIsLoading } = appState.initialNavigationState;
  if (isAuthenticated || appIsLoading || !navigationRef.isReady()) return false;
  const page = navigationRef.getRootState()?.routes.at(-1)?.state?.routes.at(-1);
  const isAwaited = appState.isLoading || createAccountViewState.isCreatingUser;
  return isAwaited || SIGN_UP_FORMS.includes(page?.name);
};

/** The welcome screen that is open already stays: a second one would greet the visitor again. */
function keepWelcomeScreen(routes: SignInRoute[]) {
  const stack = navigationRef.current?.getRootState()?.routes.at(-1);
  const welcome = stack?.state?.routes.find(({ name }) => name === ROUTES.Onboarding);
  return {
    name: ROUTES.RouteAuthStack,
    key: stack?.key,
    state: {
      routes: routes.map((route) =>
        route.name === welcome?.name ? { ...route, key: welcome.key } : route,
      ),
    },
  };
}

/**
 * Shows the last of these screens of the sign-in stack above the others, and nothing else of the
 * app. Resolves when it stands there, or when another way into the app has taken its place.
 */
export async function showSignInStack(isOvertaken: IsOvertaken, ...routes: SignInRoute[]) {
  await whenDrawn(ROUTES.RouteAuthStack);
  if (isOvertaken()) return;
  reset({ index: 0, routes: [keepWelcomeScreen(routes)] });
  await new Promise((resolve) => setTimeout(resolve, 0));
}

export type LoginParams = {
  /** Whoever has just left is not led back in by their face. */
  hasLoggedOut?: boolean;
};

/** `Login` clears its message when it opens: one that it is to show has to come after this. */
export const navigateToLogin = (isOvertaken: IsOvertaken, params?: LoginParams) =>
  showSignInStack(isOvertaken, { name: ROUTES.Onboarding }, { name: ROUTES.Login, params });
