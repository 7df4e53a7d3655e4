/** A partner edition is for those who support its causes: everybody else changes theirs first. */
import { setInitialNavigationState, setPartnershipsData } from '../appState/actions';
import { ApiClient } from '../api/ApiClient';
import { AppConfig } from '../config/AppConfig';
import { evaluateExperiment, expectExperiment } from '../flags/features';
import { ROUTES } from '../navigation/routes';
import type { AppDispatch } from '../store';
import type { Cause } from '../api/causes';
import type { IsOvertaken } from './entries';
import { showSignInStack } from './signInStack';

const partnershipsOf = (userId: string) =>
  ['enable-cause-partnerships', userId, { customApp: AppConfig.appName }] as const;

/** Undefined when the flag service gives no answer. */
export const evaluatePartnerships = (userId: string) =>
  evaluateExperiment(...partnershipsOf(userId)).catch(() => undefined);
export const expectPartnerships = (userId: string) => expectExperiment(...partnershipsOf(userId));

type Partnerships = Awaited<ReturnType<typeof evaluatePartnerships>>;

/** The edition's partners go into the store on the way, for the search for another cause. */
export async function isNonSupporter(
  dispatch: AppDispatch,
  cause: Cause,
  partnerships: Partnerships,
) {
  // Nobody is turned away on a guess: the next start asks again.
  if (partnerships === undefined) return false;

  const { appName, defaultCauseHash } = AppConfig;
  const supportsDefaultCause = defaultCauseHash !== '' && cause.hash === defaultCauseHash;

  if (partnerships?.variantName !== appName)
    return defaultCauseHash !== '' && !supportsDefaultCause;

  const partnerUris = await ApiClient.getPartnerships().catch(() => undefined);
  if (!partnerUris) return false;
  dispatch(setPartnershipsData(partnerUris));
  return !supportsDefaultCause && !partnerUris.some((uri) => uri === cause.partnerUri);
}

/**
 * Shows the change of cause to a member who supports none of the edition's. Tells whether the entry ends
 * here.
 */
export async function stopNonSupporter(
  dispatch: AppDispatch,
  cause: Cause,
  partnerships: Partnerships,
  isOvertaken: IsOvertaken,
) {
  const isStopped = await isNonSupporter(dispatch, cause, partnerships);
  if (isOvertaken()) return true;
  if (!isStopped) return false;
  dispatch(
    setInitialNavigationState({ appIsLoading: false, isAuthenticated: true, isNonSupporter: true }),
  );
  // Alone in the stack, so that nobody gets past it by going back.
  showSignInStack(isOvertaken, { name: ROUTES.NonSupporterChangeCause });
  return true;
}
