import StampCard1 from './drawings/StampCard1';
import StampCard2 from './drawings/StampCard2';
import StampCard3 from './drawings/StampCard3';
import type { DrawingProps } from './types';

/** A pile of one, two or three stamp cards; there is no picture of any other number. */
export default function StampCard(props: DrawingProps) {
  switch (props.stampCardNumber) {
    case 1:
      return <StampCard1 {...props} />;
    case 2:
      return <StampCard2 {...props} />;
    case 3:
      return <StampCard3 {...props} />;
    default:
      return null;
  }
}
