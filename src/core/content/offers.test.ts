/*
 * Runs the loads of the Offers tab against a fake service and checks what ends up in the store,
 * what was requested and what was reported. The helpers build entries as the content service and
 * the retailer request give them, and answerWith picks its answer by the address asked for.
 * loadOffers makes a new store for each call, so what two calls share is the module state of the
 * loader, such as the load on its way. The later tests play overlapping and failing loads against
 * each other.
 */
import { fakeService, OFFLINE } from '../http/testing';
import { setupStore } from '../store';
import { getOffersData, refreshOffers } from './offers';

/**
 * Forty times one digit: 'a' gives a hash that passes the check, 'A' one that fails it, because
 * capitals are not accepted.
 */
const hashOf = (digit: string) => digit.repeat(40);

/**
 * On sale by its dates unless the fields say otherwise; they are spread last and so replace the
 * defaults.
 */
const offer = (uid: string, retailerHash: string, fields = {}) => ({
  uid,
  retailerHash,
  description: '<p>10% <b>off</b></p>',
  startDate: '2024-01-01T00:00:00.000Z',
  endDate: '2098-12-31T23:59:59.000Z',
  ...fields,
});

/**
 * The cards lie two levels deep because the loader reads them from campaignCards.campaignCards of
 * a block.
 */
const section = (sectionTitle: string, ...campaignCards: object[]) => ({
  campaignCards: { campaignCards: { sectionTitle, campaignCards } },
});

const picture = { url: 'https://pictures.example/p.png' };
const promotion = (uid: string, fields = {}) => ({
  _metadata: { uid },
  backgroundImage: picture,
  backgroundImageTabletPortrait: picture,
  backgroundImageTabletLandscape: picture,
  ...fields,
});

/**
 * The outer hash is the one that offers are matched by; the uri takes its first digit, so the hash
 * of 'b' gives shop-b.
 */
const retailer = (hash: string, headlineRates = {}) => ({
  hash,
  retailer: { hash, uri: `shop-${hash[0]}`, name: 'Shop', logoUri: 'logo', headlineRates },
});

/** What was sent, apart from events, and what they report. */
function answerWith(content: unknown, retailers: unknown[] = []) {
  // The list goes on growing as requests are sent, so both functions below filter it when they are
  // called, not here.
  const sent = fakeService(({ url }) => {
    if (url.includes('mobile_app_trending_offers')) return content;
    return url.includes('retailer/bulk') ? { details: { retailers } } : {};
  });
  return {
    requests: () => sent.filter(({ url }) => /trending_offers|retailer\/bulk/.test(url)),
    reports: async () => {
      // Reports are sent without anybody waiting for them; one turn of the timer lets them reach
      // the list before it is read.
      await new Promise((resolve) => setTimeout(resolve));
      return sent
        .map(({ body }) => body as { category?: string; eventData?: { message: string } })
        .filter((body) => body?.category === 'monitoring')
        .map(({ eventData }) => eventData?.message);
    },
  };
}

async function loadOffers() {
  const store = setupStore();
  await store.dispatch(getOffersData(true));
  return store.getState().offersContent;
}

