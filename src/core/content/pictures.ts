import { AppConfig } from '../config/AppConfig';
import type { ContentAsset } from '../types';

/** The address of a picture or file of the content service. */
export const makeImagePath = (asset?: ContentAsset | null) =>
  asset
    ? `${AppConfig.contentCacheImageBase}${asset.uid}/${asset.filename.replaceAll(' ', '%20')}`
    : null;
