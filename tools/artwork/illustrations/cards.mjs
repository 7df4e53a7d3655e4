/*
 * Draws two card marks on one shared white plate of 48 x 30, with letters and lines written as
 * centre lines that `line` gives a width.
 */
import { drawing, fill, INK, SLATE, WHITE } from '../elements.mjs';
import { band, box, line } from '../shapes.mjs';

const plate = fill(WHITE, box(0, 0, 48, 30, 5));
/**
 * The chip's contact lines start or end on these edges, x 10 and 22, y 9.5 and 20.5, so they must
 * move with it.
 */
const chip = box(10, 9.5, 22, 20.5, 2.5);

/** Marks of our own, not the card companies': the plain name, and a chip for all other cards. */
export default {
  Visa: drawing(
    48,
    30,
    plate,
    fill(
      INK,
      line(
        'M8.5 10L12.5 20L16.5 10M20.5 10V20M32 20L36 10L40 20M33.4 17H38.600M29 11.300C28.2 10.4 24.7 9.8 24.5 12.500C24.4 15.6 29.4 14.3 29.4 17.500C29.3 20.4 25.3 20.5 24 18.7',
        2,
      ),
    ),
  ),
  Mastercard: drawing(
    48,
    30,
    plate,
    fill(INK, band(chip, 1.6)),
    fill(
      INK,
      line('M10 13.200H14V16.800H10M22 13.200H18V16.800H22M14 13.200V9.500M18 16.800V20.5', 1.2),
    ),
    fill(
      SLATE,
      line(
        'M27 11.500C28.7 13.5 28.7 16.5 27 18.500M31 9.300C34 12.5 34 17.5 31 20.700M35 7C39.3 11.4 39.3 18.6 35 23',
        1.8,
      ),
    ),
  ),
};
