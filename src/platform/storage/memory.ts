import { createStorage } from './createStorage';

const texts = new Map<string, string>();

/** Stands in for the phone's storage in tests. */
export const storage = createStorage(async () => ({
  get: (key) => texts.get(key) ?? null,
  set: (key, text) => void texts.set(key, text),
  remove: (key) => void texts.delete(key),
  keys: () => [...texts.keys()],
}));
