/*
 * Checks that both wordings and the availability test agree on the same best rate, whichever
 * fields a retailer comes with.
 */
import { donationRateAvailable, makeDonationMessage, makeOfferMessage } from './rates';

// A null percentage counts as missing, so the monetary rate takes its place.
test.each([
  [{ percentage: '5%', monetary: '£2' }, '5%'],
  [{ monetary: '£2' }, '£2'],
  [{ percentage: null, monetary: '£2' }, '£2'],
])('%j is worded with %s', (rates, rate) => {
  expect(makeDonationMessage(rates)).toBe(`up to ${rate} donation`);
  expect(makeOfferMessage(rates)).toBe(`Up to ${rate} donation`);
  expect(donationRateAvailable(rates)).toBe(true);
});

test.each([[{}], [undefined], [null]])('a retailer with the rates %j says so', (rates) => {
  expect(makeDonationMessage(rates)).toBe('Donation rate not available');
  expect(makeOfferMessage(rates)).toBe('Donation rate not available');
  expect(donationRateAvailable(rates)).toBe(false);
});
