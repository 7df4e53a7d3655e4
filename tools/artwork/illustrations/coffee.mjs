/*
 * Draws a coffee cup twice: small on a 64 x 64 canvas that scales, and large at a fixed 156 x 156
 * with a handle. The patch and the marks are shared and enlarged by 156 / 64 = 2.4375, while each
 * cup has shapes of its own. Both build up their shading by meeting a shape with a larger one that
 * has a slanted or wavy edge.
 */
import {
  clipped,
  drawing,
  evenOdd,
  fill,
  fixedDrawing,
  INK,
  PALE_SLATE,
  plain,
  WHITE,
} from '../elements.mjs';
import {
  band,
  blob,
  box,
  cut,
  disc,
  fit,
  inset,
  line,
  meet,
  polygon,
  ring,
  scale,
  unite,
} from '../shapes.mjs';

const BLUE = '#426DA5';
const DARK_BLUE = '#24436B';

/** The patch behind the cup and the marks round it, with their colours on the small drawing. */
const patch = fit(
  blob([
    [20, 8],
    [36, 2],
    [52, 12],
    [55, 30],
    [50, 48],
    [36, 62],
    [20, 57],
    [8, 42],
    [10, 22],
  ]),
  7,
  1.5,
  58,
  63,
);
/**
 * Kept by name because the drawings colour them differently: `bottom` is dark blue on the small
 * one and blue on the large one.
 */
const marks = {
  left: disc(10.2, 49.8, 1),
  leftRing: ring(7.8, 39, 2.5, 1.2),
  rightRing: ring(56.2, 12.6, 2.5, 1.2),
  topLeft: disc(8.8, 9.6, 1),
  bottom: disc(34.1, 55.1, 1),
  topRight: disc(50.3, 8.5, 1),
  crossDown: line('M52 46.300V48.7', 0.7),
  crossAcross: line('M50.8 47.500H53.2', 0.7),
};

const outline = (shape) => fill(INK, band(shape, 0.6));
const lid = polygon(
  [
    [19.5, 8],
    [44.5, 8],
    [46.8, 13],
    [17.2, 13],
  ],
  1,
);
const cup = polygon(
  [
    [17.4, 13],
    [46.6, 13],
    [42.9, 56.2],
    [21.1, 56.2],
  ],
  1.6,
);
/**
 * Only its slanted right edge matters, since it reaches past the cup elsewhere. Met with the cup,
 * it leaves a dark strip on the right, about 3.3 wide at the top and 4.1 at the foot.
 */
const front = polygon([
  [0, 0],
  [44.6, 0],
  [38, 64],
  [0, 64],
]);
/**
 * At 3.4 wide it covers y 11.3 to 14.7 and so hides the seam of lid and cup at y 13.
 */
const rim = line('M16.6 13H47.4', 3.4);
const sleeve = polygon(
  [
    [17.5, 22],
    [46.5, 22],
    [44.6, 44],
    [19.4, 44],
  ],
  0.6,
);
/**
 * Does for the sleeve what `front` does for the cup, with a curved edge.
 */
const lit = 'M0 0H40C36 28 40 36 35 64H0Z';

/** The same cup at large, seen from the side with its handle. */
const large = (shape) => scale(shape, 2.4375);
/**
 * Returns a list of two elements. fixedDrawing flattens one level, so a pair can be passed as it
 * is, but a list of pairs, as from `bars`, must be spread first.
 */
const pair = (colour, shape) => [fill(colour, shape), fill(INK, band(shape, 1), evenOdd)];
const mug = polygon([
  [44.5, 38],
  [110.5, 38],
  [104, 137, 9],
  [51, 137, 9],
]);
const mugLid = polygon([
  [49, 19, 4],
  [107, 19, 4],
  [112, 28],
  [44, 28],
]);
/**
 * Everything left of a wavy line that starts at x: wave(68) runs from 68 at the top through 64 at
 * y 100 to 64 at y 156. Met with the mug or its lid, it picks out their left part.
 */
const wave = (x) =>
  `M0 0H${x}C${x - 8} 40 ${x + 10} 70 ${x - 4} 100C${x - 8} 116 ${x} 126 ${x - 4} 156H0Z`;
const handle = 'M117 55V95H95A21 20 0 0 1 95 55Z';
/**
 * The same inset of 4.5 fills the opening in the picture below, so change both together.
 */
const handleRing = cut(handle, inset(handle, 4.5));
/**
 * The first two lie on the lid, the others along the sides and foot of the mug; they follow those
 * outlines by hand and do not move with them.
 */
const bars = [
  'M84 21.500H103',
  'M53 21.500H76',
  'M54.5 118L55.3 126C55.7 130 58 132.5 62 132.500H68',
  'M48.5 43L49.3 54',
  'M100.5 118L99.7 126C99.3 130 97 132.5 93 132.500H88',
  'M106.6 43L105.9 50',
];

/**
 * Layers are painted in this order. On the small cup the rim and sleeve must follow the body, and
 * the sleeve's outline comes after its highlight.
 */
export default {
  Coffee: drawing(
    64,
    64,
    fill(PALE_SLATE, patch, { opacity: 0.12 }),
    fill(BLUE, marks.left),
    fill(INK, marks.leftRing),
    fill(BLUE, marks.rightRing),
    fill(INK, marks.topLeft),
    fill(DARK_BLUE, marks.bottom),
    fill(BLUE, marks.topRight),
    fill(INK, marks.crossDown),
    fill(INK, marks.crossAcross),
    clipped(
      'Coffee',
      [14.4, 7.4, 35.3, 49.2],
      fill(BLUE, lid),
      outline(lid),
      fill(DARK_BLUE, cup),
      fill(BLUE, meet(cup, front)),
      outline(cup),
      fill(WHITE, rim),
      outline(rim),
      fill('#B6B6B6', sleeve),
      fill('#E2E2E2', meet(sleeve, lit)),
      plain('M20 31.500L20.6 37.5', {
        stroke: WHITE,
        strokeWidth: 2,
        strokeMiterlimit: 10,
        strokeLinecap: 'round',
      }),
      outline(sleeve),
    ),
  ),
  CoffeeAlt: fixedDrawing(
    156,
    156,
    fill(PALE_SLATE, large(patch), { opacity: 0.12 }),
    fill(BLUE, large(marks.left)),
    fill(INK, large(marks.leftRing)),
    fill(BLUE, large(marks.rightRing)),
    fill(INK, large(marks.topLeft)),
    fill(BLUE, large(marks.bottom + marks.topRight)),
    fill(INK, large(marks.crossDown)),
    fill(INK, large(marks.crossAcross)),
    pair('#F8F8F8', mug),
    pair('#9EB5BC', box(36, 28, 120, 32)),
    pair(BLUE, mugLid),
    pair(BLUE, meet(mugLid, wave(68))),
    pair('#CEDADE', meet(mug, wave(68))),
    pair(BLUE, band(line('M41 33H114', 12), 2)),
    ...bars.map((bar) => pair(BLUE, line(bar, 1.8))),
    pair(BLUE, handleRing),
    pair(WHITE, inset(handle, 4.5)),
    pair('#CEDADE', cut(inset(handle, 4.5), disc(104, 75, 19))),
    pair(BLUE, line('M54 108L54.5 113', 1.8)),
    pair(BLUE, unite(handleRing, line('M50.5 60L53.6 103', 1.8))),
  ),
};
