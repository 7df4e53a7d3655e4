import { Analytics } from '../analytics/Analytics';

/** Fills in who follows the link: the install, and the member when one is given. */
export const buildTrackedUrl = (url: string, memberId?: number | string) => {
  const tracked = url.replace('[INSTALLATION_ID]', () => Analytics.getInstallId());
  return memberId == null ? tracked : tracked.replace('[USER_ID]', () => String(memberId));
};

/** A text that is no URL encoding, such as "50% off", stays as it is. */
export function decodeUrl<Text extends string | null | undefined>(text: Text): Text | string {
  if (!text) return text;
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
