import Svg from 'react-native-svg';

import type { DrawingProps } from './types';

/** A browser complains about attributes that it does not know. */
export function Canvas({ completed, isFavourite, stampCardNumber, ...props }: DrawingProps) {
  return <Svg {...props} />;
}
