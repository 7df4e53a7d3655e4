/** The web site around the library: a page with cookies and storage, and services that answer. */
type Answer = { status?: number; headers?: Record<string, string>; body?: unknown };
export type Sent = { url: string; method?: string; headers: Record<string, string>; body?: any };

/**
 * A service answers with this to make fetch reject with a TypeError, as a browser does without a
 * network, instead of resolving with an error status.
 */
export const OFFLINE = 'offline';
export const CONFIG = {
  apiBase: 'https://api.example',
  apiKey: 'K',
  causesSearchByLocation: 'https://search.example',
};

/**
 * Only the middle part holds data: base64url of JSON. `exp` is unknown so that a test can also put
 * in something other than a number. The ë takes two bytes in UTF-8, so a reader that takes each
 * byte for a character garbles the name.
 */
export const tokenUntil = (exp: unknown) =>
  `head.${Buffer.from(JSON.stringify({ exp, name: 'Zoë?>' })).toString('base64url')}.sign`;

export function openPage({ cookie = '', href = 'https://site.example/' } = {}) {
  const stored = new Map<string, string>();
  const localStorage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
  };
  // The returned map is the live storage: a test can fill it beforehand or look into it
  // afterwards.
  Object.assign(globalThis, { document: { cookie }, location: { href } });
  // Configurable, so that a second openPage can define it again and closePage can delete it.
  Object.defineProperty(globalThis, 'localStorage', { value: localStorage, configurable: true });
  return stored;
}

export function closePage() {
  for (const name of ['document', 'location', 'localStorage']) {
    Reflect.deleteProperty(globalThis, name);
  }
}

type Service = (request: Sent) => Answer | typeof OFFLINE | Promise<Answer | typeof OFFLINE>;

/** Gives the list of what is sent from now on. */
export function answerWith(service: Service) {
  const sent: Sent[] = [];
  globalThis.fetch = (async (url: string, options: RequestInit) => {
    const { body, ...rest } = options;
    const request = { ...rest, url, body: body && JSON.parse(String(body)) } as Sent;
    // Noted before the service answers, so requests that end offline are in the list too.
    sent.push(request);
    const answer = await service(request);
    if (answer === OFFLINE) throw new TypeError('Failed to fetch');
    const { status = 200, headers, body: answered = {} } = answer;
    return new Response(JSON.stringify(answered), { status, headers });
  }) as typeof fetch;
  return sent;
}
