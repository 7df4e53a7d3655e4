import { shapes } from '../elements.mjs';
import { move, part, scale } from '../shapes.mjs';

/** In all its pictures the logo has the same proportions: an emblem of 32, and the name from 40 24 on. */
const SIZE = 24.5 / 32;

export default {
  LogoWithTitle: shapes({
    wordmark: move(scale(part('wordmark'), SIZE), 40 * SIZE, 1.1 + 24 * SIZE),
    emblem: move(scale(part('emblem'), 24.5 / 24), 0, 1.1),
  }),
};
