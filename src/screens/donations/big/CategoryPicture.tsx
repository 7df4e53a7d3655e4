/*
 * Draws small outlined pictures from a table of SVG path strings. CategoryPicture looks up the
 * list under the given name and lays its paths on a 40 by 40 canvas in array order, so later
 * shapes cover earlier ones. The accepted names are taken from the table's keys, so an entry added
 * there widens CategoryPictureName by itself.
 */
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme';

/**
 * Read once, when the module loads. ink500 serves both as a fill, in the dog, and as the outline
 * of each path.
 */
const { white, primary, secondary, water, grass, coffee, ink500 } = colors;

/** Each picture's shapes from back to front, with what they are filled with. */
const PICTURES = {
  appDownload: [
    ['M13 3.500h14a3 3 0 0 1 3 3v27a3 3 0 0 1-3 3H13a3 3 0 0 1-3-3v-27a3 3 0 0 1 3-3z', white],
    ['M10 8.500h20v20.500H10z', primary],
    ['M20 12.500v11M15.5 19.500l4.5 4.5 4.5-4.500M18.5 32.800h3'],
  ],
  homeAndGarden: [
    ['M7.5 18v16.500h19V18', white],
    ['M3.5 19.500L17 6.500l13.5 13z', primary],
    ['M14 34.500v-9h6v9z', secondary],
    ['M33 34.500V28', white],
    ['M33 30c-4-1-4.5-6.5 0-10 4.5 3.5 4 9 0 10z', grass],
    ['M3.5 34.500h33'],
  ],
  insurance: [
    ['M20 3.500l13 4.500v10.500C33 27 27.5 33.5 20 36.5 12.5 33.5 7 27 7 18.500V8z', water],
    ['M20 3.500L7 8v10.500C7 27 12.5 33.5 20 36.500z', white],
    ['M13.5 20l4.7 4.700L27 15.5'],
  ],
  backpack: [
    ['M16 8V6a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2'],
    [
      'M11 22H8.500A2 2 0 0 0 6.5 24v7a2 2 0 0 0 2 2H11M29 22h2.500a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H29',
      white,
    ],
    ['M11 16.500a9 9 0 0 1 18 0V33a3 3 0 0 1-3 3H14a3 3 0 0 1-3-3z', secondary],
    ['M15 23.500h10v8H15z', white],
    ['M17 15.500h6M20 23.500v3'],
  ],
  dog: [
    ['M12 13c2-3.5 5-5 8-5s6 1.5 8 5v9.500c0 6-3.5 11-8 11s-8-5-8-11z', white],
    ['M12 13c-4-3-7.5-1.5-7.5 3 0 4.5 1.5 8.5 4.5 8.5 2.2 0 3-3 3-5.500z', coffee],
    ['M28 13c4-3 7.5-1.5 7.5 3 0 4.5-1.5 8.5-4.5 8.5-2.2 0-3-3-3-5.500z', coffee],
    ['M17.5 23.500h5c0 2-1.2 3-2.5 3s-2.5-1-2.5-3z', ink500],
    ['M20 26.500V29M16.3 18v.8M23.7 18v.8'],
  ],
  car: [
    [
      'M4.5 30v-8.500l4-2 3.3-6.700A3.2 3.2 0 0 1 14.7 11h10.600a3.2 3.2 0 0 1 2.9 1.800l3.3 6.7 4 2V30z',
      primary,
    ],
    ['M12.5 19.500l2.3-5h4.200v5zM22 14.500h3.200l2.3 5H22z', white],
    ['M8 30a4 4 0 1 0 8 0 4 4 0 1 0-8 0zM24 30a4 4 0 1 0 8 0 4 4 0 1 0-8 0z', white],
    ['M4.5 24h3M32.5 24h3'],
  ],
  travel: [
    ['M15 13V8.500a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2V13'],
    [
      'M7 13h26a2.5 2.5 0 0 1 2.5 2.500v16A2.5 2.5 0 0 1 33 34H7a2.5 2.5 0 0 1-2.5-2.500v-16A2.5 2.5 0 0 1 7 13z',
      secondary,
    ],
    ['M10.5 13h4v21h-4zM25.5 13h4v21h-4z', white],
  ],
  broadband: [
    [
      'M10.5 24V12.500M29.5 24V12.500M14 11.500a8.5 8.5 0 0 1 12 0M16.8 15a4.6 4.6 0 0 1 6.4 0M20 19v.1',
    ],
    [
      'M7 24h26a2.5 2.5 0 0 1 2.5 2.500v4A2.5 2.5 0 0 1 33 33H7a2.5 2.5 0 0 1-2.5-2.500v-4A2.5 2.5 0 0 1 7 24z',
      water,
    ],
    ['M10 28.500h.1M14.5 28.500h.1M23 28.500h7'],
  ],
  lightBulb: [
    [
      'M20 4a11.5 11.5 0 0 0-7 20.600c1.6 1.2 2.5 2.6 2.5 4.400h9c0-1.8.9-3.2 2.5-4.400A11.5 11.5 0 0 0 20 4z',
      primary,
    ],
    ['M15.5 29h9v4a3 3 0 0 1-3 3h-3a3 3 0 0 1-3-3z', white],
    ['M16.5 17.500L20 20.500l3.5-3M20 20.500V29'],
  ],
  finance: [
    ['M11 20a12.5 12.5 0 1 0 25 0 12.5 12.5 0 1 0-25 0z', white],
    ['M4 20a12.5 12.5 0 1 0 25 0 12.5 12.5 0 1 0-25 0z', primary],
    [
      'M20.2 15.800c-.4-1.8-1.7-2.8-3.4-2.8-2.3 0-3.8 1.7-3.8 3.9 0 2.5 1.3 3.4 1.3 5.9 0 1.9-.8 3.2-2.1 4.200h8.800M11.8 20h6',
    ],
  ],
} as const satisfies Record<string, readonly (readonly [string, string?])[]>;

/**
 * The table is declared with "as const satisfies", which checks the form of each entry yet keeps
 * the literal keys. This is therefore a union such as 'dog' | 'car', and a misspelt name does not
 * compile. Annotating the table as a Record of strings would widen it to plain string.
 */
export type CategoryPictureName = keyof typeof PICTURES;

/**
 * An entry without a second element leaves fill undefined, so the path takes "none" from the Svg
 * around it and shows only its stroke, as with the dog's last entry. The path string doubles as
 * the React key, so no two shapes of one picture may have the same path data.
 */
export const CategoryPicture = ({ name }: { name: CategoryPictureName }) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" fill="none">
    {PICTURES[name].map(([shape, fill]) => (
      <Path
        key={shape}
        d={shape}
        fill={fill}
        stroke={ink500}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))}
  </Svg>
);
