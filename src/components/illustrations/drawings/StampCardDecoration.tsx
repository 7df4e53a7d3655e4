// Written by tools/artwork: change the drawing there, not here.
import { G, Path } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

/**
 * Loose dots and one ring, in white and cream at half opacity, so they need a darker ground behind
 * them to show.
 */
export default function StampCardDecoration(props: DrawingProps) {
  // The opacity sits on the group rather than on each dot. The topmost dot, of radius 4 around y
  // 2, reaches 2 above the viewBox.
  return (
    <Canvas width={114} height={74} viewBox="0 0 114 74" fill="none" {...props}>
      <G opacity={0.5}>
        <Path fill="#FFF7EB" d="M43.33 60.2a2.47 2.47 0 0 1 4.94 0 2.47 2.47 0 0 1-4.94 0z" />
        <Path
          fill="white"
          d="M101.85 22.6a6.05 6.05 0 0 1 12.1 0 6.05 6.05 0 0 1-12.1 0zm3.11 0a2.94 2.94 0 0 0 5.88 0 2.94 2.94 0 0 0-5.88 0z"
        />
        <Path fill="#FFF7EB" d="M.03 15.2a2.47 2.47 0 0 1 4.94 0 2.47 2.47 0 0 1-4.94 0z" />
        <Path fill="white" d="M92 72.2a1.5 1.5 0 0 1 3 0 1.5 1.5 0 0 1-3 0z" />
        <Path fill="#FFF7EB" d="M52 2a4 4 0 0 1 8 0 4 4 0 0 1-8 0z" />
      </G>
    </Canvas>
  );
}
