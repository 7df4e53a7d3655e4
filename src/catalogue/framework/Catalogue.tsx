/*
 * Binds a source of stories and a storage to one component that shows a list beside, or beneath,
 * the chosen story. The source's paths become the entries of the list, and the remembered title
 * picks the entry that `Stage` draws with the source's import function and annotations. Choices
 * made in the list, in the stage or by going back all pass through `choose`, which updates the
 * screen and the storage together. The window's width decides only whether list and story share
 * the window.
 */
import { useEffect, useMemo, useState, useSyncExternalStore, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { PortalHost } from '@/components/overlays/Portal';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { KeyboardProvider } from '@/platform/keyboard';
import { systemBack } from '@/platform/systemBack';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { listEntries } from './entries';
import { Stage } from './Stage';
import { StoryList } from './StoryList';
import type { ShownSource, UiStorage } from './types';

/**
 * Without a title nothing is chosen. A title alone means that an entry was picked but none of its
 * stories yet.
 */
type Choice = { title?: string; storyName?: string };

const CHOICE_KEY = '@qbyCatalogueChoice';

/** The story on view, which is still there after a reload. */
function useChoice(storage: UiStorage) {
  const [choice, setChoice] = useState<Choice>({});
  // The stored choice arrives after the first draw, so it is taken only if no title has been
  // chosen in the meantime. An empty storage or a failed read leaves things as they are.
  useEffect(() => {
    storage.getItem(CHOICE_KEY).then(
      (text) => setChoice((made) => (made.title || !text ? made : JSON.parse(text))),
      () => {},
    );
  }, [storage]);
  const choose = (chosen: Choice) => {
    // The screen does not wait for the storage. If saving fails, the choice still holds until the
    // next reload.
    setChoice(chosen);
    storage.setItem(CHOICE_KEY, JSON.stringify(chosen)).catch(() => {});
  };
  return [choice, choose] as const;
}

/** Narrow windows show either the list or a story, wide ones both. */
function Catalogue({ view, storage }: { view: ShownSource; storage: UiStorage }) {
  // Both functions are passed without their object, so they cannot rely on `this`. `getState` has
  // to return the same object until something changes, or React would keep drawing again.
  const { paths, importFn, annotations } = useSyncExternalStore(view.subscribe, view.getState);
  const [{ title, storyName }, choose] = useChoice(storage);
  const { isWide } = useLayout();

  // New ones would load the story on view again, which then begins anew.
  const entries = useMemo(() => listEntries(paths), [paths]);
  // A remembered title may belong to no entry any more; then the list or the welcome text shows as
  // if nothing were chosen.
  const entry = entries.find((other) => other.title === title);
  const isCovering = Boolean(entry) && !isWide;

  // Subscribes only while a story covers the list. Having no dependency list, the effect runs
  // after each draw, and its clean-up removes the previous handler first, so there is one at most
  // and it uses the current `choose`.
  useEffect(() => {
    if (!isCovering) return;
    const subscription = systemBack.onBackPress(() => {
      choose({});
      return true;
    });
    return () => subscription.remove();
  });

  // Picking from the list passes a title only, which drops the story name of the entry before.
  // `key={title}` gives each entry a fresh `Stage`, while moving between the stories of one entry
  // keeps the same one.
  return (
    <SafeAreaView style={styles.window}>
      {/* It stays while a story covers it, with its place and its search. */}
      <View style={[styles.list, isWide && styles.beside, isCovering && styles.covered]}>
        <StoryList
          entries={entries}
          chosen={title}
          onChoose={(chosen) => choose({ title: chosen })}
        />
      </View>
      {entry ? (
        <View style={styles.stage}>
          <View style={styles.header}>
            {isCovering && (
              <Pressable
                role="button"
                aria-label="Back to the list"
                hitSlop={spacing[12]}
                onPress={() => choose({})}
              >
                <Icon name="arrow-left" iconSet="zuny-icons" size={20} color={colors.ink500} />
              </Pressable>
            )}
            <Text
              role="heading"
              numberOfLines={1}
              style={[globalStyles.tinySemiBoldFont, globalStyles.colorInk500, styles.name]}
            >
              {entry.name}
            </Text>
          </View>
          <Stage
            key={title}
            entry={entry}
            storyName={storyName}
            onChoose={(name) => choose({ title, storyName: name })}
            importFn={importFn}
            annotations={annotations}
          />
        </View>
      ) : (
        isWide && (
          <View style={[styles.stage, styles.welcome]}>
            <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk400]}>
              Choose a component from the list.
            </Text>
          </View>
        )
      )}
    </SafeAreaView>
  );
}

/**
 * Call it once, outside of drawing: each call makes a new component type, and React would mount
 * everything anew for it. The metrics known at start spare the first draw a wait for measured
 * insets. The portal host stands innermost, so what it shows is inside the other two providers as
 * well.
 */
export const createUI = (view: ShownSource, storage: UiStorage): ComponentType =>
  function CatalogueUI() {
    return (
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider>
          <PortalHost>
            <Catalogue view={view} storage={storage} />
          </PortalHost>
        </KeyboardProvider>
      </SafeAreaProvider>
    );
  };

/**
 * `beside` undoes the `flex: 1` of `list` in its three parts and fixes the width at 304, so in a
 * window of 1000 the stage gets 696. `covered` hides the list without unmounting it.
 */
const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: 'row', backgroundColor: colors.white },
  list: { flex: 1 },
  beside: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 304,
    borderRightWidth: borderWidth[1],
    borderColor: colors.ink100,
  },
  covered: { display: 'none' },
  stage: { flex: 1 },
  welcome: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.monoCanvas },
  name: { flex: 1 },
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[12],
    paddingHorizontal: spacing[16],
  },
});
