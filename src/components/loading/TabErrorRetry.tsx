import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBottomRoom } from '../layout/useBottomRoom';
import { FullScreenErrorRetry } from './FullScreenErrorRetry';

/** The error view of a tab whose page goes on behind the tab bar: "Refresh" stays in reach. */
export function TabErrorRetry(props: ComponentProps<typeof FullScreenErrorRetry>) {
  const paddingBottom = useBottomRoom();
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <FullScreenErrorRetry {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
