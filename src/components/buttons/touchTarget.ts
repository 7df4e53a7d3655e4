import type { ViewStyle } from 'react-native';

const SMALLEST_TARGET = 44;

/**
 * Makes something small comfortable to press: room around what is drawn, taken back by the margin,
 * so nothing else moves.
 */
export function touchTarget(width: number, height = width): ViewStyle {
  const horizontal = Math.max(0, (SMALLEST_TARGET - width) / 2);
  const vertical = Math.max(0, (SMALLEST_TARGET - height) / 2);
  return {
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
    paddingVertical: vertical,
    marginVertical: -vertical,
  };
}
