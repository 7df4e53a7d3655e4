/*
 * Supplies the wording for the home screen and the setup steps, including the three referral
 * states: pending, successful and expired. Functions insert counts, amounts and dates exactly as
 * passed, so callers format them beforehand. The £5 bonus is written out in the titles and
 * descriptions, so a different bonus means editing each of those strings.
 */
import { favouritesHeader } from '@/core/helpers/storedTexts';

import type { Value } from './phrases';

/**
 * `favouritesHeader` is the imported value itself, placed on the object under the same name. The
 * object also has an export of the same name in homeTexts.ts, and an edit here does not reach that
 * one.
 */
export const HomescreenStrings = {
  appSetupProgressBarLabel: 'Finish setup',
  retailerSearchPlaceholder: 'Type a brand name...',
  // The singular is used for exactly 1: 0 gives '0 favourites' and 1 gives '1 favourite'.
  favourites: (count: number) => `${count} ${count === 1 ? 'favourite' : 'favourites'}`,
  topOffers: 'Top offers',
  favouritesHeader,
  favouriteYourBrandsTitle: 'Favourite your top brands',
  favouriteYourBrandsSubtitle: 'Adding favourites makes shopping and raising donations even easier',
  favouriteYourBrandsSubtitleTablet:
    'Adding favourites makes shopping and \nraising donation even easier',
  addFavourites: 'Add favourites',
  manageFavourites: 'manage',
  showMeHowToRaiseTitle: 'How to raise FREE donations',
  showMeHowToRaiseBody:
    'Search for a brand you want to shop with, click "shop now" and then shop as you normally would on their website.',
  showMeHowToRaiseBottomBody:
    'When you checkout, the brand you are shopping with will send your cause a donation as a “Thank you”.',
  referralPendingTitle: 'Get a £5 bonus for your cause!',
  referralSuccessTitle: 'Your cause will receive a £5 bonus!',
  referralExpiredTitle: 'You’ve missed your referral bonus!',
  // The amount needs its currency sign on arrival: '£3.20' and '1 June' give 'You’ve got £3.20
  // left to raise by 1 June …'.
  referralPendingDesc: (amountLeft: Value, expiryDate: Value) =>
    `You’ve got ${amountLeft} left to raise by ${expiryDate} to get your cause a £5 bonus.`,
  referralSuccessDesc: (expiryDate: Value) =>
    `For raising £5 in eligible donations before ${expiryDate}, your cause will receive a £5 bonus.`,
  referralExpiredDesc: (expiryDate: Value) =>
    `Unfortunately you didn’t raise £5 in paid donations before ${expiryDate} so your cause didn’t receive a £5 bonus.`,
  referralBtnPending: 'Find out more',
  referralBtnSuccess: 'View donations page',
  referralBtnExpired: 'Dismiss',
  referralScreenDesc: (expiryDate: Value) =>
    `Raise £5 by ${expiryDate} and your cause will receive a £5 bonus `,
  referralProgress: 'Your progress:',
  // First piece of a sentence continued by `referralProgressDesc2`, `referralProgressDescEligible`
  // and `referralProgressDescDonations`. The pieces carry no spaces at their joins, so the layout
  // has to supply them.
  referralProgressDesc1: (amountRaised: Value) => `You’ve raised ${amountRaised} so far,`,
  referralProgressDesc2: (eligibleAmount: Value) => `of which ${eligibleAmount} are`,
  referralProgressDescEligible: 'eligible',
  referralProgressDescDonations: 'donations',
  amountLeft: (amount: Value) => `${amount} left`,
  confirmDonationTitle: 'What are eligible donations?',
  confirmDonationDesc:
    'When a donation is raised, this amount will show as “Pending” until the brand confirms the cancellation or returns period is complete.\n\nOnce the cancellation or return period is complete and the brand sends the donation to us, it will count towards your referral bonus.',
  viewDonations: 'View all donations',
  headerTitle: 'Home',
  headerLinkText: 'View your donations',
  headerHasNotRaisedButtonText: 'Start raising',
  headerHasNotRaisedSubhead: 'Shop with a brand to raise your first donation',
  headerHasNotRaisedTitle: 'Ready to raise?',
  goToHome: 'Go to home',
  accessibility: {
    manageFavourites: 'manage favourites',
    promotionalCarousel: 'Promotional Carousel',
    tenancyBanner: 'Tenancy Banner',
    promotionalCard: 'Promotional Card',
    listHeader: 'List header',
    browseMoreButton: 'Browse more button',
  },
};

/**
 * The second step has one description for iOS and one for Android; the caller picks between them,
 * as nothing here checks the platform.
 */
export const AppSetupModalScreen = {
  // Neither number is checked against the other: 1 and 3 give 'Finish Setup 1/3'.
  title: (completedSteps: Value, totalSteps: Value) =>
    `Finish Setup ${completedSteps}/${totalSteps}`,
  description:
    'You’re almost there! Complete all the tasks to unlock the ultimate quillbury experience',
  stepFirstTitle: 'Start your journey',
  stepFirstDescription: 'Sign up or log in to the app',
  stepSecondTitle: 'Unlock the app’s full potential',
  stepSecondDescriptionIos: 'Connect the app to Safari',
  stepSecondDescriptionAndroid: 'Activate the app',
  stepThirdTitle: 'Take the next step',
  stepThirdDescription: 'Raise your first donation',
};
