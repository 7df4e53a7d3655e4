/*
 * Tests the storage at two levels. The first two tests give `createStorage` a plain map and check
 * the order of calls and the retry after a failed opening. The others launch the phone's storage
 * on mocks that keep their state in `mockPhone`, and compare the file object between launches to
 * tell whether the texts were kept or replaced.
 */
import { Platform } from 'react-native';

import { createStorage } from './createStorage';
import type { Storage } from './types';

const texts = new Map<string, string>();
const store = {
  get: (key: string) => texts.get(key) ?? null,
  set: (key: string, text: string) => void texts.set(key, text),
  remove: (key: string) => void texts.delete(key),
  keys: () => [...texts.keys()],
};

beforeEach(() => texts.clear());

test('a read sees every write that was asked for before it', async () => {
  const storage = createStorage(async () => store);
  void storage.setItem('a', 'first');
  void storage.setItem('a', 'second');
  // All four calls wait for one opening and go on in the order they were made, so this read falls
  // between the second write and the removal.
  const read = storage.getItem('a');
  void storage.removeItem('a');
  expect(await read).toBe('second');
  expect(await storage.getItem('a')).toBeNull();
});

test('a failed opening fails the call, and the next one opens again', async () => {
  const open = jest.fn().mockRejectedValueOnce(new Error('locked')).mockResolvedValue(store);
  const storage = createStorage(open);
  await expect(storage.setItem('a', '1')).rejects.toThrow('locked');
  await storage.setItem('a', '2');
  expect(await storage.getAllKeys()).toEqual(['a']);
  // The first opening failed; the second serves both later calls.
  expect(open).toHaveBeenCalledTimes(2);
});

describe("the phone's texts and their key", () => {
  const mockPhone = {
    files: new Map<string, { key: string }>(),
    keyStore: new Map<string, string>(),
    refuses: { reading: false, writing: false },
  };

  jest.mock('react-native-mmkv', () => ({
    existsMMKV: (id: string) => mockPhone.files.has(id),
    deleteMMKV: (id: string) => mockPhone.files.delete(id),
    // A new file takes the key it is first opened with, and another key throws afterwards, so a
    // launch that pairs old texts with a new key fails its test. A reopened file stays the same
    // object, which is what `toBe` relies on.
    createMMKV: ({ id, encryptionKey }: { id: string; encryptionKey: string }) => {
      const file = mockPhone.files.get(id) ?? { key: encryptionKey };
      if (file.key !== encryptionKey) throw new Error('unreadable');
      mockPhone.files.set(id, file);
      return { getString: () => 'kept', set: () => {} };
    },
  }));
  jest.mock('expo-secure-store', () => ({
    getItemAsync: async (name: string) => {
      if (mockPhone.refuses.reading) throw new Error('refused');
      return mockPhone.keyStore.get(name) ?? null;
    },
    setItemAsync: async (name: string, key: string) => {
      if (mockPhone.refuses.writing) throw new Error('refused');
      mockPhone.keyStore.set(name, key);
    },
  }));

  // Acts as a new start of the app: the isolated module has no opening to remember, while
  // `mockPhone` lives on. The read is needed because the store opens on the first call; if opening
  // fails, the launch rejects.
  const launch = async () => {
    let storage: Storage | undefined;
    jest.isolateModules(() => {
      storage = jest.requireActual<{ storage: Storage }>('./index').storage;
    });
    await storage?.getItem('a');
    const [file] = mockPhone.files.values();
    return file;
  };

  beforeEach(() => {
    mockPhone.files.clear();
    mockPhone.keyStore.clear();
    jest.replaceProperty(Platform, 'OS', 'ios');
    mockPhone.refuses = { reading: false, writing: false };
  });

  test('the next launch reads what the last one wrote', async () => {
    const file = await launch();
    // A UUID's 36 characters less its four hyphens.
    expect(file.key).toHaveLength(32);
    expect(await launch()).toBe(file);
  });

  test('a key that outlived an uninstall is not used again', async () => {
    const { key } = await launch();
    // Without a file the saved key is not even read, and a new one is written over it.
    mockPhone.files.clear();
    expect((await launch()).key).not.toBe(key);
  });

  test('texts that came without their key are dropped', async () => {
    const file = await launch();
    mockPhone.keyStore.clear();
    expect(await launch()).not.toBe(file);
  });

  // On iOS a refused read ends the opening at once. On Android it counts as no key, so writing
  // must be refused too: that fails before the old file is deleted, and the next launch finds file
  // and key intact.
  test.each<[typeof Platform.OS, string, typeof mockPhone.refuses]>([
    ['ios', 'reading', { reading: true, writing: false }],
    ['android', 'both', { reading: true, writing: true }],
  ])('on %s a key store that refuses %s costs nobody their texts', async (system, _, refuses) => {
    const file = await launch();
    jest.replaceProperty(Platform, 'OS', system);
    mockPhone.refuses = refuses;
    await expect(launch()).rejects.toThrow('refused');
    mockPhone.refuses = { reading: false, writing: false };
    expect(await launch()).toBe(file);
  });

  test('a key that Android has spoilt does not keep the app from starting', async () => {
    const file = await launch();
    jest.replaceProperty(Platform, 'OS', 'android');
    // Writing still works here, so a new key is saved, the old file is deleted and an empty one
    // takes its place.
    mockPhone.refuses.reading = true;
    expect(await launch()).not.toBe(file);
  });
});
