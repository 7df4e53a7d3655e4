import Svg, { Path, type SvgProps } from 'react-native-svg';

import { mark } from './shapes/SemanticInfo';

/** An exclamation mark in the caller's `fill`. */
export default function SemanticInfo(props: SvgProps) {
  return (
    <Svg width={2} height={8} fill="none" {...props}>
      <Path fill={props.fill} d={mark} />
    </Svg>
  );
}
