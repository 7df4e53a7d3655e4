import { navigationRef } from './navigationRef';

const pageOnView = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/**
 * For what a tap on a page asks for, noted at the tap, or after it if the tap closes its own page. Gives
 * what tells whether the member is elsewhere by now: an answer that comes then moves nobody.
 */
export function watchPage() {
  const page = pageOnView();
  return () => pageOnView() !== page;
}
