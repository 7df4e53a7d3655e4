/*
 * Draws four reminder pictures: a screen, two bags, the coin from coins.mjs and a hand bell. The
 * first three lie on the shared backdrop and rings, which must come first, and the bell stands
 * without them. Shading on the screen and bags is painted after the outlines, so it is kept to an
 * inset shape that leaves the ink visible.
 */
import {
  BADGE_GOLD,
  BADGE_INK,
  CREAM,
  DEEP_GOLD,
  DEEP_MINT,
  drawing,
  evenOdd,
  fill,
  GOLD,
  INK,
  MINT,
  WHITE,
} from '../elements.mjs';
import { backdrop, rings } from '../frame.mjs';
import {
  band,
  box,
  cut,
  disc,
  fitting,
  inset,
  line,
  meet,
  polygon,
  ring,
  turn,
  unite,
} from '../shapes.mjs';
import { bellBody } from './bells.mjs';
import { coin } from './coins.mjs';

const neck = box(19.3, 35.8, 28.9, 40.4);
const bezel = polygon([
  [4.5, 30.9],
  [43.7, 30.9],
  [43.7, 35.8, 1.5],
  [4.5, 35.8, 1.5],
]);
/**
 * Its foot at 31.1 overlaps the bezel's top at 30.9, so no background shows through the seam.
 */
const screen = polygon([
  [4.5, 7.5, 1.5],
  [43.7, 7.5, 1.5],
  [43.7, 31.1],
  [4.5, 31.1],
]);
/**
 * The box runs to the canvas edge at 48, so only x decides how wide the shaded end is.
 */
const rightEnd = (shape, x) => meet(inset(shape, 0.5), box(x, 0, 48, 48));

const backBag = polygon(
  [
    [10, 14.4],
    [34.8, 14.4],
    [36.3, 40.9],
    [8.5, 40.9],
  ],
  1.3,
);
const frontBag = polygon(
  [
    [19.9, 23.7],
    [38.3, 23.7],
    [39.4, 43.3],
    [18.8, 43.3],
  ],
  1.3,
);
/**
 * The edge runs from top at y 0 to bottom at y 48, not at the bag's own corners. For the back bag
 * it goes from 31.6 to 29 while the bag's side leans outwards, so the strip widens downwards.
 */
const sideOf = (bag, top, bottom) =>
  meet(
    inset(bag, 0.5),
    polygon([
      [top, 0],
      [48, 0],
      [48, 48],
      [bottom, 48],
    ]),
  );

/** A hand bell, swung so that its mouth faces the lower left. */
const swing = (shape) => turn(shape, 45, 12, 12);
const loop = [12, 1.2];
const silhouette = swing(unite(bellBody, disc(...loop, 2.9)));
/**
 * Measured once on the whole silhouette and reused for the hole, shading and line; fitting each by
 * itself would stretch it to the full box and lose its position.
 */
const place = fitting(silhouette, 1, 0.5, 40, 39.5);
/**
 * The hole of radius 1.3 in the disc of 2.9 turns it into a loop.
 */
const handBell = cut(place(silhouette), place(swing(disc(...loop, 1.3))));
/**
 * The clapper is painted before the bell, which covers the part that lies behind it.
 */
const ball = disc(10, 30.5, 6.2);

export default {
  DonationReminderDesktop: drawing(
    48,
    48,
    backdrop,
    rings,
    fill(BADGE_GOLD, neck),
    fill(BADGE_INK, band(neck)),
    fill(MINT, bezel),
    fill(BADGE_INK, band(bezel)),
    fill('#FCF8F3', screen),
    fill(BADGE_INK, band(screen)),
    fill('#F3E1CC', rightEnd(screen, 41.8)),
    fill(DEEP_MINT, rightEnd(bezel, 41.8)),
    fill(DEEP_GOLD, rightEnd(neck, 27)),
    fill(BADGE_INK, line('M14 40.4H33.8')),
  ),
  DonationReminderShopping: drawing(
    48,
    48,
    backdrop,
    rings,
    fill(BADGE_INK, line('M17.3 14.8V9.6A5.1 5.1 0 0 1 27.5 9.6V14.8')),
    fill(BADGE_GOLD, backBag),
    fill(DEEP_GOLD, 'M13.5 40.4C16.4 36 17.9 30.5 18.4 24.300C19.3 30 20 35 20.2 40.400Z'),
    fill(BADGE_INK, band(backBag)),
    fill(DEEP_GOLD, sideOf(backBag, 31.6, 29)),
    fill(BADGE_INK, line('M25.3 24V20.300A3.8 3.8 0 0 1 32.9 20.300V24')),
    fill(MINT, frontBag),
    fill(BADGE_INK, band(frontBag)),
    fill(DEEP_MINT, sideOf(frontBag, 36.2, 33.9)),
  ),
  DonationReminderFavourite: drawing(48, 48, backdrop, rings, coin),
  DonationReminderBell: drawing(
    48,
    48,
    fill(CREAM, ball),
    fill(GOLD, cut(ball, disc(8.6, 29, 6.2)), evenOdd),
    fill(INK, ring(10, 30.5, 6.7, 5.7)),
    fill(WHITE, handBell, evenOdd),
    fill(
      GOLD,
      meet(inset(handBell, 0.5), place(swing('M14.2 4.500C16.8 9 16.2 14 13.2 20H24V4.5Z'))),
      evenOdd,
    ),
    fill(INK, band(handBell)),
    fill(INK, place(swing(line('M5.1 14.9Q12 16.4 18.9 14.9', 0.48)))),
  ),
};
