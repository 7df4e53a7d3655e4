/*
 * Draws two swinging bells from one upright bell on a 24 x 24 grid. The function `bell` scales,
 * moves and tilts its parts and returns the layers as a list, which each picture spreads between
 * its own background and decorations.
 */
import { AMBER, BADGE_GOLD, BADGE_INK, drawing, fill, GOLD, MINT, WHITE } from '../elements.mjs';
import {
  band,
  blob,
  disc,
  inset,
  line,
  meet,
  move,
  ring,
  scale,
  sparkle,
  turn,
} from '../shapes.mjs';

/** An upright bell, 24 x 24. */
export const bellBody =
  'M12 3.4C8.4 3.4 5.9 6 5.9 9.600V13.400L4.1 16.500C3.6 17.4 4.2 18.4 5.2 18.400H18.8' +
  'C19.8 18.4 20.4 17.4 19.9 16.500L18.1 13.400V9.600C18.1 6 15.6 3.4 12 3.400Z';
/**
 * The lower half of a disc, whose flat top lies on the bell's lower edge at y 18.4.
 */
const clapper = 'M9.3 18.400A2.7 2.7 0 0 0 14.7 18.400Z';
const rightSide = 'M12.6 0C15.8 5 14.4 10 15 13.6L16.8 20H24V0Z';
const knob = disc(12, 2.9, 1.4);

/** The layers of a swinging bell. */
export function bell({
  x,
  y,
  size,
  tilt,
  gold = BADGE_GOLD,
  shade = AMBER,
  ink = BADGE_INK,
  width = 1,
}) {
  // The order matters: the shape gets its final size and place before it turns round its own
  // centre. For size 58 at 11, 10 it grows by 58 / 24 and turns round 40, 39.
  const place = (shape) =>
    turn(move(scale(shape, size / 24), x, y), tilt, x + size / 2, y + size / 2);
  const [dome, ball, top] = [bellBody, clapper, knob].map(place);
  // Half an outline's width in, so the shade stays clear of the bell's outer edge.
  const inside = inset(dome, width / 2);
  // Later layers cover earlier ones, so the dome hides the inner parts of knob and clapper. The
  // last line divides its width by the scale that `place` applies: 1.5 x 24 / 58 is about 0.62,
  // which grows back to 1.5.
  return [
    fill(gold, top),
    fill(ink, band(top, width)),
    fill(MINT, ball),
    fill(ink, band(ball, width)),
    fill(gold, dome),
    fill(shade, meet(inside, place(rightSide))),
    fill(WHITE, place(line('M8 12.500V9.800C8 8.2 8.7 6.9 9.9 6.2', 0.9))),
    fill(ink, band(dome, width)),
    fill(ink, place(line('M5.9 14.400H18.1', (width * 24) / size))),
  ];
}

/**
 * The white disc under the red one is 2 wider in radius, which leaves a white rim round the badge.
 */
export default {
  DecoratedBell: drawing(
    80,
    80,
    fill(
      WHITE,
      blob([
        [60, 5],
        [72, 24],
        [62, 46],
        [44, 62],
        [26, 77],
        [9, 66],
        [16, 44],
        [34, 22],
      ]),
      { opacity: 0.12 },
    ),
    fill(GOLD, ring(8, 12, 3, 1.4) + ring(73, 62, 2.4, 1.1) + disc(70, 8, 1.4) + disc(5, 47, 1.4)),
    fill(MINT, sparkle(70, 44, 7, 11) + sparkle(14, 26, 6, 9)),
    ...bell({ x: 11, y: 10, size: 58, tilt: 12, width: 1.5 }),
  ),
  NotificationBell: drawing(
    88,
    88,
    fill(
      WHITE,
      blob([
        [66, 8],
        [82, 26],
        [76, 50],
        [62, 66],
        [44, 84],
        [16, 80],
        [8, 58],
        [28, 30],
      ]),
      { opacity: 0.14 },
    ),
    fill(WHITE, line('M13.5 35C12.5 29 13.5 23 17 18M6.5 37C5 28.5 6.5 20.5 11.5 13.5', 2)),
    ...bell({ x: 10, y: 12, size: 70, tilt: -10, width: 1.6 }),
    fill(WHITE, disc(66, 24, 12.5)),
    fill('#DF4A32', disc(66, 24, 10.5)),
    fill(WHITE, line('M63.5 21L66.8 18.500V29.5', 2.2)),
  ),
};
