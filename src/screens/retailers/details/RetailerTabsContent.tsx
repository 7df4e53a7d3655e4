/*
 * Shows a retailer's donations, terms and, if there is a description, a text about it, in a
 * carousel of tabs. Until the data is there, a loading placeholder takes the same room. The layout
 * decides who scrolls: on a wide screen each tab scrolls by itself, otherwise the tab is a plain
 * View. Each change of tab is reported to analytics with the retailer's name and hash.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabCarousel } from '@/components/carousels/TabCarousel';
import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import type { RetailerDetailsRecord } from '@/core/store/slices/retailerDetails';
import { RetailerStrings } from '@/strings/retailers';
import { colors, spacing } from '@/theme';

import { AboutTabView } from './AboutTabView';
import { DonationsTabView } from './DonationsTabView';
import { GradientScrollView } from './GradientScrollView';
import { RetailerTabsLoadingContent } from './RetailerTabsLoadingContent';
import { TermsTabView } from './TermsTabView';

type RetailerTabsContentProps = {
  /** False until the retailer is loaded. */
  dataAvailable: boolean;
  /**
   * Partial, so a field such as description can be missing even when dataAvailable is true.
   */
  details: Partial<RetailerDetailsRecord>;
};

const { accessibility, donationsTab, termsTab, aboutTab, unknownTab } = RetailerStrings;

/**
 * The order matters: reportTab looks up a title by the carousel's index. The about tab comes last,
 * so leaving it out does not shift the others, and index 1 means terms in both lists.
 */
const TABS = [donationsTab, termsTab, aboutTab];

/**
 * The label names the scroll view for screen readers. The content may grow to the full height, so
 * a short text still fills the tab.
 */
function ScrollingTab({ label, children }: { label: string; children: ReactNode }) {
  return (
    <GradientScrollView
      accessibilityLabel={label}
      showsVerticalScrollIndicator={false}
      gradientStartColor={colors.white}
      gradientEndColor={colors.white}
      animationTriggerScrollDistance={spacing[24]}
      contentContainerStyle={styles.grow}
    >
      {children}
    </GradientScrollView>
  );
}

/** The tabs below the information of a phone's page, or beside a tablet's panel. */
export const RetailerTabsContent = memo(function RetailerTabsContent({
  dataAvailable,
  details,
}: RetailerTabsContentProps) {
  const { isWide, pageMargin } = useLayout();
  // Shared by the placeholder and the loaded tabs, so the content keeps its margins when loading
  // ends.
  const room = { paddingHorizontal: pageMargin, paddingTop: isWide ? spacing[40] : spacing[8] };
  // Must stay below useLayout: a hook after this return would run only on some renders.
  if (!dataAvailable) return <RetailerTabsLoadingContent containerStyle={room} />;

  const { name, hash, description } = details;
  // An index outside TABS is reported as unknownTab instead of throwing.
  const reportTab = (index: number) =>
    Analytics.retailer('tappedTab', {
      retailerName: name,
      retailerHash: hash,
      tab: TABS[index]?.title ?? unknownTab,
    });

  // A phone's page scrolls as a whole.
  const inTab = (label: string, panel: ReactNode) =>
    isWide ? <ScrollingTab label={label}>{panel}</ScrollingTab> : <View>{panel}</View>;

  return (
    <View style={[styles.area, room]}>
      <TabCarousel
        tabs={description ? TABS : [donationsTab, termsTab]}
        scrollEnabled
        tabStyle={styles.tab}
        onIndexChange={reportTab}
        tabContent={{
          [donationsTab.key]: inTab(
            accessibility.donationsView,
            <DonationsTabView details={details} panelStyle={styles.panel} />,
          ),
          [termsTab.key]: inTab(
            accessibility.termsView,
            <TermsTabView details={details} panelStyle={styles.panel} />,
          ),
          [aboutTab.key]: inTab(
            accessibility.aboutView,
            <AboutTabView name={name} description={description} panelStyle={styles.panel} />,
          ),
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  grow: { flexGrow: 1 },
  // The first title starts where the text below it does.
  tab: { paddingLeft: 0, paddingRight: spacing[24] },
  panel: {
    flexGrow: 1,
    alignItems: 'flex-start',
    paddingTop: spacing[16],
    paddingBottom: spacing[32],
  },
});
