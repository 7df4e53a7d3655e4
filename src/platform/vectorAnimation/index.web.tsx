import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { VectorAnimationProps } from './types';

export type * from './types';

const Player = lazy(() => import('./Player'));

export function VectorAnimation({ style, testID, ...props }: VectorAnimationProps) {
  return (
    <View style={style} testID={testID}>
      <Suspense>
        <Player {...props} />
      </Suspense>
    </View>
  );
}
