/*
 * Checks which install ids are refused and that the text hash stays a signed 32-bit number.
 */
import { generateGuid, generateHash, invalidInstallId } from './ids';

// The dashed UUID fails on length: 36 characters, not 32.
test.each([
  [undefined, true],
  [null, true],
  ['', true],
  ['-- NOT SET --', true],
  ['123e4567-e89b-42d3-a456-426614174000', true],
  [generateGuid(), false],
])('the install id %s is invalid: %s', (id, expected) => {
  expect(invalidInstallId(id)).toBe(expected);
});

test.each([
  ['', 0],
  ['abc', 96354],
  // Beyond 32 bits the hash wraps around.
  ['a'.repeat(7), -1236860927],
])('"%s" has the hash %d', (text, hash) => {
  expect(generateHash(text)).toBe(hash);
});
