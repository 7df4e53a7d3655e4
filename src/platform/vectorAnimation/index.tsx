import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef, type ComponentProps } from 'react';

import type { VectorAnimationProps } from './types';

export type * from './types';

type LottieSource = ComponentProps<typeof LottieView>['source'];

export function VectorAnimation({
  source,
  ref,
  autoPlay = true,
  loop = true,
  onAnimationFinish,
  ...props
}: VectorAnimationProps) {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({ play: () => view.current?.play() }));
  return (
    <LottieView
      ref={view}
      source={source as LottieSource}
      autoPlay={autoPlay}
      loop={loop}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
      {...props}
    />
  );
}
