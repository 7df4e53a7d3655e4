/** Base64 of texts whose characters are bytes, and what tokens carry in it. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { type Tokens, updateInstallInfo } from '@/core/http/installStore';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

export const Base64 = {
  btoa(text = '') {
    let encoded = '';
    for (let start = 0; start < text.length; start += 3) {
      const bytes = [0, 1, 2].map((offset) => text.charCodeAt(start + offset));
      if (bytes.some((byte) => byte > 255)) {
        throw new Error(
          "'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.",
        );
      }
      // A missing byte is NaN, which counts as 0 here and as "=" below.
      const bits = (bytes[0] << 16) | (bytes[1] << 8) | bytes[2];
      encoded += ALPHABET[bits >> 18] + ALPHABET[(bits >> 12) & 63];
      encoded += Number.isNaN(bytes[1]) ? '=' : ALPHABET[(bits >> 6) & 63];
      encoded += Number.isNaN(bytes[2]) ? '=' : ALPHABET[bits & 63];
    }
    return encoded;
  },

  /** Skips what is not of the alphabet. */
  atob(text = '') {
    const encoded = text.replace(/=+$/, '');
    if (encoded.length % 4 === 1) {
      throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
    }
    let decoded = '';
    let bits = 0;
    let bitCount = 0;
    for (const character of encoded) {
      const value = ALPHABET.indexOf(character);
      if (value < 0) continue;
      bits = ((bits << 6) | value) & 0xffff;
      bitCount += 6;
      if (bitCount >= 8) {
        bitCount -= 8;
        decoded += String.fromCharCode((bits >> bitCount) & 255);
      }
    }
    return decoded;
  },
};

const percentEncode = (byte: string) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`;

/** Tokens are written in UTF-8, and names in them need more than Latin letters. */
const readUtf8 = (bytes: string) => decodeURIComponent(bytes.replace(/[^]/g, percentEncode));

type TokenPayload = {
  sub?: string;
  exp?: number;
  email?: string;
  given_name?: string;
  family_name?: string;
};

/** Empty for a text that is no token. */
export function decodeJWTPayload(token?: string | null): TokenPayload {
  try {
    const payload = token!.split('.')[1].replace(/-/g, '+').replace(/_/g, '/');
    return Object(JSON.parse(readUtf8(Base64.atob(payload))));
  } catch {
    return {};
  }
}

/** In milliseconds; 0 when the token does not say. */
export const readExpiryFromToken = (token?: string | null) =>
  (Number(decodeJWTPayload(token).exp) || 0) * 1000;

const EXPIRY_MARGIN_MS = 30;

export const hasTokenExpired = (expiry = 0) => Date.now() >= expiry - EXPIRY_MARGIN_MS;

/** Keeps the tokens in the install record. */
export async function updateAccessTokens(tokens: Tokens) {
  try {
    await updateInstallInfo((record) => ({ ...record, tokens }));
    return tokens;
  } catch (error) {
    reportFailure('Failed to update tokens on device', error);
    throw error;
  }
}
