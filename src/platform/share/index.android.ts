import type { Share } from './types';

export type * from './types';

/** The toolkit's own sheet drops the picture on Android. */
export const share: Share = {
  share: async ({ message, title, fileUrl }) => {
    const { default: sheet } = await import('react-native-share');
    const picture = fileUrl ? { url: fileUrl, type: 'image/png' } : {};
    const result = await sheet.open({ message, title, ...picture, failOnCancel: false });
    return { action: result.dismissedAction ? 'dismissedAction' : 'sharedAction' };
  },
};
