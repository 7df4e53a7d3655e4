import { useLayout } from '@/components/layout/useLayout';
import { ContentCacheClient, type ModularTemplateEntry } from '@/core/api/ContentCacheClient';
import type { ModularPlatform } from '@/screens/content';

export const fetchModularTemplate = (id: string) =>
  ContentCacheClient.getContentByTypeAndId<Partial<ModularTemplateEntry> | null>(
    'mobile_app_modular_template',
    id,
  );

/** What the blocks of a page may use, when it keeps `margin` free on both sides. */
export function useModularPlatform(margin: number): ModularPlatform {
  const { width, isLandscape, isTablet } = useLayout();
  return { isTablet, isLandscape, width: width - 2 * margin };
}
