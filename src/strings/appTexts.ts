/*
 * Holds the English wording for navigation and for the way in: welcome, onboarding, log-in and
 * sign-up with its choice of a cause. The tables are built once, when the module loads, and
 * entries that need a value are functions called with it later. Log-in and sign-up share one table
 * for the biometric switch, and the sentences about supporters come from the shared phrases. Where
 * a table has an `accessibility` group, its labels are separate from the visible text, so one can
 * change without the other.
 */
import type { SensorType } from '@/platform/biometrics/types';
import {
  getSupportersStringFromFormatted,
  getSupportersStringFromUnformatted,
  type Value,
} from './phrases';
import { serviceDetails } from './serviceDetails';

/**
 * Partial allows a sensor type to be left out, as FaceID is here: looking it up gives undefined,
 * and whoever shows the switch has to reckon with that. The same object is used by log-in and
 * sign-up, so a change shows in both.
 */
const biometricSwitch: Partial<Record<SensorType, string>> = {
  TouchID: 'Enable Touch ID',
  Biometrics: 'Enable Biometrics',
};

/**
 * Several spoken tab labels carry their position, from 'Shop, tab 1 of 5' to 'Cause Donations, tab
 * 5 of 5'. These numbers are plain text and follow nothing, so moving, adding or removing a tab
 * means editing them by hand.
 */
export const RouterStrings = {
  tabHome: 'Home',
  tabOffers: 'Offers',
  tabCause: 'Cause',
  tabRewards: 'Rewards',
  inStore: 'In-store',
  inStoreDonations: 'In-store donations',
  tabCauseDonations: 'Donations',
  tabBrowse: 'Browse',
  tabFavourites: 'Favourites',
  accountScreen: 'Account',
  tabActivity: 'Activity',
  login: 'Log in',
  signUp: 'Sign up',
  search: 'Search',
  supportCause: 'Support this cause',
  retailerDetails: 'Brand details',
  searchResults: 'Search results',
  seeMore: 'See more',
  referralList: 'Your referrals',
  donationHistoryFilters: 'Filter donations',
  donationReminderEnable: 'Enable the Donation Reminder',
  accessibility: {
    tabHome: 'Shop, tab 1 of 5',
    tabRewards: 'Rewards tab 4 of 5',
    tabCauseDonations: 'Cause Donations, tab 5 of 5',
    accountIconLink: 'Account icon with link',
    tabOffers: 'Offers, tab 2 of 5',
    tabCause: 'Cause, tab 3 of 5',
    tabActivity: 'Activity tab',
  },
};

export const NavigationStrings = {
  back: 'Back',
};

/**
 * The whitelabel entries stand beside the ordinary ones, and nothing here chooses between them:
 * the screen has to pick the whole set, or it will mix the two wordings.
 */
export const WelcomeScreenStrings = {
  titleSubtext: 'Turn your everyday spending into magic',
  signUp: 'Choose a cause and create account',
  signIn: 'Log in to your existing account',
  whitelabelTitleSubtext: 'for',
  whitelabelSignUp: 'Create account',
  whitelabelSignIn: 'Log in',
};

export const OnboardingScreenStrings = {
  login: 'Log in',
  signUp: 'Sign up',
  accessibility: {
    getStartedBtn: 'onboarding screen - get started button',
    signUpBtn: 'onboarding screen - sign up button',
    activitySpinner: 'onboarding screen - activity spinner',
    // The four carousel labels differ by the part they name, so the parts of one slide stay
    // distinct, and the value keeps the slides apart: 2 gives 'onboarding screen - carousel entry
    // 2'.
    carouselEntry: (slide: Value) => `onboarding screen - carousel entry ${slide}`,
    carouselImage: (slide: Value) => `onboarding screen - carousel image ${slide}`,
    carouselHeading: (slide: Value) => `onboarding screen - carousel heading ${slide}`,
    carouselBody: (slide: Value) => `onboarding screen - carousel body ${slide}`,
  },
};

export const AppleAuth = {
  // The name is put in as it comes and the full stop is added here, so a name that ends in one
  // would show two.
  supporting: (causeName: Value) => `Thank you for choosing to support ${causeName}.`,
  accessibility: {
    getStarted: 'Get started',
  },
};

