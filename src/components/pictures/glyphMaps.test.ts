/*
 * Compares the glyph maps in the code with the font files they describe, and the settings rows
 * with the glyphs they name. A small parser follows the font's directory to its name table and its
 * character table, then joins the two into names by code point. The tests take that result as the
 * truth.
 */
import { readFileSync } from 'fs';
import { join } from 'path';

import * as assets from '@/theme/assets';

import { glyphMaps } from './glyphMaps';

/** Glyph names by code point, read from a TrueType file's own tables. */
function glyphsOf(fontName: string) {
  const font = readFileSync(join(__dirname, `../../assets/fonts/${fontName}.ttf`));
  const table = (tag: string) => {
    // Directory entries start at byte 12 and take 16 bytes each, so the third is at 44. The tag
    // comes first and the table's offset 8 bytes later.
    const entry = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + 16 * index).find(
      (at) => font.toString('latin1', at, at + 4) === tag,
    );
    return font.subarray(font.readUInt32BE(entry! + 8));
  };

  const post = table('post');
  const count = post.readUInt16BE(32);
  const ownNames: string[] = [];
  // Each name is a length byte followed by its letters, hence the step of 1 plus the length. With
  // 30 glyphs the names begin at byte 94, after 30 two-byte indexes.
  for (let at = 34 + 2 * count; ownNames.length < count; at += 1 + post[at]) {
    ownNames.push(post.toString('latin1', at + 1, at + 1 + post[at]));
  }
  // The first 258 names are common to all fonts and not stored.
  const nameOf = (glyph: number) => ownNames[post.readUInt16BE(34 + 2 * glyph) - 258];

  const cmap = table('cmap');
  const formats = Array.from({ length: cmap.readUInt16BE(2) }, (_, index) =>
    cmap.subarray(cmap.readUInt32BE(8 + 8 * index)),
  );
  const groups = formats.find((format) => format.readUInt16BE(0) === 12)!;
  const names: Record<string, number> = {};
  for (let group = 0; group < groups.readUInt32BE(12); group += 1) {
    const [first, last, glyph] = [0, 4, 8].map((at) => groups.readUInt32BE(16 + 12 * group + at));
    // Codes and glyphs rise together within a group: if it starts at code 59905 with glyph 3, code
    // 59906 is glyph 4.
    for (let code = first; code <= last; code += 1) names[nameOf(glyph + code - first)] = code;
  }
  return names;
}

test.each([
  ['qby-icons', 29],
  ['zuny-icons', 114],
] as const)('%s: the map says what the font holds, and has lost nothing', (fontName, least) => {
  const map: Record<string, number> = glyphMaps[fontName];
  expect(map).toEqual(glyphsOf(fontName));
  // The ending matters to the order: "a-b.svg" sorts before "a.svg", though "a" sorts before
  // "a-b". Codes then follow that order from 59905 without gaps.
  const files = Object.keys(map).map((name) => `${name}.svg`);
  expect(files).toEqual(files.toSorted());
  expect(Object.values(map)).toEqual(files.map((_, place) => 59905 + place));
  expect(files.length).toBeGreaterThanOrEqual(least);
});

test('every settings row names a glyph that exists', () => {
  const glyphs = Object.entries(assets)
    .filter(([name, value]) => /^(ACCOUNT|CAUSE_SETTINGS)_/.test(name) && value !== undefined)
    .flatMap(([, value]) => (typeof value === 'string' ? value : Object.values(value)));
  // An empty list would pass the next check, so a least number is asked for first.
  expect(glyphs.length).toBeGreaterThanOrEqual(17);
  expect(Object.keys(glyphMaps['zuny-icons'])).toEqual(expect.arrayContaining(glyphs));
});
