import { useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store';

import { CauseDetailsCarousel } from './CauseDetailsCarousel';
import { YEARLY_SUMMARY } from './playback';
import { ScrollingPage } from './ScrollingPage';
import { YearlySummaryCard } from './SummaryCards';
import { TabletHeader } from './TabletHeader';
import { STICKY_HEADER_HEIGHT, TabletStickyHeader } from './TabletStickyHeader';
import type { CausePageProps } from './types';

/** Until the header has been measured. */
const USUAL_HEADER_HEIGHT = 546;
const SLIDE_DISTANCE = 56;

export function TabletCausePage({ facts, ...header }: CausePageProps) {
  const hasYearlySummary = useAppSelector((state) => state.featureToggle[YEARLY_SUMMARY]);
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER_HEIGHT);
  const [offset] = useState(() => new Animated.Value(0));
  const [followScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: false }),
  );
  const translateY = useMemo(
    () =>
      offset.interpolate({
        inputRange: [headerHeight - SLIDE_DISTANCE, headerHeight],
        outputRange: [-STICKY_HEADER_HEIGHT, 0],
        extrapolate: 'clamp',
      }),
    [headerHeight, offset],
  );

  return (
    <View style={styles.page}>
      <ScrollingPage
        testID="TabletCausePage"
        onScroll={followScroll}
        sections={[
          <View key="header">
            <TabletHeader
              {...header}
              onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
            />
            {hasYearlySummary && <YearlySummaryCard />}
          </View>,
          <CauseDetailsCarousel key="content" {...facts} />,
        ]}
      />
      {header.causeDetails && (
        <TabletStickyHeader translateY={translateY} logoUrl={header.causeDetails.logoUrl} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
