/*
 * Paints both 72 by 72 status badges by one recipe, in which disc, rim, sign and shadow slivers
 * are layered from back to front and then clipped.
 */
import { clipped, drawing, fill, GREEN, INK, WHITE } from '../elements.mjs';
import { band, cut, disc, inset, line, move, ring, unite } from '../shapes.mjs';

const RED = '#DF4A32';
const whole = [0, 0, 72, 72];

const tick = line('M22.5 37.5L32 47L50.5 26.5', 9);
const cross = unite(line('M25 25L47 47', 9), line('M47 25L25 47', 9));

/** What a light from the upper left leaves dark, in pieces. */
function shade(sign) {
  const inside = inset(sign, 0.45);
  // Cutting away a copy moved 1.8 up and left keeps only slivers along the lower right edges.
  return cut(inside, move(inside, -1.8, -1.8)).split(/(?=M)/);
}
/**
 * These names rest on the order in which the cut returns its contours, so redrawing the cross can
 * shuffle them.
 */
const [upperArm, lowerArm, tip] = shade(cross);

const badge = (name, pale, strong, sign, ...shades) =>
  drawing(
    72,
    72,
    clipped(
      name,
      whole,
      ...clipped(
        `${name}Badge`,
        whole,
        fill(pale, disc(36, 36, 35.1)),
        fill(strong, cut(disc(36, 36, 34.3), disc(32.6, 32.2, 34.3))),
        fill(INK, ring(36, 36, 36, 34.2)),
        fill(WHITE, sign),
        ...shades.map((shape) => fill(strong, shape)),
        fill(INK, band(sign, 0.9)),
      ),
    ),
  );

export default {
  SemanticSuccess: badge('SemanticSuccess', '#F3FFF9', GREEN, tick, shade(tick).join('')),
  SemanticError: badge('SemanticError', '#FFF5F5', RED, cross, upperArm + tip, lowerArm),
};
