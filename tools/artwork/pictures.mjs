import { mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fromHere, images } from './paths.mjs';
import { draw, toPng } from './render.mjs';

const sources = fromHere('pictures/');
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
