import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { getCauseDetails } from '@/core/causes/causeDetails';
import { AppConfig } from '@/core/config/AppConfig';
import { WhitelabelSelector } from '@/core/config/edition';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { setWhitelabelPartnerships } from '@/core/causes/partnerships';
import { evaluatePartnerships } from '@/core/session/partnerGate';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { getMarketingTermsContent } from '@/core/session/terms';
import { Picture } from '@/platform/picture';
import { WelcomeScreenStrings } from '@/strings/welcome';
import { spacing } from '@/theme';
import { GET_WHITELABEL_WELCOME_LOGO, QBYLOGO, QBYLOGO_IMAGE_DIMENSIONS } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { clearAppleSignInFlag } from '../social/appleRecords';
import { LogInButton, WelcomeLayout } from './WelcomeLayout';

/** The first thing that a visitor of a partner edition sees. */
export function PartnerWelcomeScreen() {
  const dispatch = useAppDispatch();
  // Whoever has gone on to the login meanwhile stays there.
  const { isFocused } = useNavigation();
  const { isLoading, isError, dataAvailable, cause } = useAppSelector(
    (state) => state.causeDetails,
  );

  // Which way the sign-up goes is asked first, and may take its time on a slow connection.
  const [isAsking, setIsAsking] = useState(false);
  const createAccount = async () => {
    Analytics.walkthrough('tappedSignUpButton');
    setIsAsking(true);
    const partnerships = await evaluatePartnerships('');
    if (partnerships?.variantName === AppConfig.appName) {
      dispatch(setWhitelabelPartnerships());
      if (isFocused()) {
        navigate(ROUTES.SignUpCauseSearch, {
          screen: 'welcome_screen',
          enableCausePartnership: true,
        });
      }
    } else {
      await dispatch(getCauseDetails(AppConfig.defaultCauseHash, ROUTES.Onboarding));
    }
    setIsAsking(false);
  };

  const signUpForLoadedCause = useEffectEvent(() => {
    if (isError || !dataAvailable) return;
    dispatch(clearAppleSignInFlag());
    dispatch(getMarketingTermsContent(ROUTES.Onboarding));
    dispatch(setCurrentlySelectedCauseDetails(cause.hash ?? '', cause.name ?? ''));
    if (isFocused()) {
      navigate(
        WhitelabelSelector.select({ heronmere: ROUTES.SignUp, default: ROUTES.SignUpOptions }),
      );
    }
  });
  const wasLoading = useRef(false);
  useEffect(() => {
    if (wasLoading.current && !isLoading) signUpForLoadedCause();
    wasLoading.current = isLoading;
  }, [isLoading]);

  return (
    <WelcomeLayout>
      <View style={styles.logos}>
        <Picture source={QBYLOGO} resizeMode="contain" style={styles.product} />
        <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk400]}>
          {WelcomeScreenStrings.whitelabelTitleSubtext}
        </Text>
        <Picture
          source={GET_WHITELABEL_WELCOME_LOGO()}
          resizeMode="contain"
          accessibilityLabel={AppConfig.appName}
          style={styles.partner}
        />
      </View>
      <Button
        text={WelcomeScreenStrings.whitelabelSignUp}
        hugType="centered"
        isLoading={isAsking || isLoading}
        onPress={createAccount}
      />
      <LogInButton text={WelcomeScreenStrings.whitelabelSignIn} />
    </WelcomeLayout>
  );
}

const styles = StyleSheet.create({
  logos: { alignItems: 'center', gap: spacing[16], marginBottom: spacing[40] },
  product: { width: '70%', aspectRatio: QBYLOGO_IMAGE_DIMENSIONS.ratio },
  partner: { width: '80%', height: 96 },
});
