import { standIns, strictly } from './standIns';
import type { OwnNativeModules, QuillburyBridge } from './types';

export type * from './types';

/** The browser's "phone" has settings too: public/phone-settings.html switches the reminder on. */
export const nativeModules: OwnNativeModules = {
  ...standIns,
  QuillburyBridge: {
    ...standIns.QuillburyBridge,
    ...strictly<Pick<QuillburyBridge, 'isDREnabled'>>({
      isDREnabled: (callback) =>
        callback(window.localStorage.getItem('phone: donation reminder') === 'on'),
    }),
  },
};
