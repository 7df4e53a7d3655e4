/*
 * Shows the recorded calls as rows of a name and its arguments, in the order in which `useCalls`
 * gives them. The record itself is kept in `./actions`; this panel holds no state and changes the
 * record only by clearing it.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { Text } from '@/components/texts/Text';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { clearCalls, useCalls } from './actions';

/** An event of the toolkit, of which only that it happened is of interest. */
const isEvent = (value: unknown) =>
  typeof value === 'object' && value !== null && 'nativeEvent' in value;

/**
 * Turns one argument into short text: true becomes 'true', and a string keeps its quotes.
 */
function describe(value: unknown): string {
  if (isEvent(value)) return 'event';
  try {
    // `JSON.stringify` returns undefined for undefined itself and for functions, so `String` steps
    // in.
    return JSON.stringify(value) ?? String(value);
  } catch {
    // Reached for values that JSON refuses by throwing, such as a BigInt or an object that
    // contains itself; without it one such argument would break the whole panel.
    return String(value);
  }
}

/** What the story's component has called, and with what. */
export function ActionsPanel() {
  const calls = useCalls();
  if (calls.length === 0) {
    return <Text style={styles.hint}>Nothing was called yet: press something in the story.</Text>;
  }
  return (
    <View>
      {calls.map(({ id, name, args }) => (
        <View key={id} testID="recordedCall" style={styles.call}>
          <Text style={[globalStyles.preminiRegularFont, globalStyles.colorInk500]}>{name}</Text>
          <Text numberOfLines={4} style={[styles.hint, styles.args]}>
            {args.map(describe).join(', ')}
          </Text>
        </View>
      ))}
      <Link text="Clear" onPress={clearCalls} containerStyle={styles.clear} />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { ...globalStyles.preminiRegularFont, color: colors.ink400 },
  call: {
    flexDirection: 'row',
    gap: spacing[12],
    paddingVertical: spacing[8],
    borderBottomWidth: borderWidth[1],
    borderColor: colors.ink50,
  },
  args: { flex: 1 },
  clear: { marginTop: spacing[16], alignSelf: 'flex-start' },
});
