/*
 * Draws a heart with a hoop and a star on the shared 48 x 48 backdrop. Each is filled, outlined in
 * ink and then shaded: a disc to the left is cut from the slightly inset shape, and what remains
 * on the right takes the darker colour.
 */
import {
  AMBER,
  BADGE_GOLD,
  BADGE_INK,
  DEEP_GOLD,
  DEEP_MINT,
  drawing,
  fill,
  MINT,
} from '../elements.mjs';
import { backdrop, rings, twinkles } from '../frame.mjs';
import { band, box, cut, disc, fit, heart, inset, line, meet, soften, star } from '../shapes.mjs';

const loved = heart(5.6, 8.5, 42.4, 39.5);
const hoop =
  'M8.9 27.2C8.9 26.3 9.5 26.1 10.2 26.400C16 28.7 32 28.7 37.8 26.400C38.5 26.1 39.1 26.3 39.1 27.200V28.2' +
  'C39.1 28.8 38.8 29.2 38.3 29.400C31 32.5 17 32.5 9.7 29.400C9.2 29.2 8.9 28.8 8.9 28.200Z';

const best = fit(soften(star(24, 24, 19, 11.8, -90), 1.6), 6.6, 5.5, 41.4, 41.9);

/**
 * The hoop comes after the heart's shade so that it lies over it; from x 28.5 on it has a darker
 * gold of its own.
 */
export default {
  DecoratedHeart: drawing(
    48,
    48,
    backdrop,
    twinkles,
    fill(MINT, loved),
    fill(BADGE_INK, band(loved)),
    fill(DEEP_MINT, cut(inset(loved, 0.5), disc(8, 16, 27.3))),
    fill(BADGE_GOLD, hoop),
    fill(DEEP_GOLD, meet(hoop, box(28.5, 20, 40, 40))),
    fill(BADGE_INK, band(hoop)),
  ),
  DecoratedStar: drawing(
    48,
    48,
    backdrop,
    rings,
    fill(BADGE_GOLD, best),
    fill(BADGE_INK, band(best)),
    fill(AMBER, cut(inset(best, 0.5), disc(2, 18, 30))),
    fill(BADGE_INK, line('M22.1 36C25.5 35.6 28 35 30.2 33.9', 1.1)),
  ),
};
