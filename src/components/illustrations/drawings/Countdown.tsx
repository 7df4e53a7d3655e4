// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A calendar leaf with a clock on it, in a single path. Nested outlines run in opposite
 * directions, so the default fill rule leaves the space between them empty.
 */
export default function Countdown(props: DrawingProps) {
  // The clock's face is the ring between radii 5.8 and 4.8 around (12, 13.3). Its hands meet near
  // that centre, so they have to move along with the ring.
  return (
    <Canvas width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="#3D6C79"
        d="M6 3l2.25 0 0-1a.5 .5 0 0 1 1 0l0 1 2.25 0 0-1a.5 .5 0 0 1 1 0l0 1 2.25 0 0-1a.5 .5 0 0 1 1 0l0 1 2.25 0 0-1a.5 .5 0 0 1 1 0l0 1q.83 0 1.41 .59 .59 .59 .59 1.41l0 15.1q0 .83-.59 1.41-.59 .59-1.41 .59l-14 0q-.83 0-1.41-.59-.59-.59-.59-1.41l0-15.1q0-.83 .59-1.41 .59-.59 1.41-.59l0-1a.5 .5 0 0 1 1 0l0 1zm12 1l-2.25 0 0 1.1a.5 .5 0 0 1-1 0l0-1.1-2.25 0 0 1.1a.5 .5 0 0 1-1 0l0-1.1-2.25 0 0 1.1a.5 .5 0 0 1-1 0l0-1.1-2.25 0 0 1.1a.5 .5 0 0 1-1 0l0-1.1q-.41 0-.71 .29-.29 .29-.29 .71l0 15.1q0 .41 .29 .71 .29 .29 .71 .29l14 0q.41 0 .71-.29 .29-.29 .29-.71l0-15.1q0-.41-.29-.71-.29-.29-.71-.29l0 1.1a.5 .5 0 0 1-1 0l0-1.1zm-11.8 9.3a5.8 5.8 0 0 1 11.6 0 5.8 5.8 0 0 1-11.6 0zm1 0a4.8 4.8 0 0 0 9.6 0 4.8 4.8 0 0 0-9.6 0zm5.3-.27l2.18 1.45a.5 .5 0 0 1-.56 .84l-2.4-1.6a.5 .5 0 0 1-.22-.42l0-3.1a.5 .5 0 0 1 1 0l0 2.83z"
      />
    </Canvas>
  );
}
