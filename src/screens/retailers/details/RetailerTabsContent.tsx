import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabCarousel } from '@/components/carousels/TabCarousel';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import type { RetailerDetailsRecord } from '@/core/types';
import { RetailerStrings } from '@/strings';
import { colors, spacing } from '@/theme';

import { AboutTabView } from './AboutTabView';
import { DonationsTabView } from './DonationsTabView';
import { GradientScrollView } from './GradientScrollView';
import { RetailerTabsLoadingContent } from './RetailerTabsLoadingContent';
import { TermsTabView } from './TermsTabView';

type RetailerTabsContentProps = {
  /** False until the retailer is loaded. */
  dataAvailable: boolean;
  details: Partial<RetailerDetailsRecord>;
  containerHorizontalPadding: number;
  containerVerticalPadding: number;
  /** Lets each tab scroll by itself. */
  isScrollable?: boolean;
};

const { accessibility, donationsTab, termsTab, aboutTab, unknownTab } = RetailerStrings;

const TABS = [donationsTab, termsTab, aboutTab];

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

export function RetailerTabsContent({
  dataAvailable,
  details,
  containerHorizontalPadding: paddingHorizontal,
  containerVerticalPadding: paddingTop,
  isScrollable = true,
}: RetailerTabsContentProps) {
  if (!dataAvailable) {
    return <RetailerTabsLoadingContent containerStyle={{ paddingHorizontal, paddingTop }} />;
  }

  const { name, hash, description } = details;
  const reportTab = (index: number) =>
    Analytics.retailer(Event.TappedTab, {
      retailerName: name,
      retailerHash: hash,
      tab: TABS[index]?.title ?? unknownTab,
    });

  const inTab = (label: string, panel: ReactNode) =>
    isScrollable ? <ScrollingTab label={label}>{panel}</ScrollingTab> : <View>{panel}</View>;

  return (
    <View style={[styles.area, { paddingHorizontal, paddingTop }]}>
      <TabCarousel
        tabs={description ? TABS : [donationsTab, termsTab]}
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
}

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
