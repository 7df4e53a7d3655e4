import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import { FormError } from '@/components/FormError';
import { Input } from '@/components/Input';
import { usePageMargin } from '@/components/usePageMargin';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { CauseSearchResultsStrings, CauseSearchStrings } from '@/strings';
import { colors, spacing } from '@/theme';

type CauseSearchHeaderProps = {
  /** The text in the field. */
  input: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  displayEntryTooShort: boolean;
  /** The clear control was used. */
  clearData: () => void;
};

export function CauseSearchHeader({
  input,
  onChangeText,
  onSubmitEditing,
  displayEntryTooShort,
  clearData,
}: CauseSearchHeaderProps) {
  const paddingHorizontal = usePageMargin();
  const field = useRef<TextInput>(null);
  useEffect(() => field.current?.focus(), []);

  return (
    <View testID="CauseSearchHeader" style={[styles.band, { paddingHorizontal }]}>
      {displayEntryTooShort && (
        <FormError text={CauseSearchStrings.error.minimumLength} containerStyle={styles.message} />
      )}
      <View style={styles.field}>
        <Input
          inputRef={field}
          value={input}
          placeholder={CauseSearchResultsStrings.placeholder}
          accessibilityLabel={CauseSearchResultsStrings.accessibility.searchBar}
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
          onFocus={() => Analytics.search(Event.SearchBoxFocus, { searchTerm: input }, 'cause')}
          onBlur={() => Keyboard.dismiss()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: spacing[8], paddingBottom: spacing[24], backgroundColor: colors.secondary },
  message: { marginBottom: spacing[8] },
  field: { flexDirection: 'row' },
});
