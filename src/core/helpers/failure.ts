/**
 * What events, the saved event queue and the native log may tell of a failure. A failed request
 * carries its headers and body, and with them tokens, keys and passwords: those never get here.
 */
import { withoutIdentity } from './urls';

export type FailureDescription = {
  name?: string;
  message?: string;
  code?: string | number;
  status?: string | number;
  requestURL?: string;
};

type FailedRequest = FailureDescription & {
  response?: { status?: number; request?: { responseURL?: string } };
  config?: { url?: string };
};

// An error made outside the app's own realm is no `instanceof Error`.
const isError = (value: object) =>
  value instanceof Error || Object.prototype.toString.call(value) === '[object Error]';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Also whatever else holds a request as it was sent, such as an answer. */
export const isFailure = (value: unknown): value is FailedRequest =>
  isRecord(value) && (isError(value) || (isRecord(value.config) && 'headers' in value.config));

const plain = <T>(value: T) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

export function describeFailure(error: unknown): FailureDescription {
  if (typeof error !== 'object' || error === null) {
    return error == null ? {} : { message: withoutIdentity(String(error)) };
  }
  try {
    const { name, message, code, status, response, config } = error as FailedRequest;
    const requestURL = response?.request?.responseURL || config?.url;
    return {
      name: plain(name),
      message: message == null ? undefined : withoutIdentity(String(message)),
      code: plain(code),
      status: plain(response?.status ?? status),
      requestURL: requestURL && withoutIdentity(requestURL),
    };
  } catch {
    return {};
  }
}

/** JSON text in which every failure is only described. Throws where JSON has no words. */
export const encodeForLog = (value: unknown): string =>
  JSON.stringify(value, function (this: Record<string, unknown>, key, encoded: unknown) {
    // `encoded` may come from the failure's own `toJSON`, which tells everything.
    const original = this[key];
    if (isFailure(original)) return describeFailure(original);
    return typeof encoded === 'string' ? withoutIdentity(encoded) : encoded;
  });

/** A caught value as text for a report. Never throws. */
export function errorToText(error: unknown): string {
  try {
    return encodeForLog(error) ?? '{}';
  } catch {
    return JSON.stringify(describeFailure(error));
  }
}
