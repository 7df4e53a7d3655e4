// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A globe from three paths in one colour: the rim, the narrow oval of a meridian, and three lines
 * across.
 */
export default function Internet(props: DrawingProps) {
  // The canvas is 21 wide but 20 high, so the centre lies at (10.5, 10). The rim lies between
  // radii 8.5 and 7.5; the even-odd rule keeps its inside empty, and that of the oval, whichever
  // way their outlines run.
  return (
    <Canvas width={21} height={20} viewBox="0 0 21 20" fill="none" {...props}>
      <Path
        fill="#3D6C79"
        fillRule="evenodd"
        clipRule="evenodd"
        d="M2 10a8.5 8.5 0 0 1 17 0 8.5 8.5 0 0 1-17 0zm1 0a7.5 7.5 0 0 0 15 0 7.5 7.5 0 0 0-15 0z"
      />
      <Path
        fill="#3D6C79"
        fillRule="evenodd"
        clipRule="evenodd"
        d="M7.91 4.51q1-2.51 2.59-2.51 1.58 0 2.59 2.51 .91 2.29 .91 5.49 0 3.2-.91 5.49-1 2.51-2.59 2.51-1.58 0-2.59-2.51-.91-2.29-.91-5.49 0-3.2 .91-5.49zm.93 10.61q.4 1 .91 1.5 .39 .38 .75 .38 .37 0 .75-.38 .5-.5 .91-1.5 .84-2.11 .84-5.12 0-3.01-.84-5.12-.4-1-.91-1.5-.39-.38-.75-.38-.37 0-.75 .38-.5 .5-.91 1.5-.84 2.11-.84 5.12 0 3.01 .84 5.12z"
      />
      <Path
        fill="#3D6C79"
        d="M16.16 4.46l.48 .88q-6.14 3.33-12.28 0l.48-.88q5.66 3.07 11.32 0zm2.34 5.04l0 1-16 0 0-1 16 0zm-1.86 5.16l-.48 .88q-5.66-3.07-11.32 0l-.48-.88q6.14-3.33 12.28 0z"
      />
    </Canvas>
  );
}
