import { numberFormat } from '@/core/helpers/numberFormat';
import type { SensorType } from '@/platform/biometrics/types';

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

/** Named on the forms for signing in and for signing up. */
export const biometricSwitch: Partial<Record<SensorType, string>> = {
  TouchID: 'Enable Touch ID',
  Biometrics: 'Enable Biometrics',
};
