import { useWindow } from '@/platform/windowFacts';

import { sideMargin } from './Breakpoint';

/** The room between a page's content and the sides of this window. */
export const usePageMargin = () => sideMargin(useWindow().width);
