/** The web site's pages about donations that are missing or wrong. */
import { pathSegment } from '@/core/http/paths';
import { AppConfig } from '@/core/config/AppConfig';

export const { makeAClaim } = AppConfig.donationHistoryUrls;

/** Ids come with links from outside, too: one of these would name another page of the web site. */
export const isTransactionId = (id?: string | number | null): id is string | number =>
  id != null && !['', '.', '..'].includes(String(id).trim());

/** Where to ask about a donation; without an id, the page that asks which one it is. */
export const queryDonationUrl = (id?: string | number | null) =>
  isTransactionId(id)
    ? AppConfig.donationHistoryUrls.queryDonation.replace('{QUERY_ID}', () => pathSegment(id))
    : makeAClaim;
