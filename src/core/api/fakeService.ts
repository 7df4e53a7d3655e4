/** For tests: every service that the shared HTTP client talks to. */
import { AxiosError, type AxiosResponse } from 'axios';

import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { httpClient } from './httpClient';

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
  httpClient.defaults.adapter = async (config) => {
    const request: SentRequest = {
      method: (config.method ?? 'get').toUpperCase(),
      url: httpClient.getUri(config),
      headers: config.headers.toJSON(),
      body: config.data === undefined ? undefined : JSON.parse(config.data),
      timeout: config.timeout,
    };
    sent.push(request);

    const given = answer(request);
    if (given === OFFLINE) throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    const { status, data } = (
      typeof given === 'object' && given !== null && 'status' in given
        ? given
        : { status: 200, data: given }
    ) as { status: number; data: unknown };
    const response: AxiosResponse = {
      status,
      data,
      statusText: '',
      headers: {},
      config,
      request: { responseURL: request.url },
    };
    if (status < 300) return response;
    throw new AxiosError(
      `Request failed with status code ${status}`,
      'ERR_BAD_REQUEST',
      config,
      response.request,
      response,
    );
  };
  return sent;
}
