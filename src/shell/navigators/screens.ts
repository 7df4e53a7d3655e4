import type { ComponentType } from 'react';

import { ROUTES, type RouteName } from '@/core/navigation/routes';
import * as causes from '@/screens/causes';
import * as donations from '@/screens/donations';
import * as home from '@/screens/home';
import * as instore from '@/screens/instore';
import * as offers from '@/screens/offers';
import * as retailers from '@/screens/retailers';
import * as signIn from '@/screens/signIn';

// Screens type their own parameters; the navigators only mount them.
type Screen = ComponentType<any>;

/**
 * Which screen or stack stands behind a route. The functions keep a screen's modules from being
 * loaded before it is first opened. A route that is missing here is left out of its navigator, and
 * links to it lead to the Home tab.
 */
export const SCREENS: Partial<Record<RouteName, () => Screen>> = {
  [ROUTES.Onboarding]: () => signIn.WelcomeScreen,
  [ROUTES.Login]: () => signIn.LoginScreen,
  [ROUTES.SignUpCauseSearch]: () => causes.SignUpCauseSearchScreen,
  [ROUTES.SignUpCauseSearchEntry]: () => causes.SignUpCauseEntry,
  [ROUTES.SignUpCauseInfo]: () => causes.SignUpCauseInfoScreen,
  [ROUTES.SignUpOptions]: () => signIn.SignUpOptionsScreen,
  [ROUTES.SignUpOptionsContinueSocialScreen]: () => signIn.SignUpOptionsContinueSocialScreen,
  [ROUTES.SignUpAdditionalInformation]: () => signIn.SignUpAdditionalInformationScreen,
  [ROUTES.SignUp]: () => signIn.SignUpScreen,
  [ROUTES.NonSupporterChangeCause]: () => causes.NonSupporterChangeScreen,

  [ROUTES.RetailerScreen]: () => retailers.RetailerDetails,
  [ROUTES.RetailerModal]: () => retailers.RetailerWebViewScreen,
  [ROUTES.GuidedFavourites]: () => retailers.GuidedFavourites,

  [ROUTES.OffersTab]: () => offers.OffersStackScreen,
  [ROUTES.InstoreTab]: () => instore.InstoreStackScreen,

  [ROUTES.CauseMainPage]: () => causes.CauseDetails,
  [ROUTES.CauseReferralModalTrayStack]: () => causes.CauseReferralModalTrayScreen,

  [ROUTES.CauseDonationsTab]: () => donations.DonationStackScreens,
  [ROUTES.DonationConfirmationTrayStack]: () => donations.DonationConfirmationTrayStackScreen,
  [ROUTES.DonationHelpStack]: () => donations.DonationHelpModalStackScreen,
  [ROUTES.ActivitiesDonConStack]: () => donations.ActivityDonationConfirmationScreen,
  [ROUTES.BigDonationsMainPage]: () => donations.BigDonationsScreen,
  [ROUTES.SummaryPlaybackMonthlyTray]: () => donations.SummaryPlaybackMonthlyTrayScreen,
  [ROUTES.SummaryPlaybackYearlyTray]: () => donations.SummaryPlaybackYearlyTrayScreen,

  [ROUTES.HomeTab]: () => home.HomeStackScreen,
  [ROUTES.RouteHomeAppSetupModalStack]: () => home.AppSetupTrayModalStackScreen,
};
