/** The print of a worn rubber stamp: the emblem's quill, a ring of short rays and a thick rim. */
import { shapes } from '../elements.mjs';
import {
  cut,
  disc,
  fit,
  line,
  meet,
  onCircle,
  part,
  polygon,
  ray,
  ring,
  scale,
} from '../shapes.mjs';

const [X, Y] = [23.83, 24];
const PIECES = 582;

/** The same numbers at every build. */
let seed = 7;
const random = (from = 0, to = 1) => {
  seed = (seed * 16807) % 2147483647;
  return from + (seed / 2147483647) * (to - from);
};

/** A small rough spot. */
function speck(x, y, size) {
  const corners = size < 0.2 ? 3 : 5;
  return polygon(
    Array.from({ length: corners }, (_, index) =>
      onCircle(x, y, size * random(0.5, 1), ((index + random(0, 0.7)) * 360) / corners),
    ),
  );
}
const somewhere = (from, to) => onCircle(X, Y, random(from, to), random(0, 360));
const specks = (count, from, to, size) =>
  Array.from({ length: count }, () => speck(...somewhere(from, to), size * random(0.4, 1)));

const worn = (shape, count, from, to, size) => cut(shape, ...specks(count, from, to, size));

const rim = worn(ring(X, Y, 18.9, 15.2), 230, 15, 19, 0.4);
/** What the edge of the stamp left, in three arcs. */
const edge = worn(ring(X, Y, 19.83, 19.3), 90, 19.2, 20, 0.5);
const arcs = [10, 130, 235].map((start, index) =>
  meet(
    edge,
    polygon([
      [X, Y],
      ...[0, 30, 60, 95 + index * 5].map((angle) => onCircle(X, Y, 30, start + angle)),
    ]),
  ),
);
const quill = worn(fit(part('quill'), 16, 15, 32, 32.6), 36, 0, 9, 0.3);
const rays = Array.from({ length: 24 }, (_, index) =>
  worn(ray(X, Y, 11.4, 13.4, index * 15, 0.75), 5, 11, 14, 0.3),
);

const print = [rim, ...arcs, quill, ...rays];
const ink = [...specks(300, 18.8, 20, 0.16), ...specks(PIECES - print.length - 300, 0, 15.2, 0.14)];

/** A green disc with a tick left open, beside the print. */
const tick = fit(line('M0 4.5L3.6 8L10.5 0', 2.2), 34.2, 6.9, 42.6, 12.9);
const badge = cut(disc(38.4, 9.6, 8), tick);

export default {
  Stamp: shapes({ badge, largeBadge: scale(badge, 1.25), impression: [...print, ...ink] }),
};
