// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * Three four-pointed stars, 13, 6 and 5 high, in one path. Each starts from a move relative to the
 * star before it, so shifting the first shifts the others too.
 */
export default function Sparkles(props: DrawingProps) {
  return (
    <Canvas width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
      <Path
        fill="#FFD44A"
        d="M6.4 1.3q.67 5.59 4.8 6.5-4.13 .91-4.8 6.5-.67-5.59-4.8-6.5 4.13-.91 4.8-6.5zm6.6-1.1q.31 2.58 2.2 3-1.89 .42-2.2 3-.31-2.58-2.2-3 1.89-.42 2.2-3zm.2 10.3q.27 2.15 1.9 2.5-1.63 .35-1.9 2.5-.27-2.15-1.9-2.5 1.63-.35 1.9-2.5z"
      />
    </Canvas>
  );
}
