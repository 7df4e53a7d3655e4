/*
 * Draws a 24 by 24 outline glyph as vector art; the caller's props are spread last, so a width,
 * height or viewBox passed in replaces the default.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme';

/** A paper plane that sets off. */
export function SendStart(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Path
        d="m9.2 11.1 11.5-8.4-3.6 15.5-4.7-3.4-2.6 3.1-.6-6.8Zm0 0L4.6 8.5l16.1-5.8-8.3 12.1M3.4 13.2h2.8M3 16.4h4.4"
        fill="none"
        stroke={colors.ink500}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
