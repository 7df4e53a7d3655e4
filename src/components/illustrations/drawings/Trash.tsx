// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A white bin, which needs a darker ground to be seen. The view box of 20 by 20 lets the picture
 * grow with the size passed: 40 by 40 doubles it. White is set on the path itself, so a caller's
 * `fill` or `color` leaves the bin as it is.
 */
export default function Trash(props: DrawingProps) {
  return (
    <Canvas width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
      <Path
        fill="#fff"
        d="M8.1 4.5l3.8 0 0-.9q0-.21-.15-.35-.15-.15-.35-.15l-2.8 0q-.21 0-.35 .15-.15 .15-.15 .35l0 .9zm5.2 0l3.7 0a.7 .7 0 0 1 0 1.4l-.94 0-.66 10.35q-.06 .87-.7 1.46-.64 .59-1.5 .59l-6.4 0q-.87 0-1.5-.59-.64-.59-.7-1.47l-.66-10.34-.94 0a.7 .7 0 0 1 0-1.4l3.7 0 0-.9q0-.79 .56-1.34 .56-.56 1.34-.56l2.8 0q.79 0 1.34 .56 .56 .56 .56 1.34l0 .9zm-7.95 1.4l.65 10.26q.02 .31 .25 .52 .23 .22 .55 .22l6.4 0q.32 0 .55-.22 .23-.22 .25-.53l.65-10.25-9.3 0zm3.75 8.28a.7 .7 0 0 1-1.4 .04l-.2-5.6a.7 .7 0 0 1 1.4-.04l.2 5.6zm3.2 .04a.7 .7 0 0 1-1.4-.04l.2-5.6a.7 .7 0 0 1 1.4 .04l-.2 5.6z"
      />
    </Canvas>
  );
}
