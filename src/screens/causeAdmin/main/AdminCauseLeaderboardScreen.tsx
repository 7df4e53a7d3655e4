import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { adobeTrackState } from '@/core/analytics/tracking';
import { useAppSelector } from '@/core/store';
import { Spinner, TopSupportersTabView } from '@/screens/causes';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { colors, spacing } from '@/theme';

import { CauseAdminPage } from '../CauseAdminPage';

/** Who raised most for the administered cause. */
export function AdminCauseLeaderboardScreen() {
  const causeId = useAppSelector((state) => state.adminCauses.activeCause?.id);
  useEffect(() => adobeTrackState('Cause area - leaderboard'), []);
  return (
    <CauseAdminPage
      title={CauseAdminScreen.screens.adminCauseLeaderboardScreen.headerText}
      closingEvent="dashboardTappedCloseSupportersRecruited"
    >
      <View style={styles.ground}>
        {causeId !== undefined && (
          <TopSupportersTabView
            showTitle={false}
            adminCauseId={causeId}
            spinner={<Spinner style={styles.sides} />}
            panelStyle={styles.list}
          />
        )}
      </View>
    </CauseAdminPage>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  sides: { paddingHorizontal: spacing[16] },
  list: {
    flex: 1,
    width: '100%',
    maxWidth: 512,
    alignSelf: 'center',
    paddingTop: spacing[24],
    paddingHorizontal: spacing[16],
  },
});
