/*
 * Builds the tablet page: a scrolling header with the tabs below, and a second, sticky header over
 * it. The sticky hook links them, taking scroll events and the measured header from the page and
 * giving back the position for the sticky one.
 */
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store';

import { TabletHeader } from '../pieces/TabletHeader';
import { TabletStickyHeader } from '../pieces/TabletStickyHeader';
import { useStickyHeader } from '../pieces/useStickyHeader';
import { CauseDetailsCarousel } from './CauseDetailsCarousel';
import { InviteButton } from './InviteButton';
import { YEARLY_SUMMARY } from './playback';
import { ScrollingPage } from './ScrollingPage';
import { YearlySummaryCard } from './SummaryCards';
import type { CausePageProps } from './types';

export function TabletCausePage({ causeDetails, invitation, facts }: CausePageProps) {
  // Written to the store by CauseDetails. Until it is true the card is left out.
  const hasYearlySummary = useAppSelector((state) => state.featureToggle[YEARLY_SUMMARY]);
  const { onScroll, onHeaderLayout, position } = useStickyHeader();
  // The sticky header stands outside the scrolling page, so it does not scroll along, and after
  // it, so it is painted on top. It needs the record for its logo.
  return (
    <View style={styles.page}>
      <ScrollingPage
        testID="TabletCausePage"
        onScroll={onScroll}
        sections={[
          <View key="header">
            <TabletHeader
              cause={causeDetails}
              emphasis="name"
              button={<InviteButton invitation={invitation} />}
              onLayout={onHeaderLayout}
            />
            {hasYearlySummary && <YearlySummaryCard />}
          </View>,
          <CauseDetailsCarousel key="content" {...facts} />,
        ]}
      />
      {causeDetails && <TabletStickyHeader {...position} logoUrl={causeDetails.logoUrl} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
