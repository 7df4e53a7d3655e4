import { useWindow } from '@/platform/windowFacts';
import { spacing } from '@/theme';

import { byWidth } from './Breakpoint';

/** The room that a page of this window's width keeps free at its sides. */
export function usePageMargin() {
  const { width } = useWindow();
  return byWidth(width, spacing[16], spacing[24], spacing[40]);
}
