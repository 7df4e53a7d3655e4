import { Share as SystemShare } from 'react-native';

import type { Share } from './types';

export type * from './types';

/** Android doesn't tell whether the member closed the sheet, so that every share counts. */
export const share: Share = {
  share: async ({ message, title, fileUrl }) => {
    if (fileUrl) {
      // The toolkit's own sheet drops the picture.
      const { default: sheet } = await import('react-native-share');
      const picture = { url: fileUrl, type: 'image/png' };
      await sheet.open({ message, title, ...picture, failOnCancel: false });
    } else {
      await SystemShare.share({ message, title });
    }
    return { action: 'sharedAction' };
  },
};
