/*
 * Pins what illustrations look like from outside: the canvas on the root, the number of paths and
 * their fills, rather than a snapshot of the tree. Most cases go through one helper that renders a
 * drawing by name and hands back those facts; the cases about circles then look at the same render
 * through `screen`, which points to the latest one. The rest checks names without a drawing, which
 * properties win, and icons that are drawn by way of `Icon`.
 */
import { render, screen } from '@testing-library/react-native';
import { Circle, ClipPath, Path, Svg, type PathProps } from 'react-native-svg';

import { SVG, SvgType } from '.';
import { Icon } from '../pictures/Icon';
import { LogoWithTitleVariant } from './LogoWithTitleVariant';
import type { CustomProps } from './types';

type Props = Omit<Parameters<typeof SVG>[0], 'type'>;

/**
 * Renders afresh on each call, so a test may call it in a loop. When nothing is drawn, `root` is
 * undefined and the lists are empty, where a stricter query would throw.
 */
function draw(type: SvgType, props?: Props) {
  render(<SVG type={type} {...props} />);
  // Paths inside a clip only cut the picture and are not painted, so they must not count as
  // layers.
  const clips = screen.UNSAFE_queryAllByType(ClipPath).flatMap((clip) => clip.findAllByType(Path));
  const paths = screen.UNSAFE_queryAllByType(Path).filter((path) => !clips.includes(path));
  return {
    root: screen.UNSAFE_queryByType(Svg)?.props,
    paths: paths.map((path) => path.props as PathProps),
    fills: paths.map((path) => path.props.fill),
  };
}

/**
 * For a drawing that scales with its size: `own(33, 32)` expects the view box "0 0 33 32".
 */
const own = (width: number, height: number) => [width, height, `0 0 ${width} ${height}`] as const;
/**
 * For a drawing without a view box of its own. With no arguments it expects no size either.
 */
const fixed = (width?: number, height?: number) => [width, height, undefined] as const;

/** Canvas and number of paths of every drawing whose picture is fixed to the last path. */
const canvases: [SvgType, readonly [number?, number?, string?], number][] = [
  ['LogoWithTitle', fixed(160, 27), 2],
  ['Home', fixed(40, 40), 2],
  ['Cause', fixed(40, 40), 2],
  ['Donations', fixed(40, 40), 2],
  ['Offers', fixed(40, 40), 2],
  ['Rewards', fixed(40, 40), 2],
  ['DecoratedStopwatch', fixed(40, 40), 22],
  ['DecoratedShopping', own(40, 40), 7],
  ['DecoratedPrizeDraw', own(40, 40), 10],
  ['DecoratedStampGift', own(40, 40), 11],
  ['HumanFaceAndHand', own(40, 40), 10],
  ['Plane', own(40, 40), 20],
  ['DecoratedCommunicationsAndReactions', own(33, 32), 20],
  ['Activity', own(24, 24), 2],
  ['Countdown', own(24, 24), 1],
  ['DonationRaised', own(24, 24), 4],
  ['Streak', fixed(24, 24), 2],
  ['Like', fixed(18, 22), 2],
  ['Ting', fixed(32, 32), 1],
  ['Favourite', fixed(16, 16), 1],
  ['TopOffersLabel', fixed(16, 16), 1],
  ['SemanticInfo', fixed(2, 8), 1],
  ['Close', own(12, 12), 1],
  ['Internet', own(21, 20), 3],
  ['SemanticSuccess', own(72, 72), 6],
  ['SemanticError', own(72, 72), 7],
  ['Calendar', own(48, 48), 8],
  ['DonationReminderDesktop', own(48, 48), 12],
  ['DonationReminderShopping', own(48, 48), 11],
  ['DonationReminderFavourite', own(48, 48), 8],
  ['DonationReminderBell', own(48, 48), 7],
  ['DecoratedWatch', own(48, 48), 24],
  ['DecoratedHeart', own(48, 48), 8],
  ['DecoratedStar', own(48, 48), 6],
  ['Stamp', own(48, 48), 582],
  ['DonationRaisedShadow', fixed(48, 48), 6],
  ['Donation', own(64, 64), 85],
  ['Coffee', own(64, 64), 20],
  ['CoffeeAlt', fixed(156, 156), 42],
  ['StampCardDecoration', own(114, 74), 5],
  ['WaveFilled', fixed(316, 576), 1],
  ['RadialFilled', fixed(319, 319), 1],
  ['FlashHighlight', fixed(131, 221), 1],
  ['SparkleBackground', fixed(1286, 204), 3],
  ['StarsOverlay', fixed(), 4],
  ['PremiumMark', fixed(), 1],
  ['Watch', fixed(), 22],
  ['StampPremium', [undefined, undefined, '0 0 60 60'], 37],
];

