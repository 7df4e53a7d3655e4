/*
 * Keeps the sign-ins of the members in the world, and gives other services the member behind a
 * request. A session has a short-lived access token for ordinary calls, a refresh token that
 * renews it, and a fingerprint by which another session can be opened for the same member.
 * Sessions are stored under the refresh token; lookups by the other two go through the whole list.
 */
import { randomBytes } from 'node:crypto';
import { details, ServiceError } from '../http.mjs';

const newToken = () => randomBytes(24).toString('hex');

/** Short, so that a day with the app sees access tokens refreshed. */
const ACCESS_MS = 10 * 60 * 1000;

const bearer = ({ headers }) => headers.authorization?.replace(/^Bearer /, '');

export function startSession(world, member) {
  const session = {
    member,
    refreshToken: newToken(),
    accessToken: newToken(),
    expires: world.now().getTime() + ACCESS_MS,
    fingerprint: newToken(),
  };
  // The key is the refresh token, which stays the same for the life of the session, so renewing
  // the access token needs no new entry.
  world.sessions.set(session.refreshToken, session);
  return session;
}

const tokensOf = ({ accessToken, refreshToken }) => ({ tokens: { accessToken, refreshToken } });

/** Adds the tokens of a new session to an answer that signs a member in. */
export function openSession(world, member, answer) {
  // Changes the answer in place, so its details must already be an object.
  Object.assign(answer.details, tokensOf(startSession(world, member)));
  return answer;
}

const sessions = ({ world }) => [...world.sessions.values()];

function sessionOf(call) {
  const token = bearer(call);
  const session = sessions(call).find(({ accessToken }) => accessToken === token);
  // A token still counts in the very millisecond of its expiry. An unknown and an expired one get
  // the same 401.
  if (!session || session.expires < call.world.now().getTime()) {
    throw new ServiceError(401, 'Sign in first');
  }
  return session;
}

/** The member on whose behalf a request is made. */
export const memberOf = (call) => sessionOf(call).member;

/**
 * A missing fingerprint finds nobody, and the result is then undefined, which callers have to
 * check.
 */
export const memberByFingerprint = (world, fp) =>
  sessions({ world }).find(({ fingerprint }) => fp && fingerprint === fp)?.member;

export const sessionRoutes = [
  [
    'POST auth/refresh',
    (call) => {
      // Here and at logout the header carries the refresh token, not the access token.
      const session = call.world.sessions.get(bearer(call));
      if (!session) throw new ServiceError(call.world.refusalStatus ?? 401, 'The session is over');
      // Overwriting the token ends the old one at once, even if it had time left.
      session.accessToken = newToken();
      session.expires = call.world.now().getTime() + ACCESS_MS;
      return details(tokensOf(session));
    },
  ],
  [
    'POST auth/logout',
    (call) => {
      call.world.sessions.delete(bearer(call));
      return details({});
    },
  ],
  [
    'GET auth/ruok',
    (call) => {
      sessionOf(call);
      return details({});
    },
  ],
  ['POST auth/fingerprint', (call) => details({ fingerprint: sessionOf(call).fingerprint })],
  [
    'POST auth/exchange',
    ({ world, body }) => {
      const member = memberByFingerprint(world, body?.fingerprint);
      if (!member) throw new ServiceError(401, 'Unknown fingerprint');
      return details(tokensOf(startSession(world, member)));
    },
  ],
];
