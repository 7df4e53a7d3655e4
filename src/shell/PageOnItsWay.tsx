/*
 * Shows a loader over the app while a requested page is slow to come. A module-level function
 * hands each announced page to the mounted component, which puts it in state after a delay and
 * drops it when its promise settles. Navigation events make it ask again whether the member has
 * left, which hides the loader early.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/loading/Loader';
import { Portal } from '@/components/overlays/Portal';
import { navigationRef } from '@/core/navigation/navigationRef';
import { borderRadius, colors, height, spacing } from '@/theme';

type Page = { coming: Promise<unknown>; hasLeft: () => boolean };

/** A page that comes sooner needs no sign. */
const PATIENCE_MS = 400;

/**
 * Until the component has mounted, announced pages are ignored.
 */
let follow = (_page: Page) => {};

/** Nothing else answers the member's tap until the page is there. */
export const followPage = (coming: Page['coming'], hasLeft: Page['hasLeft']) =>
  follow({ coming, hasLeft });

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

/** Shows nothing until a page takes its time, and never keeps the member from going on. */
export function PageOnItsWay() {
  const [awaited, setAwaited] = useState<Page>();

  useEffect(() => {
    follow = async (page) => {
      const timer = setTimeout(() => setAwaited(page), PATIENCE_MS);
      // A failure ends the wait just as an arrival does, so the timer is cleared either way.
      await page.coming.catch(() => {});
      clearTimeout(timer);
      // An older page that settles late must not clear the sign of a newer one.
      setAwaited((current) => (current === page ? undefined : current));
    };
  }, []);

  // With no page awaited this compares undefined with false, so nothing shows.
  const isAwaited = useSyncExternalStore(onNavigation, () => awaited?.hasLeft() === false);
  if (!isAwaited) return null;
  return (
    <Portal>
      <View style={styles.layer}>
        <View style={styles.card}>
          <Loader size={height[40]} color={colors.secondary} />
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  card: {
    padding: spacing[16],
    borderRadius: borderRadius[16],
    backgroundColor: colors.white,
    shadowColor: colors.overlaySolid,
    shadowOpacity: 0.25,
    shadowRadius: spacing[8],
    shadowOffset: { width: 0, height: 0 },
    elevation: 8,
  },
});
