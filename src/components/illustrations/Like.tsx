import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme';

import { hand, outline } from './shapes/Like';

/** A thumb up: `color` fills the hand, `stroke` colours its outline. */
export default function Like(props: SvgProps) {
  const { color, stroke = colors.ink500 } = props;
  return (
    // The outline is a shape of its own: the canvas's stroke would be drawn round it.
    <Svg width={18} height={22} fill="none" {...props} stroke={undefined}>
      <Path fill={color} d={hand} />
      <Path fill={stroke} d={outline} />
    </Svg>
  );
}
