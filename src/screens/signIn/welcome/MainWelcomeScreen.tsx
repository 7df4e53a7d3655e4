/*
 * Shows logo, subtitle and two buttons inside the shared `WelcomeLayout`, which adds the error
 * message and the carousel. Signing up leads to the search for a cause, while `LogInButton` brings
 * its own navigation.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import LogoWithTitle from '@/components/illustrations/LogoWithTitle';
import Ting from '@/components/illustrations/Ting';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import { WelcomeScreenStrings } from '@/strings/welcome';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { clearAppleSignInFlag } from '../social/appleRecords';
import { LogInButton, WelcomeLayout } from './WelcomeLayout';

/**
 * Width and height keep nearly the ratio of the view box: 216 / 46 is about 4.70 and 126 / 27
 * about 4.67, so the drawing fills its frame almost exactly.
 */
const LOGO = { width: 216, height: 46, viewBox: '0 0 126 27' };

/** The first thing that a visitor of the main edition sees. */
export function MainWelcomeScreen() {
  const dispatch = useAppDispatch();

  const chooseCause = () => {
    Analytics.walkthrough('tappedSignUpButton');
    // A mark left by an earlier Apple attempt would lead this new sign-up to Apple's page, so it
    // is cleared before the visitor moves on.
    dispatch(clearAppleSignInFlag());
    navigate(ROUTES.SignUpCauseSearch, { screen: 'welcome_screen' });
  };

  return (
    <WelcomeLayout>
      <View accessible role="img" aria-label={AppConfig.appName} style={styles.logo}>
        <LogoWithTitle {...LOGO} />
      </View>
      <View style={styles.subtitle}>
        <Text
          role="heading"
          style={[globalStyles.baseRegularFont, globalStyles.colorInk500, styles.centred]}
        >
          {WelcomeScreenStrings.titleSubtext}
        </Text>
        <View aria-hidden style={styles.ornament}>
          <Ting stroke={colors.primary} strokeWidth={1.25} />
        </View>
      </View>
      <Button text={WelcomeScreenStrings.signUp} hugType="centered" onPress={chooseCause} />
      <LogInButton text={WelcomeScreenStrings.signIn} />
    </WelcomeLayout>
  );
}

/**
 * `ornament` is taken out of the flow, so it neither widens the subtitle nor shifts its centred
 * text.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center' },
  // Breaks the line in the middle of the sentence.
  subtitle: { alignSelf: 'center', maxWidth: 240, marginBottom: spacing[40] },
  centred: { textAlign: 'center' },
  /** Beside the last word. */
  ornament: { position: 'absolute', right: -spacing[12], bottom: spacing[24] },
});
