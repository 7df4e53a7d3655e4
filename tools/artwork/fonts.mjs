/*
 * Makes a TrueType font for each entry of iconFonts, then writes the matching glyph map. Each
 * glyph's SVG is reduced to path data and placed in an SVG font held as a string, which svg2ttf
 * converts. Font and map both number their glyphs through codePoints, so they must be written in
 * the same run to agree.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { codePoints, iconFonts, writeGlyphMap } from './glyphMap.mjs';
import { outline } from './outline.mjs';
import { fromHere } from './paths.mjs';

const GRID = 24;
const EM = 1200;
const target = fromHere('../../src/assets/fonts/');

/**
 * The scale is 1200 / 24 = 50, with y turned over: the top of a picture, y 0, lands at 1200, and
 * its bottom, y 24, at 0.
 */
function glyph([name, code]) {
  const drawing = outline(readFileSync(fromHere(`glyphs/${name}.svg`), 'utf8'));
  // Fonts count upwards from the baseline, pictures downwards from the top.
  const data = svgpath(drawing)
    .scale(EM / GRID, -EM / GRID)
    .translate(0, EM)
    .round(0)
    .toString();
  return `<glyph glyph-name="${name}" unicode="&#${code};" horiz-adv-x="${EM}" d="${data}"/>`;
}

const svgFont = (
  name,
) => `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${name}" horiz-adv-x="${EM}">
<font-face font-family="${name}" units-per-em="${EM}" ascent="${EM}" descent="0"/>
<missing-glyph horiz-adv-x="0"/>
${codePoints(name).map(glyph).join('\n')}
</font></defs></svg>`;

mkdirSync(target, { recursive: true });
for (const name of Object.keys(iconFonts)) {
  // A fixed date, so that the same drawings give the same file.
  const font = svg2ttf(svgFont(name), { ts: 0, version: '1.0', description: 'Icons of the app' });
  writeFileSync(`${target}${name}.ttf`, font.buffer);
}
writeGlyphMap();
