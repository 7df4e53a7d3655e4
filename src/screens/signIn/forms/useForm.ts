import { useState } from 'react';

import { FieldValidity, isEmpty } from '@/core/helpers/validation';

export type FieldError = { message: string; type: FieldValidity };

export type FieldRules = {
  /** Pasting and autocompletion leave spaces around the text, which are no part of it. */
  isTrimmed?: boolean;
  /** What is wrong with a text. An empty one passes: `requiredError` is for that. */
  onChange?: (text: string) => FieldError | undefined;
  /** Shown when the form is sent with the field blank. */
  requiredError?: string;
};

type FormState<Field extends string> = {
  values: Partial<Record<Field, string>>;
  errors: Partial<Record<Field, FieldError>>;
  lastBlurred?: Field;
};

/**
 * The state of a form. A field is checked when it is left, and with every keystroke for as long as
 * it shows an error; sending the form checks every field. Gives the values, `validateField`,
 * `onFieldBlurred`, `onFieldFocused`, `validateSubmit` and the errors.
 */
export function useForm<Field extends string>(
  rules: Partial<Record<Field, FieldRules>>,
  /** In the order of the fields. Read once, when the form is first shown. */
  initialValues: Partial<Record<Field, string>>,
) {
  const [form, setForm] = useState<FormState<Field>>({ values: initialValues, errors: {} });

  const read = (field: Field, text = '') => (rules[field]?.isTrimmed ? text.trim() : text);

  const withText = (state: FormState<Field>, field: Field, text: string): FormState<Field> => {
    const values = { ...state.values, [field]: text };
    const shown = state.errors[field];
    const isStillMissing = shown?.type === FieldValidity.EMPTY && isEmpty(text);
    const isChecked = shown !== undefined || state.lastBlurred === field;
    if (isStillMissing || !isChecked) return { ...state, values };
    return {
      ...state,
      values,
      errors: { ...state.errors, [field]: rules[field]?.onChange?.(read(field, text)) },
    };
  };

  const validateField = (field: Field, text: string) =>
    setForm((state) => withText(state, field, text));

  const onFieldBlurred = (field: Field) =>
    setForm((state) => {
      if (state.lastBlurred === field) return state;
      const left = { ...state, lastBlurred: field };
      const text = state.values[field];
      return text === undefined ? left : withText(left, field, text);
    });

  const onFieldFocused = (field: Field) =>
    setForm((state) =>
      state.lastBlurred === field ? { ...state, lastBlurred: undefined } : state,
    );

  const findError = (field: Field, text: string): FieldError | undefined => {
    const { requiredError, onChange } = rules[field] ?? {};
    return requiredError && isEmpty(text)
      ? { message: requiredError, type: FieldValidity.EMPTY }
      : onChange?.(text);
  };

  const validateSubmit = (
    onValid: (values: Partial<Record<Field, string>>) => void,
    onInvalid?: (errors: Partial<Record<Field, FieldError>>) => void,
  ) => {
    const values: Partial<Record<Field, string>> = {};
    const errors: Partial<Record<Field, FieldError>> = {};
    for (const field of Object.keys(form.values) as Field[]) {
      const text = read(field, form.values[field]);
      const error = findError(field, text);
      values[field] = text;
      if (error) errors[field] = error;
    }
    setForm((state) => ({ ...state, errors }));
    if (Object.keys(errors).length > 0) onInvalid?.(errors);
    else onValid(values);
  };

  return [
    form.values,
    validateField,
    onFieldBlurred,
    onFieldFocused,
    validateSubmit,
    form.errors,
  ] as const;
}
