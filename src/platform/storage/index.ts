import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';

import { random } from '../random';
import { createStorage } from './createStorage';

const STORE_ID = 'quillbury';
const KEY_NAME = 'storage-key';

// Readable in the background too, but never on another device.
const keyOptions = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const openWith = (encryptionKey: string): MMKV =>
  createMMKV({ id: STORE_ID, encryptionKey, encryptionType: 'AES-256' });

/**
 * The texts and their key live in two places that the system clears apart: iOS keeps the key after
 * an uninstall, a restored backup brings back the texts alone. Either one without the other is a
 * fresh install.
 */
async function openStore() {
  const hasTexts = existsMMKV(STORE_ID);
  const savedKey = hasTexts ? await SecureStore.getItemAsync(KEY_NAME, keyOptions) : null;
  if (savedKey) return openWith(savedKey);

  if (hasTexts) deleteMMKV(STORE_ID);
  const newKey = random.uuidV4().replace(/-/g, '');
  await SecureStore.setItemAsync(KEY_NAME, newKey, keyOptions);
  return openWith(newKey);
}

export const storage = createStorage(async () => {
  const store = await openStore();
  return {
    get: (key) => store.getString(key) ?? null,
    set: (key, text) => store.set(key, text),
    remove: (key) => void store.remove(key),
    keys: () => store.getAllKeys(),
  };
});
