import { createStorage } from './createStorage';

/**
 * In the clear: a browser, which only development uses, has no key store, and a key of the page's own
 * could be read wherever the texts can.
 */
export const storage = createStorage(async () => {
  const store = window.localStorage;
  return {
    get: (key) => store.getItem(key),
    set: (key, text) => store.setItem(key, text),
    remove: (key) => store.removeItem(key),
    keys: () => Object.keys(store),
  };
});
