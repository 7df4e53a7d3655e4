import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme';

/** Shapes from back to front, each with what it is filled with; all are outlined. */
export type LineShapes = readonly (readonly [shape: string, fill?: string])[];

/** A small picture on a canvas of 40 by 40. */
export const LineDrawing = ({ shapes }: { shapes: LineShapes }) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" fill="none">
    {shapes.map(([shape, fill]) => (
      <Path
        key={shape}
        d={shape}
        fill={fill}
        stroke={colors.ink500}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))}
  </Svg>
);
