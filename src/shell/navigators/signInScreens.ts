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

/** An iPad shows these screens as a card, without a header. */
const formHeader = () => ({ ...authHeaderOptions(), headerShown: !isIpad() });

const causeSearchHeader = () => colouredBackHeader(HeaderType.TEAL);

/** Everything that a signed-out visitor can reach. */
export const SIGN_IN_STACK: StackEntry = {
  screens: {
    [ROUTES.Onboarding]: { screen: () => WelcomeScreen },
    [ROUTES.Login]: { screen: () => LoginScreen, options: formHeader },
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
      options: () => colouredBackHeader(isIpad() ? HeaderType.WHITE : HeaderType.TEAL),
    },
    [ROUTES.SignUpOptions]: { screen: () => SignUpOptionsScreen, options: formHeader },
    [ROUTES.SignUpOptionsContinueSocialScreen]: {
      screen: () => SignUpOptionsContinueSocialScreen,
      options: () => colouredBackHeader(HeaderType.WHITE, true),
    },
    [ROUTES.SignUpAdditionalInformation]: {
      screen: () => SignUpAdditionalInformationScreen,
      options: () => colouredBackHeader(HeaderType.WHITE),
    },
    [ROUTES.SignUp]: { screen: () => SignUpScreen, options: formHeader },
    [ROUTES.NonSupporterChangeCause]: {
      screen: () => NonSupporterChangeScreen,
      options: () => ({ headerShown: true, title: '', gestureEnabled: false }),
    },
  },
};
