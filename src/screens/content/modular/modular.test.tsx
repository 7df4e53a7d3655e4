/*
 * Draws content pages with blocks as an editor might fill them in, and checks what appears, what
 * is left out and what a press does. `block` builds the nested shape that the template reads, and
 * `draw` puts the blocks in a store and a phone-sized page. `fakeService` stands in for the
 * network, so reports and downloads stay inside the test. The last test draws `ModularPage`
 * directly, for the choice between a picture and a colour behind the page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService } from '@/core/http/testing';
import type { PlaceholderValues } from '@/core/helpers/text';
import { navigateToScreen } from '@/core/ports';
import { setupStore } from '@/core/store';
import type { ModularBlock, ModularPageSettings } from '@/core/api/ContentCacheClient';
import { share } from '@/platform/share';

import { ModularPage } from './ModularPage';
import { ModularTemplate } from './ModularTemplate';

/**
 * The kind stands twice, as the content has it: `block('title', a, b)` gives `{ title: { title:
 * [a, b] } }`. Without entries the list is empty.
 */
const block = (kind: string, ...entries: object[]): ModularBlock => ({
  [kind]: { [kind]: entries },
});

/**
 * The width of 343 is what the sizes expected below are worked out from.
 */
const draw = (
  modularBlocks: ModularBlock[],
  {
    substitutions,
    isTablet = false,
  }: { substitutions?: PlaceholderValues; isTablet?: boolean } = {},
) =>
  render(
    <Provider store={setupStore()}>
      <ModularTemplate
        modularBlocks={modularBlocks}
        platform={{ width: 343, isTablet, isLandscape: false }}
        substitutions={substitutions}
      />
    </Provider>,
  );

test('of each block the first kind and entry are drawn; what the app does not know is left out', () => {
  // The first block has a second kind and a second entry, and neither may show. The unknown kind,
  // the empty list and the record without a list are dropped before anything is drawn.
  draw([
    { ...block('title', { text: 'First' }, { text: 'Second' }), subtitle: {} },
    block('hologram', { text: 'Unknown' }),
    block('bodyText'),
    { subtitle: {} },
    block('bodyText', { text: 'Last', alignment: 'RIGHT', colour: 'ff0000' }),
  ]);
  expect(screen.getByTestId('modularTitle')).toHaveTextContent('First');
  // "RIGHT" is matched in lower case, and the colour gets the "#" it lacks.
  expect(screen.getByText('Last')).toHaveStyle({ textAlign: 'right', color: '#ff0000' });
  expect(screen.queryByText(/Second|Unknown/)).toBeNull();
});

test('what an editor got wrong costs its block alone', () => {
  fakeService(() => ({}));
  // React logs an error thrown while drawing even when a boundary catches it, which would fill the
  // output of a passing test.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Some of these are dropped by `readBlock`: null, the string in place of a list, and
  // "constructor", which a plain object would find among its inherited members but a Map does not.
  // The others get as far as being drawn. The last block has wrong values too, and must still show
  // its text.
  const blocks = [
    null as never,
    block('title', { text: { en: 'A record' } }),
    { title: { title: 'No list' } },
    block('carousel', { cards: [null] }),
    block('constructor', { text: 'No block' }),
    block('bodyText', { text: 'Last', alignment: null, colour: 7 }),
  ];
  draw(blocks, { substitutions: { causeName: 'Owls Hill' } });
  expect(screen.getByText('Last')).toBeOnTheScreen();
});

test('placeholders are filled in wherever there is a value, in what is shared too', async () => {
  const sent = fakeService(() => ({}));
  const openSheet = jest.spyOn(share, 'share').mockResolvedValue({ action: 'sharedAction' });
  // "$&" means "the matched text" in a replacement string of `String.replace`, so a name that
  // holds it shows whether values are put in literally. `causeName` has no value here, so its
  // placeholder has to stay.
  draw(
    [
      block('title', { text: '{{supporterName}} {{supporterName}} {{causeName}}' }),
      block('share', { messageTitle: '{{donationAmount}}', messageBody: 'For {{causeName}}' }),
      block('share', { messageTitle: '', buttonText: 'Nothing to share' }),
    ],
    { substitutions: { supporterName: 'Ada $&', donationAmount: '£2.50' } },
  );
  expect(screen.getByText('Ada $& Ada $& {{causeName}}')).toBeOnTheScreen();
  expect(screen.queryByText('Nothing to share')).toBeNull();

  // The first share block names no button text, so the standard label is the one to press.
  fireEvent.press(screen.getByText('Share'));
  // Sharing and reporting go through promises; a timer runs after those already waiting, so the
  // report is out before it is looked at.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(openSheet).toHaveBeenCalledWith({ title: '£2.50', message: 'For {{causeName}}' });
  expect(sent[0].body).toMatchObject({
    event: 'campaignSharedContent',
    level: 'info',
    eventData: { outcome: { action: 'sharedAction', title: '£2.50' } },
  });
});

