import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import { FormError } from '@/components/FormError';
import { Input } from '@/components/Input';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { RetailerSearchStrings } from '@/strings';
import { colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

type RetailerSearchHeaderProps = {
  /** The text in the field. */
  input: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  displayEntryTooShort: boolean;
  /** The clear control was used. */
  clearData: () => void;
  testID?: string;
};

export function RetailerSearchHeader({
  input,
  onChangeText,
  onSubmitEditing,
  displayEntryTooShort,
  clearData,
  testID = 'RetailerSearchHeader',
}: RetailerSearchHeaderProps) {
  const field = useRef<TextInput>(null);
  useEffect(() => field.current?.focus(), []);

  return (
    <View testID={testID} style={styles.bar}>
      {displayEntryTooShort && (
        <FormError
          text={RetailerSearchStrings.error.minimumLength}
          containerStyle={styles.message}
        />
      )}
      <View style={styles.field}>
        <Input
          inputRef={field}
          value={input}
          placeholder={RetailerSearchStrings.placeholder}
          accessibilityLabel={RetailerSearchStrings.accessibility.searchBar}
          textContentType="none"
          keyboardType="default"
          returnKeyType="search"
          autoCorrect={false}
          isErrored={displayEntryTooShort}
          clearable
          clearableAccessibilityLabel="Clear"
          onChangeText={onChangeText}
          onSubmitEditing={onSubmitEditing}
          onClearField={clearData}
          onFocus={() => Analytics.search(Event.SearchBoxFocus, { searchTerm: input })}
          onBlur={() => Keyboard.dismiss()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    padding: spacing[16],
    backgroundColor: colors.white,
    ...lightShadow,
  },
  message: { marginBottom: spacing[8] },
  field: { flexDirection: 'row' },
});