test('offers appear with their retailer while they last', async () => {
  const { requests, reports } = answerWith(
    {
      modularBlocks: [
        section(
          'Top',
          offer('rate', hashOf('a')),
          offer('override', hashOf('a'), { rateTextOverride: '5%', hideExpiryDate: true }),
          offer('bare', hashOf('b'), { description: null, expiryDateTextOverride: 'Soon' }),
          offer('unknown', hashOf('c')),
          offer('capital', hashOf('A')),
          offer('over', hashOf('a'), { endDate: '2024-02-01T00:00:00.000Z' }),
        ),
        section('All over', offer('over', hashOf('a'), { endDate: 'never' })),
        section('Gone shops', offer('gone', hashOf('d'))),
        {
          promotionalCarousel: {
            promotionalCarousel: [
              {
                carousel: [
                  promotion('whole'),
                  promotion('torn', { backgroundImageTabletPortrait: { url: '' } }),
                ],
              },
            ],
          },
        },
      ],
    },
    [
      retailer(hashOf('a'), { percentage: '3%', monetary: '£2' }),
      retailer(hashOf('b')),
      { hash: hashOf('c'), retailer: null },
    ],
  );

  const { offersCategories, promotionalCards, isLoading } = await loadOffers();
  expect(isLoading).toBe(false);
  expect(promotionalCards).toMatchObject([{ cardUid: 'whole' }]);
  // 'All over' is gone because its one offer is out of date, while 'Gone shops' stays with an
  // empty list: its offer is current, but the answer has no retailer for it.
  expect(offersCategories).toMatchObject([
    {
      sectionTitle: 'Top',
      offers: [
        { id: 'rate', title: 'Up to 3% donation', description: '10% off' },
        { id: 'override', title: 'Up to 5% donation', endDate: null },
        {
          id: 'bare',
          title: 'Donation rate not available',
          description: '',
          endDate: 'Soon',
          retailerDeepLink: expect.stringMatching(/\/retailer\/shop-b\/visit\/\?alertId=.+/),
        },
      ],
    },
    { sectionTitle: 'Gone shops', offers: [] },
  ]);
  // Six offers went in: 'unknown' falls out for its null retailer, 'capital' for its hash and
  // 'over' for its end date.
  expect(offersCategories[0].offers).toHaveLength(3);
  // The hash of 'a' is sent twice, once for each current offer that has it. The outdated offers
  // and the capital hash are left out before the request.
  expect(requests()[1]).toMatchObject({
    url: expect.stringContaining('supportingRegisteredCharity=true'),
    body: ['a', 'a', 'b', 'c', 'd'].map(hashOf),
  });
  // Only the malformed hash is reported; a retailer missing from the answer is passed over
  // silently.
  expect(await reports()).toEqual(['ContentCache trending invalid offer']);
});

// The one hash is malformed, so the list to ask for is empty and the content request stays the
// only one. The section remains, as its offer is current.
test('without a valid offer no retailers are asked for', async () => {
  const { requests } = answerWith({ modularBlocks: [section('Top', offer('x', '../user'))] });
  expect((await loadOffers()).offersCategories).toEqual([{ sectionTitle: 'Top', offers: [] }]);
  expect(requests()).toHaveLength(1);
});

// The two calls use different stores and still send one request, because the load on its way is
// kept by the module. Once it has ended, a third call asks again.
test('a link into the Offers tab and the tab itself share one load', async () => {
  const { requests } = answerWith({ modularBlocks: [] });
  await Promise.all([loadOffers(), loadOffers()]);
  expect(requests()).toHaveLength(1);
  await loadOffers();
  expect(requests()).toHaveLength(2);
});

// The answer for the charity is held back until the load for the other cause has ended. Its 9%
// then arrives last and must not replace the 1% on view.
test('the rates for the cause of now stay, whichever come last', async () => {
  const content = { modularBlocks: [section('Top', offer('rate', hashOf('a')))] };
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => (answerLate = resolve));
  let isAway = false;
  fakeService(async ({ url }) => {
    if (isAway) return OFFLINE;
    if (!url.includes('retailer/bulk')) return content;
    const isCharity = url.endsWith('=true');
    if (isCharity) await late;
    return {
      details: { retailers: [retailer(hashOf('a'), { percentage: isCharity ? '9%' : '1%' })] },
    };
  });
  const store = setupStore();
  const shown = () => store.getState().offersContent;
  const first = store.dispatch(getOffersData(true));
  await store.dispatch(refreshOffers(false));
  answerLate();
  await first;
  expect(shown()).toMatchObject({
    isLoading: false,
    offersCategories: [{ offers: [{ title: 'Up to 1% donation' }] }],
  });

  // With nothing on its way, a failing refresh rejects before it dispatches anything, so the state
  // is still the very same object.
  isAway = true;
  const before = shown();
  await expect(store.dispatch(refreshOffers(true))).rejects.toThrow();
  expect(shown()).toBe(before);
});

// A failed load must be told apart from a tab without offers, which is what isError is for. In the
// second half the refresh meets a load on its way and joins the ordinary path, so it resolves with
// the failed state instead of rejecting.
test('content that cannot be had is no empty Offers tab', async () => {
  const { reports } = answerWith(OFFLINE);
  const failed = { offersCategories: [], promotionalCards: [], isLoading: false, isError: true };
  expect(await loadOffers()).toEqual(failed);
  expect(await reports()).toEqual(['ContentCache trending offers - caught exception']);

  const store = setupStore();
  const first = store.dispatch(getOffersData(true));
  await store.dispatch(refreshOffers(false));
  await first;
  expect(store.getState().offersContent).toEqual(failed);
});
