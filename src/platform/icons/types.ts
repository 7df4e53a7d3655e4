/*
 * Types what an icon accepts, with `name` limited to the names of its set.
 */
import type { StyleProp, TextStyle } from 'react-native';

export type IconProps<Name> = {
  name: Name;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
};
