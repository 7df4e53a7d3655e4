// Written by tools/artwork: change the drawing there, not here.
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * A badge with a tick, built up from back to front: a pale disc, a green crescent at its lower
 * right, a dark ring, then the tick in white with green shading and a dark outline. The ring runs
 * from radius 34.2 to 36, so it covers the disc's edge at 35.1 and the crescent's at 34.3; painted
 * earlier, it would lose part of its width to them.
 */
export default function SemanticSuccess(props: DrawingProps) {
  // Both clips span the full 72 by 72, so neither cuts into the badge. Each group finds its clip
  // by id, so an id has to change in `clipPath` and in Defs together. The tick's outline is a
  // filled shape too, and must follow any change to the white tick beneath it.
  return (
    <Canvas width={72} height={72} viewBox="0 0 72 72" fill="none" {...props}>
      <G clipPath="url(#SemanticSuccess)">
        <G clipPath="url(#SemanticSuccessBadge)">
          <Path fill="#F3FFF9" d="M.9 36a35.1 35.1 0 0 1 70.2 0 35.1 35.1 0 0 1-70.2 0z" />
          <Path
            fill="#01914C"
            d="M8.81 56.91a34.3 34.3 0 0 0 50.98-45.62 34.3 34.3 0 0 1-23.79 59.01 34.3 34.3 0 0 1-27.19-13.39z"
          />
          <Path
            fill="#0C4758"
            d="M0 36a36 36 0 0 1 72 0 36 36 0 0 1-72 0zm1.8 0a34.2 34.2 0 0 0 68.4 0 34.2 34.2 0 0 0-68.4 0z"
          />
          <Path
            fill="#fff"
            d="M31.83 40.47l15.33-16.98a4.5 4.5 0 0 1 6.68 6.02l-18.5 20.5a4.5 4.5 0 0 1-6.52 .17l-9.5-9.5a4.5 4.5 0 0 1 6.36-6.36l6.15 6.15z"
          />
          <Path
            fill="#01914C"
            d="M27.34 48.06q1.23 1.23 2.96 1.19 1.74-.04 2.91-1.34l18.5-20.5q1.12-1.25 1.03-2.92-.05-.89-.41-1.61 .47 .24 .88 .61 1.25 1.12 1.33 2.8 .09 1.68-1.03 2.92l-18.5 20.5q-1.16 1.29-2.91 1.34-1.74 .04-2.96-1.19l-1.8-1.8z"
          />
          <Path
            fill="#0C4758"
            d="M31.82 39.82l15.01-16.64q1.37-1.52 3.42-1.62 2.05-.11 3.57 1.27 1.52 1.37 1.62 3.42 .11 2.05-1.27 3.57l-18.5 20.5q-1.42 1.58-3.54 1.63-2.12 .05-3.63-1.45l-9.5-9.5q-1.45-1.45-1.45-3.5 0-2.05 1.45-3.5 1.45-1.45 3.5-1.45 2.05 0 3.5 1.45l5.82 5.82zm.33 .97a.45 .45 0 0 1-.64 0l-6.15-6.15q-1.19-1.19-2.86-1.19-1.68 0-2.86 1.19-1.19 1.19-1.19 2.86 0 1.68 1.19 2.86l9.5 9.5q1.23 1.23 2.96 1.19 1.74-.04 2.91-1.34l18.5-20.5q1.12-1.25 1.03-2.92-.09-1.68-1.33-2.8-1.25-1.12-2.92-1.03-1.68 .09-2.8 1.33l-15.32 16.98a.45 .45 0 0 1-.02 .02z"
          />
        </G>
        <Defs>
          <ClipPath id="SemanticSuccessBadge">
            <Rect x={0} y={0} width={72} height={72} fill="#fff" />
          </ClipPath>
        </Defs>
      </G>
      <Defs>
        <ClipPath id="SemanticSuccess">
          <Rect x={0} y={0} width={72} height={72} fill="#fff" />
        </ClipPath>
      </Defs>
    </Canvas>
  );
}
