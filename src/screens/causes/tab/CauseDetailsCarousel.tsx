/*
 * Puts the cause's description and its supporters into two tabs and tells analytics which tab was
 * turned to. The list of tabs fixes their order and turns an index into a title, while the
 * contents are found by the key of the same tab objects. A new tab therefore needs an entry in
 * both places.
 */
import { StyleSheet } from 'react-native';

import { TabCarousel } from '@/components/carousels/TabCarousel';
import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';

import { Spinner } from '../pieces/Spinner';
import { TopSupportersTabView } from '../supporters/TopSupportersTabView';
import { AboutCauseTabView } from './AboutCause';
import type { CauseFacts } from './types';

const { aboutCauseTab, topSupportersTab, unknownTab } = CauseStrings;
/**
 * The order matters: index 1 is reported with the title of the supporters tab, and an index
 * outside the list, such as 2, with unknownTab.
 */
const TABS = [aboutCauseTab, topSupportersTab];

/** The description and the supporters of the member's cause, side by side in tabs. */
export function CauseDetailsCarousel(facts: CauseFacts) {
  const { pageMargin } = useLayout();
  const cause = useAppSelector((state) => state.appState.cause.name);
  // Shared by tabs, panels and spinner, so that they keep the same side margin.
  const sides = { paddingHorizontal: pageMargin };
  const panelStyle = [styles.panel, sides];
  return (
    <TabCarousel
      tabs={TABS}
      scrollEnabled
      tabStyle={[styles.tab, sides]}
      onIndexChange={(index) =>
        Analytics.cause('tappedTab', { cause, tab: TABS[index]?.title ?? unknownTab })
      }
      tabContent={{
        [aboutCauseTab.key]: <AboutCauseTabView {...facts} panelStyle={panelStyle} />,
        [topSupportersTab.key]: (
          <TopSupportersTabView panelStyle={panelStyle} spinner={<Spinner style={sides} />} />
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'flex-start',
    // Both sides by name: one alone would lose against the room that a list leaves at its end.
    paddingTop: spacing[32],
    paddingBottom: spacing[32],
    backgroundColor: colors.white,
  },
  tab: { paddingTop: spacing[32] },
});
