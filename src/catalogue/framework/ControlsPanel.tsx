/*
 * Draws a row for each property of a story: its name, what is documented about it and, where
 * `editorOf` finds a kind, an editor. The panel does not hold the values: an edit goes up through
 * `onChange` with the property's name and comes back in `args`. Only typed fields keep something
 * of their own, the text as it was typed, since that may not yet be a readable value.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { Pressable } from '@/components/buttons/Pressable';
import { SettingSwitch } from '@/components/forms/SettingSwitch';
import { Text } from '@/components/texts/Text';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { editorOf, TYPED_KINDS } from './editors';
import type { PanelProps } from './panels';
import type { ArgType, ControlKind } from './types';

/**
 * The shape shared by all editors. `options` matters to the radio editor alone.
 */
type EditorProps = {
  label: string;
  value: unknown;
  options: readonly unknown[];
  onChange: (value: unknown) => void;
};

/** A browser's fields do not grow with their text. */
const heightOf = (text: string) => Math.min(text.split('\n').length, 8) * LINE + 2 * spacing[8];

/**
 * Half-written values stay in the field; the story keeps the last one that could be read. An emptied
 * field stands for no value, except for texts.
 */
function TypedEditor({
  kind,
  label,
  value,
  onChange,
}: EditorProps & { kind: keyof typeof TYPED_KINDS }) {
  // `write` makes text of a value and `read` makes a value of text, throwing when it cannot. What
  // remains are properties for the input itself.
  const { write, read, ...inputProps } = TYPED_KINDS[kind];
  // The value fills the field only when the editor is mounted. From then on the field shows what
  // was typed, so a value changed from outside appears only in a newly mounted editor.
  const [draft, setDraft] = useState(() => write(value));
  const [isUnreadable, setIsUnreadable] = useState(false);

  const change = (text: string) => {
    setDraft(text);
    try {
      // If `read` throws, `onChange` is never reached and the story keeps its value. For a number
      // that starts at 4, '-' marks the field and changes nothing, '6' passes on 6, and an empty
      // field passes on undefined. In a text field the empty string is a value and goes through
      // `read`.
      onChange(kind !== 'text' && text.trim() === '' ? undefined : read(text, value));
      setIsUnreadable(false);
    } catch {
      setIsUnreadable(true);
    }
  };
  // The swatch is painted from the value, not the draft, so it keeps the last readable colour
  // during typing. A multiline field grows with its draft: three lines give three line heights
  // plus padding, and ten lines count as eight.
  return (
    <View style={styles.typed}>
      {kind === 'color' && <View style={[styles.swatch, { backgroundColor: write(value) }]} />}
      <TextInput
        {...inputProps}
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        value={draft}
        onChangeText={change}
        style={[
          styles.input,
          inputProps.multiline && { minHeight: heightOf(draft) },
          isUnreadable && styles.unreadable,
        ]}
      />
    </View>
  );
}

/**
 * Options are compared by identity, so an object is marked as chosen only if the value is that
 * same object. Their texts serve as keys and have to differ: 1 and '1' would clash.
 */
