/** Kinds of donations that nobody can have questions about, in lower case and without blanks. */
const NOT_QUERIED = ['goodwill', 'competitionprize', 'zodarizovo', 'zunysearch', 'referral'];

/** Whether the web site takes questions about a donation of this kind. */
export const canQueryDonationType = (type: string) =>
  !NOT_QUERIED.includes(type.toLowerCase().replace(/\s/g, ''));

export const DEFAULT_PAGING = { perPage: 25, currentPage: 1, lastPage: null };

/** The amount is in pence. */
export const DEFAULT_STATS = { totalAmount: 0, totalTransactions: 0 };

export const TRANSACTION_TYPES = [
  { label: 'All Donations', value: '' },
  { label: 'Retailer', value: 'Retailer' },
  { label: 'Goodwill', value: 'Goodwill' },
  { label: 'Competition Prize', value: 'CompetitionPrize' },
  { label: 'Zuny Search', value: 'ZodaRizovo' },
  { label: 'Referral', value: 'Referral' },
] as const;

/** How people read a kind of donation; one that is not in the table above reads as it is. */
export const nameDonationType = (type: string) =>
  TRANSACTION_TYPES.find(({ value }) => value === type)?.label ?? type;

export const TRANSACTION_STATUSES = [
  { label: 'All Donations', value: '' },
  { label: 'Pending', value: 'Pending' },
  { label: 'Confirmed', value: 'Confirmed' },
  { label: 'Declined', value: 'Declined' },
  { label: 'Paid', value: 'Paid' },
  { label: 'Investigating', value: 'Investigating' },
] as const;

export const TRANSACTION_ORDER = [
  { label: 'Date - Descending', value: 'desc' },
  { label: 'Date - Ascending', value: 'asc' },
] as const;
