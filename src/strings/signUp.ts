export const SignUpOptionsStrings = {
  createAnAccountOptions: 'Sign up',
  createAnAccount: 'Complete Sign up',
  useEmailAddress: 'Continue with email',
  createMyAccount: 'Create my account',
  continueWithAppleIntroText: 'Before proceeding, please accept the following:',
  getStarted: 'Get started',
  useApple: 'Continue with Apple',
  useFacebook: 'Continue with Facebook',
};

export const SignUpStrings = {
  firstName: 'First name',
  lastName: 'Last name',
  emailAddress: 'Email address',
  emailSubtitle: 'We will never pass your details to anyone without your permission',
  createAPassword: 'Password',
  passwordSubtitle: 'Your password must be at least 8 characters',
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
};

export const SignUpAdditionalInformationStrings = {
  additionalInfoTitle: 'Complete Sign up',
  additionalInfoDescriptionAllFields:
    'To keep you up-to-date on the status of your donation, we need a few extra details',
  additionalInfoDescriptionEmailOnly:
    'To keep you up-to-date on the status of your donation, we need an email address',
};
