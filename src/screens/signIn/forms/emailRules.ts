/*
 * Builds the rules by which useForm checks an email address: trimmed, wrong only when the
 * validator says INVALID, and required with the caller's message.
 */
import { FieldValidity, onChangeEmailValidator } from '@/core/helpers/validation';
import { LoginScreenStrings } from '@/strings/signIn';

import type { FieldRules } from './useForm';

export const emailRules = (requiredError: string): FieldRules => ({
  isTrimmed: true,
  onChange: (text) =>
    onChangeEmailValidator(text) === FieldValidity.INVALID
      ? { message: LoginScreenStrings.error.invalidEmail, type: FieldValidity.INVALID }
      : undefined,
  requiredError,
});
