import { links, onAnyUrl } from '../links';
import { isHostedLink, setHostedOrigin } from '../links/hostedLinks';
import type { DynamicLinks } from './types';

/** Hosted links are web links that the system hands to the app, so they come as any link does. */
export const dynamicLinks: DynamicLinks = {
  initialise: setHostedOrigin,
  getInitialLink: async () => {
    const url = await links.getInitialURL();
    return url !== null && isHostedLink(url) ? { url } : null;
  },
  onLink: (listener) => onAnyUrl((event) => isHostedLink(event.url) && listener(event)).remove,
};
