import { reportFailure } from '../analytics/reportFailure';
import type { ContentAsset } from '../api/ContentCacheClient';
import { AppConfig } from '../config/AppConfig';
import { httpClient } from '../http/httpClient';

/** The address of a picture or file of the content service; null for one that it does not name. */
export function makeImagePath(asset?: ContentAsset | null) {
  if (!asset?.filename) return null;
  const filename = asset.filename.replaceAll(' ', '%20');
  // Some entries give the whole address.
  if (/^https?:/.test(filename)) return filename;
  return `${AppConfig.contentCacheImageBase}${asset.uid}/${filename}`;
}

/** The animation's own data, or null when it cannot be had. */
export async function getLottieAnimation(url: string): Promise<object | null> {
  try {
    return (await httpClient.get<object>(url)).data;
  } catch (error) {
    reportFailure('Lottie Animation - failed to load', error);
    return null;
  }
}
