import StampCard1 from './drawings/StampCard1';
import StampCard2 from './drawings/StampCard2';
import StampCard3 from './drawings/StampCard3';
import type { DrawingProps } from './types';

const piles = new Map([
  [1, StampCard1],
  [2, StampCard2],
  [3, StampCard3],
]);

/** A pile of one, two or three stamp cards; there is no picture of any other number. */
export default function StampCard(props: DrawingProps) {
  const Pile = piles.get(props.stampCardNumber ?? 0);
  return Pile ? <Pile {...props} /> : null;
}
