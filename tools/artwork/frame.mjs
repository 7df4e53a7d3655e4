/** What lies behind the decorated pictures, 48 x 48. */
import { fill, INK } from './elements.mjs';
import { blob, cut, disc, fit, ring, sparkle } from './shapes.mjs';

/**
 * Drawn in rough numbers of its own; fit gives it its place on the canvas, so move or resize the
 * patch there.
 */
const patch = blob([
  [33, 3],
  [38.5, 12],
  [35, 25],
  [27, 34],
  [17, 45],
  [7, 43],
  [7, 31],
  [16, 22],
  [22, 9],
]);

export const backdrop = fill(INK, fit(patch, 5.4, 1.8, 38.8, 46.9), { opacity: 0.1 });

/**
 * Each shape is path data of its own, so joining the strings gives one element with one fill.
 */
export const rings = fill(
  INK,
  [
    ring(4.9, 2.9, 1.9, 0.9),
    ring(1.4, 14.5, 1.4, 0.4),
    ring(45, 5.5, 1.4, 0.4),
    ring(3.8, 45.1, 1.7, 0.7),
    ring(39.4, 45.9, 1.4, 0.4),
    disc(45.9, 1.9, 0.86),
    disc(2.3, 41.8, 0.8),
  ].join(''),
);

/**
 * The first sparkle is hollow: a smaller one with the same centre is cut out of it.
 */
export const twinkles = fill(
  INK,
  [
    cut(sparkle(3.1, 4.2, 5, 8.4), sparkle(3.1, 4.2, 3, 5.4)),
    sparkle(1, 39.3, 2, 3.4),
    sparkle(2.7, 43.3, 3, 5),
    sparkle(0.8, 45.8, 1.5, 2.6),
    sparkle(45.8, 10.8, 3.4, 5.6),
    sparkle(46.8, 14.9, 1.6, 2.8),
    sparkle(44.9, 44.8, 2.6, 4.4),
  ].join(''),
);
