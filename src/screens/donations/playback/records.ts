/** What the monthly and the yearly playback share. */

export const SummaryPlaybackCarouselType = { monthly: 'monthly', yearly: 'yearly' } as const;
export type SummaryPlaybackCarouselType = keyof typeof SummaryPlaybackCarouselType;

/** The page lists of the yearly summary. */
export const SummaryPlaybackResponseItemType = {
  personal: 'personal',
  general: 'general',
  cause: 'cause',
} as const;
export type SummaryPlaybackResponseItemType = keyof typeof SummaryPlaybackResponseItemType;

/** The pages that have an icon. */
export const SummaryPlaybackPageId = {
  monthlyCauseDonations: 'monthlyCauseDonations',
  monthlyCauseSupporters: 'monthlyCauseSupporters',
  monthlyCauseCompletedShops: 'monthlyCauseCompletedShops',
  causeBiggestMonthDonations: 'cause biggest month donations',
  causeBiggestMonthDonationsAndRecruit: 'cause biggest month donations and recruit',
  causeTBPercent: 'cause tb percent',
} as const;
export type SummaryPlaybackPageId =
  (typeof SummaryPlaybackPageId)[keyof typeof SummaryPlaybackPageId];

/** One page of a playback. What is missing or empty is not shown. */
export type SummaryPlaybackItemData = {
  pageId?: string;
  /** The big figure. */
  titleAmount?: string;
  title?: string;
  description?: string;
  /** Wording and place of a monthly page, for analytics. */
  variant?: string;
  itemTitleKey?: string;
  /** Colour of the whole screen while the page is shown. */
  background?: string;
  /** The page opens a list. */
  isWelcomeScreen?: boolean;
  shouldShowQbyLogo?: boolean;
  /** Goes with a shared picture of the page. */
  shareCopy?: string;
  retailerLogoURLs?: string[] | null;
  supporterId?: string;
};
