/**
 * The session fingerprint: the query field `fp`, by which the web site knows the member. It can be
 * traded for the member's tokens, so it goes to the service's own pages only, and into no log.
 */
import { AppConfig } from '../config/AppConfig';
import { appendQuery } from '../helpers/urls';
import { SessionOverError } from '../http/RequestHandler';
import { requestHandler } from '../http/requestHandlerInstance';
import { store } from '../store';

/** Not every system finds the same host in an address with "\" or "@": such a page is never ours. */
const PLAIN_HOST = /^https?:\/\/[a-z\d.-]+(:\d+)?([/?#]|$)/i;

export function isOwnWebsite(url: string) {
  if (!PLAIN_HOST.test(url)) return false;
  try {
    const { protocol, host } = new URL(url);
    const website = new URL(AppConfig.mainWebsiteUrl);
    const site = website.host.replace(/^www\./, '');
    return protocol === website.protocol && (host === site || host.endsWith(`.${site}`));
  } catch {
    return false;
  }
}

/** Signs the member in on a page of the web site; any other address stays as it is. */
export async function appendFingerprint(url: string) {
  if (!isOwnWebsite(url)) return url;
  const { isAuthenticated } = store.getState().appState.initialNavigationState;
  const isOver = requestHandler.watchSession();
  const fingerprint = await requestHandler.getFingerprint();
  // Only visitors have none: a member's shopping would raise nothing. It raises nothing for the next
  // member either.
  if (isOver() || (isAuthenticated && !fingerprint)) {
    throw new SessionOverError('The session is over');
  }
  return appendQuery(url, `fp=${fingerprint}`);
}
