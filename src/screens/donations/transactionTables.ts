/** Kinds of donations that nobody can have questions about, in lower case and without blanks. */
const NOT_QUERIED = ['goodwill', 'competitionprize', 'zodarizovo', 'zunysearch', 'referral'];

/** Whether the web site takes questions about a donation of this kind. */
export const canQueryDonationType = (type: string) =>
  !NOT_QUERIED.includes(type.toLowerCase().replace(/\s/g, ''));

export const DEFAULT_PAGING = { perPage: 25, currentPage: 1, lastPage: null };
