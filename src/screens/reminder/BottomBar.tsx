/*
 * Lays its children out in a centred column inside a white bar with a shadow, and lets
 * useMeasuredFoot follow the bar's layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { useMeasuredFoot } from '@/components/messages/messagePlace';
import { colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

/** Holds the way on, always in reach below a page that scrolls. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();
  // The larger of inset and spacing is taken, not their sum: an inset of 34 gives 34, an inset of
  // 0 gives spacing[16]. useMeasuredFoot is a hook called within the JSX, so no early return may
  // come before it.
  return (
    <View
      onLayout={useMeasuredFoot()}
      style={[
        styles.bar,
        {
          paddingHorizontal: isWide ? spacing[32] : spacing[16],
          paddingBottom: Math.max(bottom, spacing[16]),
        },
      ]}
    >
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: spacing[16], backgroundColor: colors.white, ...lightShadow },
  column: { gap: spacing[16], ...centredColumn(600) },
});
