import type { ViewStyle } from 'react-native';

import { shadowOffsetX, shadowOffsetY, shadowRadius } from './scale';

/** The soft shadow under cards and headers. */
export const lightShadow: ViewStyle = {
  shadowColor: '#000000',
  shadowOffset: { width: shadowOffsetX.light, height: shadowOffsetY.light },
  shadowRadius: shadowRadius.light,
  shadowOpacity: 0.07,
  elevation: 16,
};
