/** For tests: every service that the shared HTTP client talks to. */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { forgetAnswers } from './sharing';

export type SentRequest = {
  method: string;
  url: string;
  headers: Record<string, unknown>;
  body: unknown;
  timeout?: number;
};

export const OFFLINE = Symbol('no answer');

/** Requests of a member need one who is signed in. */
export const signInMember = (tokens = { accessToken: 'ACCESS', refreshToken: 'REFRESH' }) =>
  storage.setItem(
    AppConfig.installStorageKey,
    JSON.stringify({ installId: 'f'.repeat(32), tokens, version: '1' }),
  );

/**
 * Answers each request with the body that `answer` gives for it: with {`status`, `data`} for another
 * status than 200, or with `OFFLINE` for none. Gives the list of requests, which grows.
 */
export function fakeService(answer: (request: SentRequest) => unknown): SentRequest[] {
  const sent: SentRequest[] = [];
  forgetAnswers();

  class FakeRequest implements Partial<XMLHttpRequest> {
    private method = '';
    private headers: Record<string, string> = {};
    private isAborted = false;
    timeout = 0;
    status = 0;
    responseURL = '';
    responseText = '';
    onload = () => {};
    onerror = () => {};
    onabort = () => {};

    open(method: string, url: string) {
      this.method = method;
      this.responseURL = url;
    }

    setRequestHeader(name: string, value: string) {
      this.headers[name] = value;
    }

    getAllResponseHeaders = () => '';

    abort() {
      this.isAborted = true;
      this.onabort();
    }

    send(body?: string) {
      const request = {
        method: this.method,
        url: this.responseURL,
        headers: this.headers,
        body: body && JSON.parse(body),
        timeout: this.timeout,
      };
      sent.push(request);
      // Never before `send` has come back, as from a real service.
      Promise.resolve(answer(request)).then((given) => {
        if (this.isAborted) return;
        if (given === OFFLINE) {
          this.onerror();
          return;
        }
        const { status, data } = (
          typeof given === 'object' && given !== null && 'status' in given
            ? given
            : { status: 200, data: given }
        ) as { status: number; data: unknown };
        this.status = status;
        this.responseText = typeof data === 'string' ? data : JSON.stringify(data);
        this.onload();
      });
    }
  }

  globalThis.XMLHttpRequest = FakeRequest as unknown as typeof XMLHttpRequest;
  return sent;
}
