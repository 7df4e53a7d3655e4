/** The links that invite somebody to sign up for a cause. */
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { navigation } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { clearInitialDeepLinkState, showVisitorsApp } from '@/core/appState/actions';
import { showSignInStack } from '@/core/session/navigateToLogin';
import type { AppThunk } from '@/core/store';
import { getMarketingTermsContent } from '@/core/session/terms';
import type { Cause } from '@/core/types';

/** Loads the cause and shows the sign-up journey as far as `screensFor` leads into it. */
const openSignUpLink =
  (
    causeId: string,
    screensFor: (cause: Cause) => { name: RouteName; params: object }[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A visitor who was offline returns to the welcome screen: the others need the cause.
    dispatch(getMarketingTermsContent(ROUTES.Onboarding, navigation));
    try {
      const cause = await ApiClient.getCauseById(causeId);
      dispatch(showVisitorsApp());
      if (!cause.name || !cause.hash) return;
      await showSignInStack({ name: ROUTES.Onboarding }, ...screensFor(cause));
    } catch (error) {
      Analytics.monitoring(Level.Error, {
        message: 'Error fetching cause by ID',
        error: errorToText(error),
      });
      dispatch(showVisitorsApp());
    }
  };

const causeInfo = ({ name, hash }: Cause) => ({
  name: ROUTES.SignUpCauseInfo,
  params: { name, causeHash: hash },
});

/** By the route that the link names: what it shows to a visitor in place of the welcome screen. */
export const SIGN_UP_LINKS: Partial<
  Record<RouteName, (parameter?: string) => AppThunk<Promise<void>>>
> = {
  [ROUTES.SignUpCauseInfo]: (causeId = '') =>
    openSignUpLink(causeId, (cause) => [causeInfo(cause)]),

  [ROUTES.SignUpOptions]:
    (parameter = '') =>
    (dispatch) => {
      const [causeId, referralId] = parameter.split(',');
      // The journey carries the invitation itself; a later sign-in must not come back to it.
      dispatch(clearInitialDeepLinkState());
      return dispatch(
        openSignUpLink(causeId, (cause) => [
          causeInfo(cause),
          { name: ROUTES.SignUpOptions, params: { cause, referralId } },
        ]),
      );
    },
};
