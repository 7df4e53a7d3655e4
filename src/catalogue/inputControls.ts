/*
 * Builds the list of control rows that describe the props of a text field. Two helpers,
 * platformValue and handler, fill in the options that recur, and inputControls lays the rows out
 * in a fixed sequence with two gaps for the caller: further goes in after the shared callbacks,
 * and error goes directly before the styles for the errored state. Input.stories.tsx spreads the
 * result into controls() and adds one more row of its own after it.
 */
import { legacyDesignTokens } from '@/theme/legacyTokens';

import { boolean, choice, fn, other, style, text, type Row } from './controls';

/** A value of which the platform knows a long list. */
const platformValue = <P extends string>(
  property: P,
  description: string,
  summary: string,
  byDefault = '',
) => text(property, description, { summary, defaultValue: byDefault });

/**
 * Makes a callback row whose default is the string 'undefined', not the value undefined. Rows
 * handed in through further don't pass through here, so Input.stories.tsx gives onClearField the
 * same default by hand.
 */
const handler = <P extends string>(property: P, description: string) =>
  fn(property, description, { defaultValue: 'undefined' });

/**
 * Goes with autoComplete, while the iOS text below goes with textContentType. The two props take
 * different lists of values, which is why each has a row.
 */
const FOR_ANDROID = 'Allows auto-fill of fields for android based on the content';
const FOR_IOS = 'Allows auto-fill of fields for iOS based on the content';
/**
 * Appended to the descriptions of keyboardType and returnKeyType, since some of their values exist
 * on one platform only: visible-password, for instance, is an Android keyboard.
 */
const OS_SPECIFIC = 'Note some options are OS specific.';

/**
 * What a plain and a titled field share. `error` says what makes the field errored, `further` are
 * callbacks that only one of them has.
 */
export const inputControls = <Own extends string>(error: Row<Own>, ...further: Row<Own>[]) => [
  handler(
    'onChangeText',
    'Called when text input is changed and should trigger value update if valid',
  ),
  handler(
    'onFocus',
    'Called when text input is focused and will update styling to include onFocusStyle',
  ),
  handler(
    'onBlur',
    'Called when text input is unfocused and will update styling to remove onFocusStyle',
  ),
  handler('onSubmitEditing', 'Called when text input is submitted'),
  ...further,
  boolean('blurOnSubmit', 'If the keyboard should disappear on submitting', { defaultValue: true }),
  style('containerStyle', 'The default container style used', {
    defaultValue: 'Default Container Style',
  }),
  style('inputStyle', 'The default input style used', { defaultValue: 'Default Input Style' }),
  style('containerStyleFocused', 'The overriding container style used when input is focused', {
    defaultValue: 'OnFocus Container Style',
  }),
  style('inputStyleFocused', 'The overriding input style used when input is focused', {
    defaultValue: 'undefined',
  }),
  error,
  style('containerStyleErrored', 'The overriding container style used when input is errored'),
  style('inputStyleErrored', 'The overriding input style used when input is errored', {
    defaultValue: 'undefined',
  }),
  boolean('editable', 'If the text can be edited', { defaultValue: true }),
  style('disabledContainerStyle', 'The overriding container style used when input is disabled'),
  other('rightAlignComponent', 'element', 'A component to show to the right of the input field'),
  boolean('clearable', 'Whether an icon to clear input should be visible'),
  other('inputRef', 'reference', 'An optional inputRef for accessing the input field', {
    summary: 'object',
  }),
  text('value', 'The value of the text input field', { defaultValue: 'undefined' }),
  text('placeholder', 'The placeholder for the text input', { defaultValue: 'undefined' }),
  text('placeholderTextColor', 'The color of the placeholder text', {
    summary: 'color',
    defaultValue: legacyDesignTokens.ColorMonoFormsPlaceholder,
  }),
  boolean('secureTextEntry', 'Whether the content should be obscured'),
  platformValue('autoComplete', FOR_ANDROID, 'kind of content'),
  boolean('autoCorrect', 'Whether input in this field should be auto-corrected', {
    defaultValue: true,
  }),
  platformValue('textContentType', FOR_IOS, 'kind of content', 'undefined'),
  platformValue(
    'keyboardType',
    `The type of keyboard to use. ${OS_SPECIFIC}`,
    'kind of keyboard',
    'undefined',
  ),
  platformValue(
    'returnKeyType',
    `The type of keyboard next button to use. ${OS_SPECIFIC}`,
    'kind of key',
    'undefined',
  ),
  choice(
    'autoCapitalize',
    ['none', 'sentences', 'words', 'characters', undefined],
    'Whether the value should be auto-capitalized',
    { summary: '"none" | "sentences" | "words" | "characters" | undefined' },
  ),
];
