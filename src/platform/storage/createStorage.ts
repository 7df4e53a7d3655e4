import type { Storage } from './types';

/** What holds the texts, once it is open. */
export type TextStore = {
  get: (key: string) => string | null;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
  keys: () => string[];
};

/**
 * Every call waits for the same opening and then works at once, which keeps their order. After a
 * failed opening, as before the phone's first unlock, the next call tries again.
 */
export function createStorage(open: () => Promise<TextStore>): Storage {
  let opening: Promise<TextStore> | undefined;
  const opened = () => {
    opening ??= open().catch((error) => {
      opening = undefined;
      throw error;
    });
    return opening;
  };
  return {
    getItem: async (key) => (await opened()).get(key),
    setItem: async (key, text) => (await opened()).set(key, text),
    removeItem: async (key) => (await opened()).remove(key),
    getAllKeys: async () => (await opened()).keys(),
  };
}
