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

/** The record as it is once those who are changing it are done. */
export const readInstallText = () => inTurn(() => storage.getItem(KEY));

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

/**
 * Empties both tokens, and gives the refresh token that was there. In one step: whoever signs in at the
 * same time keeps theirs.
 */
export async function takeTokens() {
  let refreshToken: string | null | undefined;
  await updateInstallInfo((record) => {
    if (!record) throw new Error('Install data is not set');
    refreshToken = record.tokens?.refreshToken;
    return { ...record, tokens: { accessToken: '', refreshToken: '' } };
  });
  return refreshToken ?? '';
}

export const setToken = (tokenKey: TokenKey, value: string) => setTokens({ [tokenKey]: value });

/** A list, or the one token that earlier versions kept. */
function parseEndedTokens(text: string | null): string[] {
  if (!text) return [];
  return text.startsWith('[') ? JSON.parse(text) : [text];
}

const endedInTurn = oneByOne();

/**
 * The refresh tokens of ended sessions, apart from the install record, which the next member's tokens
 * take over. Neither ever throws.
 */
export const getEndedTokens = () =>
  endedInTurn(async () =>
    parseEndedTokens(await storage.getItem(AppConfig.endedSessionStorageKey)),
  ).catch((): string[] => []);

export const changeEndedTokens = (change: (tokens: string[]) => string[]) =>
  endedInTurn(async () => {
    const tokens = parseEndedTokens(await storage.getItem(AppConfig.endedSessionStorageKey));
    await storage.setItem(AppConfig.endedSessionStorageKey, JSON.stringify(change(tokens)));
  }).catch(() => {});

export const deleteToken = (tokenKey: TokenKey) => setToken(tokenKey, '');
