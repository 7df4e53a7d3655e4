/**
 * Texts by key, encrypted at rest on phones and gone with an uninstall. Each call may reject. Calls
 * keep their order: a read sees every write that was asked for before it, awaited or not.
 */
export type Storage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  getAllKeys: () => Promise<string[]>;
};
