/*
 * Holds the small interface icons. Those made with shapes hand over named outlines without a
 * colour, while those made with drawing or fixedDrawing carry their own fills and size. Shapes
 * used more than once are built first, so that an icon's filled part and its outline come from the
 * same path.
 */
import {
  clipped,
  drawing,
  evenOdd,
  fill,
  fixedDrawing,
  GOLD,
  INK,
  shapes,
  SLATE,
  WHITE,
} from '../elements.mjs';
import {
  band,
  bluntLine,
  box,
  cut,
  disc,
  ellipse,
  fit,
  line,
  polygon,
  ray,
  ring,
  soften,
  sparkle,
  star,
  unite,
} from '../shapes.mjs';

/**
 * Softening comes before fitting, so the rounded star, not the sharp one, fills the box from 1.5
 * to 14.5.
 */
const favourite = fit(soften(star(8, 8, 7, 3.6), 0.5), 1.5, 1.5, 14.5, 14);

/**
 * The third number of a point is the rounding of that corner alone.
 */
const tag = polygon(
  [
    [1, 1, 2],
    [7.6, 1, 1.2],
    [15.4, 8.8, 1.6],
    [8.8, 15.4, 1.6],
    [1, 7.6, 1.2],
  ],
  1,
);

const hand = unite(
  box(0.8, 9.2, 9, 20.8, 1.4),
  line('M6.2 11.5L8.7 3.3', 4.2),
  ...[
    [9.95, 15.65],
    [13.05, 15.3],
    [16.15, 14.75],
    [19.25, 13.8],
  ].map(([y, end]) => line(`M7 ${y}H${end}`, 3.1)),
);
/**
 * The union loses the borders between fingers, so these lines put them back halfway between
 * neighbours: (9.95 + 13.05) / 2 = 11.5, then 14.6 and 17.7.
 */
const fingerGaps = line('M11.4 11.5H15.2M11.4 14.6H14.8M11.4 17.7H14.2', 0.9);

/**
 * Drawn on the 24 unit grid of Streak; rewards.mjs fits the same path into a larger box, so an
 * edit here changes both pictures.
 */
export const flame =
  'M12.6 .65C13.4 5.2 20.35 8.4 20.35 14.6C20.35 19.2 16.8 22.35 12 22.35C7.2 22.35 3.65 19.2 3.65 14.6' +
  'C3.65 11.6 4.9 9.2 6.5 7.1C7.1 8.9 7.9 10 9.2 10.6C8.9 6.6 10 3 12.6 .65Z';

export default {
  Ting: shapes({
    rays: [0, 48, 90].map((degrees) => ray(2.5, 29.5, 16.2, 25.8, degrees, 2)).join(''),
  }),
  Close: drawing(12, 12, fill(INK, unite(line('M.5 .5L11.5 11.5'), line('M11.5 .5L.5 11.5')))),
  Favourite: shapes({ star: favourite, outline: band(favourite, 1.4) }),
  TopOffersLabel: fixedDrawing(
    16,
    16,
    clipped(
      'TopOffersLabel',
      [0, 0, 16, 16],
      fill(GOLD, cut(fit(tag, 1, 1, 15, 15), disc(4.6, 4.6, 1.44)), evenOdd),
    ),
  ),
  TextHighlight: drawing(
    128,
    28,
    fill(
      GOLD,
      'M2.5 14.6C34 10.9 92 10 124.2 12.2C126.6 12.4 127 14.9 125 15.8L121 17.4C124 17.6 125.4 20.3 122.6 21.6' +
        'C90 25.9 40 26.3 6.4 24.8C3.6 24.7 2.8 21.7 5.2 20.7L8 19.5C4 19.6 .5 18.9 .6 16.8C.7 15.4 1.4 14.7 2.5 14.6Z',
    ),
  ),
  Sparkles: drawing(
    16,
    16,
    fill(GOLD, sparkle(6.4, 7.8, 9.6, 13) + sparkle(13, 3.2, 4.4, 6) + sparkle(13.2, 13, 3.8, 5)),
  ),
  Info: drawing(
    24,
    24,
    fill(INK, ring(12, 12, 10, 8.6) + line('M12 11V16.6', 1.8) + disc(12, 7.7, 1.2)),
  ),
  Trash: drawing(
    20,
    20,
    fill(
      WHITE,
      line(
        'M3 5.2H17M7.4 5V3.6A1.2 1.2 0 0 1 8.6 2.4H11.4A1.2 1.2 0 0 1 12.6 3.6V5M4.6 5.2L5.3 16.2A1.5 1.5 0 0 0 6.8 17.6H13.2A1.5 1.5 0 0 0 14.7 16.2L15.4 5.2M8.2 8.6L8.4 14.2M11.8 8.6L11.6 14.2',
        1.4,
      ),
    ),
  ),
  Like: shapes({ hand, outline: unite(band(hand, 0.9), fingerGaps) }),
  Streak: fixedDrawing(24, 24, fill(WHITE, flame), fill(INK, band(flame, 1.3))),
  SemanticInfo: shapes({ mark: box(0.4, 0, 2, 4.8, 0.5) + disc(1.2, 7.2, 0.8) }),
  Countdown: drawing(
    24,
    24,
    fill(
      SLATE,
      unite(
        band(box(3.5, 3.5, 20.5, 21.6, 1.5)),
        ...[5.5, 8.75, 12, 15.25, 18.5].map((x) => line(`M${x} 2V5.1`)),
      ) +
        ring(12, 13.3, 5.8, 4.8) +
        line('M12 10.2V13.3L14.4 14.9'),
    ),
  ),
  Internet: drawing(
    21,
    20,
    fill(SLATE, ring(10.5, 10, 8.5, 7.5), evenOdd),
    fill(SLATE, band(ellipse(10.5, 10, 6, 15)), evenOdd),
    fill(SLATE, bluntLine('M4.6 4.9Q10.5 8.1 16.4 4.9M4.6 15.1Q10.5 11.9 16.4 15.1M2.5 10H18.5')),
  ),
};
