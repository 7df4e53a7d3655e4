import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VectorAnimationHandle = {
  /** From the first frame. */
  play: () => void;
};

export type VectorAnimationProps = {
  /** A packaged file, or the animation's JSON as it was downloaded. */
  source: number | object;
  ref?: Ref<VectorAnimationHandle>;
  /** Both true unless said otherwise. */
  autoPlay?: boolean;
  loop?: boolean;
  resizeMode?: 'cover' | 'contain' | 'center';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onAnimationFinish?: () => void;
};
