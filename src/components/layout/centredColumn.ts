import type { ViewStyle } from 'react-native';

/** Keeps content readable in the middle of a wide window. */
export const centredColumn = (maxWidth: number) =>
  ({ width: '100%', maxWidth, alignSelf: 'center' }) satisfies ViewStyle;
