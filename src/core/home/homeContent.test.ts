/*
 * Checks how the home's blocks become the sections that one member sees, and how loading puts them
 * into the store. The first half builds sections straight from faked blocks and looks at slides,
 * banners and promotions under a fixed clock. The second half dispatches the load and looks at the
 * store, the reports and the number of requests. Dates decide much of the outcome, so the cases
 * lie close around `NOW`.
 */
import { crashReporter } from '@/platform/crashReporter';
import { windowFacts } from '@/platform/windowFacts';

import { forgetAnswers } from '../http/sharing';
import { fakeService, type SentRequest } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import { setupStore } from '../store';
import type { HomepageSection } from '../store/slices/homepageContent';
import { ContentCacheClient, type ModularBlock } from '../api/ContentCacheClient';
import { getHomepageContent, getHomepageContentV2 } from './homeContent';

// Half past midnight in summer time: by UTC, the day before.
const NOW = new Date('2024-05-15T00:30:00.000+01:00');
/**
 * Both name the same segment, so a difference in the result comes from the switch alone.
 */
const OFF = { isOn: false, id: 'sports' };
const ON = { isOn: true, id: 'sports' };

beforeEach(() => {
  // The clock stands still, yet the real timers go on working: the tests wait for requests and
  // reports with them.
  jest.useFakeTimers({ now: NOW, doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] });
  jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The service repeats the kind inside the block, so `block('favourites', {})` gives `{ favourites:
 * { favourites: [{}] } }`. Without entries the inner list is empty.
 */
const block = (type: string, ...entries: object[]): ModularBlock => ({
  [type]: { [type]: entries },
});

/** Answers the two requests for the home; events go nowhere. */
const answerWith = (modularBlocks: unknown) =>
  fakeService(({ url }) => {
    if (url.includes('type=home_header')) return { title: 'Header' };
    return url.includes('type=mobile_app_modular_home') ? { modularBlocks } : {};
  });

const build = (
  blocks: ModularBlock[],
  { personalisation = OFF, isCauseAdmin = false, bigDonations = false } = {},
) => {
  answerWith(blocks);
  return getHomepageContentV2(personalisation, isCauseAdmin, bigDonations);
};

/**
 * Due at `NOW` and meant for both platforms, unless a test overrides a field.
 */
const slide = (uid: string, fields = {}) => ({
  uid,
  startDate: '2024-01-01',
  endDate: '2034-12-31',
  product: ['ios', 'android'],
  ...fields,
});
const carousel = (audienceSegment: string[], ...slides: object[]) => ({ audienceSegment, slides });
/**
 * Skips the header, which is the first section, and reads the second. The big donations slide has
 * no uid and shows up by its type instead.
 */
const uidsOf = ([, { content }]: HomepageSection[]) =>
  (content as { slides: { uid?: string; slideType?: string }[] }).slides.map(
    ({ uid, slideType }) => uid ?? slideType,
  );

/**
 * Over since the midnight before `NOW`, half an hour ago.
 */
const expired = { endDate: '2024-05-14' };
const sports = carousel(['sports'], slide('sport'));
const everyone = carousel(['default'], slide('all'));

// The member's own segment falls back to the default in two cases: when no carousel names it, and
// when its carousel has no slide that is due. The big donations slide does not count as due
// content; it is put in front of whatever was chosen.
test.each([
  [
    'the default while personalisation is off',
    [sports, everyone],
    { personalisation: OFF },
    ['all'],
  ],
  ['the own segment while it is on', [everyone, sports], { personalisation: ON }, ['sport']],
  ['the default for a segment without carousel', [everyone], { personalisation: ON }, ['all']],
  [
    'the default when nothing of the own segment is due',
    [carousel(['sports'], slide('sport', expired)), everyone],
    { personalisation: ON },
    ['all'],
  ],
  ['nothing when all is over', [carousel(['default'], slide('all', expired))], {}, []],
  [
    'the big donations alone when all is over',
    [carousel(['default'], slide('all', expired))],
    { bigDonations: true },
    ['bigDonations'],
  ],
  ['the big donations first', [everyone], { bigDonations: true }, ['bigDonations', 'all']],
])('a tenancy carousel shows %s', async (_, carousels, member, shown) => {
  expect(uidsOf(await build([block('tenancyCarousel', ...carousels)], member))).toEqual(shown);
});

// A date without a time covers its whole local day: as an end, "2024-05-14" lasts until
// 23:59:59.999, half an hour before `NOW`. A bound with a time is exact, and the last millisecond
// still counts. A null bound becomes time 0, so as a start it has long passed, and as an end too.
test.each([
  ['on its first day', true, { startDate: '2024-05-15' }],
  ['on its last day', true, { endDate: '2024-05-15' }],
  ['after its last day', false, { endDate: '2024-05-14' }],
  ['at its last moment', true, { endDate: NOW.toISOString() }],
  ['after its last moment', false, { endDate: new Date(+NOW - 1).toISOString() }],
  ['with an open start', true, { startDate: null }],
  ['with an open end', false, { endDate: null }],
  ['for the other platform', false, { product: ['ios'] }],
])('a slide %s is shown: %s', async (_, isShown, fields) => {
  jest.replaceProperty(windowFacts, 'platformName', 'android');
  const blocks = [block('tenancyCarousel', carousel(['default'], slide('s', fields)))];
  expect(uidsOf(await build(blocks))).toEqual(isShown ? ['s'] : []);
});

/**
 * Without overrides the campaign runs at `NOW` and has a picture for the phone alone, so the
 * tablet pictures come out as null.
 */
const campaign = (uid: string, campaignType: string, fields = {}) => ({
  campaignType,
  startDate: '2024-05-01T00:00:00.000Z',
  endDate: '2034-06-01T00:00:00.000Z',
  _metadata: { uid },
  mobileAppData: { phone: { uid: 'a4', filename: 'my banner 1.png' } },
  ...fields,
});

test('blocks become numbered sections with what their cards draw', async () => {
  const sections = await build([
    block('personasCarousel', {}),
    block('promotionalCard', { headerText: 'Sale', textColour: '0c4758', supporterOnly: true }),
    block('retailerCategory', { heading: 'Food', retailers: [{ hash: 'a' }, { hash: 'b' }] }),
    block('dashboardTenancyBanner', {
      campaigns: [
        campaign('b1', 'App'),
        campaign('b2', 'BOTH'),
        campaign('b3', 'web'),
        campaign('b4', 'app', { endDate: '2024-05-14' }),
        campaign('b5', 'app', { startDate: '2024-05-15' }),
      ],
    }),
    block('retailerCategory', { heading: 'Home', retailers: [] }),
    block('favourites', {}),
    block('somethingNew'),
    block('categoryBrowser', { buttonText: 'Browse' }),
  ]);

  expect(sections.map(({ type }) => type)).toEqual([
    'homeHeader',
    'promotionalCard',
    'retailerCategory',
    'dashboardTenancyBanner',
    'retailerCategory',
    'favourites',
    'somethingNew',
    'categoryBrowser',
  ]);
  // The numbers are given after the filtering. The personas block is gone and the header is added
  // in front, so the eight blocks end up as keys 0 to 7 without a gap.
  expect(sections.map(({ key }) => key)).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  const [header, card, food, banners, home, favourites, unknown, browser] = sections.map(
    ({ content }) => content,
  );
  expect(header).toEqual({ title: 'Header' });
  expect(card).toMatchObject({
    title: 'Sale',
    textColor: '#0c4758',
    buttonColour: undefined,
    textAlignment: 'Left',
    backgroundImage: null,
  });
  // The first retailer category gets the mark; the later one gets false rather than undefined.
  expect(food).toMatchObject({ hashList: ['a', 'b'], isLoading: true, isFirstRetailer: true });
  expect(home).toMatchObject({ isFirstRetailer: false });
  // "b2" shows that the type is compared without regard to case. "b3" is for the web, "b4" has
  // ended, and "b5" is not there yet although a slide with the same start date would be.
  expect(banners).toMatchObject([
    {
      campaignUid: 'b1',
      backgroundImage: `${AppConfig.contentCacheImageBase}a4/my%20banner%201.png`,
      backgroundImageTabletPortrait: null,
    },
    { campaignUid: 'b2' },
  ]);
  expect(favourites).toEqual({ key: 5, heading: 'Your favourites' });
  // A block without entries still becomes a section, but has no content.
  expect(unknown).toBeUndefined();
  expect(browser).toEqual({ buttonText: 'Browse' });
});

// Each role is shut out by the other role's mark, so a promotion that has both marks reaches
// nobody.
test.each([
  [true, ['all', 'admins']],
  [false, ['all', 'supporters']],
])('an administrator (%s) gets the promotions for %s', async (isCauseAdmin, shown) => {
  const sections = await build(
    [
      block('promotionalCard', { headerText: 'all' }),
      block('promotionalCard', { headerText: 'admins', adminOnly: true }),
      block('promotionalCard', { headerText: 'supporters', supporterOnly: true }),
      block('promotionalCard', { headerText: 'nobody', adminOnly: true, supporterOnly: true }),
    ],
    { isCauseAdmin },
  );
  expect(sections.slice(1).map(({ content }) => (content as { title: string }).title)).toEqual(
    shown,
  );
});

describe('loading', () => {
  const load = (store: ReturnType<typeof setupStore>, bigDonations = false) =>
    store.dispatch(getHomepageContent(false, OFF, bigDonations));
  const isMonitoring = ({ body }: SentRequest) =>
    (body as { category?: string })?.category === 'monitoring';

  // Three ways for the building to throw: a date that cannot be parsed, a missing carousel to fall
  // back on, and a missing list to spread. The thunk turns each into an empty home.
  test.each([
    [
      'a slide without a date',
      [block('tenancyCarousel', carousel(['default'], slide('s', { startDate: '' })))],
    ],
    ['no default carousel', [block('tenancyCarousel', sports)]],
    ['no blocks', undefined],
  ])('%s leaves the home empty and is reported once', async (_, blocks) => {
    const sent = answerWith(blocks);
    const store = setupStore();
    await load(store);
    expect(store.getState().homepageContent).toEqual({ sections: [], isLoading: false });
    expect(crashReporter.recordError).toHaveBeenCalledTimes(1);
    // The load does not wait for its report, so the report gets a turn to be sent.
    await new Promise((resolve) => setTimeout(resolve));
    expect(sent.filter(isMonitoring)).toMatchObject([
      {
        body: {
          level: 'Error',
          eventData: { message: 'ContentCache homepage - caught exception' },
        },
      },
    ]);
  });

  // The two requests are the header and the blocks of the first load. The second load works out
  // its sections from the same answer, now with the big donations.
  test('a second load works with the answer that is there', async () => {
    const store = setupStore();
    const sent = answerWith([block('tenancyCarousel', everyone)]);
    await load(store);
    await load(store, true);
    expect(uidsOf(store.getState().homepageContent.sections)).toEqual(['bigDonations', 'all']);
    expect(sent).toHaveLength(2);
  });

  test('the newest of two loads decides, however late the other is answered', async () => {
    const store = setupStore();
    answerWith([block('tenancyCarousel', everyone)]);
    let answerLate = () => {};
    // Holds back just one call, the header request of the first load. Later calls go through to
    // the fake service.
    jest
      .spyOn(ContentCacheClient, 'getContentByTypeAndId')
      .mockImplementationOnce(() => new Promise((resolve) => (answerLate = () => resolve({}))));
    const first = load(store);
    // Otherwise the second load would share the request that is still hanging, and wait with the
    // first.
    forgetAnswers();
    await load(store, true);
    const { homepageContent } = store.getState();
    expect(homepageContent.isLoading).toBe(false);
    expect(uidsOf(homepageContent.sections)).toEqual(['bigDonations', 'all']);

    answerLate();
    await first;
    // The first load is complete by now, but finds itself overtaken and leaves the store as it
    // was.
    expect(store.getState().homepageContent).toEqual(homepageContent);
  });
});
