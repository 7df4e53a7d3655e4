/*
 * Supplies the wording for the welcome and onboarding screens, including the messages for an
 * invitation whose cause can't be used. Apart from the labels for carousel slides, which are built
 * from the slide value passed in, all of it is fixed text.
 */
import type { Value } from './phrases';

export const WelcomeScreenStrings = {
  titleSubtext: 'Turn your everyday spending into magic',
  signUp: 'Choose a cause and create account',
  signIn: 'Log in to your existing account',
  whitelabelTitleSubtext: 'for',
  whitelabelSignUp: 'Create account',
  whitelabelSignIn: 'Log in',
  error: {
    missingCause:
      "We couldn't find the cause that you were invited to support. Try the link again shortly, or sign up here.",
    otherCause:
      "The cause that you were invited to support doesn't take part in this app. Sign up here for one that does.",
    unavailable: "You can't create an account at the moment. Try again shortly.",
  },
};

export const OnboardingScreenStrings = {
  login: 'Log in',
  signUp: 'Sign up',
  accessibility: {
    getStartedBtn: 'onboarding screen - get started button',
    signUpBtn: 'onboarding screen - sign up button',
    activitySpinner: 'onboarding screen - activity spinner',
    welcome: 'Welcome',
    // Entry, image, heading and body of a slide share its value, so pass the same one to all four.
    // It is not shifted: 0 gives "carousel entry 0".
    carouselEntry: (slide: Value) => `onboarding screen - carousel entry ${slide}`,
    carouselImage: (slide: Value) => `onboarding screen - carousel image ${slide}`,
    carouselHeading: (slide: Value) => `onboarding screen - carousel heading ${slide}`,
    carouselBody: (slide: Value) => `onboarding screen - carousel body ${slide}`,
  },
};
