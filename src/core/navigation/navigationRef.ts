import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { ROUTES } from './routes';
import { waysTo, type ScreenTree } from './tree';

/** What asynchronous actions navigate with: a screen's own navigation object fits too. */
export type NavigationObject = { navigate(name: string, params?: object): void };

type Destination = { name: string; params?: object };

/** A step into the tree. `initial: false` keeps the navigator's first screen below the target. */
type Step = { name: string; screens?: ScreenTree; initial?: boolean };
type Path = Step[];
type State = NavigationState | PartialState<NavigationState>;
type OpenRoute = State['routes'][number];
type NestedParams = { screen?: string; params?: object; initial?: boolean };

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Screens that nobody may leave by going back. */
const STANDS_ALONE: string[] = [ROUTES.NonSupporterChangeCause];

const pathsTo = (name: string): Path[] => {
  const initial = STANDS_ALONE.includes(name) ? undefined : false;
  return waysTo(name).map((way) => way.map((place) => ({ ...place, initial })));
};

/** Follows `{screen, params}` down as far as it names screens of the navigators on the way. */
function unfold(screens: ScreenTree = {}, params?: NestedParams): { steps: Path; params?: object } {
  const inside = Object.entries(screens).find(([name]) => name === params?.screen);
  if (!params || !inside) return { steps: [], params };
  const [name, { screens: below }] = inside;
  const inner = unfold(below, params.params);
  return { steps: [{ name, initial: params.initial }, ...inner.steps], params: inner.params };
}

const focusedRoute = (state: State): OpenRoute | undefined =>
  state.routes[state.index ?? state.routes.length - 1];

/** The names of what a route shows, from the route itself down to the screen. */
function shownBy(route: OpenRoute | undefined): string[] {
  if (!route) return [];
  return [route.name, ...(route.state ? shownBy(focusedRoute(route.state)) : [])];
}

/** Some screens come and go with the member and the toggles: the drawn navigators know. */
function isReachable(path: Path, root: State): boolean {
  let state: State | undefined = root;
  for (const { name } of path) {
    if (!state?.routeNames) return true;
    if (!state.routeNames.includes(name)) return false;
    state = state.routes.findLast((route) => route.name === name)?.state;
  }
  return true;
}

function sharedSteps(path: Path, shown: string[]) {
  const difference = path.findIndex(({ name }, depth) => name !== shown[depth]);
  return difference < 0 ? path.length : difference;
}

/**
 * A screen that lives in several navigators is taken from the one on view, or else from the nearest
 * one below, as when a modal returns to the page that opened it.
 */
function choosePath(paths: Path[], root: State): Path | undefined {
  const reachable = paths.filter((path) => isReachable(path, root));
  for (const route of root.routes.slice(0, (root.index ?? root.routes.length - 1) + 1).reverse()) {
    const shown = shownBy(route);
    const shared = reachable.map((path) => sharedSteps(path, shown));
    const most = Math.max(...shared);
    if (most > 0) return reachable[shared.indexOf(most)];
  }
  return reachable[0];
}

/** Navigates from the innermost navigator that is on view and on the way. */
function follow(path: Path, params: object | undefined, root: NavigationState) {
  let navigator = root;
  let steps = path;
  while (steps.length > 1) {
    const focused = navigator.routes[navigator.index];
    if (focused.name !== steps[0].name || focused.state?.stale !== false) break;
    navigator = focused.state;
    steps = steps.slice(1);
  }

  const [first, ...nested] = steps;
  // `pop` goes back to a screen that is open already instead of opening it a second time.
  const nestedParams = nested.reduceRight<object | undefined>(
    (inner, { name, initial }) => ({ screen: name, params: inner, initial, pop: true }),
    params,
  );
  navigationRef.dispatch({
    ...CommonActions.navigate(first.name, nestedParams, { pop: true }),
    target: navigator.key,
  });
}

/**
 * Goes to a screen by its bare name, wherever in the navigator tree it lives, and returns to it if
 * it is open already. `{screen, params}` names a way into a navigator, as usual. Before the first
 * navigator is drawn it does nothing.
 */
export function navigate(destination: string | Destination, params?: object): void {
  if (typeof destination === 'object') return navigate(destination.name, destination.params);
  const name = destination;
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return;

  const path = choosePath(pathsTo(name), root);
  if (!path) {
    console.warn(`No navigator on view holds the screen "${name}"`);
    return;
  }
  const inner = unfold(path.at(-1)?.screens, params);
  const whole = [...path, ...inner.steps];
  // A screen that the navigator does not hold now leads to the navigator itself.
  if (isReachable(whole, root)) follow(whole, inner.params, root);
  else follow(path, undefined, root);
}

/** Whether the navigators on view hold a screen; before the first is drawn, nobody knows. */
export function canNavigate(name: string) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return !root || choosePath(pathsTo(name), root) !== undefined;
}

/** Replaces what the root navigator shows. */
export function reset(state: PartialState<NavigationState>) {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
}

let interrupted: { name: string; params?: object } | undefined;

/** Keeps the screen on view in mind, for a whole-screen state that is about to replace it. */
export function rememberRoute() {
  if (navigationRef.isReady()) interrupted = navigationRef.getCurrentRoute();
}

/** Goes to a route, with the parameters it had if it is the one that was interrupted. */
export function returnToRoute(name: string) {
  navigate(name, interrupted?.name === name ? interrupted.params : undefined);
}

/** The navigation object of code that is not a screen. */
export const navigation = { navigate, reset };
