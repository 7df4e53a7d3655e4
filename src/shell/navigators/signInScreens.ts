import {
  authHeaderOptions,
  backHeader,
  colouredBackHeader,
} from '@/components/headers/headerOptions';
import { isIpad } from '@/core/config/device';
import { ROUTES } from '@/core/navigation/routes';
import * as causes from '@/screens/causes';
import * as signIn from '@/screens/signIn';
import { HeaderType } from '@/theme/navigationStyles';

import type { StackEntry } from './ScreenStack';

/** An iPad shows these screens as a card, without a header. */
const formHeader = () => ({ ...authHeaderOptions(), headerShown: !isIpad() });

const causeSearchHeader = () => colouredBackHeader(HeaderType.TEAL);

/** Everything that a signed-out visitor can reach. */
export const SIGN_IN_STACK: StackEntry = {
  screens: {
    [ROUTES.Onboarding]: { screen: () => signIn.WelcomeScreen },
    [ROUTES.Login]: { screen: () => signIn.LoginScreen, options: formHeader },
    [ROUTES.SignUpCauseSearch]: {
      screen: () => causes.SignUpCauseSearchScreen,
      options: causeSearchHeader,
    },
    [ROUTES.SignUpCauseSearchEntry]: {
      screen: () => causes.SignUpCauseEntry,
      options: causeSearchHeader,
    },
    [ROUTES.SignUpCauseInfo]: {
      screen: () => causes.SignUpCauseInfoScreen,
      options: () => colouredBackHeader(isIpad() ? HeaderType.WHITE : HeaderType.TEAL),
    },
    [ROUTES.SignUpOptions]: { screen: () => signIn.SignUpOptionsScreen, options: formHeader },
    [ROUTES.SignUpOptionsContinueSocialScreen]: {
      screen: () => signIn.SignUpOptionsContinueSocialScreen,
      options: () => colouredBackHeader(HeaderType.WHITE, true),
    },
    [ROUTES.SignUpAdditionalInformation]: {
      screen: () => signIn.SignUpAdditionalInformationScreen,
      options: backHeader,
    },
    [ROUTES.SignUp]: { screen: () => signIn.SignUpScreen, options: formHeader },
    [ROUTES.NonSupporterChangeCause]: {
      screen: () => causes.NonSupporterChangeScreen,
      options: () => ({ headerShown: true, title: '', gestureEnabled: false }),
    },
  },
};
