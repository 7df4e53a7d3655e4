/** The figures of the monthly and the yearly summary. */
import { AppConfig } from '../config/AppConfig';
import { pathSegment } from '../http/paths';
import { asMember, type Id, proxyToken, readDetails, reporting } from './requests';

const { v3Urls } = AppConfig;

/** `donationTotal` is in pounds. */
export type DonationsStats = { donationTotal: number; numberDonations: number };

/** Supporters who joined within the range, and all of them. */
export type CauseStats = { supporterCountFromTo: number; supporterCount: number };

export type SummaryPlaybackResponseItem = {
  supporter_id?: string;
  screen_type?: string;
  big_number?: string;
  title_text?: string;
  body_text?: string;
  share_text?: string;
  retailer_logo_urls?: string[] | null;
};

export type SummaryPlaybackYearlyStats = {
  wrappedData: {
    personal: SummaryPlaybackResponseItem[];
    cause: SummaryPlaybackResponseItem[];
    general?: SummaryPlaybackResponseItem[];
  };
  wrappedSummaryData: {
    page_title: string;
    first_content_title: string;
    stats_cards: string[];
    second_content_title: string;
    bullet_points: string[];
    share_text: string;
  };
};

/** The dates go into the address as they are: the service does not decode them. */
export const getDonationsStats = reporting(
  async (causeId: Id, startDate: string, endDate: string) =>
    (await asMember.get(
      `${v3Urls.donationsStats}/?causeId=${encodeURIComponent(causeId)}&startDate=${startDate}&endDate=${endDate}`,
      proxyToken(),
    )) as DonationsStats,
);

export const getCauseStats = reporting(
  async (causeId: Id, startDate: string, endDate: string) =>
    (await asMember.get(
      `${v3Urls.causeStats}/${pathSegment(causeId)}/?startDate=${startDate}&endDate=${endDate}`,
      proxyToken(),
    )) as CauseStats,
);

export const getSummaryPlaybackYearlyStats = reporting(async () =>
  readDetails<SummaryPlaybackYearlyStats>(await asMember.get(v3Urls.summaryPlaybackUrl)),
);
