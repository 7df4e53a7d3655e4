// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * The order of the paths matters: the green disc of radius 14.5 on the white one of 16 leaves a
 * white rim of 1.5. The dark crescent then shades the green at the lower right, and the tick comes
 * last to stay unshaded.
 */
export default function DecoratedSemanticSuccess(props: DrawingProps) {
  return (
    <Canvas width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Path fill="#fff" d="M0 16a16 16 0 0 1 32 0 16 16 0 0 1-32 0z" />
      <Path fill="#01914C" d="M1.5 16a14.5 14.5 0 0 1 29 0 14.5 14.5 0 0 1-29 0z" />
      <Path
        fill="#0C4758"
        opacity={0.35}
        d="M4.99 25.44a14.5 14.5 0 0 0 20.43-20.46 14.5 14.5 0 0 1-9.42 25.51 14.5 14.5 0 0 1-11.01-5.05z"
      />
      <Path
        fill="#fff"
        d="M13.93 19.11l7.55-8.51a1.5 1.5 0 0 1 2.24 2l-8.6 9.7a1.5 1.5 0 0 1-2.18 .06l-4.5-4.5a1.5 1.5 0 0 1 2.12-2.12l3.37 3.37z"
      />
    </Canvas>
  );
}
