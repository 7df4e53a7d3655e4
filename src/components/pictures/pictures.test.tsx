/*
 * Draws the picture components and checks what reaches the lowest layer: sources, sizes, tilts and
 * the player's page. The native picture is replaced by a plain view that carries its props, so
 * tests can read them and fire load and error events by hand. Components that need the store are
 * drawn through `withState`, and device and window are spied on where the layout matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import { setupStore, type RootState } from '@/core/store';
import * as windowFacts from '@/platform/windowFacts';

import { CachedLogoImage } from './CachedLogoImage';
import { Image } from './Image';
import { LogoImageDeck } from './LogoImageDeck';
import { MediaComponent } from './MediaComponent';
import { ProfileIcon } from '../headers/ProfileIcon';

// React Native is required inside the factory because Jest lifts the mock above the imports. A
// `testID` from the caller wins over "picture", which is how `MediaComponent` is found as
// "ImageMedia".
jest.mock('@/platform/picture', () => {
  const { View } = jest.requireActual('react-native');
  return {
    Picture: ({ testID = 'picture', ...props }) => <View testID={testID} {...props} />,
  };
});
jest.mock('@/core/content/pictures', () => ({ getLottieAnimation: async () => null }));

const good = { uri: 'https://pictures.example/good.png' };
const bad = { uri: 'https://pictures.example/bad.png' };

/**
 * The given fields are laid over the initial slice one level deep. A `user` therefore replaces the
 * whole user, so tests pass its other fields too.
 */
const withState = (appState: Partial<RootState['appState']>, element: React.ReactElement) => {
  const initial = setupStore().getState().appState;
  const store = setupStore({ appState: { ...initial, ...appState } });
  return render(<Provider store={store}>{element}</Provider>);
};

/**
 * The glyph may be hidden from accessibility, so hidden elements are included in the query. Its
 * style is flattened because it can be a nested list.
 */
const fontSizeOf = (icon: string) =>
  StyleSheet.flatten(screen.getByTestId(icon, { includeHiddenElements: true }).props.style)
    .fontSize;

describe('Image', () => {
  // The share of the box is not fixed: 24 of 40 is 0.6, while 224 of 320 is 0.7. For 160 by 200
  // the smaller side counts, giving 112, and beside a percentage the numeric side does.
  it.each([
    [16, 16, 16],
    [40, 40, 24],
    [80, 80, 48],
    [160, 200, 112],
    [320, 320, 224],
    [100, '100%' as const, 68],
  ])('stands a glyph in a box of %s by %s', (width, height, glyph) => {
    render(<Image width={width} height={height} />);
    expect(fontSizeOf('image-and-logoplaceholder icon')).toBe(glyph);
  });

  // With no width and a height in percent, the box offers no number to limit the picture by, so
  // the loaded size of 100 by 50 has to serve alone.
  it('never hands on a size that is not a number', () => {
    render(<Image height="100%" source={good} />);
    const picture = screen.getByTestId('picture');
    fireEvent(picture, 'load', { width: 100, height: 50 });
    expect(picture).toHaveStyle({ maxWidth: 100, maxHeight: 50 });
    fireEvent(picture, 'error');
    expect(screen.getByTestId('placeholderContainer')).toBeTruthy();
  });

  // The new source has not loaded when the last check runs, so the limits must already be back at
  // the box's 200 by 200.
  it('draws a small picture no larger than it is, and forgets its size with it', () => {
    render(<Image width={200} height={200} source={bad} />);
    fireEvent(screen.getByTestId('picture'), 'load', { width: 100, height: 50 });
    expect(screen.getByTestId('picture')).toHaveStyle({ maxWidth: 100, maxHeight: 50 });
    screen.rerender(<Image width={200} height={200} source={good} />);
    expect(screen.getByTestId('picture')).toHaveStyle({ maxWidth: 200, maxHeight: 200 });
  });
});

it.each([
  ['Image', Image],
  ['CachedLogoImage', CachedLogoImage],
])('%s tries again when its picture changes', (_, Component) => {
  render(<Component width={80} height={80} source={bad} />);
  fireEvent(screen.getByTestId('picture'), 'error');
  // A copy with the same address must not count as a change, or a parent that builds its source
  // anew at each drawing would bring the broken picture back.
  screen.rerender(<Component width={80} height={80} source={{ ...bad }} />);
  expect(screen.queryByTestId('picture')).toBeNull();
  screen.rerender(<Component width={80} height={80} source={good} />);
  expect(screen.getByTestId('picture')).toBeTruthy();
});

