/*
 * Holds the small line drawings of the playback and finds the one that belongs to a page id. The
 * drawings are elements built once when the module loads and reused for the pages that show them.
 * A lookup without a match gives undefined, which the page treats as a part to leave out.
 */
import type { ReactElement } from 'react';

import { colors } from '@/theme';

import { LineDrawing } from '../LineDrawing';
import { SummaryPlaybackPageId } from './records';

const { white, primary, secondary, fire } = colors;

/**
 * A shape is a pair of SVG path data and a theme colour, or the path alone where the colour is
 * left out, as in the last one here. The other drawings follow the same form.
 */
const donation = (
  <LineDrawing
    shapes={[
      [
        'M20 19.5c-5.5-3.3-8-6.5-8-9.8a4.2 4.2 0 0 1 8-1.9 4.2 4.2 0 0 1 8 1.9c0 3.3-2.5 6.5-8 9.8z',
        fire,
      ],
      ['M4 24h5v12H4z', secondary],
      [
        'M9 25.5c2.5-2 5.5-2 8 0l2 1.5h4.5a2 2 0 0 1 0 4l7.5-3.5c2.5-1 4.5 1.5 2.5 3.3-4 3.7-8 5.2-12.5 5.2-4 0-7.5-1.5-12-1.5z',
        white,
      ],
      ['M23.5 31H18'],
    ]}
  />
);

const supporter = (
  <LineDrawing
    shapes={[
      ['M6.5 35.5c0-8 5.5-13 13.5-13s13.5 5 13.5 13z', primary],
      ['M12.5 12a7.5 7.5 0 1 0 15 0 7.5 7.5 0 1 0-15 0z', primary],
      [
        'M20 32.8c-2.8-1.7-4-3.2-4-4.8a2.1 2.1 0 0 1 4-1 2.1 2.1 0 0 1 4 1c0 1.6-1.2 3.1-4 4.8z',
        white,
      ],
    ]}
  />
);

const shopping = (
  <LineDrawing
    shapes={[
      ['M8 13h24l2.5 22.5h-29z', primary],
      ['M14 17.5V11a6 6 0 0 1 12 0v6.5'],
      ['M14.5 25.5l4 4 7.5-7.5'],
    ]}
  />
);

/**
 * Serves two page ids, with and without the call to recruit.
 */
const bestMonth = (
  <LineDrawing
    shapes={[
      ['M5.5 8.5h29v27h-29z', primary],
      ['M5.5 8.5h29v8h-29z', fire],
      ['M13 5v7'],
      ['M27 5v7'],
      [
        'M20 32c-3.8-2.3-5.5-4.2-5.5-6.5a2.9 2.9 0 0 1 5.5-1.3 2.9 2.9 0 0 1 5.5 1.3c0 2.3-1.7 4.2-5.5 6.5z',
        white,
      ],
    ]}
  />
);

const reminder = (
  <LineDrawing
    shapes={[
      ['M15.5 31a4.5 4.5 0 0 0 9 0z', fire],
      ['M8 31c2.7-2.6 3.5-5.6 3.5-10.5a8.5 8.5 0 0 1 17 0c0 4.9.8 7.9 3.5 10.5z', primary],
      ['M20 12V8.5'],
      ['M5 18a14 14 0 0 1 4-9.5'],
      ['M35 18a14 14 0 0 0-4-9.5'],
    ]}
  />
);

/**
 * The Record type makes the compiler demand an entry for any id added to SummaryPlaybackPageId.
 * The lookup below takes any string, so it checks for an own key first: a plain index with
 * "toString" would find the inherited function and return it as an icon. That check is also what
 * justifies the cast.
 */
const ICONS: Record<SummaryPlaybackPageId, ReactElement> = {
  [SummaryPlaybackPageId.monthlyCauseDonations]: donation,
  [SummaryPlaybackPageId.monthlyCauseSupporters]: supporter,
  [SummaryPlaybackPageId.monthlyCauseCompletedShops]: shopping,
  [SummaryPlaybackPageId.causeBiggestMonthDonations]: bestMonth,
  [SummaryPlaybackPageId.causeBiggestMonthDonationsAndRecruit]: bestMonth,
  [SummaryPlaybackPageId.causeTBPercent]: reminder,
};

/** The icon of a page; most pages of the yearly playback have none. */
export const getIcon = (pageId?: string): ReactElement | undefined =>
  pageId !== undefined && Object.hasOwn(ICONS, pageId)
    ? ICONS[pageId as SummaryPlaybackPageId]
    : undefined;
