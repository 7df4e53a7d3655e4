/*
 * Tests the rules that turn content and member facts into list rows, and those that decide what a
 * second load may replace. The table starts from facts under which the content shows, and each
 * case overrides only what it is about. The second-load tests use category cards and compare with
 * `toBe` where the very same object has to survive.
 */
import { isStillLoading, keepShownSections, makeHomeRows, type HomeRowFacts } from './homeRows';

const section = (type: string, key: number, content: unknown = { key }) => ({ type, key, content });
const header = section('homeHeader', 0);
const favourites = section('favourites', 1, { heading: 'Your favourites' });
/**
 * The member data can pick either campaign here, while 'b3' matches neither and so removes the
 * whole section.
 */
const banner = section('dashboardTenancyBanner', 2, [{ campaignUid: 'b1' }, { campaignUid: 'b2' }]);
const category = section('retailerCategory', 3);

const FACTS: HomeRowFacts = {
  sections: [header, favourites, banner, category],
  isWaiting: false,
  bannerUid: 'b1',
  showsCampaignCard: false,
  showsAndroidPrompt: false,
  showsHowToRaise: false,
};
/**
 * `homeHeader` is among the sections in `FACTS` but missing here, because it never becomes a row.
 */
const CONTENT = ['favourites', 'dashboardTenancyBanner', 'retailerCategory'];

test.each<[string, Partial<HomeRowFacts>, string[]]>([
  ['the content in its order, without its header', {}, CONTENT],
  [
    'no banner that the member data do not name',
    { bannerUid: 'b3' },
    ['favourites', 'retailerCategory'],
  ],
  ['no banner without member data', { bannerUid: undefined }, ['favourites', 'retailerCategory']],
  [
    'the prompts above the content',
    { showsCampaignCard: true, showsAndroidPrompt: true },
    ['CampaignCard', 'androidDrPrompt', ...CONTENT],
  ],
  [
    'the guide in place of the content',
    { showsHowToRaise: true },
    ['favourites', 'showMeHowToRaise'],
  ],
  ['a retry when there is no content', { sections: [] }, ['EmptyScreen']],
  ['a retry when nothing of it is for the member', { sections: [header] }, ['EmptyScreen']],
  [
    'nothing of a section that came without content',
    { sections: [section('promotionalCard', 1, null), category] },
    ['retailerCategory'],
  ],
  ['placeholders while waiting', { isWaiting: true }, ['Loading']],
])('below the search the list holds %s', (_, facts, expected) => {
  // Only types and their order are compared. The header and the search bar lead every list, so the
  // table leaves them out.
  const types = makeHomeRows({ ...FACTS, ...facts }).map(({ type }) => type);
  expect(types).toEqual(['Header', 'SearchBar', ...expected]);
});

test('a section without content counts as not loading', () => {
  expect(isStillLoading(section('promotionalCard', 1, undefined))).toBe(false);
  expect(isStillLoading(section('retailerCategory', 1, { isLoading: true }))).toBe(true);
});

describe('a second load', () => {
  // Loading and filled cards with the same heading differ only in `isLoading` and `retailers`,
  // which the comparison of sections ignores. Another heading makes them different sections.
  const card = (heading: string, isLoading: boolean) => ({
    key: 0,
    heading,
    isLoading,
    hashList: ['shop'],
    retailers: [isLoading ? 'placeholder' : 'shop'],
  });
  const fresh = (heading: string) => section('retailerCategory', 0, card(heading, true));
  const filled = section('retailerCategory', 0, card('Groceries', false));

  test('leaves a category that it brings again with its retailers', () => {
    // The new section is a different object with the same substance, and it is still loading. It
    // has no retailers to offer yet, so the filled one stays.
    const [kept] = keepShownSections([filled], [filled], [fresh('Groceries')]);
    expect(kept).toBe(filled);
  });

  test('replaces what has changed', () => {
    const changed = fresh('Gardens');
    expect(keepShownSections([filled], [filled], [changed])).toEqual([changed]);
  });

  test('lets the retailers in that were asked for before it, and none be asked for again', () => {
    // The two are equal but separate objects: `first` is on view and `second` is what the next
    // load delivered. After the first call `shown` holds `first` while the state before holds
    // `second`, so the arriving `filled` matches neither by identity and its retailers are copied
    // into `first`.
    const first = fresh('Groceries');
    const second = fresh('Groceries');
    const shown = keepShownSections([first], [first], [second]);
    const [withRetailers] = keepShownSections(shown, [second], [filled]);
    expect(withRetailers).toEqual(filled);
    // The card asks for its retailers whenever it gets another list of them.
    const listOf = ({ content }: typeof first) => (content as { hashList: string[] }).hashList;
    // `card` builds a new `hashList` on each call, so an equal list is not enough. Only identity
    // shows that the list of `first` was carried over.
    expect(listOf(withRetailers as typeof first)).toBe(listOf(first));
  });
});
