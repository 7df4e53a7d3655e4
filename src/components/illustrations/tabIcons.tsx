/*
 * Builds the tab bar's icons from a few shapes, each drawn in two paints. A shape is a function
 * from a paint to its paths; `icon` binds a shape to one paint and returns a component, and the
 * exports at the end are those pairs. Shapes colour themselves, so the caller's properties set the
 * canvas, such as its size.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme';

/** The drawings of the tab bar: an outline, and for the focused tab the same shape filled. */
const outline = { fill: 'none', stroke: colors.ink400 } as const;
const filled = { fill: colors.primary, stroke: colors.ink500 } as const;
const line = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * Both paints have the same two keys, so a shape can spread either one or take just its `stroke`.
 */
type Paint = typeof outline | typeof filled;

/**
 * Call this at module level only: each call makes a new component type, and one made during a
 * render would be mounted anew every time.
 */
const icon = (draw: (paint: Paint) => React.ReactNode, paint: Paint, viewBox = '0 0 20 20') =>
  function TabIcon(props: SvgProps) {
    return (
      <Svg width={20} height={20} viewBox={viewBox} {...props}>
        {draw(paint)}
      </Svg>
    );
  };

/**
 * The door is an open line, so it takes the paint's stroke but not its fill, which would colour it
 * in.
 */
const house = (paint: Paint) => (
  <>
    <Path
      d="M3 9.2 10 3l7 6.2V16a1.4 1.4 0 0 1-1.4 1.4H4.4A1.4 1.4 0 0 1 3 16Z"
      {...paint}
      {...line}
    />
    <Path d="M8 17.4v-4.6h4v4.6" {...line} stroke={paint.stroke} fill="none" />
  </>
);

const tag = (paint: Paint) => (
  <>
    <Path
      d="M3 4.4A1.4 1.4 0 0 1 4.4 3h5.1a2 2 0 0 1 1.4.6l5.6 5.6a1.4 1.4 0 0 1 0 2l-5.3 5.3a1.4 1.4 0 0 1-2 0L3.6 10.9A2 2 0 0 1 3 9.5Z"
      {...paint}
      {...line}
    />
    <Circle cx={6.6} cy={6.6} r={1.1} fill={paint.stroke} />
  </>
);

const heart = (paint: Paint) => (
  <Path
    d="M10 16.8S3 12.9 3 7.9A3.7 3.7 0 0 1 10 6a3.7 3.7 0 0 1 7 1.9c0 5-7 8.9-7 8.9Z"
    {...paint}
    {...line}
  />
);

const check = (paint: Paint) => (
  <>
    <Circle cx={10} cy={10} r={7.2} {...paint} {...line} />
    <Path d="m6.8 10.2 2.2 2.2 4.3-4.6" {...line} stroke={paint.stroke} fill="none" />
  </>
);

const pound = (paint: Paint) => (
  <>
    <Circle cx={10} cy={10} r={7.2} {...paint} {...line} />
    <Path
      d="M12.4 7.6a2.2 2.2 0 0 0-4.2.8c0 1.7.9 2.4.4 3.6-.2.6-.6 1-1 1.4h5M7.4 10.6h3.8"
      {...line}
      stroke={paint.stroke}
      fill="none"
    />
  </>
);

/**
 * Reaches from 3 to 22 across, so it needs a wider view box than the default of 20.
 */
const card = (paint: Paint) => (
  <>
    <Path
      d="M3 7.4A2.4 2.4 0 0 1 5.4 5h14.2A2.4 2.4 0 0 1 22 7.4v9.2a2.4 2.4 0 0 1-2.4 2.4H5.4A2.4 2.4 0 0 1 3 16.6Z"
      {...paint}
      {...line}
    />
    <Path d="M3 9.8h19M6.6 15h4" {...line} stroke={paint.stroke} fill="none" />
  </>
);

export const House = icon(house, outline);
export const HouseActive = icon(house, filled);
export const Tag = icon(tag, outline);
export const TagActive = icon(tag, filled);
export const CauseInactive = icon(heart, outline);
export const CauseActive = icon(heart, filled);
export const Check = icon(check, outline);
export const CheckActive = icon(check, filled);
export const Pound = icon(pound, outline);
export const PoundActive = icon(pound, filled);
/**
 * On 25 by 24 units the card is scaled by 20 / 25 = 0.8, which makes its lines of 1.5 come out 1.2
 * thick. Both states need the same box, or the card would jump on focus.
 */
export const InStoreInactive = icon(card, outline, '0 0 25 24');
export const InStore = icon(card, filled, '0 0 25 24');
