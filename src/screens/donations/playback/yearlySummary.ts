/** The pages and the overview of the yearly playback, as the service writes them. */
import type { SummaryPlaybackResponseItem, SummaryPlaybackYearlyStats } from '@/core/api/playback';
import { getPreviousYear } from '@/core/helpers/dates';
import { SummaryPlaybackCarouselScreenStrings as strings } from '@/strings/playback';

import type { SummaryPlaybackItemData, SummaryPlaybackResponseItemType } from './records';

type SummaryPlaybackYearlyOverviewData = {
  pageTitle: string;
  firstContentTitle: string;
  statsCards: string[];
  secondContentTitle: string;
  bulletPoints: string[];
  shareText: string;
};

/**
 * The three lists stay apart, each with its own welcome in front. Any of them may be empty, but
 * not all three.
 */
export type SummaryPlaybackYearlyData = {
  personalStats: SummaryPlaybackItemData[];
  causeStats: SummaryPlaybackItemData[];
  generalStats: SummaryPlaybackItemData[];
  wrappedSummaryData: SummaryPlaybackYearlyOverviewData;
};

type Welcome = Pick<SummaryPlaybackItemData, 'background' | 'title' | 'description'>;

/**
 * These are functions so that the year is worked out when the pages are made, not when the module
 * loads. Only the cause's welcome uses the name.
 */
const WELCOMES: Record<SummaryPlaybackResponseItemType, (causeName: string) => Welcome> = {
  personal: () => ({
    background: '#F7FF9F',
    title: strings.personalWelcomeItemTitle(getPreviousYear()),
    description: strings.personalWelcomeItemDescription,
  }),
  cause: (causeName) => ({
    background: '#C6FFF7',
    title: strings.causeWelcomeItemTitle(causeName),
    description: strings.causeWelcomeItemDescription(causeName),
  }),
  general: () => ({
    background: '#D2CEFF',
    title: strings.generalWelcomeItemTitle(getPreviousYear()),
    description: strings.generalWelcomeItemDescription,
  }),
};

/**
 * Missing texts become empty ones, which the playback doesn't show, while the logos pass through
 * as they are, null included. The service's screen_type becomes the pageId, so "cause tb percent"
 * matches an entry of SummaryPlaybackPageId.
 */
const makePage = (item: SummaryPlaybackResponseItem): SummaryPlaybackItemData => ({
  background: 'transparent',
  supporterId: item.supporter_id ?? '',
  pageId: item.screen_type ?? '',
  titleAmount: item.big_number ?? '',
  title: item.title_text ?? '',
  description: item.body_text ?? '',
  shareCopy: item.share_text ?? '',
  retailerLogoURLs: item.retailer_logo_urls,
});

/** A list's welcome page and its pages; an empty list has neither. A cause is welcomed by its name. */
export function getSummaryPlaybackYearlyItems(
  items: SummaryPlaybackResponseItem[],
  kind: SummaryPlaybackResponseItemType,
  causeName = '',
): SummaryPlaybackItemData[] {
  // This has to come before the welcome is added: makeYearlyData counts pages, and a lone welcome
  // would make an empty year look like a full one.
  if (items.length === 0) return [];
  const pages = items.map(makePage);
  // The cause's welcome is built around the name, so without one the pages stand alone. The other
  // kinds don't need a name and keep their welcome.
  if (kind === 'cause' && !causeName) return pages;
  const welcome = {
    ...WELCOMES[kind](causeName),
    pageId: `welcome page ${kind}`,
    isWelcomeScreen: true,
    shouldShowQbyLogo: true,
  };
  // Two items give three pages, the welcome first.
  return [welcome, ...pages];
}

/**
 * Missing lists become empty ones, while titles and share text are passed on as they come. A
 * summary that is null throws at the first property, which makes the whole year fail.
 */
export const getSummaryPlaybackYearlyOverviewData = (
  summary: SummaryPlaybackYearlyStats['wrappedSummaryData'],
): SummaryPlaybackYearlyOverviewData => ({
  pageTitle: summary.page_title,
  firstContentTitle: summary.first_content_title,
  statsCards: summary.stats_cards ?? [],
  secondContentTitle: summary.second_content_title,
  bulletPoints: summary.bullet_points ?? [],
  shareText: summary.share_text,
});

/** Throws when the answer lacks a part that the playback needs, or has no page at all. */
export function makeYearlyData(
  { wrappedData, wrappedSummaryData }: SummaryPlaybackYearlyStats,
  causeName: string,
): SummaryPlaybackYearlyData {
  // A missing wrappedData throws here, and a missing personal or cause list throws when its length
  // is read. Only `general` may be absent or something other than a list; it then counts as empty.
  const { personal, cause, general } = wrappedData;
  const data = {
    personalStats: getSummaryPlaybackYearlyItems(personal, 'personal'),
    causeStats: getSummaryPlaybackYearlyItems(cause, 'cause', causeName),
    generalStats: getSummaryPlaybackYearlyItems(Array.isArray(general) ? general : [], 'general'),
    wrappedSummaryData: getSummaryPlaybackYearlyOverviewData(wrappedSummaryData),
  };
  // Welcomes are counted too, but they exist only beside real pages, so the sum is 0 just when the
  // service sent none. Two items for the cause alone give 0 + 3 + 0, or 0 + 2 + 0 without its
  // name.
  if (data.personalStats.length + data.causeStats.length + data.generalStats.length === 0) {
    throw new Error('No summary playback was found.');
  }
  return data;
}
