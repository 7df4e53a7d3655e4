import { Path } from 'react-native-svg';

import { Canvas } from './Canvas';
import { outline, star } from './shapes/Favourite';
import type { DrawingProps } from './types';

/** A solid gold star for a favourite, a hollow grey one for anything else. */
export default function Favourite(props: DrawingProps) {
  const isFavourite = props.isFavourite === true;
  return (
    <Canvas width={16} height={16} fill="none" {...props}>
      {isFavourite && <Path fill="#FFD44A" d={star} />}
      <Path fill={isFavourite ? '#FFD44A' : '#CEDADE'} d={outline} />
    </Canvas>
  );
}
