import { useState } from 'react';

import { ApiClient } from '@/core/api/ApiClient';
import { checkConnection } from '@/core/appState/network';
import { setWhitelabelPartnerships } from '@/core/causes/partnerships';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { watchPage } from '@/core/navigation/watchPage';
import { evaluatePartnerships } from '@/core/session/partnerGate';
import { signUpRoute } from '@/core/session/signUpRoute';
import { getMarketingTermsContent } from '@/core/session/terms';
import { useAppDispatch } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';

import { clearAppleSignInFlag } from '../social/appleRecords';

/**
 * How a partner edition begins a sign-up on the screen `route`: with the choice of a partner's cause, or
 * with the edition's own. The supporter of any other cause would be stopped at the next start.
 */
export function usePartnerSignUp(route: RouteName) {
  const { appName, defaultCauseHash } = AppConfig;
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const choosePartner = () => {
    dispatch(clearAppleSignInFlag());
    dispatch(setWhitelabelPartnerships());
    navigate(ROUTES.SignUpCauseSearch, { screen: 'welcome_screen', enableCausePartnership: true });
  };

  const signUpForOwnCause = (name: string) => {
    dispatch(clearAppleSignInFlag());
    dispatch(getMarketingTermsContent(route));
    dispatch(setCurrentlySelectedCauseDetails(defaultCauseHash, name));
    navigate(signUpRoute());
  };

  const begin = async () => {
    // Whoever has gone on to another screen meanwhile stays there.
    const hasLeft = watchPage();
    setHasFailed(false);
    setIsBusy(true);
    try {
      const partnerships = await evaluatePartnerships('');
      if (partnerships?.variantName === appName) {
        if (!hasLeft()) choosePartner();
      } else if (!hasLeft() && (await dispatch(checkConnection(route)))) {
        const { name } = await ApiClient.getCauseByHash(defaultCauseHash);
        if (!hasLeft()) signUpForOwnCause(name);
      }
    } catch {
      // The client has reported why.
      setHasFailed(!hasLeft());
    }
    setIsBusy(false);
  };

  return { begin, isBusy, hasFailed };
}
