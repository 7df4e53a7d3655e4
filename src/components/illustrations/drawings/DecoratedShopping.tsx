// Written by tools/artwork: change the drawing there, not here.
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * Two shopping bags, the front one painted later so that it hides the lower right of the one
 * behind. Each bag is a light body, a gold strip along its right side and a dark outline about 1
 * wide. The outline is a filled shape with a hole, so it covers the edges of both fills and has to
 * follow when a body changes.
 */
export default function DecoratedShopping(props: DrawingProps) {
  // The handle of the back bag, from x 9.5 to 20, is part of the path that outlines the front bag.
  // It is thus painted over both bodies, and its place is counted from that outline: moving the
  // outline's first point moves the handle too. The front handle, from x 24.8 to 33.6, has a path
  // of its own. The id in `clipPath` must match the ClipPath in Defs.
  return (
    <Canvas width={40} height={40} viewBox="0 0 40 40" fill="none" {...props}>
      <G clipPath="url(#DecoratedShopping)">
        <Path
          fill="#fff"
          fillRule="evenodd"
          clipRule="evenodd"
          d="M1.94 10.03a1.2 1.2 0 0 1 1.19-1.13l23.24 0a1.2 1.2 0 0 1 1.19 1.13l1.37 24.2a1.2 1.2 0 0 1-1.2 1.27l-25.96 0a1.2 1.2 0 0 1-1.2-1.27z"
        />
        <Path
          fill="#FFD44A"
          fillRule="evenodd"
          clipRule="evenodd"
          d="M23.78 35.5l1.06-26.6 1.53 0a1.2 1.2 0 0 1 1.19 1.13l1.37 24.2a1.2 1.2 0 0 1-1.2 1.27l-3.95 0z"
        />
        <Path
          fill="#0C4758"
          d="M1.97 8.86q.49-.46 1.16-.46l23.24 0q.68 0 1.16 .46 .49 .46 .53 1.14l1.37 24.2q.04 .73-.46 1.27-.5 .53-1.24 .53l-25.96 0q-.73 0-1.24-.53-.5-.53-.46-1.27l1.37-24.2q.04-.68 .53-1.14zm-.9 25.4q-.02 .3 .19 .52 .21 .22 .51 .22l25.96 0q.3 0 .51-.22 .21-.22 .19-.52l-1.37-24.2q-.02-.28-.21-.47-.2-.19-.48-.19l-23.24 0q-.28 0-.48 .19-.2 .19-.21 .47l-1.37 24.2z"
        />
        <Path
          fill="#FFF7EB"
          fillRule="evenodd"
          clipRule="evenodd"
          d="M19.85 21.44a1.2 1.2 0 0 1 1.2-1.14l16.22 0a1.2 1.2 0 0 1 1.19 1.13l.97 16.8a1.2 1.2 0 0 1-1.2 1.27l-17.97 0a1.2 1.2 0 0 1-1.2-1.26z"
        />
        <Path
          fill="#FFD44A"
          fillRule="evenodd"
          clipRule="evenodd"
          d="M35.42 39.5l.77-19.2 1.08 0a1.2 1.2 0 0 1 1.19 1.13l.97 16.8a1.2 1.2 0 0 1-1.2 1.27l-2.81 0z"
        />
        <Path
          fill="#0C4758"
          d="M19.87 20.27q.49-.47 1.18-.47l16.22 0q.68 0 1.16 .46 .49 .46 .53 1.14l.97 16.8q.04 .73-.46 1.27-.5 .53-1.24 .53l-17.97 0q-.73 0-1.23-.53-.5-.53-.47-1.25l.79-16.8q.03-.68 .52-1.15zm-.31 18q-.01 .3 .19 .51 .21 .22 .51 .22l17.97 0q.3 0 .51-.22 .21-.22 .19-.52l-.96-16.8q-.02-.28-.22-.47-.2-.19-.48-.19l-16.22 0q-.28 0-.49 .19-.2 .19-.21 .48l-.79 16.8zm-10.06-33.02q0-2.17 1.54-3.71 1.54-1.54 3.71-1.54 2.17 0 3.71 1.54 1.54 1.54 1.54 3.71l0 7.05a.5 .5 0 0 1-1 0l0-7.05q0-1.76-1.24-3.01-1.24-1.24-3.01-1.24-1.76 0-3.01 1.24-1.24 1.24-1.24 3.01l0 7.05a.5 .5 0 0 1-1 0l0-7.05z"
        />
        <Path
          fill="#0C4758"
          d="M24.8 17.5q0-1.82 1.29-3.11 1.29-1.29 3.11-1.29 1.82 0 3.11 1.29 1.29 1.29 1.29 3.11l0 5.3a.5 .5 0 0 1-1 0l0-5.3q0-1.41-1-2.4-1-1-2.4-1-1.41 0-2.4 1-1 1-1 2.4l0 5.3a.5 .5 0 0 1-1 0l0-5.3z"
        />
      </G>
      <Defs>
        <ClipPath id="DecoratedShopping">
          <Rect x={0} y={0} width={40} height={40} fill="#fff" />
        </ClipPath>
      </Defs>
    </Canvas>
  );
}