describe('ProfileIcon', () => {
  const user = { firstName: '', lastName: '', emailAddress: '' };

  it.each([AppConfig.noImage, '', null, undefined])('draws a person for %s', (avatar) => {
    withState({ user: { ...user, avatar } }, <ProfileIcon />);
    // A circle of 48 goes with a glyph of 35 and a radius of 24, as in the `Size48` row of
    // `UserAvatar`.
    expect(fontSizeOf('account-placeholder icon')).toBe(35);
    expect(screen.getByTestId('UserAvatarContainer')).toHaveStyle({ width: 48, borderRadius: 24 });
  });

  it("draws the member's picture", () => {
    // The store holds a bare address, while the picture must receive it wrapped as a source
    // object.
    withState({ user: { ...user, avatar: good.uri } }, <ProfileIcon />);
    expect(screen.getByTestId('picture').props.source).toEqual(good);
  });
});

describe('MediaComponent', () => {
  // There is no landscape entry here, so a tablet on its side has to fall back to the portrait
  // one.
  const image = { phone: { url: 'phone' }, tabletPortrait: { url: 'portrait' } };
  const sideways = { ...image, tabletLandscape: { url: 'landscape' } };
  // Gives the real device and window functions back, so that a tablet set up in one case does not
  // reach the next.
  afterEach(() => jest.restoreAllMocks());

  // The phone on its side is 844 wide, more than the upright tablet's 768, and still gets the
  // phone picture: width does not decide the kind of device.
  it.each([
    ['a phone', false, { width: 390, height: 844 }, sideways, 'phone'],
    ['a phone on its side', false, { width: 844, height: 390 }, sideways, 'phone'],
    ['a tablet', true, { width: 768, height: 1024 }, sideways, 'portrait'],
    ['a tablet without its own picture', true, { width: 1024, height: 768 }, image, 'portrait'],
    ['a tablet on its side', true, { width: 1024, height: 768 }, sideways, 'landscape'],
  ])('chooses the picture for %s', (_, isTablet, window, variants, address) => {
    jest.spyOn(device, 'isTablet').mockReturnValue(isTablet);
    jest.spyOn(windowFacts, 'useWindow').mockReturnValue(window);
    render(<MediaComponent mediaType="image" image={variants} />);
    expect(screen.getByTestId('ImageMedia').props.source).toEqual({ uri: address });
  });

  it('draws nothing for a broken picture, an empty video or an unknown kind', () => {
    withState({}, <MediaComponent mediaType="image" image={image} />);
    fireEvent(screen.getByTestId('ImageMedia'), 'error');
    expect(screen.toJSON()).toBeNull();

    // Each call draws a new tree, and `screen` then stands for the latest one.
    withState({}, <MediaComponent mediaType="video" videoUrl="" />);
    expect(screen.toJSON()).toBeNull();

    withState({}, <MediaComponent mediaType="hologram" />);
    expect(screen.getByTestId('DefaultView')).toBeEmptyElement();
  });

  it("keeps a video's id from changing the player's address", () => {
    withState({}, <MediaComponent mediaType="video" videoUrl="a/../b?c=1&d" mediaWidth={320} />);
    const { html, baseUrl } = screen.getByTestId('VideoWebView').props.source;
    expect(baseUrl).toBe(AppConfig.mainWebsiteUrl);
    // Slashes, the question mark and the ampersand of the id are percent-encoded, so they stay one
    // path segment; the dots remain as they are. The player's own ampersand appears as an entity
    // because the address sits in an HTML attribute.
    expect(html).toContain(`${AppConfig.videoPlayerBase}a%2F..%2Fb%3Fc%3D1%26d?autoplay=1&amp;`);
  });
});

// The columns are the number of logos, the tilts, the top margins and the bottom padding. Five
// logos draw three cards, but the tilts are looked up by five, so all lie straight while the
// middle one is still raised by 12.
it.each([
  [1, ['0deg'], [0], 0],
  [2, ['-8deg', '8deg'], [0, 0], 4],
  [3, ['-8deg', '0deg', '8deg'], [0, -12, 0], 4],
  [5, ['0deg', '0deg', '0deg'], [0, -12, 0], 4],
])('fans out a deck of %s logos', (count, tilts, raises, paddingBottom) => {
  render(<LogoImageDeck logos={Array.from({ length: count }, () => ({ source: good }))} />);
  const deck = screen.root;
  const cards = deck.children.map((card) => StyleSheet.flatten((card as typeof deck).props.style));
  expect(cards.map(({ transform }) => transform[0].rotate)).toEqual(tilts);
  expect(cards.map(({ marginTop }) => marginTop)).toEqual(raises);
  expect(deck).toHaveStyle({ paddingBottom });
});
