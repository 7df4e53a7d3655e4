import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import UPNG from 'upng-js';
import { fromHere } from './paths.mjs';
import { fontFiles } from './typefaces.mjs';

/**
 * What is drawn once and used in many pictures: their <defs>, each name led by its file's. The scenes
 * use the others, so they come first.
 */
const shared = Object.entries({
  scenes: 'samples/scenes.svg',
  parts: 'parts.svg',
  marks: 'samples/marks.svg',
}).map(([name, file]) => ({
  name,
  defs: readFileSync(fromHere(file), 'utf8')
    .match(/<defs>[\s\S]*<\/defs>/)[0]
    .replace(/( id="|href="#)/g, `$1${name}-`),
}));

/** The renderer reads one file only, so what a picture uses of others is copied into it. */
function withShared(svg) {
  return shared.reduce((text, { name, defs }) => {
    const own = text.replace(new RegExp(`href="[^"]*${name}\\.svg#`, 'g'), `href="#${name}-`);
    return own === text ? text : own.replace(/<svg[^>]*>/, (tag) => tag + defs);
  }, svg);
}

/** Pixels of an SVG text, at a multiple of its own size. */
export function draw(svg, scale = 1) {
  const image = new Resvg(withShared(svg), {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Figtree' },
  }).render();
  return { width: image.width, height: image.height, pixels: straighten(image.pixels) };
}

/** The renderer gives colours multiplied by their alpha; image files want them plain. */
function straighten(pixels) {
  const plain = new Uint8Array(pixels);
  for (let i = 0; i < plain.length; i += 4) {
    const alpha = plain[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c += 1) {
      plain[c] = Math.min(255, Math.round((plain[c] * 255) / alpha));
    }
  }
  return plain;
}

/** A PNG file with a palette of at most 256 colours, which is a third of the full size. */
export function toPng({ width, height, pixels }, colours = 256) {
  return Buffer.from(UPNG.encode([pixels.buffer], width, height, colours));
}
