import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Snackbar } from '@/components/messages/Snackbar';
import { Portal } from '@/components/overlays/Portal';
import { Analytics } from '@/core/analytics/Analytics';
import { hideSnackBar } from '@/core/appState/actions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { KeyboardArea } from '@/platform/keyboard';

import { undoLastToggle } from './actions';

function Message() {
  const dispatch = useAppDispatch();
  const { isWide } = useLayout();
  const favourites = useAppSelector((state) => state.userFavourites);
  const isVisible = useAppSelector((state) => state.appState.snackBarVisible);
  const text = useAppSelector((state) => state.appState.snackBarText);
  const hasFailed = useAppSelector((state) => state.appState.snackBarHasFailed);

  // The bar slides in when its text changes, and so it is first drawn without one.
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => setIsDrawn(true), []);
  // It tells of the screen that is left.
  useEffect(() => navigationRef.addListener('state', () => dispatch(hideSnackBar())), [dispatch]);

  const reportUndo = (retailerHash: string, wasFavourite: boolean) => {
    if (!wasFavourite) {
      Analytics.favoriteAddedViaSnackBarUndo('addedFavourite', { retailerHash });
      return;
    }
    Analytics.favoriteRemovedViaSnackBarUndo('removedFavourite', { retailerHash });
    // The list may lack the retailer still, when the undo comes before the service's answer.
    if (favourites.every(({ hash }) => hash === retailerHash)) {
      Analytics.favorites('noFavouritesListed');
    }
  };
  const undo = () => dispatch(undoLastToggle(favourites, reportUndo));

  return (
    <Snackbar
      snackBarText={isDrawn ? text : ''}
      snackBarVisible={isDrawn && isVisible}
      isTablet={isWide}
      hasFailed={hasFailed}
      onLinkPress={hasFailed ? undefined : undo}
      hideSnackBar={() => dispatch(hideSnackBar())}
    />
  );
}

/**
 * Confirms a change of the favourites and lets the member take it back, or tells that something has
 * failed. Stands above all screens, and takes no part in the start: it is drawn from the first message on.
 */
export function FavouriteSnackBar() {
  const isVisible = useAppSelector((state) => state.appState.snackBarVisible);
  const [isNeeded, setIsNeeded] = useState(false);
  if (isVisible && !isNeeded) setIsNeeded(true);
  if (!isNeeded) return null;
  return (
    <Portal>
      <KeyboardArea style={styles.layer}>
        <View style={styles.layer}>
          <Message />
        </View>
      </KeyboardArea>
    </Portal>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, pointerEvents: 'box-none' } });
