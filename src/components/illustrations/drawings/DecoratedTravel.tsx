// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A suitcase: a cream body, a gold right side, and one dark path on top for the outline, straps
 * and handle.
 */
export default function DecoratedTravel(props: DrawingProps) {
  // The dark path is a solid shape with four holes. The body's holes span x 2 to 6, 7 to 17 and 18
  // to 22, and what remains between them makes two straps 1 wide. The fourth hole opens the
  // handle.
  return (
    <Canvas width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="#FFF7EB"
        d="M2 9a2 2 0 0 1 2-2l16 0a2 2 0 0 1 2 2l0 10a2 2 0 0 1-2 2l-16 0a2 2 0 0 1-2-2z"
      />
      <Path
        fill="#FFD44A"
        d="M17.5 21a2 2 0 0 0 2-2l0-10a2 2 0 0 0-2-2l2.5 0a2 2 0 0 1 2 2l0 10a2 2 0 0 1-2 2l-2.5 0z"
      />
      <Path
        fill="#0C4758"
        d="M8.59 3.09q.59-.59 1.41-.59l4 0q.83 0 1.41 .59 .59 .59 .59 1.41l0 2 4 0q1.04 0 1.77 .73 .73 .73 .73 1.77l0 10q0 1.04-.73 1.77-.73 .73-1.77 .73l-16 0q-1.04 0-1.77-.73-.73-.73-.73-1.77l0-10q0-1.04 .73-1.77 .73-.73 1.77-.73l4 0 0-2q0-.83 .59-1.41zm6.91 4.41l-8.5 0 0 13 10 0 0-13-1.5 0zm2.5 0l0 13 2 0q.62 0 1.06-.44 .44-.44 .44-1.06l0-10q0-.62-.44-1.06-.44-.44-1.06-.44l-2 0zm-12 13l0-13-2 0q-.62 0-1.06 .44-.44 .44-.44 1.06l0 10q0 .62 .44 1.06 .44 .44 1.06 .44l2 0zm3-14l6 0 0-2q0-.41-.29-.71-.29-.29-.71-.29l-4 0q-.41 0-.71 .29-.29 .29-.29 .71l0 2z"
      />
    </Canvas>
  );
}
