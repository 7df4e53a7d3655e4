/*
 * Checks how pounds, pence and counts become display text, including rounding, signs and input
 * that is no number.
 */
import { currencyFormat, highPrecisionCurrencyFormat } from './money';
import { numberFormat } from './numberFormat';

// 0.125 is exact in binary and rounds up, while 1.005 is stored slightly below itself and rounds
// down.
test.each([
  [0, '£0.00'],
  [1234.5, '£1,234.50'],
  ['1234567.891 raised', '£1,234,567.89'],
  [0.125, '£0.13'],
  [1.005, '£1.00'],
  [999.995, '£1,000.00'],
  [-1234.5, '£-1,234.50'],
  [-100, '£-100.00'],
  ['', '£0.00'],
  ['£5', '£0.00'],
  [undefined, '£0.00'],
])('%p pounds are shown as %s', (pounds, shown) => {
  expect(currencyFormat(pounds)).toBe(shown);
});

// For 199.96 the fraction rounds to "1.0", so one penny is carried: 199 + 1 gives £2.00.
test.each([
  [12345, '£123.45'],
  [12345.5, '£123.455'],
  [5.25, '£0.053'],
  [0.4, '£0.004'],
  [150.45, '£1.504'],
  [1234567, '£12,345.67'],
  [199.96, '£2.00'],
  [-150.5, '£-1.505'],
  [null, '£0.00'],
])('%p pence are shown as %s', (pence, shown) => {
  expect(highPrecisionCurrencyFormat(pence)).toBe(shown);
});

test.each([
  [999, '999'],
  [1000, '1,000'],
  ['12345', '12,345'],
  [1234.9, '1,234'],
  [-5.5, '-5'],
  [-123456, '-123,456'],
  ['', '0'],
])('a count of %p is shown as %s', (count, shown) => {
  expect(numberFormat(count)).toBe(shown);
});
