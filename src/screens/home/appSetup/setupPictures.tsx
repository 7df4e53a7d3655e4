/*
 * Draws the setup pictures as vectors on one common 40 by 40 canvas. Each picture spreads `frame`
 * into its Svg, and the outlined shapes spread `line` for their stroke. Shapes are painted in the
 * order written, so a later one covers an earlier one.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme';

/**
 * The size equals the viewBox, so one path unit is one layout unit.
 */
const frame = { width: 40, height: 40, viewBox: '0 0 40 40', fill: 'none' } as const;
/**
 * There is no `fill` here, so spreading this after a shape's own fill leaves that fill in place.
 */
const line = {
  stroke: colors.ink500,
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

export const SuccessTick = () => (
  <Svg {...frame}>
    <Circle cx="20" cy="20" r="17" fill={colors.semanticSuccess} />
    <Path
      d="M12.5 20.5l5.2 5.2L28 15.2"
      stroke={colors.white}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * The white shape must follow the two coloured ones to cover them where they overlap, and the
 * circle must come last to show on top of it.
 */
export const Rocket = () => (
  <Svg {...frame}>
    <Path d="M10 25c-3 1.500-4 6-4 9 3 0 7.500-1 9-4" fill={colors.primary} {...line} />
    <Path d="M13 21l-6-1 5-6 6 0M19 27l1 6 6-5 0-6" fill={colors.secondary} {...line} />
    <Path d="M13 21C15 12 22 6 34 6c0 12-6 19-15 21z" fill={colors.white} {...line} />
    <Circle cx="25" cy="15" r="3" fill={colors.water} {...line} />
  </Svg>
);

/**
 * The last path has no fill of its own and inherits `none` from the frame, so it appears as bare
 * strokes.
 */
export const Shoes = () => (
  <Svg {...frame}>
    <Path
      d="M9 8c2 1.500 5 1.500 7 0 2 5 6 7 13 8 2 .3 3 1.500 3 4H9z"
      fill={colors.secondary}
      {...line}
    />
    <Path
      d="M5 19c2 1.500 5 1.500 7 0 2 5 6 7 14 8 3 .4 4 2 4 4H5z"
      fill={colors.primary}
      {...line}
    />
    <Path d="M5 31h25c0 2-1 3-3 3H8c-2 0-3-1-3-3z" fill={colors.white} {...line} />
    <Path d="M14.500 23.500l2.500-2M18 25.500l2-2.500" {...line} />
  </Svg>
);
