import { currencyFormat } from '@/core/helpers/money';

import {
  getSupportersStringFromFormatted,
  getSupportersStringFromUnformatted,
  type Value,
} from './phrases';

export const SignUpCauseSearchStrings = {
  header: 'Choose a cause',
  subHeader: 'Local charity? School PTA? Find something you care about.',
  featuredHeader: 'Our popular causes',
  amountRaised: (amount: Value) => `${amount} raised`,
  supporters: getSupportersStringFromUnformatted,
  supportersFromFormatted: getSupportersStringFromFormatted,
};

export const SignUpCauseInfoStrings = {
  supportCauseButtonText: 'Sign up and support this cause',
  amountPlaceholder: 'No donations raised yet',
};

export const CauseSearchStrings = {
  resultsCount: (count: number, query: Value) =>
    `We found ${count} cause${count === 1 ? '' : 's'} for “${query}”`,
  loadingMore: 'loading more results...',
  error: {
    minimumLength: 'To search for a cause, type at least two characters',
  },
};

export const CauseSearchResultsStrings = {
  placeholder: 'Start typing the name of a cause...',
  accessibility: {
    searchBar: 'cause search results - search bar',
  },
};

export const CauseStrings = {
  aboutCauseTab: { key: 'aboutCause', title: 'About' },
  topSupportersTab: { key: 'topSupporters', title: 'Top supporters' },
  unknownTab: 'Unknown tab',
  headerSupporters: getSupportersStringFromUnformatted,
  leaderboard: 'Leaderboard',
  yourPositionHeader: 'Your position',
  userNameReplacement: 'You',
  topSupportersHeader: 'Top supporters',
  error: 'There was an issue fetching the supporter list',
  retryButton: 'Retry',
  aboutTitle: (causeName: Value) => `About ${causeName}`,
  showMore: 'read more',
  showLess: 'read less',
  charityNumber: (number: Value) => `Charity number: ${number}`,
  causeSettings: {
    editYourCauseInfo: 'Edit your cause information',
    editPaymentDetailsInfo: 'View and edit your cause payment information',
    transferYourCauseInfo: 'Pass your cause onto a new admin',
    closeYourCauseInfo: 'Delete your cause on quillbury',
  },
  causeSelect: {
    chosenCause: (causeName: Value) => `You've chosen to support “${causeName}”`,
    changeCause: 'Change cause',
  },
};

export const FeatureCardStrings = {
  attentionGrabberText: 'Ready to view!',
  attentionGrabberSpecialUpdateText: 'Special update',
  monthlyTitle: (monthName: Value) => `View your ${monthName} update`,
  paragraph: (firstDay: Value, lastDay: Value) => `From ${firstDay} to ${lastDay} `,
  yearlyTitle: (_year?: Value) => 'Your Donation Day summary',
};

export const NonSupporterStrings = {
  header: 'This account already supports',
  instructionTextStart: 'To use this app you need to change your cause to ',
  instructionTextEnd: ' and raise donations for them instead.',
  buttonText: 'Change my cause',
  modalConfirmationTitle: 'This action is not reversible',
  modalConfirmationBody: 'You are about to change your cause to ',
  changeCause: {
    changingTo: 'Changing your cause to',
    errorText: 'We were unable to change your cause',
    errorButtonText: 'Try Again',
    errorBackText: 'Go back',
  },
};

export const CauseReferralScreenStrings = {
  referralCtaLabelDefault: 'Invite supporters',
  buttonShareLink: 'Share your cause link',
  linkReferralShare: 'Terms and conditions',
  toastCopySuccessMessage: 'Cause link copied to clipboard',
};

/** What a cause has raised, in pounds, as the cause screens word it. */
export const buildCauseAmount = (amount?: number | string | null) => {
  if (!amount || !parseFloat(String(amount))) return SignUpCauseInfoStrings.amountPlaceholder;
  return SignUpCauseSearchStrings.amountRaised(currencyFormat(amount));
};
