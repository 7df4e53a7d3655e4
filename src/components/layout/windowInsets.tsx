import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SafeAreaInsetsContext,
  useSafeAreaInsets,
  type EdgeInsets,
} from 'react-native-safe-area-context';

import { colors } from '@/theme';

const WindowInsetsContext = createContext<EdgeInsets | null>(null);

/** Anything lower is a bar to swipe on, which may lie over the foot of a screen. */
const LOWEST_BUTTONS = 40;

/**
 * Many Android phones draw their three buttons over the foot of the app. What stands in here ends above
 * them, as on a phone that has its buttons below the display.
 */
export function AboveSystemButtons({ children }: { children: ReactNode }) {
  const insets = useWindowInsets();
  const buttons = insets.bottom >= LOWEST_BUTTONS ? insets.bottom : 0;
  return (
    <WindowInsetsContext value={insets}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: insets.bottom - buttons }}>
        <View style={[styles.screens, { paddingBottom: buttons }]}>{children}</View>
      </SafeAreaInsetsContext>
    </WindowInsetsContext>
  );
}

/** For dialogs and sheets, whose windows reach below the buttons. */
export function useWindowInsets() {
  const screenInsets = useSafeAreaInsets();
  return useContext(WindowInsetsContext) ?? screenInsets;
}

const styles = StyleSheet.create({ screens: { flex: 1, backgroundColor: colors.white } });
