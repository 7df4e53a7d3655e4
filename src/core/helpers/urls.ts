import { Analytics } from '../analytics/Analytics';

/** Fills in who follows the link: the install, and the member when one is given. */
export const buildTrackedUrl = (url: string, memberId?: number | string) => {
  const tracked = url.replace('[INSTALLATION_ID]', () => Analytics.getInstallId());
  return memberId == null ? tracked : tracked.replace('[USER_ID]', () => String(memberId));
};

/** Fails on a malformed escape sequence. */
export const decodeUrl = <T extends string | null | undefined>(text: T) =>
  (text == null ? text : decodeURIComponent(text)) as T extends string ? string : T;
