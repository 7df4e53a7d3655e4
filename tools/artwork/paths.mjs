/*
 * Resolves paths against this folder, whatever the working directory is.
 */
import { fileURLToPath } from 'node:url';

export const fromHere = (path) => fileURLToPath(new URL(path, import.meta.url));
export const images = fromHere('../../src/assets/images/');
