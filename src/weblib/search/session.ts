import { random } from '../../platform/random/index.web';

/** Ties together what a visitor searches for without a longer pause, across pages. */
const LONGEST_PAUSE_MS = 5 * 60_000;

const idKey = (type: string) => `${type}SearchSessionId`;
const lastActivityKey = (type: string) => `${type}SearchSessionLastMs`;

// Browsers may refuse the storage, and throw when it is only touched.
function read(key: string) {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

function write(key: string, value: string) {
  try {
    localStorage.setItem(key, value);
  } catch {
    // The next search begins a new session.
  }
}

/** Other kinds of search have no session. */
export const hasSessions = (type?: string) => type === 'retailer' || type === 'cause';

export const hasStoredSession = (type: string) => Boolean(read(idKey(type)));

/** Counts as activity, which keeps the session alive. */
export function getSessionId(type?: string) {
  if (!type || !hasSessions(type)) return undefined;
  const now = Date.now();
  const known = read(idKey(type));
  const pause = now - parseInt(read(lastActivityKey(type)) ?? '', 10);
  const id = known && !(pause > LONGEST_PAUSE_MS) ? known : random.uuidV4();
  write(idKey(type), id);
  write(lastActivityKey(type), String(now));
  return id;
}
