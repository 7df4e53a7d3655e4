import { numberFormat } from '@/core/helpers/numberFormat';

/** What a text takes as it comes: a name, a date, a formatted amount or a plain count. */
export type Value = string | number;

/** The sensor names that the device reports. */
export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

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

/** Groups the whole part only; decimals stay as they are. */
export const addThousandsSeparator = (value: Value) =>
  String(value).replace(/^\D*\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
