/*
 * Draws the large decorative backgrounds: rays, a wave of bars, sparkles and hand-drawn flashes.
 * Repeated parts are computed as path strings, joined and given a single fill. The drawings have
 * fixed sizes and no viewBox, so their coordinates are not scaled to the canvas. StarsOverlay
 * passes no size at all, which leaves its canvas without width and height.
 */
import { clipped, evenOdd, fill, fixedDrawing, GOLD, group, plain, WHITE } from '../elements.mjs';
import { band, bluntLine, cut, fit, polygon, ray, sparkle, turn, unite } from '../shapes.mjs';

/**
 * The bars go round exactly once: 32 x 11.25 = 360 degrees, with the last at 348.75. A different
 * number of bars needs a different step.
 */
const sunburst = Array.from({ length: 32 }, (_, index) =>
  ray(159.3, 159.5, 59, 159, index * 11.25, 5, bluntLine),
).join('');

/** Half a wave is a fan of bars round a point; the other half is the same fan upside down. */
const fan = Array.from({ length: 16 }, (_, index) =>
  ray(100, 158, 66, 211, 40 + index * 7.55, 5, bluntLine),
).join('');

/**
 * Each entry is a sparkle with a smaller one to its lower right: the first is 9 x 15 at 128, 4,
 * its companion 5 x 8 at 135, 14.
 */
const pairs = [
  sparkle(128, 4, 9, 15) + sparkle(135, 14, 5, 8),
  sparkle(3, 131, 9, 15) + sparkle(10, 140, 5, 8),
  sparkle(473, 29, 16, 26) + sparkle(484, 48, 8, 13),
  sparkle(1029, 111, 18, 30) + sparkle(1041, 131, 8, 13),
];

/** A triangle as if drawn twice by hand. */
const sketch = (first, second) =>
  unite(...[first, second].map((corners) => band(polygon(corners, 1), 3)));

/**
 * WaveFilled turns the second fan by 180 degrees round 158, 288, the middle of its 316 x 576
 * canvas. In SparkleBackground the stroked curve begins and ends outside the canvas, and the clip
 * trims it. Its `component` sets the name of the written function, while the key names the file.
 */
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
        plain('M597.5 -6C505 122 290 186 -10 214', { stroke: GOLD, strokeWidth: 5 }),
      ),
    ),
    component: 'SparkleBacground',
  },
  FlashHighlight: fixedDrawing(
    131,
    221,
    fill(
      WHITE,
      [
        sketch(
          [
            [2, 108],
            [147, 60],
            [138, 160],
          ],
          [
            [6, 113],
            [149, 66],
            [132, 162],
          ],
        ),
        sketch(
          [
            [9, 4],
            [54, 24],
            [20, 71],
          ],
          [
            [12, 2],
            [52, 30],
            [15, 72],
          ],
        ),
        sketch(
          [
            [58, 214],
            [122, 195],
            [130, 239],
          ],
          [
            [60, 220],
            [126, 196],
            [126, 240],
          ],
        ),
      ].join(''),
    ),
  ),
  StarsOverlay: fixedDrawing(
    undefined,
    undefined,
    fill(GOLD, sparkle(364, 167.5, 10, 15), { opacity: 0.5 }),
    group(
      { fill: GOLD, opacity: 0.5 },
      plain(sparkle(13, 146, 10, 16) + sparkle(22.5, 134, 11, 18) + sparkle(24, 162, 8, 12)),
    ),
    group({ fill: GOLD, opacity: 0.5 }, plain(sparkle(311, 66, 12, 26) + sparkle(305, 84, 6, 12))),
    fill(GOLD, cut(sparkle(86.5, 50, 23, 40), sparkle(86.5, 50, 15, 28)), { opacity: 0.5 }),
  ),
};
