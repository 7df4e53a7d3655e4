/*
 * Runs the choice of a start message against a real store, device storage and a fake service, with
 * the clock held at a fixed moment. A test sets up the service's answers with `serve`, puts the
 * member's state in a fresh store through `choose`, and checks the chosen message and often what
 * was dispatched. Storage and the clock outlive a single test, so both are reset before the next
 * one. The cases lean on the order of the choice: link, welcome, product, streaks, then offer.
 */
import { AppConfig } from '@/core/config/AppConfig';
import { fakeService, OFFLINE } from '@/core/http/testing';
import { setupStore } from '@/core/store';
import type { AppState } from '@/core/store/slices/appState';
import { storage } from '@/platform/storage';

import { configureFlagr } from '../flags/flagClient';
import { expireInterstitial, loadInterstitial } from './interstitial';
import { chooseStartMessage, type StartMessage } from './startMessage';

const NOW = new Date('2024-05-01T09:30:00Z');
const DAY = 24 * 60 * 60 * 1000;
// Dates stand still until a test moves them, while these three stay real so that pending
// asynchronous work can settle without the clock being advanced.
jest.useFakeTimers({ now: NOW, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
configureFlagr({ endpoint: AppConfig.diceUrl, cacheTTL: 0 });

/**
 * Any other flag gets an undefined reference, which `findWelcome` takes as a variant without a
 * message.
 */
const REFERENCES: Record<string, string> = {
  'new-reg-ios-onboarding-single-page-message': 'welcome',
  'reg-ios-onboarding-day-zero-single-page-message': 'day-zero',
};
/**
 * Valid around `NOW`. The subheading is a single space on purpose: it trims to nothing, so the
 * retailer's rate has to fill in. The hash must match the `retailer/a` that `serve` looks for.
 */
const OFFER = {
  uid: 'i1',
  heading: 'Summer sale',
  subheading: ' ',
  startDate: '2024-04-01T00:00:00Z',
  endDate: '2024-06-01T00:00:00Z',
  retailerHash: 'a',
};

const serve = (entry: object | typeof OFFLINE = OFFER, retailer: object | typeof OFFLINE = {}) =>
  fakeService(({ url, body }) => {
    if (url.includes('type=interstitial')) return entry;
    if (url.includes('retailer/a')) {
      return retailer === OFFLINE ? OFFLINE : { details: { retailer } };
    }
    // Whatever is neither an interstitial nor the retailer is answered as a flag evaluation, so an
    // unexpected request does not fail here.
    const { flagKey = '' } = (body ?? {}) as { flagKey?: string };
    const variantAttachment = { reference: REFERENCES[flagKey] };
    return { flagKey, flagID: 7, segmentID: 3, variantID: 9, variantKey: 'A', variantAttachment };
  });

const TENANCY = { ios_app_interstitial_tenancy: 'i1' };
const PRODUCT = { ...TENANCY, ios_app_interstitial_product: 'p1' };
/**
 * Qualifies for both the welcome and the message of the first day, so the cases below can switch
 * off one and see the other.
 */
const NEW = { isNewUser: true, user: { registrationDate: NOW.toISOString() } };
const DAY_ZERO = { reference: 'day-zero', onceKey: '@dayZeroShown' };
const VISITED = { '@dayZeroShown': 'true' };

type State = Partial<Omit<AppState, 'user'>> & { user?: { registrationDate: string } };

/**
 * The first store only lends its default state. The user is merged on its own, because spreading
 * `state` alone would replace the whole user with just a registration date.
 */
async function choose(state: State = {}, variantName?: string) {
  const { appState } = setupStore().getState();
  const store = setupStore({
    appState: { ...appState, ...state, user: { ...appState.user, id: 42, ...state.user } },
    experiments: variantName ? { 'mobile-experiment-streaks': { variantName } as never } : {},
  });
  return { chosen: await store.dispatch(chooseStartMessage(store.getState())), store };
}

beforeEach(async () => {
  jest.setSystemTime(NOW);
  for (const key of ['@dayZeroShown', '@streaksSPMShown', '@tenancyInterstitial']) {
    await storage.removeItem(key);
  }
});

// The columns are the state, what is stored beforehand, and the expected choice. With the reminder
// on, a new member skips the welcome but still registered today, so the first day's message is
// chosen.
test.each<[string, State, Record<string, string>, StartMessage]>([
  ['nothing for most members', {}, {}, {}],
  ['nothing after a link', { ...NEW, initialDeepLinkState: { screen: 'OffersTab' } }, {}, {}],
  ['the welcome to a new member', NEW, {}, { reference: 'welcome' }],
  ['no welcome with the reminder on', { ...NEW, DREnabled: true }, {}, DAY_ZERO],
  ['the message of the first day', { ...NEW, isNewUser: false }, {}, DAY_ZERO],
  ['that message only once', { ...NEW, isNewUser: false }, VISITED, {}],
  ['a product before an offer', { udo: PRODUCT }, {}, { reference: 'p1', isProduct: true }],
  ['no offer twice in a run', { udo: TENANCY, interstitialDismissed: true }, {}, {}],
])('a start shows %s', async (_, state, stored, expected) => {
  serve();
  for (const [key, value] of Object.entries(stored)) await storage.setItem(key, value);
  const { chosen, store } = await choose(state);
  expect(chosen).toEqual(expected);
  expect(store.getState().appState.singlePageMessageOverride).toBe(expected.reference ?? null);
});

// The link is cleared from the state once home has been passed over, but kept for a non-supporter,
// who still has to follow it later.
test.each([
  ['is done with', false, undefined],
  ['waits for a member who has to change their cause first', true, 'OffersTab'],
])('a link that leads past home %s', async (_, isNonSupporter, screen) => {
  const { initialNavigationState } = setupStore().getState().appState;
  const { store } = await choose({
    initialNavigationState: { ...initialNavigationState, isNonSupporter },
    initialDeepLinkState: { screen: 'OffersTab' },
  });
  expect(store.getState().appState.initialDeepLinkState.screen).toBe(screen);
});

test('streaks are presented once, before an offer, and only in their experiment', async () => {
  serve();
  const offer = { interstitial: expect.objectContaining({ heading: 'Summer sale' }) };
  // The lower-case variant name does not count as being in the experiment, so the offer comes
  // through.
  expect((await choose({ udo: TENANCY }, 'treatment')).chosen).toEqual(offer);
  const presented = await choose({ udo: TENANCY }, 'Treatment');
  expect(presented.chosen).toEqual({
    reference: 'app-streaks-experiment',
    onceKey: '@streaksSPMShown',
  });
  // Choosing only hands out the `onceKey` and does not write it, so the test records the showing
  // itself.
  await storage.setItem('@streaksSPMShown', 'true');
  expect((await choose({ udo: TENANCY }, 'Treatment')).chosen).toEqual(offer);
});

// At exactly 14 days the closing time plus the fortnight equals now, which still suppresses; one
// millisecond more lets the offer back. In the last case the closed product `p1` yields nothing at
// all, as the tenancy `i1` is only looked at when no product is named.
test.each<[string, typeof TENANCY, number, boolean]>([
  ['for a fortnight to the millisecond', TENANCY, 14 * DAY, false],
  ['and no longer', TENANCY, 14 * DAY + 1, true],
  ['though another one waits behind it', PRODUCT, 13 * DAY, false],
])('what was closed stays away, %s', async (_, udo, later, isShown) => {
  serve();
  // Has to come before the clock moves, since the closing is stamped with the current time.
  await expireInterstitial(udo === PRODUCT ? 'p1' : 'i1');
  jest.setSystemTime(NOW.getTime() + later);
  const { chosen } = await choose({ udo });
  expect(Object.keys(chosen).length > 0).toBe(isShown);
});

test('a record that is no JSON keeps nothing away', async () => {
  serve();
  // A bare `i1` makes `JSON.parse` throw, which is read as nothing having been closed.
  await storage.setItem('@tenancyInterstitial', 'i1');
  expect((await choose({ udo: TENANCY })).chosen.interstitial).toBeTruthy();
});

// All three make `loadInterstitial` throw, which the choice turns into a dismissal. A missing end
// counts as outside the date range.
test.each<[string, object | typeof OFFLINE]>([
  ['is over', { ...OFFER, endDate: '2024-04-30T00:00:00Z' }],
  ['has no end', { ...OFFER, endDate: undefined }],
  ['cannot be had', OFFLINE],
])('an offer that %s gives way to home, and shows on the test page if it can', async (_, entry) => {
  serve(entry);
  const { chosen, store } = await choose({ udo: TENANCY });
  expect(chosen).toEqual({});
  expect(store.getState().appState.interstitialDismissed).toBe(true);
  // Test mode skips the date check, so the first two entries load, but it cannot make up for an
  // entry that fails to arrive.
  const preview = loadInterstitial('i1', { isRegisteredCharity: false, isTest: true });
  if (entry === OFFLINE) await expect(preview).rejects.toBeDefined();
  else expect(await preview).toMatchObject({ heading: 'Summer sale' });
});

test('a blank subtitle gives way to the rate, and without the retailer nothing shows', async () => {
  serve(OFFER, { logoUri: 'https://x.example/a.png', headlineRates: { monetary: '£5' } });
  expect((await choose({ udo: TENANCY })).chosen.interstitial).toMatchObject({
    subtitle: 'Up to £5 donation',
    logoUrl: 'https://x.example/a.png',
  });
  serve(OFFER, OFFLINE);
  // A failed retailer request gives null instead of throwing, so the key is present and the offer
  // is not dismissed, unlike when the entry itself fails.
  expect((await choose({ udo: TENANCY })).chosen.interstitial).toBeNull();
});
