import { request as send, type HttpRequest } from '../clients/http';
import { getCookie } from './cookies';
import { checkTokenAndMaybeRefresh } from './tokens';

/** With `tokens`, a request brings its own, and none are renewed for it. */
type Options = Partial<HttpRequest> & { tokens?: unknown };
type Request = string | (Options & { url: string });

const SESSION_COOKIES = ['PHPSESSID', 'checkSupporter'];

/** The request with the visitor's session in its headers. Options count only beside an address. */
export function populateWithCredentials(request?: Request, options?: Options) {
  const given = typeof request === 'string' ? { ...options, url: request } : request;
  const { tokens, url = '', ...rest }: Options = given ?? {};
  const headers = { ...rest.headers };
  for (const name of SESSION_COOKIES) {
    const value = headers[name] || getCookie(name);
    if (value) headers[name] = value;
  }
  return { ...rest, url, headers };
}

async function prepare(request: Request, options?: Options) {
  const hasTokens = options?.tokens || (typeof request === 'object' && request.tokens);
  if (!hasTokens) await checkTokenAndMaybeRefresh();
  return populateWithCredentials(request, options);
}

export async function withAuthFetch(request: Request, options?: Options) {
  const { url, ...rest } = await prepare(request, options);
  return fetch(url, rest);
}

export async function withAuthHttpClient<Data = unknown>(request: Request, options?: Options) {
  return send<Data>(await prepare(request, options));
}
