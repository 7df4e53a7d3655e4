/*
 * Supplies the wording for signing up: the choice of method, the form with its hints and errors,
 * and the follow-up request for missing details. Every entry is fixed text except the biometric
 * switch, which comes from phrases and is the same value that the login texts use. A change to
 * that shared value therefore shows in both places.
 */
import { biometricSwitch } from './phrases';

/**
 * Some accessibility texts repeat the visible wording and others differ from it, such as "Log in
 * link" beside "Log in". Changing a visible text leaves its accessibility counterpart as it was,
 * so check both.
 */
export const SignUpOptionsStrings = {
  createAnAccountOptions: 'Sign up',
  createAnAccount: 'Complete Sign up',
  useEmailAddress: 'Continue with email',
  createMyAccount: 'Create my account',
  continueWithAppleIntroText: 'Before proceeding, please accept the following:',
  getStarted: 'Get started',
  useApple: 'Continue with Apple',
  useFacebook: 'Continue with Facebook',
  alreadyHaveAnAccount: 'Already have an account?',
  signIn: 'Log in',
  accountExists: 'Account already exists - please sign in instead',
  accessibility: {
    createAccountButton: 'Create my account',
    useEmailAddressButton: 'Continue with email',
    alreadyAccountLabel: 'Already have an account',
    alreadyAccountLink: 'Log in link',
    alreadyAccountLinkText: 'Log in',
  },
};

/**
 * Keys such as firstName recur at the top level, in errors and in accessibility with different
 * meanings: "First name" is the field's text, while errors.firstName is "First name is required".
 * Take care to read from the right level.
 */
export const SignUpStrings = {
  firstName: 'First name',
  lastName: 'Last name',
  emailAddress: 'Email address',
  emailSubtitle: 'We will never pass your details to anyone without your permission',
  createAPassword: 'Password',
  passwordSubtitle: 'Your password must be at least 8 characters',
  useBiometris: biometricSwitch,
  submitEmailAddress: 'Submit email address',
  emailRequired: 'We need your email address',
  moreDetailsRequired: 'We need a few more details',
  errors: {
    firstName: 'First name is required',
    invalidFirstName: 'First name must not include any numbers',
    lastName: 'Last name is required',
    invalidLastName: 'Last name must not include any numbers',
    email: 'Email address is required',
    password: 'Password is required',
    radioVal: 'An option must be selected',
    emailAlreadyUsed: 'This email address already has an account',
  },
  accessibility: {
    firstName: 'First name',
    lastName: 'Last name',
    emailAddress: 'Email address',
    createAPassword: 'Create a password',
    createMyAccount: 'Create my account button',
    submitEmailAddress: 'Submit email address button',
    duplicateEmailError: 'Email address already used',
  },
};

/**
 * The two descriptions differ in what they ask for: one announces several details, the other just
 * an email address. Choose by which fields are still shown to the user.
 */
export const SignUpAdditionalInformationStrings = {
  additionalInfoTitle: 'Complete Sign up',
  additionalInfoDescriptionAllFields:
    'To keep you up-to-date on the status of your donation, we need a few extra details',
  additionalInfoDescriptionEmailOnly:
    'To keep you up-to-date on the status of your donation, we need an email address',
};
