/*
 * Draws the five animal icons as SVG on a shared 48 by 48 grid. `icon` wraps a set of shapes in a
 * component that holds the common stroke settings, and the shapes inherit these unless they set
 * their own. Within a drawing, later shapes cover earlier ones, so their order is part of the
 * picture.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse, Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme';

const { ink500: INK, white: WHITE } = colors;
const GOLD = '#FFD44A';
const CREAM = '#FFF1C9';

/** All share one pen. The caller sets the size. */
const icon = (shapes: ReactNode) =>
  function DecoratedIcon(props: SvgProps) {
    // The props come last, so a caller can override the size or any stroke setting. The shapes
    // scale with the size because the `viewBox` stays at 48 units: at a width of 96, each unit is
    // drawn twice as large.
    return (
      <Svg
        width={48}
        height={48}
        viewBox="0 0 48 48"
        fill="none"
        stroke={INK}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        {...props}
      >
        {shapes}
      </Svg>
    );
  };

/**
 * Without `stroke="none"` the inherited stroke, 2 wide, would add 1 to the radius and turn 1.6
 * into 2.6.
 */
const Dot = ({ at: [x, y], radius = 1.6 }: { at: [x: number, y: number]; radius?: number }) => (
  <Circle cx={x} cy={y} r={radius} fill={INK} stroke="none" />
);

/**
 * The ears follow the head so that they hang over its sides. The mouth sets no fill and stays a
 * line.
 */
export const Dog = icon(
  <>
    <Path fill={WHITE} d="M14 17c0-6 4-9 10-9s10 3 10 9v10c0 8-4 13-10 13s-10-5-10-13z" />
    <Path fill={GOLD} d="M16 10C9 7 4 13 4 21c0 6 3 10 6 9 4-1.5 4-10 6-20z" />
    <Path fill={GOLD} d="M32 10c7-3 12 3 12 11 0 6-3 10-6 9-4-1.5-4-10-6-20z" />
    <Dot at={[19.5, 21]} />
    <Dot at={[28.5, 21]} />
    <Path fill={INK} d="M21.5 27h5l-2.5 3z" />
    <Path d="M24 30v2.5c-1 3-4.5 3-5.5 .5M24 32.5c1 3 4.5 3 5.5 .5" />
  </>,
);

/**
 * Head and ears are one outline, so no line divides them.
 */
export const Cat = icon(
  <>
    <Path
      fill={GOLD}
      d="M9 7l9 5.5q6-1.5 12 0L39 7c2 5 3 11 3 18 0 9-8 15-18 15S6 34 6 25C6 18 7 12 9 7z"
    />
    <Path d="M24 12v5M19.5 13v3M28.5 13v3" />
    <Dot at={[16.5, 24]} />
    <Dot at={[31.5, 24]} />
    <Path fill={INK} d="M22 28.5h4l-2 2z" />
    <Path d="M24 30.5c-1 3.5-4.5 3.5-5.5 1.5M24 30.5c1 3.5 4.5 3.5 5.5 1.5" />
    <Path d="M3 27l7 1M3 33l7-1M45 27l-7 1M45 33l-7-1" />
  </>,
);

/**
 * The cream face comes first and the spiny coat covers its back edge.
 */
export const Hedgehog = icon(
  <>
    <Path fill={CREAM} d="M26 20c7 0 11 5 13 9l5 3c1 2 0 4-2 4H24z" />
    <Path
      fill={GOLD}
      d="M8 32l-3.4-4L9 26.3 7 21l4.7 .2-.4-5.7 4.3 2.1 1.2-5.5 3.5 3.8 2.7-4.7 2.2 5 3.8-3.3 .7 5.7 4.5-1.5L33.3 23 30 28c1 3 0 6-2 8H11c-2 0-3-1-3-4z"
    />
    <Path d="M14 27l2 2M19 22l2 2M20 30l2 2M14 36v3h4v-3M30 36v3h4v-3" />
    <Dot at={[35, 28.5]} />
    <Dot at={[44, 32.5]} radius={2} />
  </>,
);

/** Where each toe lies, and how far it leans. */
const TOES = [
  [8.5, 21, -20],
  [18, 12.5, -8],
  [30, 12.5, 8],
  [39.5, 21, 20],
];

/**
 * Each toe turns about its own centre, so leaning does not move it: the first tilts 20 degrees to
 * the left around (8.5, 21). The toes mirror each other about x = 24. Their x also serves as the
 * key and has to stay unique.
 */
export const Paw = icon(
  <>
    <Path
      fill={GOLD}
      d="M24 23c6 0 12 7 12 12 0 4-3 6-6 5q-6-2-12 0c-3 1-6-1-6-5 0-5 6-12 12-12z"
    />
    {TOES.map(([x, y, lean]) => (
      <Ellipse
        key={x}
        cx={x}
        cy={y}
        rx={4}
        ry={5.5}
        fill={WHITE}
        transform={`rotate(${lean} ${x} ${y})`}
      />
    ))}
  </>,
);

/**
 * Here the ears come before the head, which hides their lower ends. Drawn after it, they would
 * show a closing line across the forehead.
 */
export const Rabbit = icon(
  <>
    <Path fill={GOLD} d="M19 22C14 17 12 9 14 5c2-3 6 0 7 5 1 4 1 8 1 11z" />
    <Path fill={GOLD} d="M29 22c5-5 7-13 5-17-2-3-6 0-7 5-1 4-1 8-1 11z" />
    <Path fill={WHITE} d="M24 20c8 0 13 6 13 12s-5 11-13 11-13-5-13-11 5-12 13-12z" />
    <Dot at={[18.5, 29]} />
    <Dot at={[29.5, 29]} />
    <Path fill={INK} d="M22 33h4l-2 2z" />
    <Path d="M24 35v2c-1 2-3.5 2-4.5 .5M24 37c1 2 3.5 2 4.5 .5" />
  </>,
);
