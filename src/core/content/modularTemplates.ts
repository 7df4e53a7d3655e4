/** The pages that the content service makes of blocks. */
import { reportFailure } from '../analytics/reportFailure';
import {
  ContentCacheClient,
  type ContentAsset,
  type ModularTemplateEntry,
  type PagePicture,
} from '../api/ContentCacheClient';
import { isTablet } from '../config/device';
import { makeImagePath } from './pictures';

/** A page names its picture by its record, its address or its id. */
async function findAddress(picture?: PagePicture): Promise<string | null> {
  if (!picture) return null;
  if (typeof picture === 'object') {
    if ('url' in picture && picture.url) return picture.url;
    return 'filename' in picture ? makeImagePath(picture) : null;
  }
  if (/^https?:\/\//.test(picture)) return picture;
  try {
    return makeImagePath(await ContentCacheClient.getContentByUid<ContentAsset>(picture));
  } catch (error) {
    reportFailure('Error fetching modular campaign page image', error);
    return null;
  }
}

/** Of the two pictures of the page, the one for this device comes as an address. */
export async function fetchModularTemplate(id: string): Promise<ModularTemplateEntry> {
  const entry = await ContentCacheClient.getContentByTypeAndId<ModularTemplateEntry | null>(
    'mobile_app_modular_template',
    id,
  );
  if (typeof entry !== 'object' || !entry) throw new Error(`The page ${id} is no entry`);
  const { page } = entry;
  const modularBlocks = Array.isArray(entry.modularBlocks) ? entry.modularBlocks : [];
  if (!page) return { ...entry, modularBlocks };
  const picture = isTablet() ? 'backgroundImageTablet' : 'backgroundImagePhone';
  return {
    ...entry,
    modularBlocks,
    page: { ...page, [picture]: await findAddress(page[picture]) },
  };
}
