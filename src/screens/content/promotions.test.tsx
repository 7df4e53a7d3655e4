/*
 * Checks how the promotional and tenancy cards look when a picture fails, a colour lacks its "#"
 * or the words are part of the picture. A failed download is played by firing the picture's
 * `error` event, so no network is needed. The helpers find pictures by component and tell whether
 * one takes up room in the layout.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Picture } from '@/platform/picture';

import { PromotionalCard } from './PromotionalCard';
import { TenancyCard } from './TenancyCard';

/**
 * Looks anew at each call, so a picture that has been replaced since is not handed out.
 */
const pictures = () => screen.UNSAFE_getAllByType(Picture);
/**
 * A style may be a nested list, so it is flattened before its position is read.
 */
const isOutOfFlow = ({ props }: { props: { style?: object } }) =>
  StyleSheet.flatten(props.style as object & { position?: string })?.position === 'absolute';

test.each([
  ['nothing, behind the words of a promotion', 'Spring sale', 0],
  ['a glyph, where it has no words', undefined, 1],
])('in place of a picture that fails stands %s', (_, title, count) => {
  render(
    <PromotionalCard
      title={title}
      backgroundImage="https://x.example/a.png"
      accessibilityLabel="Promotion"
      onPress={() => {}}
      isTabletImage={false}
      isPortraitImage
    />,
  );
  // Before this event the picture counts as loading, and no placeholder is due.
  fireEvent(pictures()[0], 'error');
  expect(screen.queryAllByTestId('placeholderContainer')).toHaveLength(count);
});

test.each([
  ['ffffff', '8a3d5c'],
  ['#ffffff', '#8a3d5c'],
])('the colours of a promotion may lack their "#": %s', (textColor, backgroundColour) => {
  render(
    <PromotionalCard
      title="Spring sale"
      textColor={textColor}
      backgroundColour={backgroundColour}
      accessibilityLabel="Promotion"
      onPress={() => {}}
      isTabletImage={false}
      isPortraitImage
    />,
  );
  expect(screen.getByText('Spring sale')).toHaveStyle({ color: '#ffffff' });
  expect(screen.getByTestId('promotionalCard')).toHaveStyle({ backgroundColor: '#8a3d5c' });
});

test("a tablet's slide is as high as its words, not as its pictures", () => {
  render(
    <TenancyCard
      isTablet
      title="Winter sun"
      backgroundImage="https://x.example/a.png"
      retailerLogo={null}
      onPress={() => {}}
    />,
  );
  // A picture with an absolute position adds nothing to the height of its parent, which leaves the
  // words to set it.
  expect(pictures().map(isOutOfFlow)).toEqual([true, true]);
  fireEvent(pictures()[0], 'error');
  // The glyph is decoration, so the search has to include what is hidden from screen readers.
  const glyph = screen.getByTestId(/placeholder icon/, { includeHiddenElements: true });
  expect(glyph).toHaveStyle({ fontSize: 64 });
});

test("a slide whose picture says it all has no words beside it, on a tablet's either", () => {
  render(
    <TenancyCard isTablet slideType="bigDonations" title="Do a one-off shop" onPress={() => {}} />,
  );
  // The title still names the button for a screen reader, though it is not drawn as text.
  expect(screen.getByRole('button', { name: 'Do a one-off shop' })).toBeOnTheScreen();
  expect(screen.queryByText('Do a one-off shop')).toBeNull();
});
