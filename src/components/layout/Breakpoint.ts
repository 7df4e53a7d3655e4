import { spacing } from '@/theme';

/** The classes of window width that screens choose their layouts by. */
export enum Breakpoint {
  Breakpoint375,
  Breakpoint480,
  Breakpoint768,
  Breakpoint1024,
  Breakpoint1366,
}

export const breakpointOf = (width: number): Breakpoint => {
  if (width >= 1366) return Breakpoint.Breakpoint1366;
  if (width >= 1024) return Breakpoint.Breakpoint1024;
  if (width >= 768) return Breakpoint.Breakpoint768;
  return width >= 480 ? Breakpoint.Breakpoint480 : Breakpoint.Breakpoint375;
};

/** Picks the value of a window's width: phones, tablets from 768 and wide windows from 1024. */
export const byWidth = <T>(width: number, phone: T, tablet: T, wide: T): T =>
  width >= 1024 ? wide : width >= 768 ? tablet : phone;

/** The room between a page's content and the sides of its window. */
export const sideMargin = (width: number) => byWidth(width, spacing[16], spacing[24], spacing[40]);
