import { mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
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

/** The app's icons, in the colours of each edition: ground and quill. */
const editions = {
  '': ['#0c4758', '#ffd44a'],
  'ambervale/': ['#3f5f2c', '#f7d49b'],
  'lanternhouse/': ['#34386b', '#ffc94d'],
  'corbelton/': ['#6b2d3c', '#ffd44a'],
  'heronmere/': ['#1d4f68', '#abdbf5'],
};

for (const [folder, [ground, quill]] of Object.entries(editions)) {
  const target = fromHere(`../../src/assets/app/${folder}`);
  mkdirSync(target, { recursive: true });
  for (const file of readdirSync(icons)) {
    const svg = readFileSync(icons + file, 'utf8')
      .replaceAll('#0c4758', ground)
      .replaceAll('#ffd44a', quill);
    writeFileSync(target + file.replace('.svg', '.png'), toPng(draw(svg), 64));
  }
}
