/*
 * Pins down how a donation from the service becomes what the member reads, from the pure mapping
 * to the store. One complete transaction is the base; the table test overrides a field or two at a
 * time and compares just the fields that matter to the case. The last test drives
 * getMoreTransactions through a fake service and a real store, so mapping, paging and failure are
 * seen together.
 */
import { fakeService, OFFLINE, signInMember } from '@/core/http/testing';
import { setupStore } from '@/core/store';
import type { Transaction } from '@/core/api/transactionPages';
import { QBY_ICON } from '@/theme/assets';

import { queryDonationUrl } from './claims';
import { getMoreTransactions, transactionMapper } from './transactions';
import { canQueryDonationType } from './transactionTables';

beforeEach(() => signInMember());

/**
 * Amounts are in pence, down to fractions: 150.5 must read £1.505, unrounded.
 */
const transaction: Transaction = {
  id: 987,
  transactionType: 'Retailer',
  status: 'Confirmed',
  donationAmount: 150.5,
  transactionValue: 123456,
  donationDate: '2024-05-01T23:15:00.000Z',
  visit: { retailerName: 'Example Books', retailerLogo: 'https://x.example/books.png' },
};

// 23:15 UTC on 1 May is expected as 2 May, so the test needs a local zone at least 45 minutes
// ahead of UTC.
test('a donation from a shop is shown with the shop, its day here and its amounts', () => {
  expect(transactionMapper(transaction)).toMatchObject({
    transactionType: 'Shop',
    retailerName: 'Example Books',
    retailerLogo: { uri: 'https://x.example/books.png' },
    createdDate: '02/05/2024',
    donationAmount: '£1.505',
    transactionValue: '£1,234.56',
    donationAmountNotFormatted: 150.5,
  });
});

// The 'constructor' row guards the status lookup against names that objects inherit. A value of 0
// is an amount and reads £0.00, whereas null reads as nothing.
test.each<[Partial<Transaction>, object]>([
  [{ visit: null }, { transactionType: 'Shop', retailerName: 'Shop', retailerLogo: QBY_ICON }],
  [{ transactionType: 'ZodaRizovo', visit: null }, { retailerName: 'Zuny Search' }],
  [{ transactionType: null }, { transactionType: 'Shop', retailerName: 'Example Books' }],
  [
    { transactionType: 'CompetitionPrize', visit: undefined },
    {
      transactionType: 'CompetitionPrize',
      retailerName: 'Competition Prize',
      retailerLogo: QBY_ICON,
    },
  ],
  [{ status: 'Paid' }, { status: 'Confirmed', transactionStatus: 'Paid' }],
  [{ status: 'ToBePaid' }, { status: 'Confirmed' }],
  [{ status: 'constructor' }, { status: 'Pending' }],
  [{ status: undefined }, { status: 'Pending' }],
  [{ status: 'Investigating' }, { status: 'Pending', donationAmount: '' }],
  [{ transactionValue: null }, { transactionValue: '' }],
  [{ transactionValue: 0 }, { transactionValue: '£0.00' }],
  [{ donationDate: 'soon' }, { createdDate: '' }],
])('with %j it is shown with %j', (fields, shown) => {
  expect(transactionMapper({ ...transaction, ...fields } as Transaction)).toMatchObject(shown);
});

test('the web site takes questions about shops only', () => {
  const types = ['Shop', 'Retailer', 'Goodwill', 'Competition Prize', 'ZodaRizovo', 'Zuny Search'];
  expect(types.filter(canQueryDonationType)).toEqual(['Shop', 'Retailer']);
});

// An id must stay a single path segment. A lone '..' passes encodeURIComponent unchanged and a URL
// would resolve it to the parent folder, so it is expected to give the address without an id, as
// undefined does.
test.each([
  [987, '/claim/missing-donation/new/987/'],
  ['../../account', '/claim/missing-donation/new/..%2F..%2Faccount/'],
  ['$&?a#b', '/claim/missing-donation/new/%24%26%3Fa%23b/'],
  ['..', '/claim/missing-donation/new/'],
  [undefined, '/claim/missing-donation/new/'],
])('a question about donation %s leads to %s', (id, path) => {
  const { pathname, search, hash } = new URL(queryDonationUrl(id));
  expect(pathname + search + hash).toBe(path);
});

test('the store takes whole pages, and nothing of one that failed', async () => {
  const store = setupStore();
  let isAway = false;
  fakeService(({ url }) => {
    if (!url.includes('transactions')) return { details: { flags: {} } };
    if (isAway) return OFFLINE;
    const stats = { totalAmount: 300, totalTransactions: 2 };
    return { details: { transactions: [transaction], stats } };
  });
  // Two transactions at one per page make lastPage 2.
  const paging = { currentPage: 1, perPage: 1 };
  await store.dispatch(getMoreTransactions(paging));
  const { userTransactions } = store.getState();
  expect(userTransactions).toMatchObject({
    paging: { ...paging, lastPage: 2 },
    transactions: [{ retailerName: 'Example Books' }],
  });
  isAway = true;
  await store.dispatch(getMoreTransactions({ ...paging, currentPage: 2 }));
  // toBe compares the reference: a page is fetched and mapped before the first dispatch, so a
  // failure leaves the very same object in place.
  expect(store.getState().userTransactions).toBe(userTransactions);
});
