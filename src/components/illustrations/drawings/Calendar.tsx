// Written by tools/artwork: change the drawing there, not here.
import { Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * Painted from back to front: the page with its gold right edge and outline, then the band that
 * covers the page's top, then two rings from y 5.7 to 14.2, across the band's lower edge at 10.4.
 */
export default function Calendar(props: DrawingProps) {
  return (
    <Canvas width={48} height={48} viewBox="0 0 48 48" fill="none" {...props}>
      <Path fill="#fff" d="M1 1l39 0 0 38-39 0z" />
      <Path fill="#FFD44A" d="M37.5 1l2.5 0 0 38-2.5 0z" />
      <Path
        fill="#0C4758"
        d="M.5 1a.5 .5 0 0 1 .5-.5l39 0a.5 .5 0 0 1 .5 .5l0 38a.5 .5 0 0 1-.5 .5l-39 0a.5 .5 0 0 1-.5-.5l0-38zm1 37.5l38 0 0-37-38 0 0 37z"
      />
      <Path fill="#FFF7EB" d="M1 .5l39 0 0 9.9-39 0z" />
      <Path fill="#FFD44A" d="M37.5 .5l2.5 0 0 9.9-2.5 0z" />
      <Path
        fill="#0C4758"
        d="M.5 .5a.5 .5 0 0 1 .5-.5l39 0a.5 .5 0 0 1 .5 .5l0 9.9a.5 .5 0 0 1-.5 .5l-39 0a.5 .5 0 0 1-.5-.5l0-9.9zm1 9.4l38 0 0-8.9-38 0 0 8.9z"
      />
      <Path fill="#0C4758" d="M9.6 5.7l0 8.5a.5 .5 0 0 1-1 0l0-8.5a.5 .5 0 0 1 1 0z" />
      <Path fill="#0C4758" d="M32.8 5.7l0 8.5a.5 .5 0 0 1-1 0l0-8.5a.5 .5 0 0 1 1 0z" />
    </Canvas>
  );
}
