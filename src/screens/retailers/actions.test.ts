/*
 * Runs the retailer thunks against a real store, with the calls of ApiClient replaced by spies,
 * and checks what ends up in the state. The first group covers a single retailer's page: late
 * answers, rates, the choice of browser and failures. The second covers lists, where a preview
 * competes with the full list and a home card drops unknown retailers. Delays of a few
 * milliseconds put the answers in the order that each case needs.
 */
import { ApiClient } from '@/core/api/ApiClient';
import type { CategoryContents, Retailer } from '@/core/api/retailers';
import * as device from '@/core/config/device';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { HeadlineRates } from '@/core/helpers/rates';
import { connectivity } from '@/platform/connectivity';

import {
  getRetailerDetails,
  loadHomeScreenCategoryContent,
  loadRetailerCategoryContents,
} from './actions';

const makeRetailer = (hash: string, more?: Partial<Retailer>): Retailer => ({
  id: 1,
  hash,
  name: `Shop ${hash}`,
  uri: `shop-${hash}`,
  logoUri: `https://pictures.example/${hash}.png`,
  headlineRates: { percentage: '5%' },
  description: '',
  ...more,
});

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/**
 * A timer of 0 ms fires after the promise callbacks that are already queued, so an answer that is
 * mocked as resolved or rejected has reached the store by then.
 */
const settle = () => pause(0);

let store: ReturnType<typeof setupStore>;
beforeEach(() => {
  // Each test gets a fresh store, but the guards against late answers belong to the actions module
  // and outlast it.
  store = setupStore();
});
afterEach(() => jest.restoreAllMocks());

describe('the retailer page', () => {
  // Awaiting this does not wait for the retailer: the thunk starts the request and returns. That
  // is why the tests pause or settle before they read the entry.
  const load = (hash: string) => store.dispatch(getRetailerDetails(hash, true, 'TargetHomeScreen'));
  const entry = () => store.getState().retailerDetails.homeScreen;

  test.each([
    ['answer', () => makeRetailer('a')],
    [
      'failure',
      () => {
        throw new Error('too slow');
      },
    ],
  ])('drops the late %s of an earlier page', async (_, answerLate) => {
    // Shop a answers after 20 ms and shop b at once, so the answer to the first request arrives
    // last. The pause of 40 ms below outlasts both; with a shorter one the test could pass before
    // the late answer had its chance to do harm.
    jest.spyOn(ApiClient, 'getRetailerByHash').mockImplementation(async (hash) => {
      if (hash !== 'a') return makeRetailer(hash);
      await pause(20);
      return answerLate();
    });
    await load('a');
    await load('b');
    await pause(40);
    expect(entry()).toMatchObject({ dataAvailable: true, details: { uri: 'shop-b' } });
  });

  // With both rates present the percentage is the one told. A rate that is null, a rate that is
  // missing and no rates at all come out alike.
  test.each<[HeadlineRates | undefined, string, boolean]>([
    [{ percentage: '5%', monetary: '£2' }, 'up to 5% donation', true],
    [{ monetary: '£2' }, 'up to £2 donation', true],
    [{ percentage: null, monetary: null }, 'Donation rate not available', false],
    [{}, 'Donation rate not available', false],
    [undefined, 'Donation rate not available', false],
  ])('tells the rate of %j', async (headlineRates, donation, donationsAvailable) => {
    const answer = makeRetailer('a', { headlineRates });
    jest.spyOn(ApiClient, 'getRetailerByHash').mockResolvedValue(answer);
    await load('a');
    await settle();
    expect(entry().details).toMatchObject({ donation, donationsAvailable });
  });

  test.each([
    ['internalBrowserTabletIos', true, true],
    ['internalBrowserTabletAndroid', true, false],
    ['internalBrowserPhoneIos', false, true],
    ['internalBrowserPhoneAndroid', false, false],
  ])('%s chooses the browser of its device', async (flag, onTablet, onIOS) => {
    jest.spyOn(device, 'isTablet').mockReturnValue(onTablet);
    jest.spyOn(device, 'isIOS').mockReturnValue(onIOS);
    // Only the flag under test is set. Reading one of the other three would give undefined, and
    // the strict check for true would fail.
    const answer = makeRetailer('a', { appSettings: { [flag]: true } });
    jest.spyOn(ApiClient, 'getRetailerByHash').mockResolvedValue(answer);
    await load('a');
    await settle();
    expect(entry().details.useInAppBrowser).toBe(true);
  });

  test('without a connection the page fails, and the app stays', async () => {
    jest.spyOn(connectivity, 'fetch').mockResolvedValue({ isConnected: false });
    jest.spyOn(ApiClient, 'getRetailerByHash').mockRejectedValue(new Error('offline'));
    await load('a');
    await settle();
    expect(entry().isError).toBe(true);
    // A failed page marks only its own entry. Loading a home card differs: its failure goes to
    // handleNetworkState.
    expect(store.getState().appState.initialNavigationState.appIsOffline).toBe(false);
  });

  test('an answer without a name fails', async () => {
    // The cast gets past the type, which demands a name. makeDetails throws inside the promise, so
    // the missing name ends in the same failed state as a rejected request.
    const answer = { ...makeRetailer('a'), name: undefined } as unknown as Retailer;
    jest.spyOn(ApiClient, 'getRetailerByHash').mockResolvedValue(answer);
    await load('a');
    await settle();
    expect(entry()).toMatchObject({ isError: true, dataAvailable: false });
  });
});

