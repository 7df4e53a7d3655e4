/** Left alone, Android waits for an answer for ever, and the member with it. */
const LONGEST_WAIT_MS = 60_000;

export type HttpRequest = {
  url: string;
  method?: string;
  /** Go into the query; those without a value are left out. */
  params?: object;
  headers?: Record<string, string | undefined>;
  /** Is sent as JSON. */
  data?: unknown;
  timeout?: number;
  /** Cancels the request. */
  signal?: AbortSignal;
  /** For services that know nothing of editions. */
  isWithoutEdition?: boolean;
};

export type HttpResponse<Data = unknown> = {
  status: number;
  /** The parsed JSON, or the text when it is none. */
  data: Data;
  headers: Record<string, string>;
  config: HttpRequest;
  request: { responseURL: string };
};

/** A request that was refused, and then has a `response`, or that got no answer. */
export class HttpError extends Error {
  name = 'HttpError';

  constructor(
    message: string,
    public code: string,
    public config: HttpRequest,
    public response?: HttpResponse,
  ) {
    super(message);
  }
}

/** Asking again may help. It doesn't where the answer was that there is no such thing. */
export const isFailedRequest = (error: unknown) =>
  error instanceof HttpError && error.response?.status !== 404;

let edition: string | undefined;

/** From now on every request names the edition, whatever the host. */
export function callRequestInterceptor(namespace: string) {
  edition = namespace;
}

let isApart = false;

/** From now on no request leaves the device: each is answered at once, with nothing in it. */
export function stayApart() {
  isApart = true;
}

function withQuery(url: string, params: object = {}) {
  const query = Object.entries(params)
    .filter(([, value]) => value != null)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const readHeaders = (lines: string) =>
  Object.fromEntries(
    [...lines.matchAll(/^(.+?): *(.*)$/gm)].map(([, name, value]) => [name.toLowerCase(), value]),
  );

/** Not with `fetch`: that does not end by itself when no answer comes. */
const request = <Data>(config: HttpRequest) =>
  new Promise<HttpResponse<Data>>((resolve, reject) => {
    const { method = 'get', url, params, data, timeout = LONGEST_WAIT_MS, signal } = config;
    const fail = (message: string, code: string, response?: HttpResponse) =>
      reject(new HttpError(message, code, config, response));

    if (isApart) {
      const nothing = { status: 200, data: {} as Data, headers: {}, config };
      return resolve({ ...nothing, request: { responseURL: url } });
    }

    const xhr = new XMLHttpRequest();
    xhr.open(method.toUpperCase(), withQuery(url, params));
    xhr.withCredentials = false;
    xhr.timeout = timeout;
    const headers = {
      Accept: 'application/json',
      'Content-Type': data === undefined ? undefined : 'application/json',
      ...config.headers,
      namespace: config.isWithoutEdition ? undefined : edition,
    };
    for (const [name, value] of Object.entries(headers)) {
      if (value !== undefined) xhr.setRequestHeader(name, value);
    }

    xhr.onload = () => {
      const { status, responseURL } = xhr;
      const response = {
        status,
        data: parse(xhr.responseText) as Data,
        headers: readHeaders(xhr.getAllResponseHeaders() ?? ''),
        config,
        request: { responseURL },
      };
      if (status >= 200 && status < 300) resolve(response);
      else {
        const code = status >= 500 ? 'ERR_BAD_RESPONSE' : 'ERR_BAD_REQUEST';
        fail(`Request failed with status code ${status}`, code, response);
      }
    };
    xhr.onerror = () => fail('Network Error', 'ERR_NETWORK');
    xhr.onabort = () => fail('Api request is cancelled', 'ECONNABORTED');
    xhr.ontimeout = () => fail(`timeout of ${timeout}ms exceeded`, 'ECONNABORTED');
    xhr.send(data === undefined ? undefined : JSON.stringify(data));

    signal?.addEventListener('abort', () => xhr.abort());
    if (signal?.aborted) xhr.abort();
  });

type Options = Omit<HttpRequest, 'url' | 'method' | 'data'>;

/** The one client that every request of the app goes through. No cookies. */
export const httpClient = {
  request,
  get: <Data = unknown>(url: string, options?: Options) => request<Data>({ ...options, url }),
  post: <Data = unknown>(url: string, data?: unknown, options?: Options) =>
    request<Data>({ ...options, method: 'post', url, data }),
};
