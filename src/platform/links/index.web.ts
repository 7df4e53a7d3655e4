import { isHostedLink } from './hostedLinks';
import type { Links } from './types';

type OnUrl = Links['onUrl'];

const OWN_SCHEME = 'qby:';
const listeners = new Set<Parameters<OnUrl>[0]>();

/** "http://localhost:8081/?link=qby%3A%2F%2Foffers" opens the app as that link does on a phone. */
function takeLaunchLink() {
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (link === null) return null;
  // A reload is a plain start, as it is on a phone.
  address.searchParams.delete('link');
  window.history.replaceState(window.history.state, '', address);
  return link;
}

const launchLink = takeLaunchLink();

const notInBrowser = (what: string) => async () => {
  throw new Error(`A browser has no ${what}.`);
};

/** Hosted links included. */
export const onAnyUrl: OnUrl = (listener) => {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
};

function openTab(address: string) {
  const tab = window.open(address, '_blank');
  if (!tab) throw new Error('The browser opened no tab.');
  // The page must not reach back into the app.
  tab.opener = null;
}

export const links: Links = {
  getInitialURL: async () => launchLink,
  onUrl: (listener) => onAnyUrl((event) => isHostedLink(event.url) || listener(event)),
  openURL: async (url) => {
    const { protocol, href } = new URL(url);
    if (protocol === OWN_SCHEME) {
      listeners.forEach((listener) => listener({ url }));
      return;
    }
    // It would run in the app's own page, with all that the app may read.
    if (protocol === 'javascript:') throw new Error('A script is no page to open.');
    openTab(href);
  },
  openSettings: notInBrowser('settings page for the app'),
  // The one intent that the app sends.
  sendIntent: async () => openTab('/phone-settings.html'),
};
