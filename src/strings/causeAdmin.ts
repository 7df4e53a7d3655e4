/*
 * Groups the wording of the cause admin screens by area. Fixed text is stored as it is, while a
 * month name or payment date goes through a small function that inserts it unchanged, so callers
 * format it first.
 */
import type { Value } from './phrases';

/**
 * `cards` is an array, so a heading is identified only by its position; reordering it changes what
 * an index yields.
 */
export const CauseAdminScreen = {
  causeSelectorLabel: 'View other causes you manage',
  tabs: {
    dashboard: 'Dashboard',
    insights: 'Insights',
    tools: 'Tools',
  },
  screens: {
    dashboard: {
      cardSectionHeading: 'Overall performance',
      cards: ['Donations raised', 'Supporters', 'Payments'],
      iterableSectionHeading: 'Hot right now',
      error: 'Error loading cause data. Please refresh this page!',
      accessibility: { loadingCard: 'Loading performance card' },
    },
    adminCausePaymentsScreen: { headerText: 'Cause payments' },
    adminCauseDonationsScreen: { headerText: 'Cause donations' },
    adminCauseLeaderboardScreen: { headerText: 'Supporters' },
  },
};

export const InsightsStrings = {
  summaryTitle: (monthName: Value) => `${monthName} performance`,
  donationsRaised: 'Donations raised',
  shopsCompleted: 'Shops completed',
  supportersRecruited: 'Supporters recruited',
  footerLabel: "View last month's summary",
};

export const ToolsStrings = {
  shareYourCause: 'Share your cause',
  viewCauseDetails: 'View your public cause page',
};

export const CausePaymentsStrings = {
  // Takes ready text, not a Date: '3 May' gives 'Next payment date: 3 May'.
  nextPaymentDate: (date: string) => `Next payment date: ${date}`,
  nextPaymentRun: 'Next Payment Run:',
  lastPaymentWas: 'Last Payment Was:',
  paidToDate: 'Paid to You to Date',
  latestPayment: 'Latest Payment',
  viewStatements: 'View Payment Statements',
};
