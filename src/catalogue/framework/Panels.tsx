/*
 * Draws a row of tabs, one for each panel in the shared `panels` map, and the open panel below it.
 * The open one is held by name: pressing a tab stores its name or, if it was open, clears it. The
 * props pass unchanged to the open panel, so changes to arguments go straight from there to the
 * parent.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Text } from '@/components/texts/Text';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { panels, type PanelProps } from './panels';

type TabProps = { name: string; isOpen: boolean; onPress: () => void; useCount?: () => number };

function Tab({ name, isOpen, onPress, useCount = () => 0 }: TabProps) {
  // This is a hook, so it runs in a component for each tab and not in the loop over the map. A tab
  // must get the same hook at every render, or React's order of hooks breaks.
  const count = useCount();
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      onPress={onPress}
      style={[styles.tab, isOpen && styles.open]}
    >
      <Text style={[globalStyles.preminiSemiBoldFont, globalStyles.colorInk500]}>
        {count > 0 ? `${name} (${count})` : name}
      </Text>
    </Pressable>
  );
}

/** One panel at a time; its name closes it again, which leaves the story the whole room. */
export function Panels(props: PanelProps) {
  // Read once, at mounting: the first registered panel is open, or none when the map is empty.
  const [openName, setOpenName] = useState<string | undefined>([...panels.keys()][0]);
  // `load` runs at every render while a panel is open, so it must give the same component each
  // time; a new one would make React mount the panel again and drop its state.
  const OpenPanel = openName && panels.get(openName)?.load();
  return (
    <View style={[styles.panels, OpenPanel && styles.half]}>
      <View style={styles.tabs}>
        {[...panels].map(([name, { useCount }]) => (
          <Tab
            key={name}
            name={name}
            useCount={useCount}
            isOpen={name === openName}
            onPress={() => setOpenName(name === openName ? undefined : name)}
          />
        ))}
      </View>
      {OpenPanel && (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <OpenPanel {...props} />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panels: {
    backgroundColor: colors.white,
    borderTopWidth: borderWidth[1],
    borderColor: colors.ink100,
  },
  half: { height: '42%' },
  tabs: { flexDirection: 'row', borderBottomWidth: borderWidth[1], borderColor: colors.ink50 },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
    borderBottomWidth: borderWidth[2],
    borderColor: 'transparent',
  },
  open: { borderColor: colors.primary },
  content: { padding: spacing[16] },
});
