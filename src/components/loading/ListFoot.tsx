import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';

/**
 * The foot of a list that goes on, for what tells of its next page. It is equally high without that: a
 * list that grows and shrinks at its end would ask for the page again.
 */
export const ListFoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.foot} aria-live="polite">
    {children}
  </View>
);

const styles = StyleSheet.create({
  foot: { height: 96, alignItems: 'center', justifyContent: 'center', gap: spacing[8] },
});
