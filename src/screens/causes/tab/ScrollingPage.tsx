import type { ReactElement } from 'react';
import { Animated, type ScrollViewProps } from 'react-native';

import { useBottomRoom } from '@/components/layout/useBottomRoom';

type ScrollingPageProps = Pick<ScrollViewProps, 'onScroll' | 'testID'> & {
  sections: ReactElement[];
};

/**
 * A page that scrolls as a whole. Being a list itself, it tells the list of supporters inside it how
 * far the member has come, so that only the rows near the window are drawn and read.
 */
export function ScrollingPage({ sections, ...scrolling }: ScrollingPageProps) {
  const paddingBottom = useBottomRoom();
  return (
    <Animated.FlatList
      data={sections}
      renderItem={({ item }) => item}
      keyExtractor={(_, index) => String(index)}
      bounces={false}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingBottom }}
      {...scrolling}
    />
  );
}
