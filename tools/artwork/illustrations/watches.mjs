/*
 * Draws one watch as a list of filled layers and exports it twice, alone and on a round backdrop
 * with rings. Nearly all shapes are measured from the centre X, Y, and the left side button is the
 * right one mirrored about X. The closing amber crescent is plain path data, so it does not follow
 * a change to X or Y.
 */
import {
  AMBER,
  BADGE_GOLD,
  BADGE_INK,
  drawing,
  fill,
  fixedDrawing,
  HIGHLIGHT,
  MINT,
} from '../elements.mjs';
import {
  band,
  box,
  cut,
  disc,
  inset,
  meet,
  mirror,
  move,
  onCircle,
  polygon,
  ray,
  ring,
} from '../shapes.mjs';
import { backdrop, rings } from '../frame.mjs';

const X = 24.05;
const Y = 27.3;

const crown = box(20.7, 4.5, 27.4, 9.25, 1);
const insideCrown = inset(crown, 0.5);

/** The right side button stands square across the end of its strut. */
const across = (x, y) => {
  const [endX, endY] = onCircle(X, Y, 19.6, 27);
  // Must equal the 27 degrees given to onCircle and to the strut's ray, or the button sits askew
  // on its strut.
  const angle = (27 * Math.PI) / 180;
  return [
    endX + x * Math.cos(angle) - y * Math.sin(angle),
    endY + x * Math.sin(angle) + y * Math.cos(angle),
  ];
};
const button = polygon(
  [across(-1.9, -1.2), across(1.9, -1.2), across(1.9, 1.2), across(-1.9, 1.2)],
  0.5,
);
const shine = polygon(
  [across(-0.4, -0.7), across(1.4, -0.7), across(1.4, 0.1), across(-0.4, 0.1)],
  0.2,
);
const sideButton = [
  [BADGE_INK, ray(X, Y, 16, 19.4, 27)],
  [BADGE_GOLD, button],
  [BADGE_INK, band(button)],
  [HIGHLIGHT, shine],
];

const dial = disc(X, Y, 12.56);
/**
 * Splits the dial in two: what this disc covers is painted as highlight, the rest as mint.
 */
const light = disc(X + 4.75, Y - 4.75, 14);

/**
 * Later layers cover earlier ones. The struts start at radius 16, so the case with its outer edge
 * at 16.56 has to follow and hide their ends.
 */
const watch = [
  fill(BADGE_INK, band(box(22.9, 7.3, 25.2, 12.1))),
  fill(BADGE_GOLD, crown),
  fill(BADGE_INK, band(crown)),
  fill(AMBER, meet(insideCrown, box(25.5, 4, 28, 10))),
  fill(HIGHLIGHT, meet(insideCrown, box(20, 4, 23.7, 10))),
  ...sideButton.map(([colour, shape]) => fill(colour, mirror(shape, X))),
  ...sideButton.map(([colour, shape]) => fill(colour, shape)),
  fill(BADGE_GOLD, disc(X, Y, 16.06)),
  fill(BADGE_INK, ring(X, Y, 16.56, 15.56)),
  fill(MINT, cut(dial, light)),
  fill(HIGHLIGHT, meet(dial, light)),
  fill(
    BADGE_INK,
    Array.from({ length: 8 }, (_, index) => ray(X, Y, 9.68, 12.06, index * 45)).join('') +
      ray(X, Y, 1, 5.3, 45),
  ),
  fill(BADGE_GOLD, disc(X, Y, 1.86)),
  fill(BADGE_INK, ring(X, Y, 2.36, 1.36)),
  fill(BADGE_INK, ring(X, Y, 12.56, 11.56)),
  fill(AMBER, 'M30.65 13.2A15.56 15.56 0 0 1 27.75 42.4A17.5 17.5 0 0 0 30.65 13.2Z'),
];

/**
 * Returns new layers, as the plain Watch uses the same list unmoved.
 */
const toLeft = (layer) => ({
  ...layer,
  attributes: { ...layer.attributes, d: move(layer.attributes.d, -0.5) },
});

export default {
  Watch: fixedDrawing(undefined, undefined, watch),
  DecoratedWatch: drawing(48, 48, backdrop, rings, watch.map(toLeft)),
};
