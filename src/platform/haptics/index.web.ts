import type { Haptics } from './types';

/** Only a phone's browser can vibrate, and it complains unless the member has touched the page. */
export const haptics: Haptics = {
  trigger: () => {
    if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(50);
  },
};
