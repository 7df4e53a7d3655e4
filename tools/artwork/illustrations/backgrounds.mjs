import { clipped, evenOdd, fill, fixedDrawing, GOLD, WHITE } from '../elements.mjs';
import { bluntLine, fit, ray, sparkle, turn } from '../shapes.mjs';

const sunburst = Array.from({ length: 32 }, (_, index) =>
  ray(159.3, 159.5, 59, 159, index * 11.25, 5, bluntLine),
).join('');

/** Half a wave is a fan of bars round a point; the other half is the same fan upside down. */
const fan = Array.from({ length: 16 }, (_, index) =>
  ray(100, 158, 66, 211, 40 + index * 7.55, 5, bluntLine),
).join('');

const pairs = [
  sparkle(128, 4, 9, 15) + sparkle(135, 14, 5, 8),
  sparkle(3, 131, 9, 15) + sparkle(10, 140, 5, 8),
  sparkle(473, 29, 16, 26) + sparkle(484, 48, 8, 13),
  sparkle(1029, 111, 18, 30) + sparkle(1041, 131, 8, 13),
];

export default {
  RadialFilled: fixedDrawing(319, 319, fill(WHITE, sunburst, evenOdd)),
  WaveFilled: fixedDrawing(
    316,
    576,
    fill(WHITE, fit(fan + turn(fan, 180, 158, 288), 0.5, 0, 315.5, 575)),
  ),
  SparkleBackground: {
    ...fixedDrawing(
      1286,
      204,
      clipped(
        'a',
        [0, 0, 1286, 204],
        fill(GOLD, pairs.join('')),
        fill(GOLD, 'M147 204C300 196 520 130 611.5 0H1286V204Z'),
        {
          tag: 'Path',
          attributes: { stroke: GOLD, strokeWidth: 5, d: 'M597.5 -6C505 122 290 186 -10 214' },
        },
      ),
    ),
    component: 'SparkleBacground',
  },
};
