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

/** Kinds of donations that nobody can have questions about, in lower case and without blanks. */
const NOT_QUERIED = ['goodwill', 'competitionprize', 'zodarizovo', 'zunysearch', 'referral'];

/** Whether the web site takes questions about a donation of this kind. */
export const canQueryDonationType = (type: string) =>
  !NOT_QUERIED.includes(type.toLowerCase().replace(/\s/g, ''));
