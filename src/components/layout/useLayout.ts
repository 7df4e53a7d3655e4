import { isTablet } from '@/core/config/device';
import { useWindow, windowFacts } from '@/platform/windowFacts';
import { spacing } from '@/theme';
import { trayModalSize } from '@/theme/navigationStyles';
import { sidePadding } from '@/theme/textStyles';

import { Breakpoint, breakpointOf } from './Breakpoint';

/** What a layout depends on. It is live: windows turn, and on tablets they are dragged to any size. */
export function useLayout() {
  // eslint-disable-next-line no-restricted-syntax
  const { width, height } = useWindow();
  const breakpoint = breakpointOf(width);
  const isWide = breakpoint >= Breakpoint.Breakpoint768;
  const isTabletWindow = isTablet() && width >= trayModalSize;

  /** Picks for phones, for tablets held upright, and for windows from 1024 on. */
  const byWidth = <T>(phone: T, tablet: T, wide: T): T =>
    breakpoint >= Breakpoint.Breakpoint1024 ? wide : isWide ? tablet : phone;

  return {
    width,
    height,
    breakpoint,
    /** There is room for tablet layouts: 768 or more. */
    isWide,
    isLandscape: width >= height,
    /** The kind of device, however narrow its window. Layouts go by `isWide` unless they follow the device. */
    isTabletDevice: isTablet(),
    /** A tablet's, unless it is so narrow beside another app that only a phone's layout fits. */
    isTabletWindow,
    /** Of a tray: a sheet on a phone, a card in the middle of a tablet. */
    trayWidth: isTablet() ? Math.min(trayModalSize, width) : width,
    byWidth,
    /** How much larger than designed the letters are. */
    fontScale: Math.max(windowFacts.getFontScale(), 1),
    /** The room between a page's content and the sides of the window. */
    pageMargin: byWidth(spacing[16], spacing[24], spacing[40]),
    /** The same for campaigns, which show a single column. */
    columnMargin: isTabletWindow ? sidePadding : spacing[16],
  };
}

export type Layout = ReturnType<typeof useLayout>;
