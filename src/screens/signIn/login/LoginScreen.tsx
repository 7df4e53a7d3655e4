/*
 * Shows the login page and starts each way of signing in. The form's texts and errors live in
 * useForm, while loading state and refusals come from the store, where the dispatched sign-ins
 * leave them. What is known of the biometrics is gathered in enrolment, which goes along with a
 * password, Apple or Facebook sign-in. An enrolled member is asked for a fingerprint or face once
 * the facts are read, unless a log-out led here.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/lists/Divider';
import { FormError } from '@/components/forms/FormError';
import { Link } from '@/components/buttons/Link';
import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { Text } from '@/components/texts/Text';
import { TitledInput } from '@/components/forms/TitledInput';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { WhitelabelSelector } from '@/core/config/edition';
import { ROUTES } from '@/core/navigation/routes';
import type { LoginParams } from '@/core/session/signInStack';
import { loginEnd } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { appleSignIn } from '@/platform/appleSignIn';
import { FormScrollView } from '@/platform/keyboard';
import { links } from '@/platform/links';
import { MiscStrings } from '@/strings/shared';
import { LoginScreenStrings } from '@/strings/signIn';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { clearAppleSignInFlag } from '../social/appleRecords';
import { loginViaApple, signInWithAppleViaBrowser } from '../social/appleSignIn';
import { setBiometricPermissionCheckFlag } from '../biometrics/enrolment';
import { loginWithBiometrics } from '../biometrics/biometricSignIn';
import { BiometricsSwitch } from '../biometrics/BiometricsSwitch';
import { ColumnBackButton } from '../forms/ColumnBackButton';
import { emailRules } from '../forms/emailRules';
import { CreateAccountLink } from './CreateAccountLink';
import { login } from './emailSignIn';
import { loginViaFacebook } from '../social/facebookSignIn';
import { SocialButton } from '../social/SocialButton';
import { useFacebookOffer } from '../social/useFacebookOffer';
import { TitledPasswordInput } from '../forms/TitledPasswordInput';
import { useBiometrics } from '../biometrics/useBiometrics';
import { useErrorInView } from '../forms/useErrorInView';
import { useForm } from '../forms/useForm';

const { error: errors, accessibility } = LoginScreenStrings;

/**
 * The password has no isTrimmed, so spaces in it are sent as typed, and no onChange, so the first
 * character typed clears the message for a missing one.
 */
const RULES = {
  email: emailRules(errors.emptyEmail),
  password: { requiredError: errors.emptyPassword },
};

/**
 * Reported once the browser has answered; a failure to open gives the same event at error level
 * instead of an unhandled rejection.
 */
const openForgottenPassword = () =>
  links.openURL(AppConfig.loginUrls.forgotPassword).then(
    () => Analytics.login('forgottenPassword'),
    () => Analytics.login('forgottenPassword', undefined, Level.Error),
  );

