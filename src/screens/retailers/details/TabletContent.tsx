import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { FavouriteSnackBar } from './FavouriteSnackBar';
import { makeInfo } from './makeInfo';
import { ReatailerDetailsCarousel } from './ReatailerDetailsCarousel';
import { RetailerDetailsPanel, type RetailerPanelBreakpoint } from './RetailerDetailsPanel';
import type { FrameProps } from './types';

export function TabletContent({
  tabletBreakpoint,
  ...page
}: FrameProps & { tabletBreakpoint: RetailerPanelBreakpoint }) {
  const { dataAvailable, hash, details, favourites, snackBarText, snackBarVisible } = page;
  return (
    <View testID="RetailerDetailsTabletContent" style={styles.page}>
      {/* Drawn after the tabs, so that its shadow falls on them. */}
      <View style={styles.row}>
        <View style={styles.tabs}>
          <ReatailerDetailsCarousel dataAvailable={dataAvailable} details={details} />
        </View>
        <RetailerDetailsPanel type={tabletBreakpoint} {...makeInfo(page)} />
      </View>
      <FavouriteSnackBar
        favourites={favourites}
        hash={hash}
        snackBarText={snackBarText}
        snackBarVisible={snackBarVisible}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  row: { flex: 1, flexDirection: 'row-reverse' },
  tabs: { flex: 1 },
});
