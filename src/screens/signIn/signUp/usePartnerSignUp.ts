import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getCauseDetails } from '@/core/causes/causeDetails';
import { setWhitelabelPartnerships } from '@/core/causes/partnerships';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { evaluatePartnerships } from '@/core/session/partnerGate';
import { signUpRoute } from '@/core/session/signUpRoute';
import { getMarketingTermsContent } from '@/core/session/terms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';

import { clearAppleSignInFlag } from '../social/appleRecords';

/**
 * How a partner edition begins a sign-up on the screen `route`: with the choice of a partner's cause, or
 * with the edition's own. The supporter of any other cause would be stopped at the next start.
 */
export function usePartnerSignUp(route: RouteName) {
  const dispatch = useAppDispatch();
  // Whoever has gone on to another screen meanwhile stays there.
  const { isFocused } = useNavigation();
  const { isLoading, isError, dataAvailable, cause } = useAppSelector(
    (state) => state.causeDetails,
  );

  // Which way the sign-up goes is asked first, and may take its time on a slow connection.
  const [isAsking, setIsAsking] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const begin = async () => {
    setHasFailed(false);
    setIsAsking(true);
    const partnerships = await evaluatePartnerships('');
    if (partnerships?.variantName === AppConfig.appName) {
      dispatch(clearAppleSignInFlag());
      dispatch(setWhitelabelPartnerships());
      if (isFocused()) {
        navigate(ROUTES.SignUpCauseSearch, {
          screen: 'welcome_screen',
          enableCausePartnership: true,
        });
      }
    } else {
      await dispatch(getCauseDetails(AppConfig.defaultCauseHash, route));
    }
    setIsAsking(false);
  };

  const signUpForLoadedCause = useEffectEvent(() => {
    // The screen above may have loaded the cause, and follows it itself.
    if (!isFocused()) return;
    if (isError || !dataAvailable) {
      setHasFailed(true);
      return;
    }
    dispatch(clearAppleSignInFlag());
    dispatch(getMarketingTermsContent(route));
    dispatch(setCurrentlySelectedCauseDetails(cause.hash ?? '', cause.name ?? ''));
    navigate(signUpRoute());
  });
  const wasLoading = useRef(false);
  useEffect(() => {
    if (wasLoading.current && !isLoading) signUpForLoadedCause();
    wasLoading.current = isLoading;
  }, [isLoading]);

  return { begin, isBusy: isAsking || isLoading, hasFailed };
}
