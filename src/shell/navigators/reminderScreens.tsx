/*
 * Declares the screens of the donation reminder for two audiences: members inside the app, through
 * REMINDER_SCREENS and REMINDER_TRAYS, and new members before it, through JOURNEY_SCREENS.
 * ReminderJourney mounts the latter within MandatoryJourney, as a navigator that stands on its
 * own. The guide is one shared entry that appears in both, so its pages have the same route names
 * and headers wherever they are opened.
 */
import { TransitionPresets } from '@react-navigation/stack';

import {
  colouredBackHeader,
  HeaderBackButton,
  stackCloseHeader,
} from '@/components/headers/headerOptions';
import { trayHeader } from '@/components/headers/trayHeaders';
import { Analytics } from '@/core/analytics/Analytics';
import { ROUTES } from '@/core/navigation/routes';
import {
  DonationReminderEnable,
  DonationReminderPage,
  DonationReminderTray,
  DREnableGuide,
  DREnableGuideEnhanced,
  DREnableInfoModal,
  DREnableScreen,
  DREnableWelcomeScreen,
  DRPermissionScreen,
  DRSuccessAndroidOnboarding,
  DRSuccessOnboarding,
  DRSuccessScreen,
  FullScreenImage,
  MandatoryJourney,
  ReminderGuide,
  reportStep,
} from '@/screens/reminder';
import { AccountStrings } from '@/strings/account';
import { globalHeaderOptions, HeaderType, trayModalGroupOptions } from '@/theme/navigationStyles';

import { modal, ScreenStack, type Screens, type StackEntry } from './ScreenStack';

/**
 * Used as the options of a whole stack, so it decides how the stack itself appears. There is no
 * platform check: the preset applies on iOS as well.
 */
const scaled = () => TransitionPresets.ScaleFromCenterAndroid;

/**
 * Shared by the app and the journey of new members. Any change to its pages or events shows up in
 * both.
 */
const GUIDE: StackEntry = {
  around: () => ReminderGuide,
  options: scaled,
  screenOptions: modal,
  screens: {
    [ROUTES.DonationReminderGuide]: {
      screen: () => DREnableGuide,
      options: () => colouredBackHeader(HeaderType.GOLD),
    },
    [ROUTES.DonationReminderGuideEnhanced]: {
      screen: () => DREnableGuideEnhanced,
      // The options receive the navigation object so that the close handler can first report the
      // tap and then leave the page.
      options: ({ navigation }) =>
        stackCloseHeader(() => {
          Analytics.experimentAction('andDREnableCloseTapped');
          navigation.goBack();
        }),
    },
    [ROUTES.DonationReminderPermission]: {
      screen: () => DRPermissionScreen,
      // The order of the two spreads matters: the gold header comes last, so it wins for each key
      // that both set, while the close button's other keys remain.
      options: ({ navigation }) => ({
        ...stackCloseHeader(() => {
          Analytics.account('CloseDRPermission');
          navigation.goBack();
        }),
        ...globalHeaderOptions(HeaderType.GOLD),
      }),
    },
  },
};

/** What opens above the tabs. */
export const REMINDER_SCREENS: Screens = {
  [ROUTES.DonationReminderGuideStack]: GUIDE,
  [ROUTES.DonationReminderSuccessStack]: {
    options: scaled,
    screenOptions: modal,
    screens: { [ROUTES.DonationReminderSuccess]: { screen: () => DRSuccessScreen } },
  },
  [ROUTES.DonationReminderSuccessOnboardingStack]: {
    screens: {
      [ROUTES.DonationReminderSuccessOnboarding]: { screen: () => DRSuccessOnboarding },
      [ROUTES.DonationReminderSuccessOnboardingImage]: { screen: () => FullScreenImage },
    },
  },
  [ROUTES.DonationReminderExperimentTrayStack]: {
    screens: {
      [ROUTES.DonationReminderExperimentPage]: {
        screen: () => DonationReminderEnable,
        options: ({ navigation }) => ({
          ...colouredBackHeader(HeaderType.MONO_CANVAS),
          // Placed after the spread to replace any back button from colouredBackHeader with one
          // that reports the tap before it goes back.
          headerLeft: () => (
            <HeaderBackButton
              onPress={() => {
                Analytics.experimentAction('trayDRImprovementTappedBack');
                navigation.goBack();
              }}
            />
          ),
        }),
      },
    },
  },
};

export const REMINDER_TRAYS: Screens = {
  [ROUTES.DonationReminderModalTrayStack]: {
    // Set on the stack and not on a page, so the settings page below is still the one that the
    // navigator opens.
    around: () => DonationReminderTray,
    screenOptions: modal,
    screens: {
      [ROUTES.DonationReminderPage]: {
        screen: () => DonationReminderPage,
        // The handler only reports; closing the tray is left to trayHeader.
        options: (shown) =>
          trayHeader(shown, AccountStrings.donationReminder, () =>
            Analytics.account('closeDrSettings'),
          ),
      },
    },
  },
  [ROUTES.AndroidDROnboardingEnhancedStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.AndroidDROnboardingEnhancedMainPage]: { screen: () => DRSuccessAndroidOnboarding },
    },
  },
};

/** What a new member can reach before the app. */
export const JOURNEY_SCREENS: Screens = {
  [ROUTES.DREnableStack]: {
    screens: {
      [ROUTES.DREnableWelcome]: { screen: () => DREnableWelcomeScreen },
      [ROUTES.DREnable]: {
        screen: () => DREnableScreen,
        // Without the swipe, the member cannot slide back from here to the welcome page. Only this
        // page is affected, as the option is not set on the stack.
        options: () => ({ gestureEnabled: false }),
      },
      [ROUTES.DREnableModalTrayStack]: {
        options: trayModalGroupOptions,
        screenOptions: modal,
        screens: {
          [ROUTES.DREnableInfoModal]: {
            // Lies three levels deep, under DREnableStack and DREnableModalTrayStack, so it opens
            // as a tray over the journey's own pages.
            screen: () => DREnableInfoModal,
            // Goes through reportStep, unlike the other headers here, which call Analytics
            // themselves.
            options: (shown) => trayHeader(shown, '', () => reportStep('drLearnMoreCloseTapped')),
          },
        },
      },
    },
  },
  [ROUTES.DonationReminderGuideStack]: GUIDE,
};

/**
 * The wrapper is added here and not in JOURNEY_SCREENS, because the screen tree needs the bare
 * table of routes.
 */
const JOURNEY: StackEntry = { around: () => MandatoryJourney, screens: JOURNEY_SCREENS };

/**
 * The stack is a constant of the module, so it stays the same object from one render to the next.
 */
export const ReminderJourney = () => <ScreenStack stack={JOURNEY} />;
