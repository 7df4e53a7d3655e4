import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Replaces a piece of a generated file, or stops where a new version of Expo no longer writes it.
 * @param {{ contents: string }} file
 * @param {string | RegExp} piece
 * @param {string} by
 */
export function replaceIn(file, piece, by) {
  const contents = file.contents.replace(piece, by);
  if (contents === file.contents) throw new Error(`The native project has no ${piece}`);
  file.contents = contents;
}

/**
 * Writes an XML resource into the Android project.
 * @param {string} androidFolder
 * @param {string} name
 * @param {string} content
 */
export function writeXmlResource(androidFolder, name, content) {
  const folder = join(androidFolder, 'app/src/main/res/xml');
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, `${name}.xml`), `<?xml version="1.0" encoding="utf-8"?>\n${content}`);
}
