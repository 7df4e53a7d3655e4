/*
 * Checks experiments and toggles from the request to the value a caller or screen gets, with a
 * fake service in place of the real one. inVariant and withToggles set what the service answers,
 * and the list they return shows the questions asked and the events sent. Answers to experiments
 * are kept between calls, so tests ask for new members, and the endpoint is set again before each
 * test.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { storage } from '@/platform/storage';

import { fakeService, OFFLINE, type SentRequest } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import {
  checkIsGuidedFavouritesEnabled,
  fetchFeatureToggle,
  getFinishSetupBannerExperiment,
  isInExperiment,
  useExperiment,
  useToggle,
} from './features';
import { configureFlagr } from './flagClient';

const FLAG = 'mobile-experiment-streaks';

const isEvaluation = ({ url }: SentRequest) => url === `${AppConfig.diceUrl}/evaluation`;

/**
 * Reads the list at the moment of the call and keeps only events of the experiment category.
 */
const eventsOf = (sent: SentRequest[]) =>
  sent
    .filter(({ url }) => url === AppConfig.analyticEventUrl)
    .map(
      ({ body }) => body as { category: string; event: string; level: string; eventData: object },
    )
    .filter(({ category }) => category === 'experiment');

/** A service that puts everybody in the given variant; without one, in none. */
const inVariant = (variantKey?: string) =>
  fakeService((request) =>
    isEvaluation(request)
      ? {
          flagKey: (request.body as { flagKey: string }).flagKey,
          flagID: 7,
          segmentID: 3,
          evalDebugLog: { msg: 'long' },
          ...(variantKey && { variantKey, variantID: 9, variantAttachment: { reference: 'r' } }),
        }
      : {},
  );

/**
 * OFFLINE makes just the toggles unreachable; other requests, such as reports, still get an empty
 * answer.
 */
const withToggles = (flags: Record<string, boolean> | typeof OFFLINE) =>
  fakeService(({ url }) => {
    if (url !== AppConfig.v3Urls.featureFlags) return {};
    return flags === OFFLINE ? OFFLINE : { details: { flags } };
  });

let member = 0;
/** Answers are kept for a minute, so that each test asks for somebody new. */
const newMember = () => String(++member);

// One test below points the client at another endpoint, so each test starts by setting the usual
// one.
beforeEach(() => configureFlagr({ endpoint: AppConfig.diceUrl }));

test('a variant is given to the caller and reported without the debug log', async () => {
  const sent = inVariant('Treatment');
  const userId = newMember();
  expect(await useExperiment(FLAG, userId)).toEqual({
    experimentName: FLAG,
    experimentId: 7,
    segmentId: 3,
    variantName: 'Treatment',
    variantId: 9,
    variantData: { reference: 'r' },
  });
  expect(sent.find(isEvaluation)).toMatchObject({
    method: 'POST',
    body: {
      entityID: userId,
      flagKey: FLAG,
      entityContext: {},
      entityType: 'report',
      enableDebug: false,
    },
  });
  // Nobody waits for this event.
  await waitFor(() => expect(eventsOf(sent)).toHaveLength(1));
  // The event carries the service's evaluation under flagr, while the caller gets the renamed
  // fields checked above.
  const [{ event, level, eventData }] = eventsOf(sent);
  expect({ event, level }).toEqual({ event: FLAG, level: 'info' });
  expect(eventData).toMatchObject({ flagr: { variantKey: 'Treatment' } });
  // 'long' is the text of the debug log in the fake answer, so finding it would mean that the log
  // was sent along.
  expect(JSON.stringify(eventData)).not.toContain('long');
});

test('only the same question is answered without asking again, and for a minute', async () => {
  const sent = inVariant('control');
  const [userId, other] = [newMember(), newMember()];
  const asked = () => sent.filter(isEvaluation).length;
  // The clock stands still, so that the age of an answer is exactly what the test sets.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);

  // The second call comes before the first has its answer, so this also covers sharing a request
  // on its way.
  await Promise.all([useExperiment(FLAG, userId), useExperiment(FLAG, userId)]);
  expect(asked()).toBe(1);
  await useExperiment(FLAG, other);
  await useExperiment('another-flag', userId);
  await useExperiment(FLAG, userId, { isIOS: true });
  // One request for the pair, then one each for another member, another flag and another context.
  expect(asked()).toBe(4);

  // Exactly 60,000 ms after the first answer, which is already too old to be used again.
  now.mockReturnValue(1_060_000);
  await useExperiment(FLAG, userId);
  expect(asked()).toBe(5);

  // The answer just fetched is still fresh, yet a new endpoint is asked. That request is not in
  // the count, because isEvaluation matches only the usual address.
  configureFlagr({ endpoint: 'https://flags.example' });
  await useExperiment(FLAG, userId);
  expect(sent.map(({ url }) => url)).toContain('https://flags.example/evaluation');
  // With a cache time of 0 the question is asked once more, which makes six at the usual address.
  configureFlagr({ endpoint: AppConfig.diceUrl, cacheTTL: 0 });
  await useExperiment(FLAG, userId);
  expect(asked()).toBe(6);
  // The setup before each test names only the endpoint, so the cache time is put back here.
  configureFlagr({ cacheTTL: 60_000 });
  now.mockRestore();
});