/** Signs a member in with a password, a fingerprint or face, Apple or Facebook. */
export function LoginScreen({ route }: { route: { params?: LoginParams } }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.appState.isLoading);
  const errorMessage = useAppSelector((state) => state.appState.errorMessage);
  const deepLink = useAppSelector((state) => state.appState.initialDeepLinkState);
  // Scrolls up when the message changes. The same refusal twice in a row scrolls again only if the
  // message was cleared in between.
  const scrollView = useErrorInView(errorMessage);

  useScreenDisplayedEvent('login');
  useEffect(() => {
    // What an earlier screen left behind.
    dispatch({ type: ACTIONS.ResetErrorStyling });
    // A sign-in still marked as running would lock both fields and make submit return at once.
    dispatch(loginEnd());
  }, [dispatch]);

  const { sensorType, isEnabled, isBiometricsPermissionCheck, isBiometrcisDisplayPrompt } =
    useBiometrics();
  const [isSwitchedOn, setIsSwitchedOn] = useState(false);
  const [hasClosedPrompt, setHasClosedPrompt] = useState(false);
  // For Face ID enableBiometrics is true when it is not enabled yet, or when it is and the prompt
  // was closed; enabled with no closed prompt gives false. With another sensor it follows the
  // switch alone.
  const enrolment = {
    // Face ID has no switch: it asks after the sign-in, and goes off for whoever closes its prompt.
    enableBiometrics: isSwitchedOn || (sensorType === 'FaceID' && (!isEnabled || hasClosedPrompt)),
    sensorType,
    isBiometricsPermissionCheck,
    isBiometrcisDisplayPrompt,
    isEnabled,
  };

  useEffect(() => {
    // Null means not read, and stays so with the toggle off, when nothing is reported. Undefined
    // means read without a usable sensor, and is reported as unavailable.
    if (sensorType === null) return;
    Analytics.login(sensorType ? 'biometricsAvaliable' : 'biometricsUnavailable');
  }, [sensorType]);

  // An effect event sees the current sensorType without being a dependency, so the effect below
  // runs for a change of isAskedAtOnce and nothing else.
  const startBiometricSignIn = useEffectEvent(async () => {
    if (sensorType) setHasClosedPrompt(await dispatch(loginWithBiometrics(sensorType)));
  });
  // False until the facts are read, then true at most by one step, so later renders don't open the
  // prompt again. Without the look at hasLoggedOut, a member who logs out would be asked to sign
  // in again right away.
  const isAskedAtOnce =
    isEnabled && isBiometricsPermissionCheck && Boolean(sensorType) && !route.params?.hasLoggedOut;
  useEffect(() => {
    if (isAskedAtOnce) startBiometricSignIn();
  }, [isAskedAtOnce]);

  // Both fields need a starting value, even an empty one: sending the form walks through the keys
  // of the values, and a field without a key would not be checked.
  const [values, validateField, onFieldBlurred, onFieldFocused, validateSubmit, fieldErrors] =
    useForm(RULES, { email: '', password: '' });
  const passwordField = useRef<TextInput>(null);

  const submit = () => {
    // The return key of the password calls this too, where the button's loading state can't hold
    // it back.
    if (isLoading) return;
    validateSubmit(
      ({ email = '', password = '' }) => {
        dispatch(clearAppleSignInFlag());
        dispatch(login(email, password, enrolment));
      },
      ({ email }) => {
        if (email) Analytics.login('loginError', { message: email.message });
      },
    );
  };

  const continueWithApple = () => {
    dispatch(clearAppleSignInFlag());
    Analytics.login('tappedContinueWithApple');
    // The browser way is given the deep link, not the enrolment, so the biometric choice goes
    // along only with the native sign-in.
    dispatch(
      appleSignIn.isSupported
        ? loginViaApple(ROUTES.Login, enrolment)
        : signInWithAppleViaBrowser(deepLink),
    );
  };

  const continueWithFacebook = () => {
    dispatch(clearAppleSignInFlag());
    Analytics.login('tappedContinueWithFacebook');
    dispatch(loginViaFacebook(ROUTES.Login, enrolment));
  };

  const hasFacebook = useFacebookOffer();
  // Without social sign-in the divider goes as well, and Facebook isn't shown whatever
  // useFacebookOffer says.
  const hasSocialSignIn = WhitelabelSelector.select({ heronmere: false, default: true });

  const title = (
    <Text role="heading" style={[globalStyles.largeSemiBoldFont, globalStyles.colorInk500]}>
      {LoginScreenStrings.signIn}
    </Text>
  );
  // An empty message gives false, which React draws as nothing.
  const formError = errorMessage !== '' && <FormError text={errorMessage} />;

  // Built once for both layouts below. The return key of the address moves the focus through
  // passwordField, and blurOnSubmit is off so that the keyboard stays up on the way.
  const form = (
    <>
      <TitledInput
        titleText={LoginScreenStrings.emailAddress}
        value={values.email}
        errorMessage={fieldErrors.email?.message}
        editable={!isLoading}
        clearable
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType="username"
        returnKeyType="next"
        blurOnSubmit={false}
        onChangeText={(text) => validateField('email', text)}
        onFocus={() => onFieldFocused('email')}
        onBlur={() => onFieldBlurred('email')}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <TitledPasswordInput
        titleText={LoginScreenStrings.password}
        inputRef={passwordField}
        value={values.password}
        errorMessage={fieldErrors.password?.message}
        editable={!isLoading}
        returnKeyType="go"
        onChangeText={(text) => validateField('password', text)}
        onFocus={() => onFieldFocused('password')}
        onBlur={() => onFieldBlurred('password')}
        onSubmitEditing={submit}
        onChangePasswordVisibility={(isHidden) => {
          // The value is the state after the press, so only revealing counts.
          if (!isHidden) Analytics.login('revealPassword');
        }}
      />
      <Link
        text={LoginScreenStrings.userForgottenPassword}
        textStyle={styles.centredText}
        containerStyle={styles.centred}
        onPress={openForgottenPassword}
      />
      <Button
        testID="loginBtn"
        text={LoginScreenStrings.signIn}
        hugType="centered"
        isLoading={isLoading}
        onPress={submit}
      />
      <BiometricsSwitch
        {...enrolment}
        onChange={(isOn) => {
          // The flag is set with the switch, before any sign-in; the state carries the choice into
          // enrolment for the sign-in that follows.
          setBiometricPermissionCheckFlag(isOn);
          setIsSwitchedOn(isOn);
        }}
      />
      {hasSocialSignIn && (
        <>
          <Divider type="text" text={MiscStrings.orDivider} />
          <View style={styles.social}>
            <SocialButton
              network="apple"
              accessibilityLabel={accessibility.signInWithAppleBtn}
              onPress={continueWithApple}
            />
            {hasFacebook && (
              <SocialButton
                network="facebook"
                accessibilityLabel={accessibility.loginFacebookBtn}
                onPress={continueWithFacebook}
              />
            )}
          </View>
        </>
      )}
      <CreateAccountLink />
    </>
  );

  // The layouts differ in the head: a phone has the refusal above the title, a tablet below it and
  // under a back button of its own. Both keep it near the top, where useErrorInView scrolls to.
  return (
    <FormScrollView ref={scrollView} style={styles.screen} contentContainerStyle={styles.content}>
      <ReactiveComponent
        breakpoint375={
          <View style={styles.phone}>
            {formError}
            {title}
            {form}
          </View>
        }
        breakpoint768={
          <View style={styles.tablet}>
            <ColumnBackButton />
            {title}
            {formError}
            {form}
          </View>
        }
      />
    </FormScrollView>
  );
}

/**
 * The content grows to the height of the screen, which gives the tablet column room to centre
 * itself; a longer form scrolls.
 */
const styles = StyleSheet.create({
  screen: globalStyles.whiteBackgroundColor,
  content: { flexGrow: 1 },
  phone: { padding: spacing[16], paddingBottom: spacing[40], gap: spacing[24] },
  tablet: {
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: 560,
    paddingVertical: spacing[40],
    gap: spacing[24],
  },
  centred: { alignSelf: 'center' },
  centredText: { textAlign: 'center' },
  social: { flexDirection: 'row', justifyContent: 'center', gap: spacing[16] },
});
