/*
 * Checks which experiments the home screen finds for a member, and that asking ahead evaluates the
 * same flags as the real search. A fake service puts the member into the named experiments, and
 * `find` gathers what the search tells piece by piece into one object. An experiment that does not
 * apply has no key there, so the tests compare keys as well as contents. Hidden cards and prompts
 * are remembered in storage, which therefore has to be emptied before each test.
 */
import { Analytics } from '../analytics/Analytics';
import { ApiClient } from '../api/ApiClient';
import { fakeService } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import * as device from '../config/device';
import { configureFlagr } from '../flags/flagClient';
import type { User } from '../api/account';
import { storage } from '@/platform/storage';

import { expectHomeExperiments, findHomeExperiments, type HomeExperiments } from './homeConfig';

const REFERRAL = 'mobile-app-referral-experiment';
const GUIDE = 'mobile-app-show-me-how-to-raise-homescreen';
const BIG = 'mobile-app-big-donations';
const PROMPT = 'mobile-app-android-dr-prompt';

// The member has the same id, 42, throughout while the variants differ between tests, so an
// evaluation kept from one test would spoil the next.
configureFlagr({ endpoint: AppConfig.diceUrl, cacheTTL: 0 });

beforeEach(async () => {
  jest.restoreAllMocks();
  await storage.removeItem('@hideReferralDialog');
  await storage.removeItem('@hideAndroidDRPrompt');
});

/** Puts the member into the given experiments, and into the control group of the others. */
const serve = (experiments: string[]) =>
  fakeService(({ url, body }) => {
    // Requests other than evaluations get an empty answer.
    if (url !== `${AppConfig.diceUrl}/evaluation`) return {};
    const { flagKey } = body as { flagKey: string };
    const variantKey = experiments.includes(flagKey) ? 'Treatment' : 'control';
    return { flagKey, flagID: 7, segmentID: 3, variantID: 9, variantKey };
  });

/**
 * With undefined the whole amount record is missing; with null the record is there but holds no
 * amount. Both count as unknown, not as nothing raised.
 */
const makeUser = (amount: string | number | null | undefined) =>
  ({ id: 42, amountRaised: amount === undefined ? undefined : { amount } }) as User;

async function find(
  amount: string | number | null | undefined,
  facts: Partial<Parameters<typeof findHomeExperiments>[0]> = {},
) {
  const found: HomeExperiments = {};
  await findHomeExperiments(
    { user: makeUser(amount), isDrEnabled: false, storedExperiments: {}, ...facts },
    (more) => Object.assign(found, more),
  );
  return found;
}

// The guide and the big donations exclude each other, and the guide wins for a member who has
// raised nothing. '0.00' counts as nothing because it is 0 as a number. An empty text would be 0
// as well, so it has to be ruled out before the conversion.
test.each<[string, string[], string | number | null | undefined, string[]]>([
  ['nothing raised, in both', [GUIDE, BIG], 0, [GUIDE]],
  ['nothing raised, only the slide', [BIG], '0.00', [BIG]],
  ['something raised, in both', [GUIDE, BIG], 12.5, [BIG]],
  ['an unknown amount, in both', [GUIDE, BIG], undefined, [BIG]],
  ['an amount of null, in both', [GUIDE, BIG], null, [BIG]],
  ['an empty amount, in both', [GUIDE, BIG], '', [BIG]],
  ['in neither', [], 0, []],
])('guide or big donations: %s', async (_, experiments, amount, expected) => {
  serve(experiments);
  expect(Object.keys(await find(amount))).toEqual(expected);
});

// The expected names are in alphabetical order, as `asked` sorts them. A member who gets the guide
// is not asked about the big donations, because the search ends there; one with the reminder on is
// not asked about the prompt.
test.each([
  ['has raised something', 12.5, false, [PROMPT, BIG, REFERRAL, GUIDE]],
  ['gets the guide', 0, false, [PROMPT, REFERRAL, GUIDE]],
  ['has the reminder on', 12.5, true, [BIG, REFERRAL, GUIDE]],
])('a member who %s takes part in no more for being asked ahead', async (_, ...facts) => {
  const [amount, isDrEnabled, expected] = facts;
  jest.spyOn(device, 'isAndroid').mockReturnValue(true);
  // Reads `sent` when it is called, so after the reassignment below it looks at the second
  // service. Requests without a flag name drop out.
  const asked = () =>
    sent.flatMap(({ body }) => (body as { flagKey?: string }).flagKey ?? []).sort();
  let sent = serve([GUIDE]);
  await find(amount, { isDrEnabled });
  expect(asked()).toEqual(expected);

  sent = serve([GUIDE]);
  expectHomeExperiments(makeUser(amount), Promise.resolve(isDrEnabled));
  // Asking ahead returns nothing to wait for, so the requests get a moment to go out.
  await new Promise((resolve) => setTimeout(resolve, 20));
  // Repeats are dropped because asking ahead names the guide twice: once among the common
  // experiments and once in the choice between guide and slide.
  expect([...new Set(asked())]).toEqual(expected);
});

