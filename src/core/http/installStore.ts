/** The one stored record that identifies this install and holds the member's tokens. */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { oneByOne } from '../helpers/oneByOne';

/** Both null after a new install, texts while a member is signed in, empty texts once cleared. */
export type Tokens = { accessToken: string | null; refreshToken: string | null };

export type InstallInfo = { installId: string; tokens: Tokens; version: string };

export const TokenKeys = { AccessToken: 'accessToken', RefreshToken: 'refreshToken' } as const;
export type TokenKey = (typeof TokenKeys)[keyof typeof TokenKeys];

const KEY = AppConfig.installStorageKey;

async function readInstallInfo() {
  const text = await storage.getItem(KEY);
  return text ? (JSON.parse(text) as Partial<InstallInfo> | null) : null;
}

/** Each writer starts after the one before, so that no update is lost to another. */
const inTurn = oneByOne();

export const writeInstallInfo = (record: InstallInfo) =>
  inTurn(() => storage.setItem(KEY, JSON.stringify(record)));

/** `change` gets the record, or null when there is none, and gives the new one, or null for none. */
export const updateInstallInfo = (
  change: (record: Partial<InstallInfo> | null) => Partial<InstallInfo> | null,
) =>
  inTurn(async () => {
    const changed = change(await readInstallInfo());
    if (changed) await storage.setItem(KEY, JSON.stringify(changed));
  });

export async function getTokens(): Promise<Tokens | undefined> {
  try {
    const tokens = (await readInstallInfo())?.tokens;
    return tokens && { refreshToken: tokens.refreshToken, accessToken: tokens.accessToken };
  } catch {
    return undefined;
  }
}

export async function getInstallationId() {
  try {
    return (await readInstallInfo())?.installId;
  } catch {
    return undefined;
  }
}

/** Those that are not given stay as they are. Never throws: a failure is the result. */
export async function setTokens(tokens: Partial<Tokens>): Promise<Error | undefined> {
  try {
    await updateInstallInfo((record) => {
      if (!record) throw new Error('Install data is not set');
      return { ...record, tokens: { ...record.tokens, ...tokens } as Tokens };
    });
    return undefined;
  } catch (error) {
    return error as Error;
  }
}

export const setToken = (tokenKey: TokenKey, value: string) => setTokens({ [tokenKey]: value });

/** Apart from the install record, which the next member's tokens take over. Neither ever throws. */
export const getEndedToken = () =>
  storage.getItem(AppConfig.endedSessionStorageKey).catch(() => null);

export const setEndedToken = (token: string) =>
  storage.setItem(AppConfig.endedSessionStorageKey, token).catch(() => {});

export const deleteToken = (tokenKey: TokenKey) => setToken(tokenKey, '');
