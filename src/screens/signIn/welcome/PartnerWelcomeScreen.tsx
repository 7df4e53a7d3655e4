/*
 * Shows the product's logo above the partner's and starts the sign-up without a search for a
 * cause. `usePartnerSignUp` does the work and reports back: its busy state drives the button, its
 * failure the message in `WelcomeLayout`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { ROUTES } from '@/core/navigation/routes';
import { Picture } from '@/platform/picture';
import { WelcomeScreenStrings } from '@/strings/welcome';
import { spacing } from '@/theme';
import { GET_WHITELABEL_WELCOME_LOGO, QBYLOGO, QBYLOGO_IMAGE_DIMENSIONS } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { usePartnerSignUp } from '../signUp/usePartnerSignUp';
import { LogInButton, WelcomeLayout } from './WelcomeLayout';

/** The first thing that a visitor of a partner edition sees. */
export function PartnerWelcomeScreen() {
  const { begin, isBusy, hasFailed } = usePartnerSignUp(ROUTES.Onboarding);
  // Only logs the press and starts the sign-up; the outcome arrives through `isBusy` and
  // `hasFailed` on a later render.
  const createAccount = () => {
    Analytics.walkthrough('tappedSignUpButton');
    begin();
  };

  // Without a failure this passes undefined, not an empty text, so that the layout can fall back
  // to a message from the route.
  return (
    <WelcomeLayout errorMessage={hasFailed ? WelcomeScreenStrings.error.unavailable : undefined}>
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
        isLoading={isBusy}
        onPress={createAccount}
      />
      <LogInButton text={WelcomeScreenStrings.whitelabelSignIn} />
    </WelcomeLayout>
  );
}

/**
 * The product's height follows from its width and ratio. The partner's logo gets a fixed height of
 * 96 and is fitted inside by `contain`, whatever its proportions.
 */
const styles = StyleSheet.create({
  logos: { alignItems: 'center', gap: spacing[16], marginBottom: spacing[40] },
  product: { width: '70%', aspectRatio: QBYLOGO_IMAGE_DIMENSIONS.ratio },
  partner: { width: '80%', height: 96 },
});
