import Svg, { Path, type SvgProps } from 'react-native-svg';

import * as activity from './shapes/Activity';
import * as cause from './shapes/Cause';
import * as donations from './shapes/Donations';
import * as home from './shapes/Home';
import * as offers from './shapes/Offers';
import * as rewards from './shapes/Rewards';

type IconProps = SvgProps & { shapes: { accent: string; outline: string } };

/** The caller may colour the accent with `color`, and the outline with `stroke`. */
function SectionIcon({ shapes, ...props }: IconProps) {
  const { color = '#FFD44A', stroke = '#0C4758' } = props;
  return (
    // The outline is a shape of its own: the canvas's stroke would be drawn round both.
    <Svg width={40} height={40} fill="none" {...props} stroke={undefined}>
      <Path fill={color} fillRule="evenodd" d={shapes.accent} />
      <Path fill={stroke} fillRule="evenodd" clipRule="evenodd" d={shapes.outline} />
    </Svg>
  );
}

export const Home = (props: SvgProps) => <SectionIcon shapes={home} {...props} />;
export const Cause = (props: SvgProps) => <SectionIcon shapes={cause} {...props} />;
export const Donations = (props: SvgProps) => <SectionIcon shapes={donations} {...props} />;
export const Offers = (props: SvgProps) => <SectionIcon shapes={offers} {...props} />;
export const Rewards = (props: SvgProps) => <SectionIcon shapes={rewards} {...props} />;

/** The bell is smaller, and a stroke of the caller's thickens its lines. */
export function Activity(props: SvgProps) {
  const { color = '#FFF7EB', stroke = '#0C4758' } = props;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path fill={color} d={activity.accent} />
      <Path fill={stroke} fillRule="evenodd" clipRule="evenodd" d={activity.outline} />
    </Svg>
  );
}
