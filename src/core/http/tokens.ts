/** How the service names a session, its tokens and its endpoints. `sandbox/CONTRACT.md` tells more. */

export type SessionTokens = {
  accessToken: string;
  /** Absent when a refresh leaves the old one in force. */
  refreshToken?: string;
};

type SessionAnswer = { details?: { tokens?: Partial<SessionTokens>; fingerprint?: string } } | null;

/** Joined to the main API's address. */
export const SESSION_PATHS = {
  refresh: '/auth/refresh',
  logout: '/auth/logout',
  check: '/auth/ruok',
  fingerprint: '/auth/fingerprint',
  exchange: '/auth/exchange',
} as const;

export const authorisation = (token: string) => ({ Authorization: `Bearer ${token}` });

/** A device's model may hold letters that a header cannot. */
export const clientHeaders = (
  { client, version, subClient }: { client: string; version: string; subClient: string },
  sessionId: string,
  requestId: string,
) => ({
  'X-Client': client,
  'X-Client-Version': version,
  'X-Client-Model': encodeURIComponent(subClient),
  'X-Session-Id': sessionId,
  'X-Request-Id': requestId,
});

export function readTokens(body: unknown): SessionTokens {
  const { accessToken, refreshToken } = (body as SessionAnswer)?.details?.tokens ?? {};
  if (!accessToken) throw new Error('The answer has no tokens');
  return refreshToken ? { accessToken, refreshToken } : { accessToken };
}

export function readFingerprint(body: unknown): string {
  const fingerprint = (body as SessionAnswer)?.details?.fingerprint;
  if (!fingerprint) throw new Error('The answer has no fingerprint');
  return fingerprint;
}
