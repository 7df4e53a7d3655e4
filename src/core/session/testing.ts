/** For tests: services that know one member, "a@b.co" with the password "secret12". */
import { fakeService, OFFLINE, type SentRequest } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import { configureFlagr } from '../flags/flagClient';
import { explainEndedSession } from '../ports';
import { loginError } from '../store/slices/appState';
import { storage } from '@/platform/storage';

const { baseEndpointV3: API, diceUrl, analyticEventUrl } = AppConfig;

explainEndedSession.provide(() => loginError('The session has ended'));

export const INSTALL_ID = 'f'.repeat(32);

export const refusal = (code: number, message: string, status?: string) => ({
  status: code,
  data: { error: { code, message, status } },
});

const MEMBER = {
  user: { id: 42, emailAddress: 'a@b.co', firstName: 'Ada', lastName: 'Bell' },
  cause: { id: 7, hash: 'c'.repeat(40), name: 'The Otter Trust', isRegisteredCharity: true },
  tokens: { accessToken: 'ACCESS', refreshToken: 'REFRESH' },
};

type Facts = {
  udo?: object;
  toggles?: Record<string, boolean>;
  /** The variant of "enable-cause-partnerships"; `OFFLINE` when the flag service is down. */
  partnerships?: string | typeof OFFLINE;
  /** Answers, or what gives them, by the end of their address, in place of the usual ones. */
  answers?: Record<string, unknown>;
};

/** Gives the requests, which grow, and what they say about the member. */
export function fakeMemberService({
  udo = {},
  toggles = {},
  partnerships,
  answers = {},
}: Facts = {}) {
  configureFlagr({ endpoint: diceUrl, cacheTTL: 0 });
  const usual: Record<string, unknown> = {
    login: { details: MEMBER },
    'login-biometric': { details: MEMBER },
    'login-apple-id': { details: MEMBER },
    user: { details: MEMBER },
    'user/me/udo': { details: { UDO: udo } },
    'user/me/favourites/retailers': { details: { retailers: [] } },
    'feature-toggles': { details: { flags: toggles } },
    'user/me/biometrics': { details: { success: true } },
    terms: { details: { terms: {} } },
    'whitelabels/slug:quillbury': { details: { partnerSlugs: ['otters'] } },
  };
  const sent = fakeService((request) => {
    const { url, body, method } = request;
    if (url === `${diceUrl}/evaluation`) {
      const { flagKey } = body as { flagKey: string };
      const variantKey = flagKey === 'enable-cause-partnerships' ? partnerships : undefined;
      if (variantKey === OFFLINE) return OFFLINE;
      return { flagKey, flagID: 1, segmentID: 1, ...(variantKey && { variantKey, variantID: 1 }) };
    }
    const path = url.replace(API, '').split('?')[0];
    if (method === 'POST' && path === 'login' && !('login' in answers)) {
      const { email, password } = body as Record<string, string>;
      if (email !== 'a@b.co' || password !== 'secret12') return refusal(401, 'Wrong details');
    }
    const found = answers[path] ?? usual[path] ?? {};
    return typeof found === 'function' ? found(request) : found;
  });

  return {
    sent,
    /** Method and path of what was asked of the service, events and flags aside. */
    calls: () =>
      sent
        .filter(({ url }) => url.startsWith(API) && !url.startsWith(analyticEventUrl))
        .map(({ method, url }) => `${method} ${url.slice(API.length)}`),
    requestTo: (path: string): SentRequest | undefined =>
      sent.find(({ url }) => url === API + path),
    /** The events of a category, as "event {data}", with the data that is asked for. */
    events: (category: string, ...fields: string[]) =>
      sent
        .filter(({ url }) => url === analyticEventUrl)
        .map(({ body }) => body as { category: string; event: string; eventData: object })
        .filter((record) => record.category === category)
        .map(({ event, eventData }) => [
          event,
          ...fields.map((field) => (eventData as Record<string, unknown>)[field]),
        ]),
  };
}

export const storeInstall = (accessToken: string | null = '') =>
  storage.setItem(
    AppConfig.installStorageKey,
    JSON.stringify({
      installId: INSTALL_ID,
      tokens: { accessToken, refreshToken: accessToken },
      version: '1',
    }),
  );

/** Events are posted without anybody waiting for them. */
export const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
