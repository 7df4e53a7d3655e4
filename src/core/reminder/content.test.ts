/*
 * Runs the loaders of content and journey against a fake service that tells requests apart by URL:
 * flag requests get a variant, content requests get entries or pages. A test sets up its answers
 * first, then calls a loader and checks the result, and in places also what was asked for. Flag
 * client settings outlast a test, so they are set again before each one.
 */
import { AppConfig } from '../config/AppConfig';
import { configureFlagr } from '../flags/flagClient';
import { httpClient } from '../http/httpClient';
import { fakeService, OFFLINE } from '../http/testing';
import { loadReminderSettings, loadReminderSuccess } from './content';
import { loadJourney } from './journey';

const { diceUrl, v2ContentCacheEndpoint } = AppConfig;
beforeEach(() => configureFlagr({ endpoint: diceUrl, cacheTTL: 0 }));

/** Answers with the entries that are there; any other cannot be had. */
function withContent(entries: Record<string, unknown>, variantAttachment?: object | null) {
  // The order of preference is by URL prefix: flags first, then content, and an empty object for
  // other requests.
  const sent = fakeService(({ url }) => {
    if (url.startsWith(diceUrl)) {
      // Null makes the flag service unreachable, undefined answers without a variant, and an
      // object becomes the attachment of variant 1.
      return variantAttachment === null
        ? OFFLINE
        : { flagKey: 'x', flagID: 1, variantID: variantAttachment && 1, variantAttachment };
    }
    if (!url.startsWith(v2ContentCacheEndpoint)) return {};
    // An entry that is present but empty, such as '', is still sent as it is, because ?? replaces
    // only null and undefined.
    return entries[new URL(url).searchParams.get('id')!] ?? { status: 404, data: {} };
  });
  // The list is read when this is called, so call it after the loader has finished. It keeps the
  // order of the requests.
  return () =>
    sent
      .filter(({ url }) => url.startsWith(v2ContentCacheEndpoint))
      .map(({ url }) => new URL(url).searchParams.get('id'));
}

const DEFAULT = 'android-dr-success-default';

// The columns are the variant's attachment, the ids that exist, the id whose entry is used and the
// ids asked for in order. In the second row 'own' answers 404, so the default is asked for next;
// in the first the default exists but is not requested.
test.each<[string, object | null | undefined, string[], string, (string | null)[]]>([
  ['the entry that the variant names', { reference: 'own' }, ['own', DEFAULT], 'own', ['own']],
  ['the usual one for a missing one', { reference: 'own' }, [DEFAULT], DEFAULT, ['own', DEFAULT]],
  ['the usual one without a variant', undefined, [DEFAULT], DEFAULT, [DEFAULT]],
  ['the usual one when no variant can be had', null, [DEFAULT], DEFAULT, [DEFAULT]],
])('takes %s', async (_, attachment, present, expected, asked) => {
  const entries = Object.fromEntries(present.map((id) => [id, { headerTitle: id }]));
  const getAsked = withContent(entries, attachment);
  // The entries hold a headerTitle and nothing else, so the remaining fields show what the loader
  // fills in.
  expect(await loadReminderSuccess('42')).toEqual({
    headerTitle: expected,
    contentTitle: '',
    contentText: '',
    retailers: [],
    buttonText: '',
  });
  expect(getAsked()).toEqual(asked);
});

test('does not wait long to hear which variant it is', async () => {
  jest.useFakeTimers();
  withContent({ [DEFAULT]: { headerTitle: 'usual' } });
  // This post never settles, so the content can only arrive once waiting for the variant has been
  // given up.
  configureFlagr({ post: () => new Promise(() => {}) });
  const content = loadReminderSuccess('42');
  await jest.advanceTimersByTimeAsync(AppConfig.apiTimeoutMs);
  expect((await content).headerTitle).toBe('usual');
  // Puts the real post back, since the setting would otherwise stay in the flag client.
  configureFlagr({ post: httpClient.post });
  jest.useRealTimers();
});

// The first two cases leave no usable entry, and the loader throws. In the third an entry is
// found, but reading the description of the absent drEnableContent throws.
test.each([
  ['is missing', {}],
  ['is empty', { 'dr-android-setting-default': '' }],
  ['lacks what the screen shows', { 'dr-android-setting-default': { tab1: {} } }],
])('fails when the entry %s', async (_, entries) => {
  withContent(entries);
  await expect(loadReminderSettings('42')).rejects.toThrow();
});

const picture = (url: string) => ({
  phoneConnection: { edges: [{ node: { url } }] },
  tabletConnection: { edges: [] },
});
const image = { url: 'https://a.example/1.png', dimension: { height: 120, width: 260 } };
const step = { title: 'A', description: 'B', imageConnection: { edges: [{ node: image }] } };
const PAGES = {
  all_mandatory_dr_welcome_page: {
    items: [{ heading_text: 'Hello', cta: null, background_image: null }],
  },
  all_mandatory_dr_enable_page: {
    items: [{ cta: { label: 'Go', url: '' }, link: null, heading_image: picture('logo') }],
  },
  all_mandatory_dr_info_page: {
    items: [{ modal_title: 'How', guide: { step_one: step, step_two: step, step_three: step } }],
  },
};

/**
 * Pages given here replace those of PAGES whole, by their key; nested fields are not merged.
 */
const withJourney = (pages: object) =>
  fakeService(({ url }) =>
    url.startsWith(diceUrl)
      ? { flagKey: 'x', flagID: 1, variantID: 1, variantAttachment: { welcomePageReference: 'w' } }
      : { data: { ...PAGES, ...pages } },
  );

test('the journey does without what the content leaves empty', async () => {
  const sent = withJourney({});
  expect(await loadJourney('42')).toMatchObject({
    welcomePage: { headingText: 'Hello', cta: null, backgroundImage: { phone: undefined } },
    enablePage: { headingImage: { phone: 'logo', tablet: undefined }, linkLabel: undefined },
    infoPage: { modalTitle: 'How', steps: [{ title: 'A', image }, {}, {}] },
  });
  // JSON.stringify(undefined) gives undefined, which has no includes, hence the '' for requests
  // without a body.
  const queries = sent.filter(({ body }) => JSON.stringify(body ?? '').includes('query Get'));
  // The single element also proves that the pages come in one query. toEqual overlooks undefined
  // properties, so the two references that the variant lacks need no mention.
  expect(queries.map(({ body }) => (body as { variables: object }).variables)).toEqual([
    { welcomePageReference: 'w' },
  ]);
});

test.each([
  ['a page', { all_mandatory_dr_enable_page: { items: [] } }],
  [
    "a step's picture",
    {
      all_mandatory_dr_info_page: {
        items: [
          {
            guide: {
              step_one: { imageConnection: { edges: [] } },
              step_two: step,
              step_three: step,
            },
          },
        ],
      },
    },
  ],
])('there is no journey without %s', async (_, pages) => {
  withJourney(pages);
  await expect(loadJourney('42')).rejects.toThrow();
});
