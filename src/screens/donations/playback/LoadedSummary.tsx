/*
 * Wraps Loaded for the summaries so that the waiting and failed states fill the screen and still
 * carry a close button. Once there is a value, the children draw it without this frame and must
 * bring their own way out. A retry goes through the load's own reload, and its loading flag is
 * passed on to the error view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { centredColumn } from '@/components/layout/centredColumn';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Loaded, type Load } from '@/components/loading/Loaded';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { colors, spacing } from '@/theme';

import { CLOSE_BUTTON_HEIGHT, COLUMN_WIDTH } from './layout';
import { PlaybackCloseButton } from './PlaybackCloseButton';

type LoadedSummaryProps<Value> = { of: Load<Value>; children: (summary: Value) => ReactNode };

/** Draws a summary, which has no header: whoever waits for it can close it here, too. */
export const LoadedSummary = <Value,>({ of, children }: LoadedSummaryProps<Value>) => (
  <Loaded
    of={of}
    placeholder={
      <Closable>
        <FullScreenSpinner />
      </Closable>
    }
    failure={
      <Closable>
        <FullScreenErrorRetry isLoading={of.isLoading} onPress={of.reload} />
      </Closable>
    }
  >
    {children}
  </Loaded>
);

/**
 * The header comes after the children and is positioned absolutely, so it lies over the spinner or
 * error without taking room from it. The top inset keeps it below the status bar or notch.
 */
function Closable({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {children}
      <View style={[styles.header, { top }]}>
        <PlaybackCloseButton onPress={() => navigate(ROUTES.CauseTab)} />
      </View>
    </View>
  );
}

/**
 * The header is wider than the column by both its paddings, which leaves COLUMN_WIDTH for what
 * stands inside them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    position: 'absolute',
    ...centredColumn(COLUMN_WIDTH + 2 * spacing[24]),
    height: CLOSE_BUTTON_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: spacing[24],
  },
});