// The counts are exact, so a path that is added, merged or dropped in a drawing fails here until
// its row is changed too.
test.each(canvases)(
  '%s keeps its canvas and its layers',
  (type, [width, height, viewBox], count) => {
    const { root, paths } = draw(type);
    expect(root).toMatchObject({ fill: 'none' });
    expect([root?.width, root?.height, root?.viewBox]).toEqual([width, height, viewBox]);
    expect(paths).toHaveLength(count);
  },
);

test('there is a drawing for every name but the stamp cards, which need their number', () => {
  // A floor and not an exact number: new names may be added freely, while losing one of the 67
  // fails.
  expect(Object.keys(SvgType).length).toBeGreaterThanOrEqual(67);
  // A drawing that loads but paints no path is caught here, even if it has no row in the table of
  // canvases.
  const empty = Object.values(SvgType).filter((type) => draw(type).paths.length === 0);
  expect(empty).toEqual(['StampCard']);
});

// The last two names exist on every plain object through its prototype, so a bare lookup in the
// table would find something that is not a drawing.
test.each([undefined, '', 'Nope', 'constructor', '__proto__'])(
  'a name that the app lacks draws nothing: %s',
  (type) => {
    render(<SVG type={type as SvgType} />);
    expect(screen.toJSON()).toBeNull();
  },
);

test('what the caller passes wins over the canvas of the drawing', () => {
  const svgProps = { width: 64, height: 64, viewBox: '0 0 9 9', fill: 'red', testID: 'mine' };
  // `Close` is not among the drawings that take custom properties, so its `testID` must stay
  // "mine".
  const { root, fills } = draw('Close', { svgProps, customProps: { testID: 'not for this one' } });
  expect(root).toMatchObject(svgProps);
  // The caller's red stops at the canvas, because the path has a fill of its own.
  expect(fills).toEqual(['#0C4758']);
});

test('custom properties win over those of the canvas, in the drawings that take them', () => {
  const props = { svgProps: { testID: 'canvas' }, customProps: { testID: 'custom' } };
  expect(draw('Favourite', props).root).toMatchObject({ testID: 'custom' });
});

// Size and colour arrive as properties of the canvas: `size` becomes both width and height, and
// the path keeps its ink in spite of `color`.
test('an icon can be a drawing', () => {
  render(<Icon svg name="Close" size={16} color="red" />);
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: 16, height: 16, color: 'red' });
  expect(screen.UNSAFE_getByType(Path).props.fill).toBe('#0C4758');
});

test.each(['Nope', 'constructor'])('an icon that the app lacks draws nothing: %s', (name) => {
  render(<Icon name={name as SvgType} />);
  expect(screen.toJSON()).toBeNull();
});

const GOLD = '#FFD44A';
const INK = '#0C4758';

