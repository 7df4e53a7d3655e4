/*
 * Holds the name and e-mail fields that sign-up forms share, with their rules and the wiring to
 * `useForm`. A screen passes `PERSONAL_RULES` to its form, creates the refs with `useInputs`, and
 * gives both to `PersonalFields`. The refs serve two ends: the return key moves from field to
 * field, and `focusFirstError` jumps to a field that was refused.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { TitledInput } from '@/components/forms/TitledInput';
import { FieldValidity, onChangeNameValidator } from '@/core/helpers/validation';
import { SignUpStrings } from '@/strings/signUp';

import { emailRules } from '../forms/emailRules';
import type { FieldError, FieldRules, useForm } from '../forms/useForm';

const { errors } = SignUpStrings;

export type PersonalField = 'firstName' | 'lastName' | 'email';

const nameRules = (message: string, requiredError: string): FieldRules => ({
  // Only the verdict INVALID becomes an error while typing. Any other gives undefined, and an
  // empty field is left to `requiredError`.
  onChange: (text) =>
    onChangeNameValidator(text) === FieldValidity.INVALID
      ? { message, type: FieldValidity.INVALID }
      : undefined,
  requiredError,
});

export const PERSONAL_RULES: Record<PersonalField, FieldRules> = {
  firstName: nameRules(errors.invalidFirstName, errors.firstName),
  lastName: nameRules(errors.invalidLastName, errors.lastName),
  email: emailRules(errors.email),
};

type Form<Field extends string> = ReturnType<typeof useForm<Field>>;

/** Ties an input to its field of the form. */
export const fieldProps = <Field extends string>(
  [values, validateField, onFieldBlurred, onFieldFocused, , errorsShown]: Form<Field>,
  field: Field,
) => ({
  value: values[field],
  errorMessage: errorsShown[field]?.message,
  onChangeText: (text: string) => validateField(field, text),
  onFocus: () => onFieldFocused(field),
  onBlur: () => onFieldBlurred(field),
});

/**
 * The password ref is not used by `PersonalFields`; it is there for a form that has such an input,
 * so that `focusFirstError` can reach it too.
 */
export function useInputs() {
  return {
    firstName: useRef<TextInput>(null),
    lastName: useRef<TextInput>(null),
    email: useRef<TextInput>(null),
    password: useRef<TextInput>(null),
  };
}

type Inputs = ReturnType<typeof useInputs>;

/** The field may be out of sight for whoever sends the form from its end. */
export function focusFirstError(inputs: Inputs, shown: Partial<Record<string, FieldError>>) {
  // Keys come in the order in which they were added to `shown`. With no errors `field` is
  // undefined, and a field that is not on the screen has a null ref; in both cases nothing is
  // focused.
  const [field] = Object.keys(shown);
  inputs[field as keyof Inputs]?.current?.focus();
}

type PersonalFieldsProps = {
  form: Form<PersonalField>;
  inputs: Inputs;
  editable: boolean;
  /** Off where the names are known already. */
  withNames?: boolean;
  /**
   * Only changes the key's label. What the key does is up to `onEmailSubmitted`.
   */
  emailReturnKey: 'next' | 'go';
  onEmailSubmitted: () => void;
};

/** Who the new member is. */
export function PersonalFields({
  form,
  inputs,
  editable,
  withNames = true,
  emailReturnKey,
  onEmailSubmitted,
}: PersonalFieldsProps) {
  // `blurOnSubmit` is off so that the keyboard stays up while the focus moves to the next input.
  const common = { editable, clearable: true, autoCorrect: false, blurOnSubmit: false };
  return (
    <>
      {withNames && (
        <>
          <TitledInput
            {...common}
            {...fieldProps(form, 'firstName')}
            inputRef={inputs.firstName}
            titleText={SignUpStrings.firstName}
            autoComplete="given-name"
            textContentType="givenName"
            returnKeyType="next"
            onSubmitEditing={() => inputs.lastName.current?.focus()}
          />
          <TitledInput
            {...common}
            {...fieldProps(form, 'lastName')}
            inputRef={inputs.lastName}
            titleText={SignUpStrings.lastName}
            autoComplete="family-name"
            textContentType="familyName"
            returnKeyType="next"
            onSubmitEditing={() => inputs.email.current?.focus()}
          />
        </>
      )}
      <TitledInput
        {...common}
        {...fieldProps(form, 'email')}
        inputRef={inputs.email}
        titleText={SignUpStrings.emailAddress}
        subtitleText={SignUpStrings.emailSubtitle}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="username"
        textContentType="username"
        returnKeyType={emailReturnKey}
        onSubmitEditing={onEmailSubmitted}
      />
    </>
  );
}
