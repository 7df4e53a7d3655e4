import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { QBY_ICON } from '@/theme/assets';

/** Invented values for stories, which need no service. Only the logo is the same at each call. */

let drawn = 20_260;

/** The same row of numbers at each start, so that screenshots can be compared. */
const draw = () => (drawn = (drawn * 48271) % 0x7fffffff) / 0x7fffffff;

const NOUNS =
  'garden library school orchestra harbour bakery museum river bicycle lantern meadow theatre kitchen shelter forest'.split(
    ' ',
  );
const OTHER_WORDS =
  'gives raises brings opens warm bright local every little new kind shared early open green together'.split(
    ' ',
  );

export const integer = (min: number, max: number) => min + Math.floor(draw() * (max - min + 1));
export const number = () => integer(0, 99_999);
export const boolean = () => draw() < 0.5;
export const uuid = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => integer(0, 15).toString(16));

const oneOf = <Value>(values: readonly Value[]) => values[integer(0, values.length - 1)];

export const noun = () => oneOf(NOUNS);

export const words = (count: number) =>
  Array.from({ length: count }, (_, index) => (index % 2 ? noun() : oneOf(OTHER_WORDS))).join(' ');

export function sentence() {
  const text = words(integer(6, 12));
  return `${text[0].toUpperCase()}${text.slice(1)}.`;
}

export const paragraph = (sentences: number) =>
  Array.from({ length: sentences }, sentence).join(' ');

export const url = () => `https://${noun()}.example/${noun()}`;

/** One of the app's own pictures, so that the catalogue works offline. */
export const pictureUrl = () =>
  getPictureAddress(
    oneOf([
      require('../assets/images/promocard.png'),
      require('../assets/images/change-cause-hero.png'),
      require('../assets/images/show-me-how-to-raise.png'),
    ]),
  );

export const logoUrl = () => getPictureAddress(QBY_ICON);
