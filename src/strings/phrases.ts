import { numberFormat } from '@/core/helpers/numberFormat';

/** What a text takes as it comes: a name, a date, a formatted amount or a plain count. */
export type Value = string | number;

const noSupporters = 'No supporters yet';
const oneSupporter = '1 supporter';

const isNothing = (count: Value) => !count || Number(count) === 0;

export const getSupportersStringFromUnformatted = (count: Value) => {
  if (isNothing(count)) return noSupporters;
  return Number(count) === 1 ? oneSupporter : `${numberFormat(count)} supporters`;
};

/** For a count that already carries its commas. */
export const getSupportersStringFromFormatted = (count: Value) => {
  if (isNothing(count)) return noSupporters;
  return Number(count) === 1 ? oneSupporter : `${count} supporters`;
};
