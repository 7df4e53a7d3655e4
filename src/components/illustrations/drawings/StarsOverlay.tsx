// Written by tools/artwork: change the drawing there, not here.
import { G, Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * Gold four-pointed sparkles in four paths, half see-through so that what lies beneath still
 * shows. No size or view box is named here, so both are left to the caller; without a `viewBox`
 * the coordinates, such as 364 across, count as they stand. The caller's properties come last and
 * win on the canvas, but the sparkles keep their own gold.
 */
export default function StarsOverlay(props: DrawingProps) {
  return (
    <Canvas fill="none" {...props}>
      <Path
        fill="#FFD44A"
        opacity={0.5}
        d="M364 160q.7 6.45 5 7.5-4.3 1.05-5 7.5-.7-6.45-5-7.5 4.3-1.05 5-7.5z"
      />
      <G fill="#FFD44A" opacity={0.5}>
        <Path d="M13 138q.7 6.88 5 8-4.3 1.12-5 8-.7-6.88-5-8 4.3-1.12 5-8zm9.5-13q.77 7.74 5.5 9-4.73 1.26-5.5 9-.77-7.74-5.5-9 4.73-1.26 5.5-9zm1.5 31q.56 5.16 4 6-3.44 .84-4 6-.56-5.16-4-6 3.44-.84 4-6z" />
      </G>
      <G fill="#FFD44A" opacity={0.5}>
        <Path d="M311 53q.84 11.18 6 13-5.16 1.82-6 13-.84-11.18-6-13 5.16-1.82 6-13zm-6 25q.42 5.16 3 6-2.58 .84-3 6-.42-5.16-3-6 2.58-.84 3-6z" />
      </G>
      <Path
        fill="#FFD44A"
        opacity={0.5}
        d="M98 50q-9.89 2.8-11.5 20-1.61-17.2-11.5-20 9.89-2.8 11.5-20 1.61 17.2 11.5 20zm-4 0q-6.45-1.96-7.5-14-1.05 12.04-7.5 14 6.45 1.96 7.5 14 1.05-12.04 7.5-14z"
      />
    </Canvas>
  );
}
