import { windowFacts } from '@/platform/windowFacts';

import { isIOS } from '../config/device';

/** On iPhones the reminder is an extension of the browser, which older versions do not take. */
export const hasBrowserExtensions = () =>
  isIOS() && parseInt(String(windowFacts.platformVersion), 10) >= 15;
