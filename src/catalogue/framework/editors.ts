/*
 * Chooses an editor for each property of a story and translates between values and typed text.
 * `editorOf` names the kind of control; for kinds that are typed, `TYPED_KINDS` writes the value
 * into the field and reads the text back. Reading throws on text that is not usable, so callers
 * must catch it and keep the former value.
 */
import { processColor, type KeyboardTypeOptions } from 'react-native';

import type { ArgType, ControlKind, Parameters } from './types';

type TypedKind = {
  write: (value: unknown) => string;
  /** Throws while the text is only half-written, means nothing or gives the wrong kind of value. */
  read: (text: string, before: unknown) => unknown;
  keyboardType?: KeyboardTypeOptions;
  multiline?: boolean;
};

const write = (value: unknown) => (value == null ? '' : String(value));

const check = <Value>(isReadable: boolean, value: Value): Value => {
  if (!isReadable) throw new Error('Unreadable');
  return value;
};

/** The kinds of value that are typed into a field. */
export const TYPED_KINDS: Record<'text' | 'number' | 'color' | 'date' | 'object', TypedKind> = {
  text: { write, read: (text) => text },
  number: {
    write,
    // Number('') is 0, so blank text is refused first. "1e3" reads as 1000, while "-" and
    // "Infinity" are refused.
    read: (text) => check(text.trim() !== '' && Number.isFinite(Number(text)), Number(text)),
    keyboardType: 'numbers-and-punctuation',
  },
  color: { write, read: (text) => check(processColor(text) != null, text) },
  date: {
    write: (value) => (value instanceof Date ? value.toISOString() : write(value)),
    read: (text, before) => {
      const date = new Date(text);
      // The result keeps the former kind: a Date stays a Date, and anything else becomes the text
      // as typed.
      return check(!Number.isNaN(date.getTime()), before instanceof Date ? date : text);
    },
  },
  object: {
    // JSON.stringify gives undefined, not a string, for undefined.
    write: (value) => (value === undefined ? '' : JSON.stringify(value, null, 1)),
    read: (text, before) => {
      const value = JSON.parse(text);
      // An array and an object cannot replace each other: with [1] before, {"a":1} is refused.
      // Without a former value either will do, and null passes in any case. A bare 5 fails the
      // `typeof` test below.
      const isSameKind = !before || !value || Array.isArray(value) === Array.isArray(before);
      return check(typeof value === 'object' && isSameKind, value);
    },
    multiline: true,
  },
};

const BY_TYPE: Record<string, ControlKind> = {
  string: 'text',
  number: 'number',
  boolean: 'boolean',
  enum: 'radio',
  object: 'object',
  array: 'object',
  other: 'object',
};

/** An element or a callback cannot be typed. */
function isData(value: unknown): boolean {
  if (typeof value === 'function') return false;
  if (typeof value !== 'object' || value === null) return true;
  // One element or callback at any depth rules out the whole value, since it would not survive the
  // way through JSON.
  return !('$$typeof' in value) && Object.values(value).every(isData);
}

/** The editor of a property: what its control names, else what its name, value or type suggest. */
export function editorOf(
  name: string,
  value: unknown,
  { control, options, type, table }: ArgType,
  { controls }: Parameters,
): ControlKind | undefined {
  // These come before a named control, so even an explicit one gives no editor for a callback.
  if (control === false || !isData(value) || type?.name === 'function') return undefined;
  const named = typeof control === 'string' ? control : control?.type;
  if (named) return named;
  if (options) return 'radio';
  // The first matcher that fits the property's name wins over its type: with /color$/i under
  // `color`, the string `borderColor` gets the colour editor.
  const matched = Object.entries(controls?.matchers ?? {}).find(([, matcher]) =>
    matcher.test(name),
  );
  if (matched) return matched[0] as ControlKind;
  // Only the first source present is looked up: an unlisted type name gives 'text' without trying
  // the summary. With neither, null gives 'object' and undefined gives 'text'.
  return BY_TYPE[type?.name ?? table?.type?.summary ?? typeof value] ?? 'text';
}
