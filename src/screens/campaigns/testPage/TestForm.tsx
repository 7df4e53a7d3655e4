/*
 * Renders the shared form of the content previews: a column of text inputs, a submit button, and
 * room above and below for the result. It holds no values of its own; the caller supplies each
 * field's value and handler, and decides what submitting does.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { TitledInput } from '@/components/forms/TitledInput';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { FormScrollView } from '@/platform/keyboard';
import { HiddenTestPageStrings } from '@/strings/campaigns';
import { spacing } from '@/theme';

type Field = {
  /**
   * Serves as the React key too, so the titles within one form must differ.
   */
  title: string;
  value: string;
  onChange: (value: string) => void;
  placeholder?: string;
  error?: string;
};

type TestFormProps = {
  fields: Field[];
  onSubmit: () => void;
  isLoading?: boolean;
  /** What was found, above or below the form. */
  above?: ReactNode;
  below?: ReactNode;
};

/** The fields by which a tester names content, and what came of it. */
export function TestForm({ fields, onSubmit, isLoading, above, below }: TestFormProps) {
  const { isWide } = useLayout();
  // With "handled", a tap on the button works while the keyboard is open, instead of just closing
  // the keyboard.
  return (
    <FormScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.form, isWide && styles.wide]}
    >
      {above}
      {fields.map(({ title, value, onChange, placeholder, error }) => (
        <TitledInput
          key={title}
          titleText={title}
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          errorMessage={error}
          autoCorrect={false}
          autoCapitalize="none"
          keyboardType="email-address"
          returnKeyType="next"
          blurOnSubmit={false}
          clearable
        />
      ))}
      <Button
        hugType="centered"
        text={HiddenTestPageStrings.submit}
        isLoading={isLoading}
        onPress={onSubmit}
      />
      {below}
    </FormScrollView>
  );
}

/**
 * On a wide layout both styles apply, and the paddingVertical of wide wins over the padding of
 * form.
 */
const styles = StyleSheet.create({
  form: { gap: spacing[24], padding: spacing[16] },
  wide: { ...centredColumn(560), paddingVertical: spacing[40] },
});
