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

const isAnimation = (data: unknown): data is object =>
  typeof data === 'object' && data !== null && 'layers' in data;

/** The animation's own data, or null when it cannot be had. */
export async function getLottieAnimation(url: string): Promise<object | null> {
  try {
    const { data } = await httpClient.get(url);
    if (!isAnimation(data)) throw new Error(`There is no animation at ${url}`);
    return data;
  } catch (error) {
    reportFailure('Lottie Animation - failed to load', error);
    return null;
  }
}
