import { newestOnly } from '../helpers/newestOnly';
import { requestHandler } from '../http/requestHandlerInstance';

/** Whether a later way into the app has arrived. */
export type IsOvertaken = () => boolean;

const begin = newestOnly();

/**
 * Every way into the app takes its turn when it arrives: a launch, a link, a push message, "Refresh", a
 * sign-in once its answer is there, a log-out. Gives what to ask after each wait: who is overtaken still
 * tidies up, and shows nothing more.
 */
export const beginEntry = (): IsOvertaken => begin();

/** The same for what an entry does as the member who is signed in now: it ends with their session, too. */
export function asThisMember(isOvertaken: IsOvertaken): IsOvertaken {
  const isOver = requestHandler.watchSession();
  return () => isOvertaken() || isOver();
}
