/*
 * Lays out a tab carousel that fills the height and, if a handler is given, a bar with a button
 * beneath it. Screen data passes straight through to the two tabs; what is added here is the
 * measured content width, which both need for sizing their media.
 */
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { TabCarousel } from '@/components/carousels/TabCarousel';
import { useLayout } from '@/components/layout/useLayout';
import { DonationReminderScreenStrings as strings } from '@/strings/reminder';
import { colors, spacing } from '@/theme';

import { BottomBar } from '../BottomBar';
import { MoreInfoTab, type MoreInfo } from './MoreInfoTab';
import { WhatsAboutTab, type WhatsAbout } from './WhatsAboutTab';

/**
 * The keys must match those of tabContent below, since they tie a tab's title to its page.
 */
const TABS = [
  { key: 'whatsAbout', title: strings.whatsAbout },
  { key: 'moreInfo', title: strings.moreInfo },
];

type ReminderTabsProps = {
  whatsAbout: WhatsAbout;
  moreInfo: MoreInfo;
  /** Without it there is no button. */
  onPressEnable?: () => void;
};

/** The two tabs of the reminder's tray, on either platform. */
export function ReminderTabs({ whatsAbout, moreInfo, onPressEnable }: ReminderTabsProps) {
  const { trayWidth, isWide } = useLayout();
  const side = isWide ? spacing[32] : spacing[16];
  // What is left between the two side paddings. A tray 600 wide with a side of 32 gives 600 - 64 =
  // 536. The page below must pad with the same side, or carousel cards and videos would no longer
  // fit it.
  const contentWidth = trayWidth - 2 * side;

  // A plain function, not a component: a component type created here would be new on each render,
  // and React would remount both tabs, losing their state and scroll position.
  const page = (content: ReactElement) => (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: side, paddingVertical: spacing[24] }}
    >
      {content}
    </ScrollView>
  );
  return (
    <View style={styles.page}>
      <View style={[styles.tabs, { paddingTop: isWide ? spacing[32] : spacing[24] }]}>
        <TabCarousel
          tabs={TABS}
          scrollEnabled
          tabStyle={{ paddingHorizontal: side }}
          tabContent={{
            whatsAbout: page(<WhatsAboutTab {...whatsAbout} contentWidth={contentWidth} />),
            moreInfo: page(<MoreInfoTab {...moreInfo} contentWidth={contentWidth} />),
          }}
        />
      </View>
      {onPressEnable && (
        <BottomBar>
          <Button
            testID="donationReminderButton"
            hugType="centered"
            boxHeight={60}
            text={strings.donationReminderButtonText}
            onPress={onPressEnable}
          />
        </BottomBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { flex: 1 },
});
