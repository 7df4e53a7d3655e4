/*
 * Holds the design tokens against the theme scale and against fixed counts. The first test
 * compares values, the next ones the make-up of both token tables, and the last one the lazy
 * building behind the theme. A token that is renamed, dropped or moved to another family shows up
 * here.
 */
import { designTokens } from './designTokens';
import { Themes, TokenThemes } from './index';
import { lazyTable } from './lazyTable';
import { legacyDesignTokens } from './legacyTokens';

const familySizes = (tokens: object) => {
  const sizes: Record<string, number> = {};
  for (const name of Object.keys(tokens)) {
    // ColorInk500 counts as Color. A name with no such beginning gives no match and fails the
    // test.
    const family = name.match(/^[A-Z][a-z]+/)![0];
    sizes[family] = (sizes[family] ?? 0) + 1;
  }
  // Pairs in a list keep the order in which the families first appear; comparing objects would
  // ignore it.
  return Object.entries(sizes);
};

test('the theme scale holds the values of the design tokens', () => {
  const { ink50, semanticErrorFill, semanticInformationFill, ...colors } = Themes.colors;
  expect(TokenThemes).toEqual({ ...Themes, colors });
  expect(Object.keys(Themes.colors)).toHaveLength(71);
});

test('the token tables are complete and in order', () => {
  // Each font has 11 fields, so 64 fonts make 704 typography tokens, and 27 legacy fonts make 297.
  expect(familySizes(designTokens)).toEqual([
    ['Sizes', 12],
    ['Breakpoints', 7],
    ['Spacing', 16],
    ['Borders', 2],
    ['Radius', 5],
    ['Color', 74],
    ['Gradient', 2],
    ['Font', 64],
    ['Effect', 3],
    ['Typography', 704],
  ]);
  expect(familySizes(legacyDesignTokens)).toEqual([
    ['Sizes', 9],
    ['Breakpoints', 3],
    ['Spacing', 10],
    ['Borders', 2],
    ['Radius', 2],
    ['Color', 29],
    ['Font', 27],
    ['Typography', 297],
  ]);
});

test('type styles exist in the weights that the brand has', () => {
  expect(designTokens).not.toHaveProperty('Font3xlSemiBold');
  expect(designTokens).not.toHaveProperty('FontMicroscopicMedium');
  expect(designTokens).not.toHaveProperty('FontBaseSemiBoldUnderlined');
  expect(legacyDesignTokens).not.toHaveProperty('FontLgDefaultUnderlined');

  expect(designTokens.FontTagMedium).toMatchObject({
    fontSize: 16,
    fontWeight: 500,
    letterSpacing: 1.6,
    textCase: 'uppercase',
  });
  expect(designTokens.TypographyBaseLightUnderlinedTextDecoration).toBe('underline');
  expect(legacyDesignTokens.TypographyLgDefaultParagraphSpacing).toBe(10);
  expect(legacyDesignTokens.Typography4xlDefaultLetterSpacing).toBe(-0.78);
});

test('a lazy table is built once, by its first reader', () => {
  const build = jest.fn(() => ({ one: 1, two: 2 }));
  const table = lazyTable(build);
  expect(build).not.toHaveBeenCalled();

  // This check is already the first read; the spread after it must reuse the same table.
  expect('two' in table).toBe(true);
  expect({ ...table }).toEqual({ one: 1, two: 2 });
  expect(build).toHaveBeenCalledTimes(1);
});
