import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { spacing } from '@/theme';

/** The page around it keeps clear of the bars above and below. */
const SIDES = ['left', 'right'] as const;

/** A column of items that open and close on their own. */
export const Accordion = ({ children }: { children?: ReactNode }) => (
  <SafeAreaView edges={SIDES}>
    <View style={styles.column}>{children}</View>
  </SafeAreaView>
);

const styles = StyleSheet.create({ column: { padding: spacing[24], gap: spacing[16] } });
