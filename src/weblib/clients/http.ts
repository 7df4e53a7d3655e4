/** A request as `fetch` takes it, with its address. */
export type HttpRequest = Omit<RequestInit, 'headers'> & {
  url: string;
  headers?: Record<string, string>;
  /** Sends and stores the cookies of another origin too. */
  withCredentials?: boolean;
  /** In milliseconds. */
  timeout?: number;
};

export type HttpResponse<Data> = {
  status: number;
  headers: Headers;
  /** The parsed JSON, or the text when it is none. */
  data: Data;
};

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const endingAfter = (timeout: number, signal?: AbortSignal | null) =>
  AbortSignal.any([AbortSignal.timeout(timeout), ...(signal ? [signal] : [])]);

/** Unlike `fetch`, fails when the service refuses; the failure then has the `response`. */
export async function request<Data>(config: HttpRequest): Promise<HttpResponse<Data>> {
  const { url, withCredentials, timeout, signal, ...options } = config;
  const answer = await fetch(url, {
    ...options,
    ...(withCredentials && { credentials: 'include' }),
    signal: timeout ? endingAfter(timeout, signal) : signal,
  });
  const { ok, status, headers } = answer;
  const response = { status, headers, data: parse(await answer.text()) };
  if (ok) return response;
  throw Object.assign(new Error(`Request failed with status code ${status}`), { response });
}

/** The token goes with a request as its `signal`. */
export function cancelSource() {
  const controller = new AbortController();
  return { token: controller.signal, cancel: () => controller.abort() };
}
