import NetInfo from '@react-native-community/netinfo';

import type { Connectivity } from './types';

// The app asks only whether the device is connected. Left on, the package would also call an
// outside address again and again to see whether the internet answers.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const connectivity: Connectivity = {
  fetch: async () => {
    const { isConnected } = await NetInfo.fetch();
    return { isConnected: isConnected ?? undefined };
  },
};
