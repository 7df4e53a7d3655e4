import { donationRateAvailable, makeDonationMessage, makeOfferMessage } from './rates';

test.each([
  [{ percentage: '5%', monetary: '£2' }, '5%'],
  [{ monetary: '£2' }, '£2'],
  [{ percentage: null, monetary: '£2' }, '£2'],
])('%j is worded with %s', (rates, rate) => {
  expect(makeDonationMessage(rates)).toBe(`up to ${rate} donation`);
  expect(makeOfferMessage(rates)).toBe(`Up to ${rate} donation`);
  expect(donationRateAvailable(rates)).toBe(true);
});

test('a retailer without rates says so', () => {
  expect(makeDonationMessage({})).toBe('Donation rate not available');
  expect(makeOfferMessage({})).toBe('Donation rate not available');
  expect(donationRateAvailable({})).toBe(false);
});
