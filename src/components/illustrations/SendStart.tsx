/*
 * Draws the plane and its trail as open lines in a single path.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme';

/** A paper plane that sets off. */
export function SendStart(props: SvgProps) {
  // `fill="none"` matters: the open lines would otherwise be filled black.
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Path
        d="M20.6 2.6 4.2 8.4l6 3 3 6.2ZM10.2 11.4l10.4-8.8M3.4 14h2.8M5.2 17.4h3"
        fill="none"
        stroke={colors.ink500}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
