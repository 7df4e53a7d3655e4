// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A ring, a stem and a dot in one path. Radii 10 and 8.6 make the ring 1.4 thick; the dot and the
 * stem are both centred on x 12.
 */
export default function Info(props: DrawingProps) {
  return (
    <Canvas width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="#0C4758"
        d="M2 12a10 10 0 0 1 20 0 10 10 0 0 1-20 0zm1.4 0a8.6 8.6 0 0 0 17.2 0 8.6 8.6 0 0 0-17.2 0zm9.5-1l0 5.6a.9 .9 0 0 1-1.8 0l0-5.6a.9 .9 0 0 1 1.8 0zm-2.1-3.3a1.2 1.2 0 0 1 2.4 0 1.2 1.2 0 0 1-2.4 0z"
      />
    </Canvas>
  );
}
