import { createStorage } from './createStorage';

export const storage = createStorage(async () => {
  const store = window.localStorage;
  return {
    get: (key) => store.getItem(key),
    set: (key, text) => store.setItem(key, text),
    remove: (key) => store.removeItem(key),
    keys: () => Object.keys(store),
  };
});
