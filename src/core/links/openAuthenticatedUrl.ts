import { links } from '@/platform/links';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { getSessionId } from '../helpers/ids';
import { SessionOverError } from '../http/RequestHandler';
import { watchPage } from '../navigation/watchPage';
import { showPageOnItsWay, tellUnopenedPage } from '../ports';
import { appendFingerprint } from './fingerprint';
import { appendQuery } from '../helpers/urls';
import { appendOriginTag } from './visitLinks';

const REPEATED_TAP_MS = 400;

/**
 * Opens a page in the system browser, signed in as the member if it is one of the web site's. Who has left
 * the page of the tap is left alone. Gives whether the page has opened.
 */
export async function openUrl(url: string, hasLeft = watchPage()) {
  try {
    const marked = appendQuery(
      await appendFingerprint(appendOriginTag(url)),
      `sessionId=${getSessionId()}`,
    );
    if (hasLeft()) return false;
    await Analytics.openAuthenticatedUrl(marked);
    if (hasLeft()) return false;
    await links.openURL(marked);
    return true;
  } catch (error) {
    // `Login` opens instead, and says so.
    if (error instanceof SessionOverError) return false;
    reportFailure('openUrl threw an error', error);
    if (!hasLeft()) tellUnopenedPage();
    return false;
  }
}

/** Each with what tells whether the member still waits for it. */
const pagesOnTheirWay = new Map<string, () => boolean>();

/** The same page has another alert id with each press. */
const withoutAlertId = (url: string) => url.replace(/([?&]alertId=)[^&]*/, '$1');

async function openOnce(url: string, hasLeft: () => boolean) {
  const page = withoutAlertId(url);
  const hasLeftEarlier = pagesOnTheirWay.get(page);
  if (hasLeftEarlier && !hasLeftEarlier()) return false;
  pagesOnTheirWay.set(page, hasLeft);
  const opening = openUrl(url, hasLeft);
  showPageOnItsWay(opening, hasLeft);
  const hasOpened = await opening;
  if (pagesOnTheirWay.get(page) === hasLeft) pagesOnTheirWay.delete(page);
  return hasOpened;
}

let cancel = () => {};

/**
 * Opens the page shortly after the tap: of a burst of taps only the last one counts, and who taps again
 * because the services take their time gets no second page.
 */
export const debouncedAuthenticatedUrl = Object.assign(
  (url: string) => {
    cancel();
    const hasLeft = watchPage();
    return new Promise<boolean>((resolve) => {
      const timer = setTimeout(() => resolve(openOnce(url, hasLeft)), REPEATED_TAP_MS);
      cancel = () => {
        clearTimeout(timer);
        resolve(false);
      };
    });
  },
  { cancel: () => cancel() },
);

export const openAuthenticatedUrl = (url: string) => debouncedAuthenticatedUrl(url);
