import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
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
 * iOS refuses the key only until the phone is first unlocked. Android's key store can spoil one for
 * good, as after a system update: the app must start all the same.
 */
async function readKey() {
  try {
    return await SecureStore.getItemAsync(KEY_NAME, keyOptions);
  } catch (error) {
    if (Platform.OS === 'ios') throw error;
    return null;
  }
}

/**
 * The texts and their key live in two places that the system clears apart: iOS keeps the key after
 * an uninstall, a restored backup brings back the texts alone. Either one without the other is a
 * fresh install.
 */
async function openStore() {
  const hasTexts = existsMMKV(STORE_ID);
  const savedKey = hasTexts ? await readKey() : null;
  if (savedKey) return openWith(savedKey);

  const newKey = random.uuidV4().replace(/-/g, '');
  await SecureStore.setItemAsync(KEY_NAME, newKey, keyOptions);
  // Not before: while the key store takes no key either, the old one may yet come back.
  if (hasTexts) deleteMMKV(STORE_ID);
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
