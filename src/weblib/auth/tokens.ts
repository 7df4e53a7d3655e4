import { request } from '../clients/http';
import { logger } from '../logger';
import { getCookie } from './cookies';

type Tokens = { accessToken?: string; refreshToken?: string };
type RefreshAnswer = { details?: { tokens?: Tokens } };

const EXPIRY_MARGIN_MS = 30;

let endpoint: string | undefined;
let pendingRefresh: ReturnType<typeof refreshToken> | undefined;

/** Sets where tokens are renewed. */
export function configureAuth(settings: { endpoint?: string }) {
  endpoint = settings.endpoint;
}

export function clearState() {
  pendingRefresh = undefined;
}

/** In milliseconds; 0 for what is no token. */
function readExpiryFromToken(token = '') {
  try {
    const payload = token.split('.')[1].replace(/-/g, '+').replace(/_/g, '/');
    const { exp } = JSON.parse(atob(payload));
    return typeof exp === 'number' ? exp * 1000 : 0;
  } catch {
    return 0;
  }
}

const hasTokenExpired = (token?: string) =>
  Date.now() >= readExpiryFromToken(token) - EXPIRY_MARGIN_MS;

/** Never fails: whoever waits goes on with the tokens there are. */
async function refreshToken(givenToken?: string) {
  const token = givenToken || getCookie('refresh_token');
  if (!token) {
    logger.warn('Must have a valid refresh token cookie');
    return undefined;
  }
  try {
    // Without an address of its own the token would go to the host of the page.
    if (!endpoint) throw new Error('No address to refresh tokens at');
    const { data, headers } = await request<RefreshAnswer>({
      url: `${endpoint}/auth/refresh`,
      method: 'POST',
      headers: { Authorization: `Bearer ${token}` },
      withCredentials: true,
    });
    // Only a server gets to see them; a browser has stored them by now.
    const cookies = headers.getSetCookie?.();
    return { cookies: cookies?.length ? cookies : undefined, tokens: data?.details?.tokens };
  } catch {
    logger.warn("We couldn't refresh your token.");
    return undefined;
  }
}

/** All requests that find the token expired wait for one and the same refresh. */
export async function checkTokenAndMaybeRefresh() {
  if (!hasTokenExpired(getCookie('access_token'))) return;
  pendingRefresh ??= refreshToken();
  const awaited = pendingRefresh;
  await awaited;
  if (pendingRefresh === awaited) pendingRefresh = undefined;
}

/** The names of the cookies, or those of the answer to a refresh. */
type GivenTokens = Tokens & { access_token?: string; refresh_token?: string };

/** For a page that is made on the server, which hands the cookies on to the browser. */
export async function ssrCheckToken(given?: GivenTokens | null) {
  const tokens: Tokens = {
    accessToken: given?.access_token || given?.accessToken || undefined,
    refreshToken: given?.refresh_token || given?.refreshToken || undefined,
  };
  if (!hasTokenExpired(tokens.accessToken)) return { cookies: undefined, tokens };

  const renewed = await refreshToken(tokens.refreshToken);
  return { cookies: renewed?.cookies, tokens: renewed?.tokens ?? tokens };
}
