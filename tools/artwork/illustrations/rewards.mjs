/*
 * Draws reward pictures: a star, a flame, a success tick, loose dots and one to three stamp cards.
 * The larger scenes put a faint blob and small marks behind the main shape, then fill, shade and
 * outline it. The cards come from one function that returns finished layers, so a fan of cards is
 * just several such lists in order, the front one last.
 */
import {
  AMBER,
  BADGE_GOLD,
  BADGE_INK,
  CREAM,
  drawing,
  fill,
  GOLD,
  GREEN,
  group,
  INK,
  MINT,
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
  move,
  ring,
  soften,
  sparkle,
  star,
  turn,
} from '../shapes.mjs';
import { flame } from './icons.mjs';

/**
 * Fitted about x 56, (22 + 90) / 2, which is the middle of the canvas of 112.
 */
const prize = fit(soften(star(56, 56, 34, 20), 3), 22, 20, 90, 85);
const streak = fit(flame, 24, 6, 64, 62);
/**
 * Has its own path in the units of the finished picture, so it does not follow when the box of
 * streak changes.
 */
const inner =
  'M44.5 36C45.5 41 53 43.5 53 50.500C53 56 49 59.5 44 59.500C39 59.5 35 56 35 50.500C35 46.5 37.5 44 39.2 42C40 43.5 40.6 44.5 41.8 45C41.5 41.5 42.5 38 44.5 36Z';

/** Cards lean to the left by these angles; the front one lies further right when others lie behind. */
const CARD = box(0, 0, 12.7, 19.8, 1);
/**
 * Here x and y are the middle of the card: it is moved by half its size, 6.35 and 9.9, and then
 * turned about that point, so changing the angle leaves it in place.
 */
function card(degrees, x, y) {
  const place = (shape) => turn(move(shape, x - 6.35, y - 9.9), -degrees, x, y);
  // Meets the card inset by 0.33, about half the outline's 0.67, so this shade, painted after the
  // outline, does not cover it.
  const shade = 'M0 0C6.5 3.5 2 14.5 12.7 16.800V19.800H0Z';
  // Five holes down the left side, centred on the card's middle: y is 2.9, 6.4, 9.9, 13.4 and
  // 16.9.
  const holes = Array.from({ length: 5 }, (_, index) => [2.8, 9.9 + (index - 2) * 3.5]);
  return [
    fill(BADGE_GOLD, place(CARD)),
    fill(BADGE_INK, place(band(CARD, 0.67))),
    fill(AMBER, place(meet(inset(CARD, 0.33), shade))),
    ...holes.flatMap((hole) => [
      fill('#EAF1F2', place(disc(...hole, 1.17))),
      fill(BADGE_INK, place(ring(...hole, 1.5, 0.84))),
    ]),
  ];
}
const back = card(84, 10.85, 14.35);
const middle = card(63, 12, 12.85);
/**
 * Sits 3.5 further right than the single card's 11.65, which leaves room for the cards behind.
 */
const front = card(34, 15.15, 12);

/**
 * In the streak, the copy cut away is shifted 5 left and 1 up, so amber stays mainly along the
 * flame's right.
 */
export default {
  RewardStar: drawing(
    112,
    104,
    fill(
      INK,
      blob([
        [78, 8],
        [98, 30],
        [90, 60],
        [66, 82],
        [40, 100],
        [14, 88],
        [18, 56],
        [44, 28],
      ]),
      { opacity: 0.1 },
    ),
    fill(MINT, ring(12, 22, 4, 2) + disc(104, 78, 2.4) + sparkle(98, 20, 10, 16)),
    fill(BADGE_INK, ring(92, 94, 3.4, 1.6) + disc(22, 8, 2) + sparkle(8, 66, 8, 13)),
    fill(BADGE_GOLD, prize),
    fill(AMBER, cut(inset(prize, 1), disc(42, 42, 38))),
    fill(WHITE, line('M33 47L44.5 45.300L49 35.5', 2.4)),
    fill(BADGE_INK, band(prize, 2)),
  ),
  DecoratedStreaks: drawing(
    88,
    72,
    fill(
      WHITE,
      blob([
        [62, 4],
        [78, 20],
        [70, 44],
        [50, 60],
        [30, 70],
        [12, 60],
        [16, 38],
        [36, 18],
      ]),
      { opacity: 0.45 },
    ),
    fill(
      INK,
      ring(12, 14, 3, 1.5) + disc(78, 56, 1.8) + sparkle(76, 12, 7, 11) + sparkle(8, 46, 6, 9),
    ),
    fill(WHITE, streak),
    fill(AMBER, cut(inset(streak, 1), move(inset(streak, 1), -5, -1))),
    fill(GOLD, inner),
    fill(INK, band(inner, 1.6)),
    fill(INK, band(streak, 2)),
  ),
  DecoratedSemanticSuccess: drawing(
    32,
    32,
    fill(WHITE, disc(16, 16, 16)),
    fill(GREEN, disc(16, 16, 14.5)),
    fill(INK, cut(disc(16, 16, 14.5), disc(14.4, 14.4, 14.5)), { opacity: 0.35 }),
    fill(WHITE, line('M9.5 16.800L14 21.300L22.6 11.6', 3)),
  ),
  StampCardDecoration: drawing(
    114,
    74,
    group(
      { opacity: 0.5 },
      fill(CREAM, disc(45.8, 60.2, 2.47)),
      fill('white', ring(107.9, 22.6, 6.05, 2.94)),
      fill(CREAM, disc(2.5, 15.2, 2.47)),
      fill('white', disc(93.5, 72.2, 1.5)),
      fill(CREAM, disc(56, 2, 4)),
    ),
  ),
  StampCard1: drawing(23, 24, card(34, 11.65, 12)),
  StampCard2: drawing(26, 24, middle, front),
  StampCard3: drawing(26, 24, back, middle, front),
};
