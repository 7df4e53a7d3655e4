import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { openContentLink } from '@/core/links/destination';
import { watchPage } from '@/core/navigation/watchPage';

/** The digits after "www.x.org:8080" are a port, not the rest of an address. */
const SCHEME = /^[a-z][a-z\d+.-]*:(?!\d+(?:[/?#]|$))/i;

/** The address that a cause's administrator typed, most often without "https://". */
export function webAddress(typed: string) {
  const text = typed.trim();
  return SCHEME.test(text) ? text : `https://${text}`;
}

/** Opens a cause's own web site in the system browser. */
export async function openCauseWebsite(url: string) {
  const hasLeft = watchPage();
  await Analytics.system('openLink', Level.Info, { url });
  if (hasLeft()) return;
  try {
    await openContentLink(webAddress(url));
  } catch (error) {
    reportFailure('Failed to open the website of a cause', error, { url });
  }
}
