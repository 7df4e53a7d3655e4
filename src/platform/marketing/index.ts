import { sayInert } from '../sayInert';
import type { Marketing } from './types';

type Sdk = typeof import('@iterable/react-native-sdk').Iterable;

let sdk: Promise<Sdk> | undefined;
/** Undefined until the app has said who is signed in, or that nobody is. */
let currentEmail: string | null | undefined;

function withSdk(task: (sdk: Sdk) => void) {
  if (!sdk) return sayInert('the marketing platform');
  sdk.then(task).catch((error) => console.warn('The marketing platform failed.', error));
}

async function start(apiKey: string) {
  const { Iterable, IterableConfig } = await import('@iterable/react-native-sdk');
  const config = new IterableConfig();
  config.autoPushRegistration = true;
  // Links of any other kind than https are dropped unless they are named.
  config.allowedProtocols = ['qby'];
  await Iterable.initialize(apiKey, config);
  return Iterable;
}

type Subscriptions = { on?: number[]; off?: number[] };

/** The two last numbers say that no campaign led to the change. */
const updateSubscriptions = ({ on, off }: Subscriptions) =>
  withSdk((iterable) => iterable.updateSubscriptions(null, null, off ?? null, on ?? null, -1, -1));

export const marketing: Marketing = {
  initialise: async (apiKey) => {
    if (!apiKey) return sayInert('the marketing platform');
    sdk = start(apiKey);
    // By itself it goes on with the member of the last run, who may have signed out since.
    if (currentEmail !== undefined) marketing.setEmail(currentEmail);
    await sdk;
  },
  setEmail: (email) => {
    currentEmail = email;
    withSdk((iterable) => iterable.setEmail(email));
  },
  getEmail: async () => (sdk ? (await sdk).getEmail() : (currentEmail ?? null)),
  updateUser: (fields) => withSdk((iterable) => iterable.updateUser(fields, false)),
  subscribe: (messageTypeId) => updateSubscriptions({ on: [messageTypeId] }),
  unsubscribe: (messageTypeId) => updateSubscriptions({ off: [messageTypeId] }),
};
