import { shapes } from '../elements.mjs';
import { fit, move, part, scale } from '../shapes.mjs';

/** The name's letters stand a little wider apart here than in the large logo. */
const SPACING = 3.45;
const LETTER_STARTS = [0, 19, 37, 44.9, 52.3, 59.7, 78, 96, 105.9];

const contours = part('wordmark').split(/(?=M)/);
const wordmark = contours
  .map((contour) => {
    const left = parseFloat(contour.slice(1));
    const letter = LETTER_STARTS.findLastIndex((start) => start <= left + 1);
    return move(contour, letter * SPACING);
  })
  .join('');

export default {
  LogoWithTitle: shapes({
    wordmark: move(scale(wordmark, 0.86), 29.5, 20.7),
    emblem: fit(part('emblem'), 0, 1.1, 24.5, 25.6),
  }),
};
