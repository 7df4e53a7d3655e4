// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * The cross is a filled outline, not two strokes, so a `strokeWidth` from the caller won't thicken
 * it. The path's own fill also wins over a `fill` in the props.
 */
export default function Close(props: DrawingProps) {
  return (
    <Canvas width={12} height={12} viewBox="0 0 12 12" fill="none" {...props}>
      <Path
        fill="#0C4758"
        d="M6 5.29l5.15-5.14a.5 .5 0 0 1 .7 .7l-5.14 5.15 5.14 5.15a.5 .5 0 0 1-.7 .7l-5.15-5.14-5.15 5.14a.5 .5 0 0 1-.7-.7l5.14-5.15-5.14-5.15a.5 .5 0 0 1 .7-.7l5.15 5.14z"
      />
    </Canvas>
  );
}
