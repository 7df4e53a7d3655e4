import type { FontFiles } from './types';

const loads = new Map<string, Promise<void>>();
const loaded = new Set<string>();

export const isLoaded = (family: string) => loaded.has(family);

/** As a rule of the page, because a screenshot is drawn from a copy of the page. */
async function load(family: string, address: number | string) {
  const rule = document.createElement('style');
  rule.textContent = `@font-face { font-family: "${family}"; src: url("${address}"); }`;
  document.head.append(rule);
  await document.fonts.load(`1em "${family}"`);
  loaded.add(family);
}

export async function loadAsync(files: FontFiles) {
  for (const [family, address] of Object.entries(files)) {
    if (!loads.has(family)) loads.set(family, load(family, address));
  }
  await Promise.all(Object.keys(files).map((family) => loads.get(family)));
}
