import { ContentCacheClient } from '@/core/content/ContentCacheClient';
import { isTablet } from '@/core/config/device';
import type { ModularTemplateEntry } from '@/core/types';
import { useWindow } from '@/platform/windowFacts';
import type { ModularPlatform } from '@/screens/content';

export const fetchModularTemplate = (id: string) =>
  ContentCacheClient.getContentByTypeAndId<Partial<ModularTemplateEntry> | null>(
    'mobile_app_modular_template',
    id,
  );

/** What the blocks of a page may use, when it keeps `margin` free on both sides. */
export function useModularPlatform(margin: number): ModularPlatform {
  const { width, height } = useWindow();
  return { isTablet: isTablet(), isLandscape: width >= height, width: width - 2 * margin };
}