test('without a variant there is no experiment and no event', async () => {
  const sent = inVariant(undefined);
  expect(await useExperiment(FLAG, newMember())).toBeNull();
  expect(eventsOf(sent)).toEqual([]);
});

// The failure is reported where it is met and then becomes null for the caller, hence a single
// event.
test('a service that is down means no experiment, one event, and a new try next time', async () => {
  const sent = fakeService((request) => (isEvaluation(request) ? OFFLINE : {}));
  const userId = newMember();
  expect(await useExperiment(FLAG, userId)).toBeNull();
  // Nobody waits for this event.
  await waitFor(() => expect(eventsOf(sent)).not.toEqual([]));
  expect(eventsOf(sent)).toMatchObject([
    { event: FLAG, level: 'Error', eventData: { code: 'ERR_NETWORK', message: 'Network Error' } },
  ]);
  // The same member asks again, so a variant can only come from a new request: the failure was not
  // kept as an answer.
  inVariant('Treatment');
  expect(await useExperiment(FLAG, userId)).not.toBeNull();
});

// Being in an experiment is not enough: 'control' counts as no change, just like having no
// variant.
test.each([
  ['Treatment', true],
  ['control', false],
  [undefined, false],
])('a member in the variant %s: changes something is %s', async (variant, expected) => {
  inVariant(variant);
  expect(await isInExperiment(newMember(), FLAG)).toBe(expected);
});

// The stored flag is read first, and unless it is 'true' nothing is sent, so the member is not
// counted as taking part.
test('the setup banner is only asked for where the install started with it', async () => {
  const sent = inVariant('Treatment');
  await storage.setItem(AppConfig.finishSetupBannerFlag, 'false');
  expect(await getFinishSetupBannerExperiment(1)).toBeNull();
  expect(sent).toEqual([]);
  await storage.setItem(AppConfig.finishSetupBannerFlag, 'true');
  expect(await getFinishSetupBannerExperiment(1)).toMatchObject({ variantName: 'Treatment' });
});

test('toggles are off when missing or unreadable; guided favourites are off only then or when told', async () => {
  withToggles({ on: true });
  expect([await fetchFeatureToggle('on'), await fetchFeatureToggle('missing')]).toEqual([
    true,
    false,
  ]);
  // This toggle works in reverse: it switches the screen off, so its absence leaves the screen on.
  expect(await checkIsGuidedFavouritesEnabled()).toBe(true);
  withToggles({ 'disable-guided-favourites-screen': true });
  expect(await checkIsGuidedFavouritesEnabled()).toBe(false);
  withToggles(OFFLINE);
  expect(await fetchFeatureToggle('on')).toBe(false);
  // Unreadable toggles do not count as absent here: the screen stays off when nobody can tell.
  expect(await checkIsGuidedFavouritesEnabled()).toBe(false);
});

// Follows the pair of value and loading flag through a first read and a second one. The third
// element is the function that reads again, which is why the comparisons take a slice.
test('a toggle is on until a screen has read it, and keeps its value while it is read again', async () => {
  withToggles({ 'new-look': false });
  const { result } = renderHook(() => useToggle('new-look'));
  expect(result.current.slice(0, 2)).toEqual([true, true]);
  // An empty act gives the read that the effect began time to end and its state to settle.
  await act(async () => {});
  expect(result.current.slice(0, 2)).toEqual([false, false]);

  withToggles({ 'new-look': true });
  // void keeps the promise from act, which then returns before the answer is in, so the state in
  // between can be checked.
  act(() => void result.current[2]('new-look'));
  // Still the old value, now marked as loading; going back to the unread state would show the
  // toggle as on.
  expect(result.current.slice(0, 2)).toEqual([false, true]);
  await act(async () => {});
  expect(result.current.slice(0, 2)).toEqual([true, false]);
});
