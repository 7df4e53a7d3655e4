// Written by tools/artwork: change the drawing there, not here.
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * The file's default export, so importers choose the name they use for it.
 */
export default function SparkleBacground(props: DrawingProps) {
  // Some shapes reach past the canvas and rely on the clip: the curve ends at (-10, 214), outside
  // the 1286 by 204 area. That curve has no fill of its own and takes "none" from the canvas, so a
  // `fill` in the props would fill it. There is no viewBox, so a new size doesn't scale the
  // drawing.
  return (
    <Canvas width={1286} height={204} fill="none" {...props}>
      <G clipPath="url(#a)">
        <Path
          fill="#FFD44A"
          d="M128-3.5q.63 6.45 4.5 7.5-3.87 1.05-4.5 7.5-.63-6.45-4.5-7.5 3.87-1.05 4.5-7.5zm7 13.5q.35 3.44 2.5 4-2.15 .56-2.5 4-.35-3.44-2.5-4 2.15-.56 2.5-4zm-132 113.5q.63 6.45 4.5 7.5-3.87 1.05-4.5 7.5-.63-6.45-4.5-7.5 3.87-1.05 4.5-7.5zm7 12.5q.35 3.44 2.5 4-2.15 .56-2.5 4-.35-3.44-2.5-4 2.15-.56 2.5-4zm463-120q1.12 11.18 8 13-6.88 1.82-8 13-1.12-11.18-8-13 6.88-1.82 8-13zm11 25.5q.56 5.59 4 6.5-3.44 .91-4 6.5-.56-5.59-4-6.5 3.44-.91 4-6.5zm545 54.5q1.26 12.9 9 15-7.74 2.1-9 15-1.26-12.9-9-15 7.74-2.1 9-15zm12 28.5q.56 5.59 4 6.5-3.44 .91-4 6.5-.56-5.59-4-6.5 3.44-.91 4-6.5z"
        />
        <Path fill="#FFD44A" d="M147 204c153-8 373-74 464.5-204h674.5v204z" />
        <Path stroke="#FFD44A" strokeWidth={5} d="M597.5-6c-92.5 128-307.5 192-607.5 220" />
      </G>
      <Defs>
        <ClipPath id="a">
          <Rect x={0} y={0} width={1286} height={204} fill="#fff" />
        </ClipPath>
      </Defs>
    </Canvas>
  );
}
