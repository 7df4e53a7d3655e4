import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const folder = join(__dirname, '../components');

const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.stories.tsx'))
  .map((file) => `./${file}`)
  .sort();

export const loadedFiles: string[] = [];

/** Does in tests what the bundler does in a build: see storyFiles.ts. */
export const storyFiles = Object.assign(
  (path: string) => {
    loadedFiles.push(path);
    return jest.requireActual(join(folder, path));
  },
  { keys: () => files },
);
