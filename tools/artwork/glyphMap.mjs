/*
 * Numbers the glyphs of each icon font and writes those numbers as a TypeScript table for the app.
 * The names come from iconFonts.json; codePoints sorts and counts them, and writeGlyphMap prints
 * the result.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { fromHere } from './paths.mjs';

const FIRST_CODE_POINT = 0xea01;

export const iconFonts = JSON.parse(readFileSync(fromHere('iconFonts.json'), 'utf8'));

/** Glyph name and code point, in the order of the file names, which fixes the code points. */
export function codePoints(fontName) {
  // The names are sorted with their extension, which matters: "heart-o.svg" comes before
  // "heart.svg", because "-" sorts before ".", though the bare names sort the other way. An added
  // icon shifts the code point of those sorted after it.
  return iconFonts[fontName]
    .map((name) => `${name}.svg`)
    .sort((a, b) => (a < b ? -1 : 1))
    .map((file, index) => [file.slice(0, -'.svg'.length), FIRST_CODE_POINT + index]);
}

/**
 * Names with a hyphen, digit or capital are quoted, so "arrow-left" is still a valid key.
 */
const propertyName = (name) => (/^[a-z]+$/.test(name) ? name : `'${name}'`);

export function writeGlyphMap() {
  const tables = Object.keys(iconFonts).map((fontName) => {
    const rows = codePoints(fontName).map(([name, code]) => `    ${propertyName(name)}: ${code},`);
    return `  '${fontName}': {\n${rows.join('\n')}\n  },`;
  });
  const source = [
    '// Written by tools/artwork together with the icon fonts: change the icons there, not here.',
    '',
    '/** Glyph name to code point, for each icon font. */',
    'export const glyphMaps = {',
    ...tables,
    '} as const;',
    '',
    'export type IconSet = keyof typeof glyphMaps;',
    '',
    '/** The glyph names of one icon font, or of both. */',
    'export type GlyphName<Set extends IconSet = IconSet> = Set extends IconSet',
    '  ? keyof (typeof glyphMaps)[Set]',
    '  : never;',
    '',
  ].join('\n');
  writeFileSync(fromHere('../../src/components/pictures/glyphMaps.ts'), source);
}
