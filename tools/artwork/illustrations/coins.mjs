/*
 * Builds one coin design at two sizes, detailed for 48 units and plain for 24, as flat fills where
 * a later one covers those before it. The detailed layers are also exported bare, so that
 * reminders.mjs can set them on its own background.
 */
import {
  BADGE_GOLD,
  BADGE_INK,
  DEEP_GOLD,
  DEEP_MINT,
  drawing,
  fill,
  fixedDrawing,
  MINT,
} from '../elements.mjs';
import { band, cut, disc, heart, inset, ring } from '../shapes.mjs';

/**
 * The numbers are left, top, right and bottom edges; this heart's middle, 12.05, falls on the
 * small coin's.
 */
const smallHeart = heart(6.1, 8.1, 18, 18.1);
const largeHeart = heart(14.1, 17.4, 33.9, 34);

/** A gold coin with a heart, shaded on its right. */
export const coin = [
  fill(BADGE_GOLD, disc(23.95, 23.95, 19.4)),
  fill(BADGE_INK, ring(23.95, 23.95, 19.9, 18.9)),
  fill(DEEP_GOLD, 'M34.4 8.2A18.9 18.9 0 0 1 32 41.05A24.3 24.3 0 0 0 34.4 8.2Z'),
  fill(MINT, largeHeart),
  fill(BADGE_INK, band(largeHeart)),
  fill(DEEP_MINT, cut(inset(largeHeart, 0.5), disc(15, 22, 14.4))),
];

export default {
  DonationRaisedShadow: fixedDrawing(48, 48, coin),
  DonationRaised: drawing(
    24,
    24,
    fill(BADGE_GOLD, disc(12, 12, 11.7)),
    fill(BADGE_INK, ring(12, 12, 12, 11.4)),
    fill(MINT, smallHeart),
    fill(BADGE_INK, band(smallHeart, 0.6)),
  ),
};
