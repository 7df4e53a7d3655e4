// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A gold band with uneven ends. Its view box matches its size, so a caller who passes 256 by 56
 * gets the band twice as large, not more canvas round it.
 */
export default function TextHighlight(props: DrawingProps) {
  return (
    <Canvas width={128} height={28} viewBox="0 0 128 28" fill="none" {...props}>
      <Path
        fill="#FFD44A"
        d="M2.5 14.6c31.5-3.7 89.5-4.6 121.7-2.4 2.4 .2 2.8 2.7 .8 3.6l-4 1.6c3 .2 4.4 2.9 1.6 4.2-32.6 4.3-82.6 4.7-116.2 3.2-2.8-.1-3.6-3.1-1.2-4.1l2.8-1.2c-4 .1-7.5-.6-7.4-2.7 .1-1.4 .8-2.1 1.9-2.2z"
      />
    </Canvas>
  );
}
