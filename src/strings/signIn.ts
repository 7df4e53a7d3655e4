/*
 * Supplies the wording and accessibility texts for logging in, for a password field that can be
 * revealed, for Apple sign-in and for switching biometrics on or off. Fixed wording sits in plain
 * properties, while wording that depends on a cause, a sensor or an error is a function that
 * builds its string when called. The templates that read AppConfig and serviceDetails outside a
 * function run once, when the module loads, and keep that result afterwards. Nothing here changes
 * state, so the groups can be read in any order.
 */
import { AppConfig } from '@/core/config/AppConfig';
import type { SensorType } from '@/platform/biometrics/types';

import { biometricSwitch, type Value } from './phrases';
import { serviceDetails } from './serviceDetails';

/**
 * The number in passwordLength is plain text and enforces nothing. The password hint in signUp.ts
 * also says 8, so a new minimum means editing both.
 */
export const LoginScreenStrings = {
  signIn: 'Log in',
  emailAddress: 'Email address',
  password: 'Password',
  userForgottenPassword: "I've forgotten my password",
  createAccount: 'Choose a cause and create account',
  showPassword: 'show',
  hidePassword: 'hide',
  useBiometris: biometricSwitch,
  sourceEmail: 'Email',
  sourceApple: 'Apple',
  sourceFacebook: 'Facebook',
  header: 'Welcome back',
  login: 'Log in',
  loginSubHead: 'Log in to carry on raising',
  forgottenPassword: 'Forgotten your password?',
  resetPassword: 'Reset it',
  dontHaveAccount: "Don't have an account?",
  terms: 'Terms',
  privacy: 'Privacy',
  bulletDivider: ' • ',
  signInWithFacebook: 'Log in with Facebook',
  signInWithApple: 'Sign in with Apple',
  error: {
    login: "Some of your log in details weren't entered correctly. Try entering them again.",
    biometrics: "We couldn't log you in that way. Enter your email address and password.",
    unavailable: "We can't log you in at the moment. Try again shortly.",
    sessionOver: 'Your session has ended. Log in again to carry on.',
    emptyEmail: 'Email address is required',
    emptyPassword: 'Password is required',
    invalidEmail: `Email address must be in the correct format, like ${serviceDetails.sampleEmail}`,
    passwordLength: 'Password must be at least 8 characters',
    failedAppleSignIn: "There's no quillbury account created with Apple ID",
    failedFacebookLogin:
      "It looks like there's no quillbury account created by using your Facebook profile. Try signing in with Apple ID or by using your email and password.",
  },
  accessibility: {
    loginBtn: 'login screen - login button',
    enterUsernameField: 'login screen - enter username',
    enterPasswordField: 'login screen - enter password',
    loginFacebookBtn: 'login screen - login facebook button',
    signInWithAppleBtn: 'login screen - sign in with apple button',
    header: 'login screen - header',
    loginScreen: 'login screen',
    loginFacebookBtnImage: 'login screen - login facebook button image',
    signInWithAppleBtnImage: 'login screen - sign in with apple button image',
    signUpContainer: 'login screen - sign up container',
    signUp: 'login screen - sign up',
    signUpLinkText: 'login screen - sign up link text',
    termsContainer: 'login screen - terms container',
    terms: 'login screen - terms',
    termsLinkText: 'login screen - terms link text',
    privacy: 'login screen - privacy',
    privacyLinkText: 'login screen - privacy link text',
    forgotPasswordContainer: 'login screen - forgot password container',
    forgotPassword: 'login screen - forgot password',
    emailNotValid: 'login screen - email not valid',
    emailErrorMessageContainer: 'login screen - email error message container',
    socialLoginErrorMessageContainer: 'login screen - social login error message container',
    passwordErrorMessageContainer: 'login screen - password error message container',
    alertCreateAccountLink: 'login screen - create account link',
    // The error becomes part of the label, so a different message gives a different label:
    // "Password is required" gives "login screen - error message Password is required".
    errorMessage: (error: Value) => `login screen - error message ${error}`,
    socialLoginErrorMessage: (error: Value) => `login screen - social login error message ${error}`,
  },
};

export const PasswordToggleInputStrings = {
  password: 'Password',
  accessibility: {
    visibilityIcon: 'passwordToggleInput - visibility icon',
    showPassword: 'show password',
    hidePassword: 'hide password',
  },
};

export const AppleAuth = {
  // The full stop is added here, so pass the cause name without one.
  supporting: (causeName: Value) => `Thank you for choosing to support ${causeName}.`,
  accessibility: {
    getStarted: 'Get started',
  },
};

/**
 * The two permission questions take the app name at load time, so a later change to
 * AppConfig.appName does not reach them. The login prompt names quillbury in every edition.
 */
export const BiometricsStrings = {
  // The sensor's identifier goes in unchanged, so FaceID gives "FaceID is required to log in to
  // quillbury", without the space that the status texts below put in "Face ID".
  loginPrompt: (sensor: SensorType) => `${sensor} is required to log in to quillbury`,
  allowFaceID: `Do you want to allow “${AppConfig.appName}” to use FaceID?`,
  allowBiometrics: `Do you want to allow “${AppConfig.appName}” to use Biometrics?`,
};

/**
 * Whole sentences are stored per sensor because the verb varies: "Touch ID is" but "Biometrics
 * are". The Record type makes the compiler reject this table if SensorType gains a member that has
 * no sentence here.
 */
const enabledSensor: Record<SensorType, string> = {
  FaceID: 'Face ID is enabled',
  TouchID: 'Touch ID is enabled',
  Biometrics: 'Biometrics are enabled',
};

const disabledSensor: Record<SensorType, string> = {
  FaceID: 'Face ID is disabled',
  TouchID: 'Touch ID is disabled',
  Biometrics: 'Biometrics are disabled',
};

/**
 * The two sensor tables are looked up by SensorType, whereas the functions take a display name and
 * insert it as given. Passing "Touch ID" to enabledDescription starts the sentence "You can now
 * sign in with Touch ID".
 */
export const BiometricsSettingsStrings = {
  loginQuicker: 'Log in quicker',
  description: (biometryName: Value) =>
    `Enabling ${biometryName} means you'll be able to log in that much faster`,
  enabledSensor,
  disabledSensor,
  enabledDescription: (biometryName: Value) =>
    `You can now sign in with ${biometryName}, you can turn this off at anytime.`,
  disabledDescription: (biometryName: Value) => `Please enable ${biometryName} for quillbury`,
  enabled: 'Enabled',
  disabled: 'Disabled',
};
