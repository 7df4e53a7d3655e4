/**
 * Holds fixed wording for the donation history and payment help and, in a second object, for
 * confirming one tracked donation. There are no functions here, so amounts, names and dates have
 * to be placed beside these texts by the code that shows them. The help texts follow a donation
 * through its stages: tracked but not ready, available for payment, then paid to the cause. The
 * £15 threshold is wording only, and editing it changes no calculation.
 */
export const DonationStrings = {
  amountRaisedPlaceHolder: "You've raised",
  supportsRaisedPlaceHolder: 'Supporters have raised',
  headerLinkText: 'Donations explained',
  claimMissingDonation: 'Claim a missing donation',
  totalDonation: 'donations in total',
  helpAndClaim: 'Help & Claim',
  missingDonation: "Can't see your donation?",
  competitionPrize: 'Competition Prize',
  makeAClaimButton: 'Make a claim',
  haventRaisedHeader: 'No donations raised yet.',
  haventRaisedBodyText: 'Once you start raising donations, they will appear here.',
  noDonatonLink: 'or make a claim for missing donations',
  notificationPrimerTitle: 'Stay in the know',
  notificationPrimerParagraph:
    'Get notified when the donations raised through your own shopping have been confirmed ',
  learnMore: 'Learn more',
  viewAllStatements: 'View all statements',
  details: {
    type: 'Donation type',
    cause: 'For',
    spent: 'Spent',
    id: 'Transaction ID',
    comments: 'Comments',
    query: 'Query this donation',
  },
  causePaymentHelp: {
    totalRaisedHeader: 'Total raised',
    totalRaisedBody:
      'This is the all-time running total of donations which have been raised for your cause.',
    paidToCauseHeader: 'Paid to your cause',
    paidToCauseBody:
      'This is the value of donations which have already been paid out to your cause.',
    availableHeader: 'Available for payment',
    availableBody:
      'This is the value of donations which have been paid to us by the retailer and will be sent to your cause in the next payment run. The total value needs to be above £15 to be eligible for payment.',
    notReadyHeader: 'Not ready for payment',
    notReadyBody:
      'This is the value of the donations which have been tracked but not yet confirmed or paid to us by the retailer. This sum includes pending referral payments.',
  },
  accessibility: {
    youTab: 'Donation details - you tab',
    causeTab: 'Donation details - cause tab',
    paymentsTab: 'Donation details - payments tab',
    shopNow: 'Start shopping',
    makeAClaimButton: 'Make a claim',
    showDetails: 'show transaction data',
    hideDetails: 'hide transaction data',
  },
};

/**
 * Keys are case-sensitive, and `Retailer` starts with a capital unlike its neighbours, so it must
 * be read with that spelling. `surveyAgreeText` and `surveyDisagreeText` are alternative replies
 * to `surveyTitle`, and their emoji are part of the strings, so whatever displays them must handle
 * characters outside plain text.
 */
export const DonationConfirmationStrings = {
  title: 'We’ve tracked your donation!',
  donationText: 'donation',
  Retailer: 'Retailer',
  purchaseDate: 'Purchase Date',
  amountSpentDesc: 'Eligible amount spent',
  transactionId: 'Transaction ID',
  drPromoCardTitle: 'Get donations in one tap, next time!',
  drPromoCardLinkText: 'Add the Donation Reminder',
  rewardLinkTitle: 'Check your Stamp card',
  buttonText: 'View your donation history',
  surveyTitle: 'Happy with the information above?',
  surveyAgreeText: 'Thank you! 💚',
  surveyDisagreeText: 'Let us help you further! 💪',
  disagreeLinkText: 'Report a problem with your donations',
};
