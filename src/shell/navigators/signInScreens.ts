/*
 * Describes the signed-out stack as data: a route name leads to a function that returns the screen
 * and, for all but the first route, to one that returns the header options. Nothing is rendered
 * here; whoever builds the stack calls these functions. Besides login and sign-up, the table holds
 * the search for a cause and the page on which a non-supporter changes theirs.
 */
import { authHeaderOptions, colouredBackHeader } from '@/components/headers/headerOptions';
import { isIpad } from '@/core/config/device';
import { ROUTES } from '@/core/navigation/routes';
import {
  NonSupporterChangeScreen,
  SignUpCauseEntry,
  SignUpCauseInfoScreen,
  SignUpCauseSearchScreen,
} from '@/screens/causes';
import {
  LoginScreen,
  SignUpAdditionalInformationScreen,
  SignUpOptionsContinueSocialScreen,
  SignUpOptionsScreen,
  SignUpScreen,
  WelcomeScreen,
} from '@/screens/signIn';
import { HeaderType } from '@/theme/navigationStyles';

import type { StackEntry } from './ScreenStack';

const causeSearchHeader = () => colouredBackHeader(HeaderType.TEAL);

/** Everything that a signed-out visitor can reach. */
export const SIGN_IN_STACK: StackEntry = {
  screens: {
    [ROUTES.Onboarding]: { screen: () => WelcomeScreen },
    [ROUTES.Login]: { screen: () => LoginScreen, options: authHeaderOptions },
    [ROUTES.SignUpCauseSearch]: {
      screen: () => SignUpCauseSearchScreen,
      options: causeSearchHeader,
    },
    [ROUTES.SignUpCauseSearchEntry]: {
      screen: () => SignUpCauseEntry,
      options: causeSearchHeader,
    },
    [ROUTES.SignUpCauseInfo]: {
      screen: () => SignUpCauseInfoScreen,
      // The device is asked when the header is built, not when this table is: an iPad gets the
      // white header, anything else the teal one.
      options: () => colouredBackHeader(isIpad() ? HeaderType.WHITE : HeaderType.TEAL),
    },
    [ROUTES.SignUpOptions]: { screen: () => SignUpOptionsScreen, options: authHeaderOptions },
    [ROUTES.SignUpOptionsContinueSocialScreen]: {
      screen: () => SignUpOptionsContinueSocialScreen,
      options: () => colouredBackHeader(HeaderType.WHITE, true),
    },
    [ROUTES.SignUpAdditionalInformation]: {
      screen: () => SignUpAdditionalInformationScreen,
      options: () => colouredBackHeader(HeaderType.WHITE),
    },
    [ROUTES.SignUp]: { screen: () => SignUpScreen, options: authHeaderOptions },
    [ROUTES.NonSupporterChangeCause]: {
      screen: () => NonSupporterChangeScreen,
      // The empty title keeps the route's name out of the bar, and without the gesture a swipe
      // does not dismiss the page.
      options: () => ({ headerShown: true, title: '', gestureEnabled: false }),
    },
  },
};
