import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme';

import { rays } from './shapes/Ting';

/** Three rays that stand beside a text as if it rang. */
export default function Ting(props: SvgProps) {
  return (
    <Svg width={32} height={32} fill="none" {...props}>
      <Path fill={colors.primary} fillRule="evenodd" clipRule="evenodd" d={rays} />
    </Svg>
  );
}
