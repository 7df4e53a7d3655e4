/*
 * Lays out the three admin tabs and draws their bar. TABS is the one source for the order, the
 * titles and the contents: the carousel gets it as its tabs, and the content is looked up by the
 * same keys. A press in the bar calls jumpTo with a key, while a change of index is passed to the
 * parent as the tab's title. Each content sits in a scrolling page of its own and receives the
 * administered cause.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import {
  TabCarousel,
  tabRole,
  useSelectedInView,
  type TabBarProps,
} from '@/components/carousels/TabCarousel';
import { centredColumn } from '@/components/layout/centredColumn';
import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { Text } from '@/components/texts/Text';
import type { AdministeredCause } from '@/core/api/account';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Dashboard } from './Dashboard';
import { Insights } from './Insights';
import { Tools } from './Tools';

/**
 * The order matters, as the initial index and the index of a change both point into this array.
 * The keys are also what a link's initialTabKey is compared with.
 */
const TABS = [
  { key: 'dashboard', title: CauseAdminScreen.tabs.dashboard, Content: Dashboard },
  { key: 'insights', title: CauseAdminScreen.tabs.insights, Content: Insights },
  { key: 'tools', title: CauseAdminScreen.tabs.tools, Content: Tools },
];

type AdminTabCarouselProps = {
  cause: AdministeredCause;
  /** An unknown key opens the first tab. */
  initialTabKey?: string;
  /**
   * Receives the title on view, not the key, so rewording a tab also changes what the caller
   * reports.
   */
  onTabChange: (title: string) => void;
};

/**
 * With 'tools' findIndex gives 2; with no key or an unknown one it gives -1, which Math.max lifts
 * to 0. The keys of the contents do not depend on the cause, so another cause reaches them as a
 * changed prop.
 */
export const AdminTabCarousel = ({ cause, initialTabKey, onTabChange }: AdminTabCarouselProps) => (
  <TabCarousel
    tabs={TABS}
    initialIndex={Math.max(
      0,
      TABS.findIndex(({ key }) => key === initialTabKey),
    )}
    onIndexChange={(index) => onTabChange(TABS[index].title)}
    customRenderTabBar={(props) => <AdminTabBar {...props} />}
    tabContent={Object.fromEntries(
      TABS.map(({ key, Content }) => [key, <Tab key={key} cause={cause} Content={Content} />]),
    )}
  />
);

type TabProps = { cause: AdministeredCause; Content: ComponentType<{ cause: AdministeredCause }> };

function Tab({ cause, Content }: TabProps) {
  // Added to the normal padding, so that the end of the content can be scrolled clear of whatever
  // takes up the bottom of the screen.
  const bottomRoom = useBottomRoom();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.page}
      contentContainerStyle={[styles.scrolled, { paddingBottom: bottomRoom + spacing[32] }]}
    >
      <View style={styles.column}>
        <Content cause={cause} />
      </View>
    </ScrollView>
  );
}

function AdminTabBar({ navigationState: { index: selected, routes }, jumpTo }: TabBarProps) {
  // The hook needs both halves: the ref on the scroll view, and the layout of each tab noted under
  // its index. Leave out either and it cannot bring the selected tab into view.
  const { bar, noteStart } = useSelectedInView(selected);
  return (
    <View style={styles.band}>
      <ScrollView
        ref={bar}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {routes.map(({ key, title }, index) => {
          const isSelected = index === selected;
          return (
            <Pressable
              key={key}
              role={tabRole()}
              aria-selected={isSelected}
              hitSlop={{ top: 8, bottom: 8 }}
              onLayout={noteStart(index)}
              onPress={() => jumpTo(key)}
              style={[styles.tab, isSelected && styles.selectedTab]}
            >
              <Text
                style={[
                  isSelected ? globalStyles.miniMediumFont : globalStyles.miniRegularFont,
                  globalStyles.colorWhite,
                ]}
              >
                {title}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The bar is wider than 480 by its own side padding, so the tabs line up with the 480 column of
 * the pages below. The flexGrow on both the scrolled content and the column lets a short tab fill
 * the page.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: colors.ink500 },
  bar: centredColumn(480 + 2 * spacing[16]),
  tabs: { gap: spacing[8], paddingHorizontal: spacing[16], paddingVertical: spacing[16] },
  tab: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing[12],
    borderRadius: borderRadius[16],
  },
  selectedTab: { backgroundColor: colors.ink400 },
  page: { flex: 1, backgroundColor: colors.monoCanvas },
  scrolled: { flexGrow: 1, paddingTop: spacing[24], paddingHorizontal: spacing[16] },
  column: { flexGrow: 1, ...centredColumn(480) },
});
