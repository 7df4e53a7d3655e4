/** The links that invite somebody to sign up for a cause. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { Cause } from '@/core/api/causes';
import { clearInitialDeepLinkState, showVisitorsApp } from '@/core/appState/actions';
import { checkConnection } from '@/core/appState/network';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { evaluatePartnerships, isNonSupporter } from '@/core/session/partnerGate';
import { showSignInStack } from '@/core/session/signInStack';
import { signUpRoute } from '@/core/session/signUpRoute';
import { getMarketingTermsContent } from '@/core/session/terms';
import type { AppThunk } from '@/core/store';
import {
  setCurrentlySelectedCauseDetails,
  setReferralId,
} from '@/core/store/slices/createAccountViewState';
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
    screensFor: (cause: Cause) => { name: RouteName; params: object }[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The journey carries the link itself; a later sign-in must not come back to it.
    dispatch(clearInitialDeepLinkState());
    // No route to come back to: with a connection the start follows the link again.
    if (!(await dispatch(checkConnection('')))) return;
    dispatch(getMarketingTermsContent(ROUTES.SignUpCauseInfo, 'stay'));
    const [cause, partnerships] = await Promise.all([findCause(causeId), evaluatePartnerships('')]);
    // Whoever signed up for it would have to change it at the next start.
    const isElsewhere =
      cause?.partnerUri !== undefined && (await isNonSupporter(dispatch, cause, partnerships));
    // The link came while somebody was signing in or up, who is in the app by now.
    if (await requestHandler.isSignedIn()) return;
    dispatch(showVisitorsApp());
    if (!cause || isElsewhere) {
      const errorMessage = WelcomeScreenStrings.error[cause ? 'otherCause' : 'missingCause'];
      await showSignInStack({ name: ROUTES.Onboarding, params: { errorMessage } });
      return;
    }
    // In place of any cause that the visitor has looked at before.
    dispatch(setCurrentlySelectedCauseDetails(cause.hash, cause.name));
    await showSignInStack({ name: ROUTES.Onboarding }, ...screensFor(cause));
  };

const causeInfo = ({ name, hash }: Cause) => ({
  name: ROUTES.SignUpCauseInfo,
  params: { name, causeHash: hash },
});

const handleSignUpCauseDeeplinking = (causeId = '') =>
  openSignUpLink(causeId, (cause) => [causeInfo(cause)]);

const handleSignUpOptionsDeeplinking =
  (parameter = ''): AppThunk<Promise<void>> =>
  (dispatch) => {
    const [causeId, referralId] = parameter.split(',');
    // Also for a visitor who ends up with another cause than the one they were invited to.
    if (referralId) dispatch(setReferralId(referralId));
    return dispatch(
      openSignUpLink(causeId, (cause) => [
        causeInfo(cause),
        { name: signUpRoute(), params: { cause, referralId } },
      ]),
    );
  };

/** By the route that the link names: what it shows to a visitor in place of the welcome screen. */
export const SIGN_UP_LINKS: Partial<
  Record<RouteName, (parameter?: string) => AppThunk<Promise<void>>>
> = {
  [ROUTES.SignUpCauseInfo]: handleSignUpCauseDeeplinking,
  [ROUTES.SignUpOptions]: handleSignUpOptionsDeeplinking,
};
