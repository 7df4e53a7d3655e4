/*
 * Shows the entries as a list in sections, with a search field above it. The typed text is the
 * only state here; matches and sections are worked out from it and from `entries` at each render.
 * The choice belongs to the parent: a pressed row reports its title, which comes back as `chosen`
 * and marks the row.
 */
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Input } from '@/components/forms/Input';
import { Text } from '@/components/texts/Text';
import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { Entry } from './entries';

/**
 * `chosen` and `onChoose` deal in titles, not names. Titles are also the keys of the rows, so no
 * two entries may share one.
 */
type StoryListProps = { entries: Entry[]; chosen?: string; onChoose: (title: string) => void };

/** All entries by group, narrowed down by what is typed above them. */
export function StoryList({ entries, chosen, onChoose }: StoryListProps) {
  const [search, setSearch] = useState('');
  // Matches any part of the name, whatever its case, and ignores spaces around the search: " card"
  // finds "PaymentCard". The group is not searched. Spaces alone trim to nothing, which leaves the
  // full list.
  const found = entries.filter(({ name }) =>
    name.toLowerCase().includes(search.trim().toLowerCase()),
  );
  // A Set keeps the order of first appearance, so groups follow the entries even when these are
  // mixed: Atoms/Icon, Molecules/LogoImageDeck, Atoms/PaymentCard gives Atoms with 2 and Molecules
  // with 1. A group without matches gets no section, and no sections at all brings up the empty
  // text. The number in a heading counts matches, not the whole group.
  const sections = [...new Set(found.map(({ group }) => group))].map((group) => ({
    group,
    data: found.filter((entry) => entry.group === group),
  }));

  // With taps "handled", a row can be pressed while the keyboard is open; otherwise the first tap
  // would only close it.
  return (
    <View style={styles.list}>
      <View style={styles.search}>
        <Input
          value={search}
          onChangeText={setSearch}
          onClearField={() => setSearch('')}
          clearable
          autoCorrect={false}
          autoCapitalize="none"
          accessibilityLabel="Find a component"
          placeholder="Find a component"
          inputHeight={40}
        />
      </View>
      <SectionList
        sections={sections}
        keyExtractor={({ title }) => title}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={40}
        contentContainerStyle={styles.content}
        ListEmptyComponent={<Text style={styles.group}>No component has that name.</Text>}
        renderSectionHeader={({ section: { group, data } }) => (
          <Text role="heading" style={styles.group}>
            {`${group} (${data.length})`}
          </Text>
        )}
        renderItem={({ item: { title, name } }) => (
          <Pressable
            role="radio"
            aria-checked={title === chosen}
            onPress={() => onChoose(title)}
            style={({ pressed }) => [
              styles.entry,
              title === chosen && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>{name}</Text>
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * `group` has a background of its own because section headers stick to the top by default on iOS,
 * where rows would show through.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  search: { flexDirection: 'row', padding: spacing[16], paddingBottom: spacing[8] },
  content: { paddingHorizontal: spacing[8], paddingBottom: spacing[24] },
  group: {
    ...globalStyles.preminiSemiBoldFont,
    color: colors.ink400,
    backgroundColor: colors.white,
    paddingHorizontal: spacing[8],
    paddingVertical: spacing[8],
  },
  entry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
    borderRadius: borderRadius[4],
  },
  chosen: { backgroundColor: colors.primary },
  pressed: { backgroundColor: colors.ink50 },
});
