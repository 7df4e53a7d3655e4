/** The links that invite somebody to sign up for a cause. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { Cause } from '@/core/api/causes';
import { clearInitialDeepLinkState, showVisitorsApp } from '@/core/appState/actions';
import { checkConnection, handleNetworkState } from '@/core/appState/network';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import type { IsOvertaken } from '@/core/session/entries';
import { evaluatePartnerships, isNonSupporter } from '@/core/session/partnerGate';
import type { StartupTarget } from '@/core/session/restore';
import { showSignInStack } from '@/core/session/signInStack';
import { signUpRoute } from '@/core/session/signUpRoute';
import { getMarketingTermsContent } from '@/core/session/terms';
import { store, type AppThunk } from '@/core/store';
import {
  setCurrentlySelectedCauseDetails,
  setReferralId,
} from '@/core/store/slices/createAccountViewState';
import { clearAppleSignInFlag } from '@/screens/signIn';
import { WelcomeScreenStrings } from '@/strings/welcome';

async function findCause(causeId: string) {
  try {
    const cause = await ApiClient.getCauseById(causeId);
    if (cause.name && cause.hash) return cause;
    throw new Error('The cause has no name or no hash');
  } catch (error) {
    reportFailure('Error fetching cause by ID', error);
    return undefined;
  }
}

/** Loads the cause and shows the sign-up journey as far as `screensFor` leads into it. */
const openSignUpLink =
  (
    causeId: string,
    isOvertaken: IsOvertaken,
    screensFor: (cause: Cause) => { name: RouteName; params: object }[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isConnected = await dispatch(checkConnection('', 'stay'));
    if (isOvertaken()) return;
    if (!isConnected) {
      // No route to come back to: with a connection the start follows the link again.
      dispatch(handleNetworkState(false, '', 'showOffline'));
      return;
    }
    // The journey carries the link itself; a later sign-in must not come back to it.
    dispatch(clearInitialDeepLinkState());
    dispatch(clearAppleSignInFlag());
    dispatch(getMarketingTermsContent(ROUTES.SignUpCauseInfo, 'stay'));
    const [cause, partnerships] = await Promise.all([findCause(causeId), evaluatePartnerships('')]);
    // Whoever signed up for it would have to change it at the next start.
    const isElsewhere =
      cause?.partnerUri !== undefined && (await isNonSupporter(dispatch, cause, partnerships));
    // The link came while somebody was signing in or up, who is on the way into the app by now.
    if ((await requestHandler.isSignedIn()) || isOvertaken()) return;
    dispatch(showVisitorsApp());
    if (!cause || isElsewhere) {
      const errorMessage = WelcomeScreenStrings.error[cause ? 'otherCause' : 'missingCause'];
      await showSignInStack(isOvertaken, { name: ROUTES.Onboarding, params: { errorMessage } });
      return;
    }
    // In place of any cause that the visitor has looked at before.
    dispatch(setCurrentlySelectedCauseDetails(cause.hash, cause.name));
    await showSignInStack(isOvertaken, { name: ROUTES.Onboarding }, ...screensFor(cause));
  };

/** By its key the first page of an invitation is found again. */
const firstPageKey = (parameter: string) => `invitation ${parameter}`;

const causeInfo = ({ name, hash }: Cause, parameter: string) => ({
  name: ROUTES.SignUpCauseInfo,
  key: firstPageKey(parameter),
  params: { name, causeHash: hash },
});

/**
 * Whether a link is the invitation that the visitor is answering. They go on with the form as they have
 * left it.
 */
export function isBeingAnswered({ screen, parameter = '' }: StartupTarget) {
  if (!(screen in SIGN_UP_LINKS) || !navigationRef.isReady()) return false;
  const pages = navigationRef.getRootState()?.routes.at(-1)?.state?.routes ?? [];
  const first = pages.find(({ key }) => key === firstPageKey(parameter));
  // From the cause's page a link to the sign-up leads on.
  if (screen === ROUTES.SignUpOptions && first === pages.at(-1)) return false;
  const { causeHash } = (first?.params ?? {}) as { causeHash?: string };
  const { currentlySelectedCauseHash } = store.getState().createAccountViewState;
  return (
    causeHash !== undefined &&
    causeHash === currentlySelectedCauseHash &&
    !pages.some(({ name }) => name === ROUTES.Login)
  );
}

type FollowSignUpLink = (isOvertaken: IsOvertaken, parameter?: string) => AppThunk<Promise<void>>;

const handleSignUpCauseDeeplinking: FollowSignUpLink = (isOvertaken, causeId = '') =>
  openSignUpLink(causeId, isOvertaken, (cause) => [causeInfo(cause, causeId)]);

const handleSignUpOptionsDeeplinking: FollowSignUpLink =
  (isOvertaken, parameter = '') =>
  (dispatch) => {
    const [causeId, referralId] = parameter.split(',');
    // Also for a visitor who ends up with another cause than the one they were invited to.
    if (referralId) dispatch(setReferralId(referralId));
    return dispatch(
      openSignUpLink(causeId, isOvertaken, (cause) => [
        causeInfo(cause, parameter),
        { name: signUpRoute(), params: { cause, referralId } },
      ]),
    );
  };

/** By the route that the link names: what it shows to a visitor in place of the welcome screen. */
export const SIGN_UP_LINKS: Partial<Record<RouteName, FollowSignUpLink>> = {
  [ROUTES.SignUpCauseInfo]: handleSignUpCauseDeeplinking,
  [ROUTES.SignUpOptions]: handleSignUpOptionsDeeplinking,
};

/** Whether nobody gets to a place without signing in first. */
export const isForMembers = ({ screen }: StartupTarget) => !(screen in SIGN_UP_LINKS);
