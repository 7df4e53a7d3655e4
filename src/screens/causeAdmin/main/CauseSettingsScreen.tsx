/*
 * Frames the shared cause settings as a scrolling page with a title and a close event. The rows
 * come from CauseSettings, which gets no props here; this screen adds the column, the padding and
 * the report that it was displayed.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { centredColumn } from '@/components/layout/centredColumn';
import { Analytics } from '@/core/analytics/Analytics';
import { CauseSettings } from '@/screens/account';
import { AccountStrings } from '@/strings/account';
import { colors, spacing } from '@/theme';

import { CauseAdminPage } from '../CauseAdminPage';

/** The pages of the web site where the administered cause is managed. */
export function CauseSettingsScreen() {
  const { bottom } = useSafeAreaInsets();
  // The empty dependency list reports one display for each mounting, not one for each render.
  useEffect(() => {
    Analytics.causeAdmin('displayedCauseSettings');
  }, []);
  return (
    <CauseAdminPage title={AccountStrings.tabCauseSettings} closingEvent="tappedCloseCauseSettings">
      <ScrollView
        alwaysBounceVertical={false}
        style={styles.ground}
        contentContainerStyle={[styles.rows, { paddingBottom: bottom }]}
      >
        <CauseSettings />
      </ScrollView>
    </CauseAdminPage>
  );
}

/**
 * The bottom inset is added where the styles are used, as it is known only at render time, and
 * keeps the last row above the phone's lower edge.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white },
  rows: {
    ...centredColumn(512),
    paddingTop: spacing[24],
    paddingHorizontal: spacing[16],
  },
});