test('the stored variants count by their exact names', async () => {
  serve([]);
  const variant = (variantName: string) => ({ variantName }) as never;
  // The streaks experiment needs "Treatment" with a capital, so the small letter finds nothing.
  // The retailer campaign is not told by this search, whatever its variant.
  const swapped = {
    'mobile-experiment-streaks': variant('treatment'),
    'feature.retailer.app.campaign': variant('Treatment'),
  };
  expect(await find(1, { storedExperiments: swapped })).toEqual({});
  const right = { 'mobile-experiment-streaks': variant('Treatment') };
  expect(await find(1, { storedExperiments: right })).toEqual({ 'mobile-experiment-streaks': {} });
});

describe('the referral card', () => {
  const TOMORROW = new Date(Date.now() + 86400000).toISOString();

  test('keeps coming until it is hidden, then is not asked for again', async () => {
    serve([REFERRAL]);
    const data = { raisedSoFar: 500, referralExpiryDate: TOMORROW };
    const ask = jest.spyOn(ApiClient, 'getReferralDetails').mockResolvedValue(data);
    await find(1);
    expect(await find(1)).toEqual({ [REFERRAL]: { data } });
    await storage.setItem('@hideReferralDialog', 'true');
    expect(await find(1)).toEqual({});
    // Two calls for three searches: the third stops at the stored record before it reaches the
    // service.
    expect(ask).toHaveBeenCalledTimes(2);
  });

  // The code may stand inside `error` or directly in the body. Both forms of 404 mean that there
  // is no referral, while 500 is reported as a failure.
  test.each([
    [{ error: { code: 404 } }, 'Referral not found'],
    [{ code: 404 }, 'Referral not found'],
    [{ code: 500 }, 'getReferralDetails API error'],
  ])('is reported by what the service says: %j', async (body, message) => {
    serve([REFERRAL]);
    jest.spyOn(ApiClient, 'getReferralDetails').mockRejectedValue({ body });
    const report = jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
    await find(1);
    // The comparison covers the length of the list too, so a second report would fail the test.
    expect(report.mock.calls.map(([, data]) => data)).toMatchObject([{ message }]);
  });

  test('is left out, with the rest intact, when the service fails', async () => {
    serve([REFERRAL, BIG]);
    jest.spyOn(ApiClient, 'getReferralDetails').mockRejectedValue(new Error('No answer'));
    // The failed search ends as "does not apply" instead of rejecting, so the others still tell
    // what they found.
    expect(await find(1)).toEqual({ [BIG]: {} });
  });
});

// A prompt that was hidden before keeps its entry, with `showPrompt` false. In the cases with
// undefined there is no entry at all.
test.each([
  ['on an Android phone', {}, { showPrompt: true }],
  ['on an iPhone', { isAndroid: false }, undefined],
  ['on a tablet', { isTablet: true }, undefined],
  ['with the reminder on', { isDrEnabled: true }, undefined],
  ['hidden before', { isHidden: true }, { showPrompt: false }],
])('the reminder prompt %s', async (_, facts, expected) => {
  const {
    isAndroid = true,
    isTablet = false,
    isDrEnabled = false,
    isHidden = false,
  } = facts as {
    isAndroid?: boolean;
    isTablet?: boolean;
    isDrEnabled?: boolean;
    isHidden?: boolean;
  };
  jest.spyOn(device, 'isAndroid').mockReturnValue(isAndroid);
  jest.spyOn(device, 'isTablet').mockReturnValue(isTablet);
  if (isHidden) await storage.setItem('@hideAndroidDRPrompt', 'true');
  serve([PROMPT]);
  expect((await find(1, { isDrEnabled }))[PROMPT]).toEqual(expected);
});
