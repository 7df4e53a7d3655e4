/*
 * Draws a large coin among scattered marks, and a calendar page. The coin is layered from its gold
 * disc through shading, rims and dots, all inside one clip, while the marks around it are painted
 * before that and stay unclipped. Small helpers return lists of fills, which are spread into the
 * drawing in paint order.
 */
import {
  clipped,
  CREAM,
  drawing,
  fill,
  GOLD,
  group,
  INK,
  PALE_SLATE,
  SLATE,
  WHITE,
} from '../elements.mjs';
import { band, box, disc, line, meet, ray, ring } from '../shapes.mjs';

/**
 * The middle shared by the rims and fine marks. It is also the middle of the clip window, given as
 * corner and size: 8.205 + 47.1795 / 2 is about 31.8.
 */
const X = 31.8;
const Y = 32.2;
const faded = (...layers) => group({ opacity: 0.5 }, ...layers);
const outlined = (colour, shape) => [fill(colour, shape), fill(INK, band(shape, 0.25))];

/** Two staggered columns of dots, pressed into the coin. */
const dots = (x, y, count, colour) =>
  Array.from({ length: count }, (_, index) => [
    x + (index % 2 ? 0.8 : -0.8),
    y + (index - count / 2) * 0.9,
  ]).flatMap(([dotX, dotY]) => [
    fill(colour, disc(dotX, dotY, 0.25)),
    fill(INK, ring(dotX, dotY, 0.35, 0.2)),
  ]);

/**
 * Two arcs over one chord, both bulging to the same side, leave a crescent when hollow is larger
 * than radius. With a chord of 36.4, radius 21.5 bulges about 10 and 26 about 7.4, so it is some
 * 2.6 thick. Both radii must be at least half the chord, or SVG enlarges them.
 */
const arcTo = (radius, [fromX, fromY], [toX, toY], hollow) =>
  `M${fromX} ${fromY}A${radius} ${radius} 0 0 1 ${toX} ${toY}A${hollow} ${hollow} 0 0 0 ${fromX} ${fromY}Z`;

/**
 * Nine marks 40 degrees apart, long enough to cross the thin rim between 18.8 and 19.4 on both
 * sides.
 */
const fineMarks = Array.from({ length: 9 }, (_, index) =>
  ray(X, Y, 18.3, 19.9, 20 + index * 40, 0.25),
).join('');

const page = box(1, 1, 40, 39);
const header = box(1, 0.5, 40, 10.4);
/**
 * Both shapes end at x 40, as this strip does, so each gets a band 2.5 wide.
 */
const gold = (shape) => fill(GOLD, meet(shape, box(37.5, 0, 40, 40)));

export default {
  Donation: drawing(
    64,
    64,
    fill(PALE_SLATE, line('M19.5 45.500L44.2 20.8', 25.8), { opacity: 0.15 }),
    fill(GOLD, disc(50.9, 11.3, 1)),
    fill(GOLD, ring(8.2, 52.5, 2.5, 1.2)),
    fill(GOLD, disc(27, 5.9, 1) + disc(14, 56.7, 1)),
    fill(INK, ring(35.2, 5.8, 2.5, 1.2)),
    fill(INK, disc(52.3, 51.5, 1)),
    fill(INK, line('M9 12.200V14.8', 0.7)),
    fill(INK, line('M7.7 13.500H10.3', 0.7)),
    clipped(
      'Donation',
      [8.205, 8.615, 47.1795, 47.1795],
      fill(GOLD, disc(31.95, 32.35, 22.6)),
      fill(INK, ring(31.95, 32.35, 22.6, 22.35)),
      fill('#B27702', 'M9.4 32.900C22 34 40 30 49.9 18.800A22.6 22.6 0 1 1 9.4 32.900Z', {
        opacity: 0.4,
        fillOpacity: 0.5,
      }),
      faded(...outlined(CREAM, arcTo(21.5, [20.5, 50.4], [20.5, 14], 26))),
      faded(...outlined(SLATE, arcTo(21.5, [43.1, 14], [43.1, 50.4], 26))),
      ...outlined(SLATE, ring(X, Y, 23.4, 22.1)),
      fill(SLATE, ring(X, Y, 19.25, 18.95)),
      fill(INK, ring(X, Y, 19.4, 19.25) + ring(X, Y, 18.95, 18.8) + fineMarks),
      ...dots(17.8, 40.9, 6, WHITE),
      faded(...dots(46.7, 24.6, 6, SLATE)),
      faded(...dots(45.3, 41.2, 6, SLATE)),
      ...dots(17.1, 22.4, 6, WHITE),
      faded(...dots(36.8, 51.8, 6, SLATE)),
      ...dots(15.9, 37.5, 3, WHITE),
    ),
  ),
  Calendar: drawing(
    48,
    48,
    fill(WHITE, page),
    gold(page),
    fill(INK, band(page)),
    fill(CREAM, header),
    gold(header),
    fill(INK, band(header)),
    fill(INK, line('M9.1 5.700V14.2')),
    fill(INK, line('M32.3 5.700V14.2')),
  ),
};
