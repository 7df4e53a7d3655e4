/*
 * Renders the app's SVG sources to PNG: pictures at three densities, then the icons once for each
 * edition, recoloured.
 */
import { mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { editions } from '../../scripts/editions.mjs';
import { fromHere, images } from './paths.mjs';
import { draw, toPng } from './render.mjs';

const sources = fromHere('pictures/');
const icons = fromHere('app/');
const densities = { '': 1, '@2x': 2, '@3x': 3 };

for (const file of readdirSync(sources, { recursive: true })) {
  if (!file.endsWith('.svg')) continue;
  const svg = readFileSync(sources + file, 'utf8');
  const target = images + file.slice(0, -'.svg'.length);
  mkdirSync(dirname(target), { recursive: true });
  for (const [suffix, scale] of Object.entries(densities)) {
    writeFileSync(`${target}${suffix}.png`, toPng(draw(svg, scale)));
  }
}

/** The app's icons, in the colours of each edition. */
for (const [edition, { ground, quill }] of Object.entries(editions)) {
  // This one edition writes to the folder itself, the others to a subfolder of their own name.
  const folder = edition === 'quillbury' ? '' : `${edition}/`;
  const target = fromHere(`../../src/assets/app/${folder}`);
  mkdirSync(target, { recursive: true });
  for (const file of readdirSync(icons)) {
    // The swap is by exact text, so icon sources must spell these two colours in just this way, in
    // small letters.
    const svg = readFileSync(icons + file, 'utf8')
      .replaceAll('#0c4758', ground)
      .replaceAll('#ffd44a', quill);
    writeFileSync(target + file.replace('.svg', '.png'), toPng(draw(svg), 64));
  }
}
