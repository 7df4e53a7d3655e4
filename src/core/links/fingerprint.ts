/**
 * The session fingerprint: the query field `fp`, by which the web site knows the member. It can be
 * traded for the member's tokens, so it goes to the service's own pages only, and into no log.
 */
import { requestHandler } from '../api/requestHandlerInstance';
import { AppConfig } from '../config/AppConfig';
import { appendQuery } from './query';

const IN_QUERY = /([?&]fp=)[^&#\s"'<>]+/gi;
/** Inside an address that is itself a value of the query, escaped once or more. */
const IN_WRAPPED_QUERY =
  /(%(?:25)*(?:3f|26)fp%(?:25)*3d)(?:(?!%(?:25)*(?:26|23|22|20))[^&#\s"'<>])+/gi;

/** The text with the value of every `fp` left empty. */
export const withoutFingerprint = (text: string) =>
  text.replace(IN_QUERY, '$1').replace(IN_WRAPPED_QUERY, '$1');

function isOwnWebsite(url: string) {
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
  return appendQuery(url, `fp=${await requestHandler.getFingerprint()}`);
}
