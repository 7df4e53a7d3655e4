/**
 * Sends GET and POST requests to one endpoint with a fixed set of headers. The constructor brings
 * the endpoint into shape once; each request then builds its address and headers from it and
 * returns the bare fetch promise. Callers check the status themselves and handle network errors.
 */
export type ClientSettings = { endpoint: string; apiKey?: string };

type Values = Record<string, string | number | boolean>;
type RequestHeaders = Record<string, string>;

type GetOptions = {
  path: string;
  headers?: RequestHeaders;
  /** Lets the request outlive the page. */
  keepAlive?: boolean;
  signal?: AbortSignal;
  searchParams?: Values;
};

type PostOptions = {
  path: string;
  body?: object;
  headers?: RequestHeaders;
  keepAlive?: boolean;
  queryParams?: Values;
};

/** Gives answers unread, refusals too. */
export class Baseclient {
  endpoint: string;
  apiKey?: string;
  basicHeaders: RequestHeaders;
  /**
   * Aborting ends only those GET requests that were given this signal, and it cannot be undone for
   * this client.
   */
  abortController = new AbortController();

  constructor({ endpoint, apiKey }: ClientSettings) {
    if (!endpoint) throw new Error('Must have an endpoint');
    this.endpoint = this.stripTrailingSlash(this.enforceHTTPS(endpoint));
    this.apiKey = apiKey;
    this.basicHeaders = {
      'Content-Type': 'application/json',
      ...(apiKey && { 'x-authorization': apiKey }),
    };
  }

  /** For requests that shall end together. */
  getAbortSignal() {
    return this.abortController.signal;
  }

  enforceHTTPS(text: string) {
    return /^https?:\/\//i.test(text) ? text : `https://${text}`;
  }

  stripTrailingSlash(text: string) {
    return text.replace(/\/$/, '');
  }

  /** Of the endpoint only the host counts, and of the path no query. */
  buildUri(path: string, params: Values = {}) {
    const url = new URL(path, this.endpoint);
    const pairs = Object.entries(params).map(([name, value]) => [name, String(value)]);
    // Setting the search replaces any query in the path, even when there are no params.
    url.search = new URLSearchParams(pairs).toString();
    return url.href;
  }

  /** The client's own headers win, however the caller spells them. */
  buildHeaders(headers: RequestHeaders): RequestHeaders {
    // Header names ignore case, and fetch would join two spellings of one name into a single
    // value.
    const own = Object.keys(this.basicHeaders).map((name) => name.toLowerCase());
    const others = Object.entries(headers).filter(([name]) => !own.includes(name.toLowerCase()));
    return { ...Object.fromEntries(others), ...this.basicHeaders };
  }

  async get({ path, headers = {}, keepAlive = true, signal, searchParams }: GetOptions) {
    return fetch(this.buildUri(path, searchParams), {
      method: 'GET',
      headers: this.buildHeaders(headers),
      keepalive: keepAlive,
      signal,
      mode: 'cors',
    });
  }

  /**
   * The Fetch standard limits keepalive bodies to 64 KiB in flight, so a larger body needs
   * keepAlive set to false.
   */
  async post({ path, body = {}, headers = {}, keepAlive = true, queryParams }: PostOptions) {
    return fetch(this.buildUri(path, queryParams), {
      method: 'POST',
      headers: this.buildHeaders(headers),
      body: JSON.stringify(body),
      keepalive: keepAlive,
      mode: 'cors',
    });
  }
}
