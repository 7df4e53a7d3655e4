/*
 * Tests which rows makeHomeRows gives, and in what order. Each case lays a few facts over FACTS
 * and compares the types of the rows, so their keys and contents are not checked.
 */
import { makeHomeRows, type HomeRowFacts } from './homeRows';

/**
 * The default replaces undefined but not null, so a case can pass null to make a section without
 * content.
 */
const section = (type: string, key: number, content: unknown = { key }) => ({ type, key, content });
const header = section('homeHeader', 0);
const favourites = section('favourites', 1, { heading: 'Your favourites' });
const banner = section('dashboardTenancyBanner', 2, [{ campaignUid: 'b1' }, { campaignUid: 'b2' }]);
const category = section('retailerCategory', 3);

const FACTS: HomeRowFacts = {
  sections: [header, favourites, banner, category],
  isWaiting: false,
  bannerUid: 'b1',
  showsReferral: false,
  showsCampaignCard: false,
  showsAndroidPrompt: false,
  showsHowToRaise: false,
};
/**
 * What remains of the four sections in FACTS: the header is left out, and the banner stays because
 * 'b1' is among its campaigns.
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
    { showsReferral: true, showsCampaignCard: true, showsAndroidPrompt: true },
    ['referral', 'CampaignCard', 'androidDrPrompt', ...CONTENT],
  ],
  [
    'the guide in place of the content',
    { showsHowToRaise: true },
    ['favourites', 'showMeHowToRaise'],
  ],
  [
    'the campaign card below the guide',
    { showsHowToRaise: true, showsCampaignCard: true },
    ['favourites', 'showMeHowToRaise', 'CampaignCard'],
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
  // The case's facts are spread last, so even `bannerUid: undefined` replaces 'b1'.
  const types = makeHomeRows({ ...FACTS, ...facts }).map(({ type }) => type);
  // The header and the search bar are expected in every case, also while waiting or without
  // content.
  expect(types).toEqual(['Header', 'SearchBar', ...expected]);
});
