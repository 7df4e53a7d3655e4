/*
 * Connects the app to the phone's links and settings, holding hosted links back from the listeners
 * of `onUrl`.
 */
import * as Linking from 'expo-linking';

import { isHostedLink } from './hostedLinks';
import type { Links } from './types';

/** Hosted links included. */
export const onAnyUrl: Links['onUrl'] = (listener) =>
  Linking.addEventListener('url', ({ url }) => listener({ url }));

export const links: Links = {
  getInitialURL: Linking.getInitialURL,
  // For a hosted link the left side is true, so the listener is not called.
  onUrl: (listener) => onAnyUrl((event) => isHostedLink(event.url) || listener(event)),
  openURL: async (url) => {
    await Linking.openURL(url);
  },
  openSettings: Linking.openSettings,
  sendIntent: (action) => Linking.sendIntent(action),
};
