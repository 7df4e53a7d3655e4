import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { adobeTrackState } from '@/core/analytics/tracking';
import { useAppSelector } from '@/core/store';
import { Spinner, TopSupportersTabView } from '@/screens/causes';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { spacing } from '@/theme';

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
      {causeId !== undefined && (
        <TopSupportersTabView
          showTitle={false}
          adminCauseId={causeId}
          spinner={<Spinner style={styles.sides} />}
          panelStyle={styles.list}
        />
      )}
    </CauseAdminPage>
  );
}

const styles = StyleSheet.create({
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
