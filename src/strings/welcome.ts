import type { Value } from './phrases';

export const WelcomeScreenStrings = {
  titleSubtext: 'Turn your everyday spending into magic',
  signUp: 'Choose a cause and create account',
  signIn: 'Log in to your existing account',
  whitelabelTitleSubtext: 'for',
  whitelabelSignUp: 'Create account',
  whitelabelSignIn: 'Log in',
};

export const OnboardingScreenStrings = {
  accessibility: {
    welcome: 'Welcome',
    carouselEntry: (slide: Value) => `onboarding screen - carousel entry ${slide}`,
  },
};
