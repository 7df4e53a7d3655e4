import { useLayout } from '@/components/layout/useLayout';
import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { fetchModularTemplate } from '@/core/content/modularTemplates';
import { isFailedRequest } from '@/core/http/httpClient';

import type { ModularPlatform } from './blocks';
import { frameMargin } from './ModularPage';

/** A page without blocks has nothing to show: it counts as one that could not be loaded. */
async function loadModularTemplate(id: string) {
  const entry = await fetchModularTemplate(id).catch((error: unknown) => {
    if (isFailedRequest(error)) {
      Analytics.submit(Category.Monitoring, 'monitoringEvent', Level.Error, { error });
    }
    throw error;
  });
  if (!entry.modularBlocks?.length) throw new Error(`The page ${id} has no blocks`);
  return entry;
}

/** For `Loaded` to draw. */
export const useModularTemplate = (id: string) => useLoaded(loadModularTemplate, id);

/** What the blocks of a page may use. `margin` is for a page that keeps more room free than its frame. */
export function useModularPlatform(margin?: number): ModularPlatform {
  const { width, isLandscape, isTabletDevice } = useLayout();
  return {
    isTablet: isTabletDevice,
    isLandscape,
    width: width - 2 * (margin ?? frameMargin(isTabletDevice)),
  };
}
