/*
 * Draws a stamp in one of two looks that share a single base. The base lays down the disc, then
 * the clipped print, then whatever children the look adds, so the tick's badge ends up on top.
 */
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { Canvas } from './Canvas';
import { badge, impression } from './shapes/Stamp';
import type { DrawingProps } from './types';

type ImpressionProps = DrawingProps & { disc: string; ink: string; clip: string };

/**
 * `clip` names the ClipPath and is also what the group refers to, so the two cannot drift apart.
 */
const Impression = ({ disc, ink, clip, children, ...props }: ImpressionProps) => (
  <Canvas width={48} height={48} viewBox="0 0 48 48" fill="none" {...props}>
    <Circle cx={24} cy={24} r={21.9} fill={disc} stroke="#CEDADE" />
    <G clipPath={`url(#${clip})`}>
      {impression.map((shape, index) => (
        <Path key={index} fill={ink} d={shape} />
      ))}
    </G>
    {children}
    <Defs>
      <ClipPath id={clip}>
        <Rect width={39.6516} height={40} fill="white" transform="translate(4 4)" />
      </ClipPath>
    </Defs>
  </Canvas>
);

/**
 * The white circle hides the print under the badge. The two looks have clip ids of their own, as
 * ids count for a whole page in a browser.
 */
const StampCompleted = (props: DrawingProps) => (
  <Impression {...props} disc="#FFF7EB" ink="#0C4758" clip="clip0_11256_56012">
    <Circle cx={38.4} cy={9.6} r={8.8} fill="white" />
    <Path fill="#01914C" d={badge} />
  </Impression>
);

const StampGrey = (props: DrawingProps) => (
  <Impression {...props} disc="#F8F8F8" ink="#CEDADE" clip="clip0_11256_54811" />
);

/** One stamp of a stamp card: printed and ticked when completed, else a grey place for it. */
export default function Stamp(props: DrawingProps) {
  // A missing `completed` gives the grey stamp.
  return props.completed === true ? <StampCompleted {...props} /> : <StampGrey {...props} />;
}
