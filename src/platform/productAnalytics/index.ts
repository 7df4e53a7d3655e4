import { sayInert } from '../sayInert';
import type { ProductAnalytics } from './types';

type Sdk = typeof import('@adobe/react-native-aepcore').MobileCore;

let sdk: Promise<Sdk> | undefined;

function withSdk(task: (sdk: Sdk) => void) {
  if (!sdk) return sayInert('product analytics');
  sdk.then(task).catch((error) => console.warn('Product analytics failed.', error));
}

/**
 * This package only notes what is tracked. Its Edge Bridge, which the start finds by itself, sends it
 * off; like the two packages that the bridge needs, it is named in package.json alone.
 */
async function start(appId: string) {
  const { MobileCore } = await import('@adobe/react-native-aepcore');
  await MobileCore.initializeWithAppId(appId);
  return MobileCore;
}

export const productAnalytics: ProductAnalytics = {
  initialise: (appId) => {
    if (appId) sdk = start(appId);
    withSdk(() => {});
  },
  trackState: (name, contextData) => withSdk((core) => core.trackState(name, contextData)),
  trackAction: (name, contextData) => withSdk((core) => core.trackAction(name, contextData)),
};
