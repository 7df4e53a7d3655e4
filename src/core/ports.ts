import type { NavigationObject } from './navigation/navigationRef';
import type { RouteName } from './navigation/routes';
import type { AppThunk } from './store';

export type Port<F extends (...args: never[]) => unknown> = F & {
  /** Called once at start by the room that holds the implementation. */
  provide(implementation: F): void;
};

/**
 * A function of a higher room that this room needs to call: callers import the port like any other
 * function, and `src/shell/wiring.ts` provides what it runs.
 */
function port<F extends (...args: never[]) => unknown>(name: string): Port<F> {
  let implementation: F | undefined;
  const forward = (...args: Parameters<F>) => {
    if (!implementation) throw new Error(`${name} was called before it was provided`);
    return implementation(...args);
  };
  return Object.assign(forward as F, {
    provide(provided: F) {
      implementation = provided;
    },
  });
}

/** Routes a deep link's, a push message's or a content link's target into the navigator tree. */
export const navigateToScreen =
  port<
    (navigation: NavigationObject, routeName: RouteName, parameter?: string) => AppThunk<unknown>
  >('navigateToScreen');

/** Tells the member on `Login` why they have to sign in again. */
export const explainEndedSession =
  port<() => { type: string; payload: string }>('explainEndedSession');

/** Tells the member that what they tapped leads nowhere, and to try again unless that is in vain. */
export const tellUnopenedPage = port<(canRetry?: boolean) => void>('tellUnopenedPage');

/** Shows the member that a page is on its way, until the promise has ended or they have left. */
export const showPageOnItsWay =
  port<(page: Promise<unknown>, hasLeft: () => boolean) => void>('showPageOnItsWay');
