import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Event, Level } from '@/core/analytics/tables';
import { links } from '@/platform/links';

/** The digits after "www.x.org:8080" are a port, not the rest of an address. */
const SCHEME = /^[a-z][a-z\d+.-]*:(?!\d+(?:[/?#]|$))/i;

/**
 * The address that a cause's administrator typed, if it leads to a web page. A link into the app
 * could sign the member in as somebody else.
 */
export function webAddress(typed: string) {
  const text = typed.trim();
  if (/^https?:/i.test(text)) return text;
  return SCHEME.test(text) ? undefined : `https://${text}`;
}

/** Opens a cause's own web site in the system browser. */
export async function openCauseWebsite(url: string) {
  await Analytics.system(Event.OpenLink, Level.Info, { url });
  const address = webAddress(url);
  if (!address) {
    Analytics.monitoring(Level.Warn, { message: 'The website of a cause is no web address', url });
    return;
  }
  try {
    await links.openURL(address);
  } catch (error) {
    reportFailure('Failed to open the website of a cause', error);
  }
}
