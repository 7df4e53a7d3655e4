/*
 * Checks which file a browser loads at a given pixel ratio, and the scale that goes with it.
 */
import type { FileOf } from './types';

const { fileOf } = jest.requireActual<{ fileOf: FileOf }>('./fileOf.web');

// The ratio is rounded up and then capped: 1.5 gives 2, 4 stops at 3, and a gif stops at 2. An
// address that does not begin with `/assets/` keeps its file and scale 1.
test.each([
  [1, '/assets/src/logo.0a1b.png', '/assets/src/logo.0a1b.png', 1],
  [1.5, '/assets/src/logo.0a1b.png', '/assets/src/logo.0a1b@2x.png', 2],
  [3, '/assets/?unstable_path=./src/logo.png', '/assets/?unstable_path=./src/logo@3x.png', 3],
  [4, '/assets/src/logo.png', '/assets/src/logo@3x.png', 3],
  [3, '/assets/src/guide.gif', '/assets/src/guide@2x.gif', 2],
  [3, 'https://pictures.example/assets/logo.png', 'https://pictures.example/assets/logo.png', 1],
])('a browser with %s pixels in a point loads for %s the file %s', (ratio, uri, address, scale) => {
  Object.assign(window, { devicePixelRatio: ratio });
  expect(fileOf({ uri })).toEqual({ address, scale });
});
