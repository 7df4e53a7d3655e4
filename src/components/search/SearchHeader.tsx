/*
 * Draws a search field with an optional warning above it and passes typing, submitting and
 * clearing on to its owner. The text is not kept here: it arrives as `input`, and a keystroke
 * shows once the owner has handed the new text back. The one thing held is a reference to the
 * field, used to focus it. Focusing also reports the current text to analytics.
 */
import { useEffect, useRef } from 'react';
import {
  Keyboard,
  StyleSheet,
  View,
  type StyleProp,
  type TextInput,
  type ViewStyle,
} from 'react-native';

import { Analytics } from '@/core/analytics/Analytics';
import { spacing } from '@/theme';

import { FormError } from '../forms/FormError';
import { Input } from '../forms/Input';
import type { SearchHeaderProps, SearchType } from './useSearch';

type SearchFieldProps = SearchHeaderProps & {
  searchType: SearchType;
  placeholder: string;
  accessibilityLabel: string;
  /** Says that a text is too short to search for. */
  tooShortText: string;
  style: StyleProp<ViewStyle>;
  testID: string;
};

/** The field at the top of a search page, ready to type in. */
export function SearchHeader({
  input,
  onChangeText,
  onSubmitEditing,
  isTooShort,
  displayEntryTooShort,
  clearData,
  searchType,
  placeholder,
  accessibilityLabel,
  tooShortText,
  style,
  testID,
}: SearchFieldProps) {
  const field = useRef<TextInput>(null);
  // Runs once after the first drawing, when the reference is filled. Without the empty list it
  // would run after each keystroke's drawing and pull the focus back to the field.
  useEffect(() => field.current?.focus(), []);

  // Two flags are at work: `displayEntryTooShort` turns on the message and the field's error look
  // together, while `isTooShort` settles whether submitting keeps the focus. A text can thus be
  // too short before any warning is shown.
  return (
    <View testID={testID} style={style}>
      {displayEntryTooShort && <FormError text={tooShortText} containerStyle={styles.message} />}
      <View style={styles.field}>
        <Input
          inputRef={field}
          value={input}
          placeholder={placeholder}
          accessibilityLabel={accessibilityLabel}
          textContentType="none"
          keyboardType="default"
          returnKeyType="search"
          // Whoever has more to type keeps the keyboard.
          blurOnSubmit={!isTooShort}
          autoCorrect={false}
          isErrored={displayEntryTooShort}
          clearable
          onChangeText={onChangeText}
          onSubmitEditing={onSubmitEditing}
          onClearField={clearData}
          onFocus={() => Analytics.search('searchBoxFocus', { searchTerm: input }, searchType)}
          onBlur={() => Keyboard.dismiss()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { marginBottom: spacing[8] },
  field: { flexDirection: 'row' },
});
