/** Contact sheets to look at after a change: every icon by name, as the fonts draw it, and every picture. */
import { mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { codePoints, iconFonts } from './glyphMap.mjs';
import { fromHere, images } from './paths.mjs';
import { fontFiles } from './typefaces.mjs';

const sheets = fromHere('sheets/');
mkdirSync(sheets, { recursive: true });

function save(name, width, height, body, background = '#fff') {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="Figtree" font-size="11" fill="#0c4758"><rect width="100%" height="100%" fill="${background}"/>${body}</svg>`;
  const files = Object.keys(iconFonts).map((font) =>
    fromHere(`../../src/assets/fonts/${font}.ttf`),
  );
  // System fonts stay out, so the sheet looks the same on every machine and text can use only the
  // files listed here.
  const options = { font: { fontFiles: [...fontFiles, ...files], loadSystemFonts: false } };
  writeFileSync(`${sheets}${name}.png`, new Resvg(svg, options).render().asPng());
}

for (const font of Object.keys(iconFonts)) {
  const columns = 9;
  const cells = codePoints(font).map(([name, code], index) => {
    const x = (index % columns) * 150;
    const y = Math.floor(index / columns) * 96;
    // The three sizes share one baseline, 66 below the top of the cell, with the name 20 further
    // down.
    const glyph = (size, left) =>
      `<text x="${x + left}" y="${y + 66}" font-family="${font}" font-size="${size}">&#${code};</text>`;
    return `${glyph(48, 16)}${glyph(24, 80)}${glyph(16, 116)}<text x="${x + 12}" y="${y + 86}">${name}</text>`;
  });
  // A part-filled row counts as a whole one: 10 icons need 2 rows, so 192 in height.
  save(font, columns * 150, Math.ceil(cells.length / columns) * 96, cells.join(''));
}

const pictures = readdirSync(images, { recursive: true }).filter(
  (file) => /\.png$/.test(file) && !/@\dx\.png$/.test(file),
);
const WIDTH = 1500;
let x = 0;
let y = 0;
let rowHeight = 0;
const placed = pictures.map((file) => {
  const sharp = readFileSync(images + file.replace('.png', '@2x.png'));
  // A PNG header holds width and height as big-endian numbers at bytes 16 and 20; half of each
  // gives the size at single density.
  const [width, height] = [sharp.readUInt32BE(16) / 2, sharp.readUInt32BE(20) / 2];
  if (x + width > WIDTH) {
    x = 0;
    y += rowHeight + 32;
    rowHeight = 0;
  }
  const data = `data:image/png;base64,${sharp.toString('base64')}`;
  const picture = `<image x="${x}" y="${y}" width="${width}" height="${height}" href="${data}"/><text x="${x}" y="${y + height + 14}">${file}</text>`;
  // A name is reckoned at 6 per character, so a 20-character name under a picture 48 wide moves x
  // by 136.
  x += Math.max(width, file.length * 6) + 16;
  rowHeight = Math.max(rowHeight, height);
  return picture;
});
// The last row is never added to y in the loop, so its height is added here.
save('pictures', WIDTH, y + rowHeight + 32, placed.join(''), '#e4dccb');
