import { links } from '@/platform/links';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { getSessionId } from '../helpers/ids';
import { SessionOverError } from '../http/RequestHandler';
import { tellUnopenedPage } from '../ports';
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

let pending: ReturnType<typeof setTimeout> | undefined;
const cancel = () => clearTimeout(pending);

/** Opens the page shortly after the tap: of a burst of taps only the last one counts. */
export const debouncedAuthenticatedUrl = Object.assign(
  (url: string) => {
    cancel();
    pending = setTimeout(() => openUrl(url), REPEATED_TAP_MS);
  },
  { cancel },
);

export const openAuthenticatedUrl = (url: string) => debouncedAuthenticatedUrl(url);
