/*
 * Checks the form rules: the bare address pattern first, then the field validators built on such
 * rules, which let a blank field pass.
 */
import {
  FieldValidity,
  isNotEmail,
  isValidLength,
  onChangeEmailValidator,
  onChangeNameValidator,
  validateName,
} from './validation';

// Numeric hosts are checked for digit counts only, so 300 and 999 pass. An accented letter is
// accepted before the @ but not in the domain.
test.each([
  ['a.b@mail.home.example', true],
  ['"a b"@home.example', true],
  ['a@[300.1.2.999]', true],
  ['é@home.example', true],
  ['a..b@home.example', false],
  ['.a@home.example', false],
  ['a@home', false],
  ['a@home.e', false],
  ['a@ho_me.example', false],
  ['a@hömé.example', false],
  ['abc', false],
  ['a@b@home.example', false],
])('"%s" is an address: %s', (text, isAddress) => {
  expect(isNotEmail(text)).toBe(!isAddress);
});

test('a field that is left blank shows no wrong address', () => {
  expect(onChangeEmailValidator('')).toBe(FieldValidity.VALID);
  expect(onChangeEmailValidator('abc')).toBe(FieldValidity.INVALID);
});

test.each([
  ["Anne-Marie O'Neil", FieldValidity.VALID],
  ['', FieldValidity.VALID],
  ['Jo3', FieldValidity.INVALID],
])('the name "%s" is judged %s', (name, verdict) => {
  expect(onChangeNameValidator(name)).toBe(verdict);
});

test('a name that Apple or Facebook keeps to itself is unknown', () => {
  // Blank names are replaced, but a real one comes back untrimmed, as " Jo" shows.
  expect([undefined, null, '', '  ', ' Jo'].map(validateName)).toEqual([
    'unknown',
    'unknown',
    'unknown',
    'unknown',
    ' Jo',
  ]);
});

test('a length has both ends', () => {
  expect(isValidLength('x'.repeat(255))).toBe(true);
  expect(isValidLength('x'.repeat(256))).toBe(false);
  // Seven characters fall one short of the given minimum of 8.
  expect(isValidLength('1234567', 8)).toBe(false);
});
