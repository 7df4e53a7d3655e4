import { Breakpoint } from '@/components/layout/Breakpoint';

/** In how many columns a window shows causes. */
export const CAUSE_COLUMNS: Record<Breakpoint, number> = {
  [Breakpoint.Breakpoint375]: 1,
  [Breakpoint.Breakpoint480]: 1,
  [Breakpoint.Breakpoint768]: 2,
  [Breakpoint.Breakpoint1024]: 3,
  [Breakpoint.Breakpoint1366]: 4,
};
