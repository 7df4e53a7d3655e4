/*
 * Draws everyday pictures, from a bell and a gear to shopping, travel and playback. The decorated
 * ones share two helpers: shaded paints a shape with gold on its right, and outline then goes over
 * it in ink, so it must come second or the fills would cover the line.
 */
import { CREAM, drawing, fill, GOLD, INK, WHITE } from '../elements.mjs';
import {
  band,
  box,
  cut,
  disc,
  line,
  move,
  onCircle,
  polygon,
  ring,
  turn,
  unite,
} from '../shapes.mjs';
import { bell } from './bells.mjs';

const tooth = polygon(
  [
    [9.6, 6],
    [10.4, 1.6],
    [13.6, 1.6],
    [14.4, 6],
  ],
  0.8,
);
/**
 * Each tooth reaches down to y 6 while the disc's top is at y 5, so they overlap and the union has
 * one unbroken edge.
 */
const gear = unite(
  disc(12, 12, 7),
  ...Array.from({ length: 8 }, (_, index) => turn(tooth, index * 45, 12, 12)),
);

const outline = (shape, ...lines) =>
  fill(INK, unite(band(shape), ...lines.map((data) => line(data))));
/**
 * What a copy shifted left by depth does not cover stays gold: on the suitcase, with 2.5, a strip
 * from x 19.5 to 22.
 */
const shaded = (colour, shape, depth = 2) => [
  fill(colour, shape),
  fill(GOLD, cut(shape, move(shape, -depth, 0))),
];

const dress =
  'M8.5 1.500C8.8 4.5 10.5 5.5 12 5.500C13.5 5.5 15.2 4.5 15.5 1.500L17.5 2C17.5 5 16.8 7 15.8 9.800L20.5 20.500C15 23 9 23 3.5 20.500L8.2 9.800C7.2 7 6.5 5 6.5 2Z';
const bag = polygon(
  [
    [3.5, 9],
    [20.5, 9],
    [19, 22.5],
    [5, 22.5],
  ],
  1,
);
const suitcase = box(2, 7, 22, 21, 2);

/**
 * In AutoPlay the arc's ends are 60 degrees apart, and the large-arc flag takes it the long way
 * round, 300 degrees, leaving a gap by the arrowhead.
 */
export default {
  Bell: drawing(40, 40, bell({ x: 3, y: 4, size: 33, tilt: 12 })),
  Settings: drawing(24, 24, fill(WHITE, band(gear, 1.5) + ring(12, 12, 3.5, 2))),
  DecoratedFashion: drawing(
    24,
    24,
    shaded(WHITE, dress),
    outline(dress, 'M8.2 9.800Q12 11.3 15.8 9.8'),
  ),
  DecoratedGroceries: drawing(
    24,
    24,
    fill(GOLD, 'M14 9.500V3.500A2 2 0 0 1 18 3.500V9.500Z'),
    outline('M14 9.500V3.500A2 2 0 0 1 18 3.500V9.500Z'),
    fill(WHITE, disc(9, 7, 3.6)),
    outline(disc(9, 7, 3.6), 'M9 3.400C9 2.3 9.8 1.5 11 1.5'),
    shaded(CREAM, bag, 2.5),
    outline(bag, 'M9 13V18M12 13V18M15 13V18'),
  ),
  DecoratedTravel: drawing(
    24,
    24,
    shaded(CREAM, suitcase, 2.5),
    outline(
      suitcase,
      'M8.5 7V4.500A1.5 1.5 0 0 1 10 3H14A1.5 1.5 0 0 1 15.5 4.500V7M6.5 7V21M17.5 7V21',
    ),
  ),
  AutoPlay: drawing(
    48,
    48,
    fill(WHITE, line(`M${onCircle(24, 26, 18, 5)}A18 18 0 1 1 ${onCircle(24, 26, 18, -55)}`, 3.5)),
    fill(
      WHITE,
      polygon(
        [
          [15, 8],
          [26, 1],
          [26, 15],
        ],
        1,
      ),
    ),
    fill(
      WHITE,
      polygon(
        [
          [19.5, 18.5],
          [32, 26],
          [19.5, 33.5],
        ],
        1.5,
      ),
    ),
  ),
};
