/*
 * Pins down the wording of the monthly pages, the test for a month without updates and the two
 * links built from the figures. The cases share one summary and override only the figures they are
 * about.
 */
import type { User } from '@/core/api/account';

import {
  getCauseOGImageLink,
  getCauseOGStatsLink,
  getCauseStatsItemsData,
  isNoCauseStatsUpdates,
} from './monthlySummary';

// The wording depends on the current date. Noon in the middle of a month keeps the previous month
// February in any time zone.
jest.useFakeTimers({ now: new Date('2024-03-15T12:00:00Z') });

const summary = (figures: object = {}) => ({
  donationTotal: 12.5,
  numberDonations: 3,
  supporterCountFromTo: 0,
  supporterCount: 120,
  ...figures,
});
/**
 * The supporter total stays at 120 here, so these figures also show that the total alone doesn't
 * count as an update.
 */
const NOTHING = summary({ donationTotal: 0, numberDonations: 0 });

test('the welcome names the cause and the month before this one', () => {
  const [welcome] = getCauseStatsItemsData(summary(), 'Owls');
  expect(welcome).toMatchObject({
    title: 'Owls’s \nFebruary update',
    itemTitleKey: 'step 1',
    variant: 'Variant ABC',
  });
});

// The columns are the page's index, the overridden figures, the variant, the amount, the title and
// a pattern for the description. The rows sit on the boundaries: £5.00 is variant A and £4.99 is
// B, and a negative total is B as well, so C is kept for exactly zero. Page 3 counts donations and
// quotes the total of £12.50 from the shared summary.
test.each([
  [1, { donationTotal: 5 }, 'A', '£5.00', 'raised in donations', /brilliant/],
  [1, { donationTotal: 4.99 }, 'B', '£4.99', 'raised in donations', /beat \nthat/],
  [1, { donationTotal: -2 }, 'B', '£-2.00', 'raised in donations', /beat \nthat/],
  [1, { donationTotal: 0 }, 'C', undefined, 'No donations raised \nlast month', /Don’t worry/],
  [2, { supporterCountFromTo: 5 }, 'A', '5', 'new supporters', /growing/],
  [2, { supporterCountFromTo: 1 }, 'B', '1', 'new supporter', /Welcome/],
  [2, {}, 'C', undefined, 'No new supporters \nlast month', /still 120 supporters .* for Owls\./],
  [3, {}, 'B', '3', 'shops completed', /the £12\.50 raised this month\. Keep/],
  [3, { numberDonations: 1 }, 'B', '1', 'shop completed', /the £12\.50 raised this month\. Keep/],
  [3, { numberDonations: 9 }, 'A', '9', 'shops completed', /the \n£12\.50 raised this month!/],
  [3, NOTHING, 'C', undefined, 'No shops completed \nlast month', /remember/],
])(
  'page %i of %j has the wording %s',
  (place, figures, variant, titleAmount, title, description) => {
    const page = getCauseStatsItemsData(summary(figures), 'Owls')[place];
    expect(page).toMatchObject({ variant: `Variant ${variant}`, title });
    // Compared on its own so that variant C, whose expected amount is undefined, is checked
    // strictly.
    expect(page.titleAmount).toBe(titleAmount);
    expect(page.description).toMatch(description);
  },
);

test('a month without updates has no supporter of the total either', () => {
  expect(isNoCauseStatsUpdates(NOTHING)).toBe(true);
  // Three donations adding up to £0 still count as an update.
  expect(isNoCauseStatsUpdates(summary({ donationTotal: 0 }))).toBe(false);
});

/**
 * An administrator is a member with an entry in isCauseAdmin; the empty list in the last row
 * counts as a supporter. Without a code, its place in the path stays empty, hence the double
 * slash.
 */
const ROLES: [string, Partial<User>, string][] = [
  ['a supporter', { uniqueCode: 'AB12' }, '/owls/AB12/s2s/'],
  ['an administrator', { uniqueCode: 'AB12', isCauseAdmin: [{ id: 7 }] as never }, '/AB12/c2s/'],
  ['a member without a code', { isCauseAdmin: [] }, '/owls//s2s/'],
];
test.each(ROLES)('the join link of %s tells who invites', (_, member, invitation) => {
  const link = getCauseOGStatsLink(summary(), member, 'owls');
  expect(link).toContain(invitation);
  // The figures end the link as total, new supporters and donations, joined by an encoded "|". The
  // total has two decimals, so 12.5 becomes 12.50.
  expect(link).toMatch(/\/UZLGDpHZ\/CE989\/sharetray\/12\.50%7C0%7C3$/);
});

test('the picture is asked for with the figures, and nothing of an address is left unencoded', () => {
  // The same three figures appear here as separate query values, and the spaces and brackets of
  // the cause's address come out percent-encoded.
  expect(getCauseOGImageLink(summary(), 'owls & [co]')).toMatch(
    /\/UZLGDpHZ\?eid=&ri_a_4_causeuri=owls%20&%20%5Bco%5D&var=12\.50&var2=0&var3=3$/,
  );
});
