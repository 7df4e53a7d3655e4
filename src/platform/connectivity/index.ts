import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import type { Connectivity } from './types';

// The app asks only whether the device is connected. Left on, the package would also call an
// outside address again and again to see whether the internet answers.
NetInfo.configure({ reachabilityShouldRun: () => false });

const FIRST_LOOK_MS = 3000;
let hasLooked = false;

/** What a phone says that has not looked yet, as in the first moments of the app. */
const isUnknown = ({ type, isConnected }: NetInfoState) => type === 'unknown' && !isConnected;

async function waitForFirstLook() {
  let stop = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const found = new Promise<NetInfoState | null>((resolve) => {
    timer = setTimeout(() => resolve(null), FIRST_LOOK_MS);
    stop = NetInfo.addEventListener((state) => {
      if (!isUnknown(state)) resolve(state);
    });
  });
  const state = await found;
  clearTimeout(timer);
  stop();
  return state;
}

export const connectivity: Connectivity = {
  fetch: async () => {
    const state = await NetInfo.fetch();
    const known = !hasLooked && isUnknown(state) ? await waitForFirstLook() : state;
    hasLooked = true;
    return { isConnected: known?.isConnected ?? undefined };
  },
};