/**
 * The error for a wrong email takes its example address from serviceDetails, so it is changed
 * there. The minimum of 8 characters is only wording and checks nothing; it stands again in
 * SignUpStrings, and both have to agree with the rule that is enforced.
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
    // The message is part of the label, so rewording an error changes the label too.
    errorMessage: (error: Value) => `login screen - error message ${error}`,
    // Worded differently from the label above, so the same message can be told apart when it comes
    // from a social login.
    socialLoginErrorMessage: (error: Value) => `login screen - social login error message ${error}`,
  },
};

export const PasswordToggleInputStrings = {
  password: 'Password',
  accessibility: {
    visibilityIcon: 'passwordToggleInput - visibility icon',
  },
};

/**
 * The visible texts and the labels partly repeat each other, but they are separate strings:
 * changing 'Continue with email' for the eye leaves what is read out as it was, unless both are
 * edited.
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
  accessibility: {
    createAccountButton: 'Create my account',
    useEmailAddressButton: 'Continue with email',
    alreadyAccountLabel: 'Already have an account',
    alreadyAccountLink: 'Log in link',
    alreadyAccountLinkText: 'Log in',
  },
};

/**
 * Each field has a text for its name, one for being empty and, for the two names, one for
 * containing numbers. Which of them applies is decided by the form, so these entries hold no order
 * of checks.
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
 * Two descriptions for one page: the first for when several details are missing, the second for
 * when the email address is the one thing needed.
 */
export const SignUpAdditionalInformationStrings = {
  additionalInfoTitle: 'Complete Sign up',
  additionalInfoDescriptionAllFields:
    'To keep you up-to-date on the status of your donation, we need a few extra details',
  additionalInfoDescriptionEmailOnly:
    'To keep you up-to-date on the status of your donation, we need an email address',
};

/**
 * There are two entries for supporters because counts arrive in two forms: one helper takes a
 * count that still has to be formatted, the other a text that already is. Passing the wrong form
 * would format twice or not at all.
 */
export const SignUpCauseSearchStrings = {
  header: 'Choose a cause',
  subHeader: 'Local charity? School PTA? Find something you care about.',
  featuredHeader: 'Our popular causes',
  // Adds no currency sign, so the amount has to come formatted: '£250' gives '£250 raised'.
  amountRaised: (amount: Value) => `${amount} raised`,
  supporters: getSupportersStringFromUnformatted,
  supportersFromFormatted: getSupportersStringFromFormatted,
  categoryHeader: 'Categories',
  category: 'Category',
  accessibility: {
    mainScrollView: 'sign up cause search - main scroll view',
    header: 'sign up cause search - header',
    searchBox: 'sign up cause search - search box',
    featuredHeader: 'sign up cause search - featured header',
    featuredCausesScrollView: 'sign up cause search - featured causes scroll view',
    // This label and those below it describe the parts of one card. Each names its part before the
    // cause, so the link, card and logo of the same cause do not share a label.
    featuredCauseLink: (cause: Value) => `sign up cause search - featured cause link ${cause}`,
    featuredCauseCard: (cause: Value) => `sign up cause search - featured cause card ${cause}`,
    featuredCauseHeader: (cause: Value) => `sign up cause search - featured cause header ${cause}`,
    featuredCauseLogo: (cause: Value) => `sign up cause search - featured cause logo ${cause}`,
    featuredCauseName: (cause: Value) => `sign up cause search - featured cause name ${cause}`,
    featuredCauseDescription: (cause: Value) =>
      `sign up cause search - featured cause description ${cause}`,
    featuredCauseAmount: (cause: Value) => `sign up cause search - featured cause amount ${cause}`,
    // Labels the place where the supporters are shown; the value is the cause, not their number.
    featuredCauseSupporters: (cause: Value) =>
      `sign up cause search - featured cause supporters ${cause}`,
    featuredCauseImage: (cause: Value) => `sign up cause search - featured cause image ${cause}`,
  },
};

/**
 * The placeholder is a whole sentence and not a zero amount, so it takes the place of the figure
 * and is not to be joined to it.
 */
export const SignUpCauseInfoStrings = {
  supportCauseButtonText: 'Sign up and support this cause',
  amountPlaceholder: 'No donations raised yet',
  causeAmountHeader: 'Raised',
  causeSupporterHeader: 'Supporters',
  causeTitle: 'Cause',
  signInHeader: 'Already have an account?',
  supportComponentHeader: 'Support this cause',
  viewSignInOptions: 'View log in options',
  infoHeader: 'About this cause',
  accessibility: {
    supportThisCauseButton: 'Support this cause button',
    // The number keeps several logos apart: 2 gives 'cause info - logo #2'.
    causeInfoLogo: (number: Value) => `cause info - logo #${number}`,
  },
};
