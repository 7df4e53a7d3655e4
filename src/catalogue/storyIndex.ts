import type { StoryModule } from './framework';
import { storyFiles } from './storyFiles';

const keys = () => storyFiles.keys();

/** Gives a story file's module, which is loaded at its first look-up; the path may lack its ".tsx". */
function lookUp(path: string): StoryModule | undefined {
  const file = path.endsWith('.tsx') ? path : `${path}.tsx`;
  return keys().includes(file) ? storyFiles(file) : undefined;
}

/** A bundle has no addresses for its files: they can only be loaded. */
function resolve(_path: string): never {
  throw new Error('The bundler does not implement "resolve" for the story files');
}

export const storyIndex = Object.assign(lookUp, { keys, resolve });
