import { links } from '@/platform/links';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { getSessionId } from '../helpers/ids';
import { SessionOverError } from '../http/RequestHandler';
import { showPageOnItsWay, tellUnopenedPage } from '../ports';
import { appendFingerprint } from './fingerprint';
import { appendQuery } from '../helpers/urls';
import { appendOriginTag } from './visitLinks';

const REPEATED_TAP_MS = 400;

/** Opens a page in the system browser, signed in as the member if it is one of the web site's. */
export async function openUrl(url: string) {
  try {
    const marked = appendQuery(
      await appendFingerprint(appendOriginTag(url)),
      `sessionId=${getSessionId()}`,
    );
    await Analytics.openAuthenticatedUrl(marked);
    await links.openURL(marked);
  } catch (error) {
    // `Login` opens instead, and says so.
    if (error instanceof SessionOverError) return;
    reportFailure('openUrl threw an error', error);
    tellUnopenedPage();
  }
}

const pagesOnTheirWay = new Set<string>();

/** The same page has another alert id with each press. */
const withoutAlertId = (url: string) => url.replace(/([?&]alertId=)[^&]*/, '$1');

async function openOnce(url: string) {
  const page = withoutAlertId(url);
  if (pagesOnTheirWay.has(page)) return;
  pagesOnTheirWay.add(page);
  const opening = openUrl(url);
  showPageOnItsWay(opening);
  await opening;
  pagesOnTheirWay.delete(page);
}

let pending: ReturnType<typeof setTimeout> | undefined;
const cancel = () => clearTimeout(pending);

/**
 * Opens the page shortly after the tap: of a burst of taps only the last one counts, and who taps again
 * because the services take their time gets no second page.
 */
export const debouncedAuthenticatedUrl = Object.assign(
  (url: string) => {
    cancel();
    pending = setTimeout(() => openOnce(url), REPEATED_TAP_MS);
  },
  { cancel },
);

export const openAuthenticatedUrl = (url: string) => debouncedAuthenticatedUrl(url);