const RadioEditor = ({ label, value, options, onChange }: EditorProps) => (
  <View role="radiogroup" aria-label={label} style={styles.options}>
    {options.map((option) => (
      <Pressable
        key={String(option)}
        role="radio"
        aria-checked={option === value}
        onPress={() => onChange(option)}
        style={[styles.option, option === value && styles.chosen]}
      >
        <Text style={styles.value}>{String(option)}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Ruling out radio and boolean first narrows `kind` to those that `TYPED_KINDS` knows. The switch
 * has no third state, so a missing value shows as off.
 */
function Editor({ kind, ...props }: EditorProps & { kind: ControlKind }) {
  const { label, value, onChange } = props;
  if (kind === 'radio') return <RadioEditor {...props} />;
  if (kind !== 'boolean') return <TypedEditor kind={kind} {...props} />;
  return <SettingSwitch label={label} value={Boolean(value)} onValueChange={onChange} />;
}

/**
 * A list given as `options` wins over the one in the type. The type's value may also be a plain
 * string, as for 'other', and then there are no options.
 */
const optionsOf = ({ options, type }: ArgType) =>
  options ?? (Array.isArray(type?.value) ? (type.value as unknown[]) : []);

const byDefault = ({ table }: ArgType) => table?.defaultValue?.summary;

/**
 * The table's summary goes before the type's own name, and for 'other' its value tells more than
 * the name. A description 'Is open' with the summary 'boolean' and the default false gives 'Is
 * open · boolean, default false'. With nothing documented the result is an empty string, and the
 * row leaves the line out.
 */
function describe(argType: ArgType): string {
  const { type, table, description } = argType;
  const kind = table?.type?.summary ?? (type?.name === 'other' ? type.value : type?.name);
  const given = byDefault(argType);
  // Compares with undefined and '' instead of testing for truth, so that defaults such as false
  // and 0 are still told.
  const facts = [kind, given !== undefined && given !== '' && `default ${given}`];
  return [description, facts.filter(Boolean).join(', ')].filter(Boolean).join(' · ');
}

/** The properties that the story file documents, then those that only its samples name. */
export function ControlsPanel({ args, argTypes, parameters, onChange, onReset }: PanelProps) {
  // A set keeps the first place of a repeated name: documented a and b with sample values for b
  // and c give a, b, c.
  const names = [...new Set([...Object.keys(argTypes), ...Object.keys(args)])];
  if (names.length === 0) return <Text style={styles.description}>No properties to change.</Text>;
  return (
    <View style={styles.rows}>
      {onReset && <Link text="Reset" onPress={onReset} />}
      {names.map((name) => {
        const argType = argTypes[name] ?? {};
        // Without a kind the property is described but gets no editor. A boolean that is not set
        // shows its documented default on the switch, while other editors receive undefined.
        const kind = editorOf(name, args[name], argType, parameters);
        const description = describe(argType);
        return (
          <View key={name} style={styles.row}>
            <Text style={styles.name}>
              {name}
              {argType.type?.required && <Text style={styles.required}> *</Text>}
            </Text>
            {description !== '' && <Text style={styles.description}>{description}</Text>}
            {kind && (
              <Editor
                kind={kind}
                label={name}
                value={args[name] ?? (kind === 'boolean' ? byDefault(argType) : undefined)}
                options={optionsOf(argType)}
                onChange={(value) => onChange(name, value)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `heightOf` above uses this before its declaration, which works because it is first called during
 * drawing, when the whole module has run.
 */
const LINE = spacing[24];

/**
 * Spread into the swatch, the input and the options. `unreadable` and `chosen` change colours
 * only, so the border keeps its width and nothing shifts when they apply.
 */
const box = {
  borderWidth: borderWidth[1],
  borderColor: colors.ink200,
  borderRadius: borderRadius[4],
};

const styles = StyleSheet.create({
  rows: { gap: spacing[16], maxWidth: 640 },
  row: { gap: spacing[4], alignItems: 'flex-start' },
  name: { ...globalStyles.preminiSemiBoldFont, color: colors.ink500 },
  required: { color: colors.semanticError },
  description: { ...globalStyles.superMiniRegularFont, color: colors.ink400 },
  value: { ...globalStyles.preminiRegularFont, color: colors.ink500 },
  typed: { flexDirection: 'row', alignItems: 'center', gap: spacing[8], alignSelf: 'stretch' },
  swatch: { ...box, width: spacing[32], height: spacing[32] },
  input: {
    ...globalStyles.preminiRegularFont,
    ...box,
    flex: 1,
    minHeight: spacing[40],
    paddingHorizontal: spacing[12],
    paddingVertical: spacing[8],
    color: colors.ink500,
    backgroundColor: colors.white,
  },
  unreadable: { borderColor: colors.semanticError, outlineColor: colors.semanticError },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing[8] },
  option: { ...box, paddingHorizontal: spacing[12], paddingVertical: spacing[8] },
  chosen: { backgroundColor: colors.primary, borderColor: colors.primary },
});
