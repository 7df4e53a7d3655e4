import { Analytics } from '../analytics/Analytics';
import { AppConfig } from '../config/AppConfig';
import { appendQuery } from '../helpers/urls';

/** Fills in who follows the link: the install, and the member when one is given. */
export const buildTrackedUrl = (url: string, memberId?: number | string) => {
  const tracked = url.replace('[INSTALLATION_ID]', () => Analytics.getInstallId());
  return memberId == null ? tracked : tracked.replace('[USER_ID]', () => String(memberId));
};

/** An address of the app itself: "qby://", a route key, "/" and an optional parameter. */
export const isQbyUrl = (url: string) => url.startsWith('qby://');

/** The route key and the parameter of an address of the app; empty for any other address. */
export const splitUrlIntoRouteAndParams = (url: string): [route?: string, parameter?: string] => {
  if (!isQbyUrl(url)) return [];
  const [, , route, parameter] = url.split('/');
  return [route, parameter];
};

/** Tells a web page which edition of the app a visit comes from. Other addresses stay as they are. */
export const appendOriginTag = (url: string) =>
  /^\s*(https?:\/)?\//i.test(url) ? appendQuery(url, `origin=${AppConfig.trackingTag}`) : url;
