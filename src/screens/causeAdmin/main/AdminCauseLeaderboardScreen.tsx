/*
 * Shows the top supporters of the administered cause inside the frame that the admin's figure
 * pages share. CauseFiguresPage calls its child function with the cause id, which goes on to
 * TopSupportersTabView as adminCauseId. The list is the single section of a ScrollingPage and
 * hides its own title, since the page already carries one.
 */
import { StyleSheet, View } from 'react-native';

import { centredColumn } from '@/components/layout/centredColumn';
import { ScrollingPage, Spinner, TopSupportersTabView } from '@/screens/causes';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { colors, spacing } from '@/theme';

import { CauseFiguresPage } from '../CauseAdminPage';

/** Who raised most for the administered cause. */
export const AdminCauseLeaderboardScreen = () => (
  <CauseFiguresPage
    title={CauseAdminScreen.screens.adminCauseLeaderboardScreen.headerText}
    closingEvent="dashboardTappedCloseSupportersRecruited"
    state="leaderboard"
  >
    {(causeId) => (
      <View style={styles.ground}>
        <ScrollingPage
          sections={[
            <TopSupportersTabView
              key="supporters"
              showTitle={false}
              adminCauseId={causeId}
              spinner={<Spinner style={styles.sides} />}
              panelStyle={styles.list}
            />,
          ]}
        />
      </View>
    )}
  </CauseFiguresPage>
);

/**
 * The spinner takes the side padding alone, while the list has the same sides plus its column and
 * vertical padding.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  sides: { paddingHorizontal: spacing[16] },
  list: {
    ...centredColumn(512),
    paddingVertical: spacing[24],
    paddingHorizontal: spacing[16],
  },
});
