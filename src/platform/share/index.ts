import { Share as SystemShare } from 'react-native';

import type { Share } from './types';

export type * from './types';

export const share: Share = {
  share: async ({ message, title, fileUrl }) => {
    const { action, activityType } = await SystemShare.share({ message, title, url: fileUrl });
    return { action: action as 'sharedAction' | 'dismissedAction', activityType };
  },
};
