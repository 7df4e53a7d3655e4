import type { PlaceholderValues } from '@/core/helpers/text';

/** The room that the blocks of a page have: the window less what the page keeps free at its sides. */
export type ModularPlatform = { width: number; isTablet: boolean; isLandscape: boolean };

export type BlockProps<Data> = {
  /** The block's first entry, as the content service sends it. */
  data: Data;
  platform: ModularPlatform;
  substitutions?: PlaceholderValues;
};
