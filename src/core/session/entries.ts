import { newestOnly } from '../helpers/newestOnly';

const begin = newestOnly();

/**
 * Every way into the app takes its turn when it arrives: a launch, a link, a push message, "Refresh",
 * and a sign-in once its answer is there. Gives what tells whether a later one has arrived: who is
 * overtaken still tidies up, and shows nothing more.
 */
export const beginEntry = () => begin();

/** Whether a later way into the app has arrived. */
export type IsOvertaken = ReturnType<typeof beginEntry>;
