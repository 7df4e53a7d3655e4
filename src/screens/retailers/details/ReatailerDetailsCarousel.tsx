import { memo } from 'react';

import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import type { RetailerDetailsRecord } from '@/core/types';
import { spacing } from '@/theme';

import { RetailerTabsContent } from './RetailerTabsContent';

type ReatailerDetailsCarouselProps = {
  dataAvailable: boolean;
  details: Partial<RetailerDetailsRecord>;
};

/** The tabs below the header of a phone's page, or beside a tablet's panel. */
export const ReatailerDetailsCarousel = memo(function ReatailerDetailsCarousel(
  retailer: ReatailerDetailsCarouselProps,
) {
  const tabs = (horizontal: number, vertical: number, isScrollable: boolean) => (
    <RetailerTabsContent
      {...retailer}
      containerHorizontalPadding={horizontal}
      containerVerticalPadding={vertical}
      isScrollable={isScrollable}
    />
  );
  return (
    <ReactiveComponent
      // A phone's page scrolls as a whole.
      breakpoint375={tabs(spacing[16], spacing[8], false)}
      breakpoint768={tabs(spacing[24], spacing[40], true)}
      breakpoint1024={tabs(spacing[40], spacing[40], true)}
    />
  );
});
