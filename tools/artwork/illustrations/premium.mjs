/*
 * Builds two wordmarks by fitting lettering into set boxes and adding a large and a small sparkle,
 * one all in ink with a second word, the other in gold and white.
 */
import { drawing, fill, fixedDrawing, GOLD, INK, WHITE } from '../elements.mjs';
import { lettering } from '../lettering.mjs';
import { fit, sparkle } from '../shapes.mjs';

export default {
  PremiumMark: fixedDrawing(
    undefined,
    undefined,
    fill(
      INK,
      fit(lettering('premium'), 1.5, 13.4, 74.2, 21.2) +
        fit(lettering('club'), 80.2, 13.4, 119.4, 21.2) +
        sparkle(122.4, 6.5, 8, 13) +
        sparkle(126.9, 14, 5, 8),
    ),
  ),
  Premium: drawing(
    92,
    20,
    fill(GOLD, fit(lettering('premium'), 0, 8.4, 80, 17)),
    fill(WHITE, sparkle(84.6, 6.5, 8, 13) + sparkle(89.2, 14, 5, 8)),
  ),
};
