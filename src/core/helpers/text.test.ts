/*
 * Checks the cleaning of service texts, the cutting to a length and the filling of placeholders.
 */
import { limitString, replaceVars, sanitiseString } from './text';

// "&amp;lt;" ends as "&lt;" because that pair has already run when "&amp;" is replaced; the pair
// for "&quot;" comes later and still applies.
test.each([
  ['&amp;quot;', '"'],
  ['&amp;lt;', '&lt;'],
  ['&amp;amp;', '&amp;'],
  ['a&#34;b', 'a"b'],
  ['caf&eacute;', 'caf&eacute;'],
  ['two\nwords\tand &pound;5', 'twowords and £5'],
  ['it\u00E2\u20AC\u2122s \u00E2\u20AC\u0153new\u00E2\u20AC\u009D', `it's "new".`],
  ['5:star', '5<span style="font-size:22px">⭑</span>'],
])('the service text %j is shown as %j', (text, shown) => {
  expect(sanitiseString(text)).toBe(shown);
});

test('a text is cut to its first characters only when it is longer', () => {
  expect(['abc', 'abcd'].map((text) => limitString(text, 3))).toEqual(['abc', 'abc']);
});

test('placeholders take their values literally, in order, and stay without one', () => {
  const template = '{{supporterName}} raised {{donationAmount}} for {{causeName}}, {{causeName}}';
  // The supporter's name goes in first, so the "{{causeName}}" it brings is emptied by the later
  // pass.
  expect(
    replaceVars(template, {
      supporterName: "{{causeName}} $&$'",
      donationAmount: 0,
      causeName: '',
    }),
  ).toBe(" $&$' raised 0 for , ");
  expect(replaceVars('{{retailerName}}{{causeName}}', { causeName: 'X', retailerName: null })).toBe(
    '{{retailerName}}X',
  );
});