// The expected fills are in painting order, accent before outline. They are compared as text, so
// "#0c4758" and "#0C4758" are different here.
test.each<[SvgType, Props['svgProps'], (string | undefined)[]]>([
  ['Rewards', {}, [GOLD, INK]],
  ['Rewards', { color: '#ffffff', stroke: '#0c4758' }, ['#ffffff', '#0c4758']],
  ['Like', {}, [undefined, '#0c4758']],
  ['Like', { stroke: '#3d6c79' }, [undefined, '#3d6c79']],
  ['Like', { color: 'red' }, ['red', '#0c4758']],
])('%s with %j has its accent and outline coloured, and no stroke', (type, svgProps, colours) => {
  const { root, fills } = draw(type, { svgProps });
  expect(fills).toEqual(colours);
  // The caller's `stroke` ends up as the fill of the outline; left on the canvas as well, it would
  // be drawn round both shapes.
  expect(root?.stroke).toBeUndefined();
});

test('the exclamation mark shows in the colour of the caller only', () => {
  expect(draw('SemanticInfo', { svgProps: { fill: 'red' } }).fills).toEqual(['red']);
  expect(draw('SemanticInfo').fills).toEqual([undefined]);
});

// The first value is the variant and the other two are gathered into `colours`, the fills in
// painting order. Null must give the same logo as no variant at all.
test.each([
  [undefined, '#0c4758', '#ffd44a'],
  [null, '#0c4758', '#ffd44a'],
  [LogoWithTitleVariant.PrimaryWhite, '#ffffff', '#ffd44a'],
  [LogoWithTitleVariant.Ink, '#0c4758', '#0c4758'],
  [LogoWithTitleVariant.White, '#ffffff', '#ffffff'],
])('logo variant %s', (variant, ...colours) => {
  expect(draw('LogoWithTitle', { customProps: { variant } }).fills).toEqual(colours);
});

// The flags count only when they are exactly `true`. The values 1 and "true" would pass a plain
// truth test, so they are tried as well.
describe.each([undefined, false, 1, 'true'])('what is %s is not true', (value) => {
  // The cast lets values through that the type forbids.
  const notTrue = value as boolean | undefined;

  test('for a favourite', () => {
    expect(draw('Favourite', { customProps: { isFavourite: notTrue } }).fills).toEqual(['#CEDADE']);
  });

  test.each(['Stamp', 'StampPremium'] as const)('for a %s', (type) => {
    draw(type, { customProps: { completed: notTrue } });
    // Comparing the whole list also proves that there is just one disc.
    const discs = screen.UNSAFE_getAllByType(Circle).map((disc) => disc.props.fill);
    expect(discs).toEqual(['#F8F8F8']);
  });
});

test('a favourite is a solid gold star', () => {
  expect(draw('Favourite', { customProps: { isFavourite: true } }).fills).toEqual([GOLD, GOLD]);
});

// Completing a stamp adds one path to the counts above, 582 to 583 and 37 to 38, and it is painted
// last, on top of the rest.
test.each([
  ['Stamp', '#FFF7EB', 583],
  ['StampPremium', '#fff', 38],
] as const)('a completed %s has a badge', (type, face, count) => {
  const { root, fills } = draw(type, { customProps: { completed: true, size: 60 } });
  expect(screen.UNSAFE_getAllByType(Circle)[0].props.fill).toBe(face);
  expect(fills).toHaveLength(count);
  expect(fills.at(-1)).toBe('#01914C');
  // Both get a `size` of 60, but only `StampPremium` follows it; `Stamp` keeps its 48.
  expect(root?.width).toBe(type === 'Stamp' ? 48 : 60);
});

// Each card adds 13 paths, so three make 39, while the canvas is 26 wide for two as for three. Any
// number but 1, 2 or 3 draws nothing, and the text "2" is not taken for a number.
test.each([
  [1, 23, 13],
  [2, 26, 26],
  [3, 26, 39],
  [0, undefined, 0],
  [4, undefined, 0],
  [2.5, undefined, 0],
  ['2', undefined, 0],
])('a pile of %s stamp cards', (stampCardNumber, width, count) => {
  const customProps = { stampCardNumber } as CustomProps;
  const { root, paths } = draw('StampCard', { customProps });
  expect(root?.width).toBe(width);
  expect(paths).toHaveLength(count);
});
