import { groupThousands } from './numberFormat';

type Amount = number | string | null | undefined;

/** A text is read up to the first character that is no part of a number. */
const readAmount = (amount: Amount) => {
  const value = parseFloat(String(amount));
  return Number.isFinite(value) ? value : 0;
};

/** An amount in pounds: £1,234.50. */
export const currencyFormat = (pounds: Amount) =>
  `£${groupThousands(readAmount(pounds).toFixed(2))}`;

/** An amount in pence, with a third decimal when it holds tenths of a penny: £123.455. */
export const highPrecisionCurrencyFormat = (pence: Amount) => {
  const value = readAmount(pence);
  const size = Math.abs(value);
  const [carried, tenths] = (size % 1).toFixed(1).split('.');
  const wholePence = Math.floor(size) + Number(carried);
  const minus = value < 0 ? '-' : '';
  return `£${minus}${groupThousands((wholePence / 100).toFixed(2))}${tenths === '0' ? '' : tenths}`;
};
