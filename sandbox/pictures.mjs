import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { Reply } from './http.mjs';

const PALETTE = [
  ['#0c4758', '#fff7eb'],
  ['#59d9c8', '#0c4758'],
  ['#ffd44a', '#0c4758'],
  ['#f4876b', '#ffffff'],
  ['#7a6fd0', '#ffffff'],
  ['#2f8f6b', '#ffffff'],
  ['#c2dff5', '#0c4758'],
  ['#8a3d5c', '#ffffff'],
];

const typeface = (weight, name) => {
  const file = createRequire(import.meta.url).resolve(
    `@expo-google-fonts/figtree/${weight}${name}/Figtree_${weight}${name}.ttf`,
  );
  const data = readFileSync(file).toString('base64');
  return `@font-face{font-family:Figtree;font-weight:${weight};src:url(data:font/ttf;base64,${data})}`;
};

/** The app's typeface, for pictures with words: a picture sees no fonts but its own. */
export const TYPEFACE = `<style>${typeface(400, 'Regular')}${typeface(700, 'Bold')}</style>`;

const initials = (name) =>
  name
    .split('-')
    .filter((word) => word !== 'and' && word !== 'the')
    .slice(0, 2)
    .map((word) => word[0]?.toUpperCase())
    .join('');

/** A plain tile with the name's initials, always the same for the same name. */
function monogram(name) {
  const [background, ink] = PALETTE[createHash('md5').update(name).digest()[0] % PALETTE.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">${TYPEFACE}<rect width="240" height="240" fill="${background}"/><circle cx="196" cy="44" r="64" fill="${ink}" opacity=".12"/><text x="120" y="154" font-family="Figtree" font-size="100" font-weight="700" text-anchor="middle" fill="${ink}">${initials(name)}</text></svg>`;
}

const TYPES = {
  png: 'image/png',
  jpg: 'image/jpeg',
  svg: 'image/svg+xml',
  json: 'application/json',
};
const folder = new URL('./pictures/', import.meta.url);

/** The browser may keep pictures for a while, as it does those of the real service. */
const send = (data, type) =>
  new Reply(200, data, { 'Content-Type': type, 'Cache-Control': 'max-age=600' });

/** The drawn picture of that name, or a monogram where nobody has drawn one. */
export function picture(path) {
  const clean = path.replace(/[^\w./ -]/g, '').replace(/\.\.+/g, '');
  const name = clean.replace(/\.\w+$/, '');
  for (const [extension, type] of Object.entries(TYPES)) {
    const file = new URL(`${encodeURI(name)}.${extension}`, folder);
    if (existsSync(file)) return send(readFileSync(file), type);
  }
  return send(monogram(name.split('/').at(-1)), TYPES.svg);
}

export const pictures = {
  name: 'pictures',
  routes: [['GET :path*', ({ params }) => picture(params.path)]],
};
