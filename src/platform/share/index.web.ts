import type { Share } from './types';

export type * from './types';

async function toFiles(fileUrl?: string) {
  if (!fileUrl) return undefined;
  const blob = await (await fetch(fileUrl)).blob();
  return [new File([blob], 'picture.png', { type: blob.type })];
}

export const share: Share = {
  share: async ({ message, title, fileUrl }) => {
    if (!navigator.share) throw new Error('This browser has no share sheet.');
    try {
      await navigator.share({ title, text: message, files: await toFiles(fileUrl) });
      return { action: 'sharedAction' };
    } catch (error) {
      // A closed sheet counts as a failure in browsers alone.
      if ((error as Error).name === 'AbortError') return { action: 'dismissedAction' };
      throw error;
    }
  },
};
