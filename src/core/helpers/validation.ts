/** The rules that names, addresses and lengths in forms are checked by. */
import { AppConfig } from '../config/AppConfig';

/** The verdict on a form field. */
export enum FieldValidity {
  VALID,
  EMPTY,
  INVALID,
}

const ATOM = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const ADDRESS_LITERAL = String.raw`\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]`;
const DOMAIN_NAME = String.raw`(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,}`;

const emailRegex = new RegExp(
  String.raw`^(?:${ATOM}(?:\.${ATOM})*|".+")@(?:${ADDRESS_LITERAL}|${DOMAIN_NAME})$`,
);
const nameRegex = /[0-9]/;

export const isValidField = (value?: string | null): value is string => !!value;

export const isEmpty = (text: string) => text.trim() === '';

export const isValidLength = (text: string, min = 0, max = AppConfig.maxInputLength) =>
  text.length >= min && text.length <= max;

export const isNotEmail = (text: string) => !emailRegex.test(text);

/** Apple and Facebook may keep a member's name to themselves. */
export const validateName = (name?: string | null) => (name && !isEmpty(name) ? name : 'unknown');

export const onChangeNameValidator = (text: string) =>
  nameRegex.test(text) ? FieldValidity.INVALID : FieldValidity.VALID;

/** An empty field is no wrong address: whether one is required shows when the form is sent. */
export const onChangeEmailValidator = (text: string) =>
  text !== '' && isNotEmail(text) ? FieldValidity.INVALID : FieldValidity.VALID;
