/** Words in plain wide letters, all of one height, drawn with a round pen. */
import { line, move } from './shapes.mjs';

/** The width of each letter and its line, 10 high. */
const LETTERS = {
  a: [9, 'M0 10L4.5 0L9 10M1.4 7H7.6'],
  b: [7, 'M0 0H4.300A2.4 2.4 0 0 1 4.3 4.800H0M4.3 4.800A2.6 2.6 0 0 1 4.3 10H0V0'],
  c: [8.5, 'M8.5 1.600A5 5 0 1 0 8.5 8.4'],
  e: [10, 'M0 5H10A5 5 0 1 0 8.3 8.7'],
  i: [0, 'M0 0V10'],
  l: [6, 'M0 0V10H6'],
  m: [15, 'M0 10V3.750A3.75 3.75 0 0 1 7.5 3.750V10M7.5 3.750A3.75 3.75 0 0 1 15 3.750V10'],
  p: [7.5, 'M0 10V0H4.500A3 3 0 0 1 4.5 6.200H0'],
  r: [5.5, 'M0 10V0M0 5A5 5 0 0 1 5.5 0'],
  s: [
    7,
    'M6.8 1.600C5.8 .3 4.7 0 3.5 0C1.6 0 .3 1 .3 2.500C.3 6 7 4 7 7.400C7 9 5.5 10 3.5 10C2 10 .8 9.5 0 8.2',
  ],
  u: [9, 'M0 0V5.500A4.5 4.5 0 0 0 9 5.500V0'],
  v: [9, 'M0 0L4.5 10L9 0'],
};
const GAP = 4.5;

/** One shape for each letter, from 0 0 on. */
function letters(word, pen = 2) {
  let x = 0;
  return Array.from(word, (letter) => {
    const [width, data] = LETTERS[letter];
    const shape = move(line(data, pen), x);
    x += width + GAP;
    return shape;
  });
}
export const lettering = (word, pen) => letters(word, pen).join('');
