import { shapes } from '../elements.mjs';
import { band, line, mirror, ring, unite } from '../shapes.mjs';

const MIDDLE = 20.4;
const cup = 'M14.4 13.1H26.4V19.4A6 6 0 0 1 14.4 19.4Z';
const handle = 'M14.4 14.9H12.3A2.2 2.2 0 0 0 10.1 17.2C10.2 20.6 12.4 22.2 15.4 22.4';

export default {
  Rewards: shapes({
    accent: cup,
    outline: unite(
      band(cup, 1.2),
      line(handle, 1.2),
      mirror(line(handle, 1.2), MIDDLE),
      ring(MIDDLE, 18.4, 2.4, 1.3),
      line(`M${MIDDLE} 25.4V32`, 2),
      line(`M15.1 32.9H25.7`, 1.2),
    ),
  }),
};
