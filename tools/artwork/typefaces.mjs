/*
 * Gathers the paths of all .ttf files, at any depth, below the listed folders when first imported.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { fromHere } from './paths.mjs';

const folders = [fromHere('node_modules/@expo-google-fonts')];

export const fontFiles = folders.flatMap((folder) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => join(folder, file)),
);