describe('lists', () => {
  const category = {
    key: 0,
    isLoading: true,
    heading: 'Pets',
    description: '',
    categoryPath: 'pets',
    retailers: [],
  };
  // The total stays 20 whatever the count, since the description is made from the total and not
  // from the length of the list.
  const contents = (count: number): CategoryContents => ({
    category: { categoryPath: 'pets' },
    totalRetailerCount: 20,
    subCategories: [],
    retailers: Array.from({ length: count }, (_, index) => ({
      retailer: makeRetailer(String(index)),
    })),
  });

  test('a preview that comes late does not cut the full list', async () => {
    store.dispatch({ type: ACTIONS.CategoryLoadRootCompleted, payload: [category] });
    jest
      .spyOn(ApiClient, 'getRetailerCategoryContents')
      .mockImplementation(async (_path, _charity, limit) => {
        // The preview is the only call with a limit, so it alone is delayed. The mock gives it 20
        // retailers too; the cut to 6 would come from the thunk's own slice.
        if (limit) await pause(20);
        return contents(20);
      });
    const load = (limit?: number) =>
      store.dispatch(loadRetailerCategoryContents({ category, limit, registeredCharity: true }));
    // The order matters: load(6) starts first and is overtaken by load(). The full list is stored
    // at once, and the preview that comes 20 ms later is dropped instead of leaving 6 retailers.
    await Promise.all([load(6), load()]);

    const [{ retailers, description }] = store.getState().retailerCategories.categories;
    expect(retailers.map(({ key }) => key)).toEqual(Array.from({ length: 20 }, (_, at) => at + 1));
    expect(description).toBe('20 retailers available');
  });

  test('a home card leaves out what the service does not know', async () => {
    // The thunk sends this key as the index of its payload. The section has key 3 but stands at
    // position 0, so the two cannot be mixed up unnoticed.
    const content = { key: 3, isLoading: true, hashList: ['a', 'b', 'c'], retailers: [] };
    store.dispatch({
      type: ACTIONS.SetHomepageContent,
      payload: [{ type: 'retailerCategory', key: 3, content }],
    });
    jest.spyOn(ApiClient, 'getRetailerBulkData').mockResolvedValue([
      { hash: 'a', retailer: makeRetailer('a') },
      { hash: 'b', retailer: null },
      { hash: 'c', retailer: makeRetailer('c') },
    ]);
    await store.dispatch(loadHomeScreenCategoryContent(content, false, 'HomeTab'));
    // Keys are given after the unknown retailer is left out, so c gets 2 and not 3, and the
    // numbering has no gap.
    expect(store.getState().homepageContent.sections[0].content).toMatchObject({
      isLoading: false,
      retailers: [
        { key: 1, hash: 'a' },
        { key: 2, hash: 'c' },
      ],
    });
  });
});
