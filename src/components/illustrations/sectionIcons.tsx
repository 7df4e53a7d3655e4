import Svg, { Path, type SvgProps } from 'react-native-svg';

import * as rewards from './shapes/Rewards';

type Shapes = { accent: string; outline: string };

/** An icon whose accent the caller may colour with `color`, and its outline with `stroke`. */
function sectionIcon({ accent, outline }: Shapes) {
  return function SectionIcon(props: SvgProps) {
    const { color = '#FFD44A', stroke = '#0C4758' } = props;
    return (
      // Both shapes would inherit the canvas's stroke.
      <Svg width={40} height={40} fill="none" {...props} stroke={undefined}>
        <Path fill={color} fillRule="evenodd" d={accent} />
        <Path fill={stroke} fillRule="evenodd" clipRule="evenodd" d={outline} />
      </Svg>
    );
  };
}

export const Rewards = sectionIcon(rewards);
