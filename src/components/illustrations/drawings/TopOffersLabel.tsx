// Written by tools/artwork: change the drawing there, not here.
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A gold tag with a punched hole: under the even-odd rule the small circle inside the outline
 * stays empty. The group finds its clip by the id in `Defs`, so the two names must change
 * together. Without a view box, a larger `width` widens the canvas, not the tag.
 */
export default function TopOffersLabel(props: DrawingProps) {
  return (
    <Canvas width={16} height={16} fill="none" {...props}>
      <G clipPath="url(#TopOffersLabel)">
        <Path
          fill="#FFD44A"
          fillRule="evenodd"
          clipRule="evenodd"
          d="M1.6 1.6a2.04 2.04 0 0 1 1.44-.6l4.18 0a1.22 1.22 0 0 1 .86 .36l6.44 6.44a1.63 1.63 0 0 1 0 2.3l-4.42 4.42a1.63 1.63 0 0 1-2.3 0l-6.44-6.44a1.22 1.22 0 0 1-.36-.86l0-4.18a2.04 2.04 0 0 1 .6-1.44zm3 1.56a1.44 1.44 0 0 0 0 2.88 1.44 1.44 0 0 0 0-2.88z"
        />
      </G>
      <Defs>
        <ClipPath id="TopOffersLabel">
          <Rect x={0} y={0} width={16} height={16} fill="#fff" />
        </ClipPath>
      </Defs>
    </Canvas>
  );
}