test('buttons and pictures lead where the content says', () => {
  fakeService(() => ({}));
  const open = jest.fn();
  navigateToScreen.provide((_, route, parameter) => () => open(route, parameter));
  const image = { uid: 'a9', filename: 'how it works.png' };
  draw([
    block('callToAction', { text: 'Find a brand', type: 'primary', destination: 'qby://home' }),
    block('linkButton', { buttonText: 'Donation', buttonLink: 'qby://donation/7?at=x' }),
    block('generalImage', {
      image,
      imageWidth: 600,
      imageHeight: 300,
      destination: 'qby://browse',
    }),
    block('linkButton', { buttonText: 'Nowhere' }),
    block('imageColumns', {
      columns: [
        { image, callToAction: true, buttonText: 'See offers', destination: 'qby://offers' },
        { image, callToAction: true, buttonText: 'Dead button' },
      ],
    }),
  ]);
  // Pressed first because it has no destination: had it led anywhere, the list of calls below
  // would start with it.
  fireEvent.press(screen.getByText('Nowhere'));
  fireEvent.press(screen.getByText('Find a brand'));
  fireEvent.press(screen.getByText('Donation'));
  // The column's picture is a link with the same name, so the first match is taken, which is the
  // general image.
  fireEvent.press(screen.getAllByRole('link', { name: 'how it works' })[0]);
  fireEvent.press(screen.getByText('See offers'));
  expect(screen.queryByText('Dead button')).toBeNull();
  // The list is compared as a whole, so an extra call fails too. The donation's "7" arrives
  // without the query that follows it.
  expect(open.mock.calls).toEqual([
    ['HomeTab', undefined],
    ['DonationConfirmationPage', '7'],
    ['BrowseMainPage', undefined],
    ['OffersTab', undefined],
  ]);
  // 300 / 600 of 343 is 171.5, which is rounded to 172.
  expect(screen.getAllByTestId('CachedImage')[0]).toHaveStyle({ width: 343, height: 172 });
});

test('a download that is no animation leaves no room behind, and one card has its dot', async () => {
  // The address of the animation answers with markup instead of JSON, so there is nothing to play.
  fakeService(({ url }) => (url.endsWith('wave.json') ? '<html>' : {}));
  draw([
    block('animation', { image: { uid: 'a1', filename: 'wave.json' } }),
    block('carousel', { cards: [{ title: { text: 'Alone' } }] }),
  ]);
  // Lets the download end first; before that, a missing animation would prove nothing.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(screen.queryByTestId('LottieAnimation')).toBeNull();
  expect(screen.getByTestId('step-0')).toBeOnTheScreen();
});

const PICTURE = 'https://x.example/back.png';

// A picture behind the page takes both the phone's and the tablet's field. With one absent or
// null, the page falls back to its colour.
test.each<[string, ModularPageSettings, boolean]>([
  ['both pictures', { backgroundImagePhone: PICTURE, backgroundImageTablet: 'blt1234' }, true],
  ['one picture', { backgroundImagePhone: PICTURE }, false],
  ['a lost one', { backgroundImagePhone: null, backgroundImageTablet: 'blt1234' }, false],
])('a page with %s has a picture behind it: %s', (_, page, hasPicture) => {
  render(<ModularPage page={{ ...page, backgroundColour: 'ffd44a' }} onPressDismiss={() => {}} />);
  expect(screen.queryByTestId('modularCampaignBackgroundImage') !== null).toBe(hasPicture);
  // With a picture the container has to be see-through, or its colour would cover what lies behind
  // it.
  expect(screen.getByTestId('modularCampaignContainer')).toHaveStyle({
    backgroundColor: hasPicture ? 'transparent' : '#ffd44a',
  });
});
