/*
 * Walks through the guided wizard with faked content, a faked service and a sign-in before each
 * test. showWizard draws it and returns the requests sent together with a reader for events by
 * name; its options replace the categories, the bulk answer or the store. The tests check how
 * tiles are marked before and after the service answers, when a page counts as displayed, and how
 * the wizard is left, also when its data cannot be had.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, signInMember } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as graphql from '@/core/api/queryContent';
import { setupStore } from '@/core/store';
import type { Favourite } from '@/core/store/slices/userFavourites';

import { GuidedFavourites } from './GuidedFavourites';

/**
 * fakeService sees the address with its query, so a bulk request with another value for the flag
 * would miss this and get the empty answer.
 */
const BULK = `${AppConfig.v3Urls.retailerBulk}?supportingRegisteredCharity=false`;

/**
 * Between them the two categories cover a retailer that is gone ("b"), one that is already a
 * favourite ("c") and an icon name without a drawing.
 */
const items = [
  { category_title: 'Fashion', icon_name: 'DecoratedFashion', retailer_hashes: ['a', 'b', 'c'] },
  { category_title: 'Travel', icon_name: 'NoSuchDrawing', retailer_hashes: ['d'] },
];

const goBack = jest.fn();
beforeEach(async () => {
  await signInMember();
  goBack.mockClear();
});
afterEach(() => jest.restoreAllMocks());

const favourites = { userFavourites: [{ hash: 'c' } as Favourite] };
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

const makeRetailer = (hash: string) => ({ id: 1, hash, name: `Shop ${hash}`, headlineRates: {} });

/** "b" is a retailer that the service no longer has. */
const findAll = (hashes: string[]) => ({
  details: {
    retailers: hashes.map((hash) => ({ hash, retailer: hash === 'b' ? null : makeRetailer(hash) })),
  },
});

/**
 * Passing the same store twice lets a second wizard start from the state the first one left. Bulk
 * requests are matched before the method is looked at; a PUT is answered with the retailer named
 * by the last part of its address, so ".../a" gives "Shop a", and the rest, DELETE among them, get
 * an empty object.
 */
async function showWizard({
  answerContent = async (): Promise<unknown> => ({
    all_guided_favourites_retailer_category: { items },
  }),
  answerBulk = findAll as (hashes: string[]) => object,
  store = setupStore(favourites),
} = {}) {
  jest.spyOn(graphql, 'queryContent').mockImplementation(answerContent as never);
  const sent = fakeService(({ url, method, body }) => {
    if (url === BULK) return answerBulk(body as string[]);
    if (method === 'PUT') return { details: { retailer: makeRetailer(url.split('/').pop()!) } };
    return {};
  });
  render(
    <Provider store={store}>
      <GuidedFavourites navigation={{ goBack }} />
    </Provider>,
  );
  await settle();
  const bodies = () => sent.map(({ body }) => body as { event: string; eventData: object });
  return { sent, events: (event: string) => bodies().filter((body) => body?.event === event) };
}

/**
 * The labels tell both name and mark, in the order of the tiles on the screen. The label may sit
 * under either prop name.
 */
const tileNames = () =>
  screen
    .getAllByTestId('favouriteTile')
    .map(({ props }) => props.accessibilityLabel ?? props['aria-label']);

test('each category offers its retailers, and a tap marks one at once', async () => {
  const { sent, events } = await showWizard();
  // One bulk request goes out for each category, and it still asks for "b".
  expect(sent.filter(({ url }) => url === BULK).map(({ body }) => body)).toEqual([
    ['a', 'b', 'c'],
    ['d'],
  ]);
  expect(screen.getAllByTestId('categoryTitle').map(({ props }) => props.children)).toEqual([
    'Fashion',
    'Travel',
  ]);
  // "b" has no tile because its retailer is null, and "c" starts out marked from the store.
  expect(tileNames()).toEqual([
    'add to favourites Shop a',
    'remove from favourites Shop c',
    'add to favourites Shop d',
  ]);

  fireEvent.press(screen.getByLabelText('add to favourites Shop a'));
  // Checked before settle: the mark must not wait for the service.
  expect(screen.getByLabelText('remove from favourites Shop a')).toBeTruthy();
  await settle();
  expect(events('addedFavourite')).toHaveLength(1);

  fireEvent.press(screen.getByLabelText('remove from favourites Shop a'));
  expect(screen.getByLabelText('add to favourites Shop a')).toBeTruthy();
  await settle();
  expect(sent.filter(({ url }) => url.endsWith('/a')).map(({ method }) => method)).toEqual([
    'PUT',
    'DELETE',
  ]);
});

test('a retailer of two categories is marked in both', async () => {
  const twice = [
    { ...items[0], retailer_hashes: ['a'] },
    { ...items[1], retailer_hashes: ['a'] },
  ];
  await showWizard({
    answerContent: async () => ({ all_guided_favourites_retailer_category: { items: twice } }),
  });
  fireEvent.press(screen.getAllByLabelText('add to favourites Shop a')[0]);
  // One press, two tiles: the mark belongs to the hash in the store and not to the tile.
  expect(tileNames()).toEqual(Array(2).fill('remove from favourites Shop a'));
  await settle();
});

test('a change that the service has not answered yet is marked when the wizard opens again', async () => {
  const store = setupStore(favourites);
  await showWizard({ store });
  fireEvent.press(screen.getByLabelText('add to favourites Shop a'));
  fireEvent.press(screen.getByLabelText('remove from favourites Shop c'));
  // Nothing settles between the presses and this, so the marks can reach the second wizard through
  // the shared store alone.
  screen.unmount();
  await showWizard({ store });
  expect(tileNames()).toEqual([
    'remove from favourites Shop a',
    'add to favourites Shop c',
    'add to favourites Shop d',
  ]);
});

test('a page is reported when it has come into view, forwards and backwards', async () => {
  const { events } = await showWizard();
  const page = (index: number) => ({ index });
  const scroll = (viewableItems: object[], changed: object[]) =>
    fireEvent(screen.getByTestId('SequenceMessage'), 'viewableItemsChanged', {
      viewableItems,
      changed,
    });
  // Step by step: page 0 stands alone and is reported; page 1 peeps in behind it, which is not;
  // page 0 leaves, so 1 is reported; page 0 comes back in front of 1 and is reported at once; with
  // nothing in view there is no report. That makes 0, 1, 0.
  scroll([page(0)], [page(0)]);
  scroll([page(0), page(1)], [page(1)]);
  scroll([page(1)], [page(0)]);
  scroll([page(0), page(1)], [page(0)]);
  scroll([], [page(0)]);
  await settle();
  expect(events('wizardDisplayed').map(({ eventData }) => eventData)).toMatchObject([
    { nextScreenIndex: 0, categoryTitle: 'Fashion' },
    { nextScreenIndex: 1, categoryTitle: 'Travel' },
    { nextScreenIndex: 0, categoryTitle: 'Fashion' },
  ]);
});

test('Finish closes the wizard', async () => {
  const { events } = await showWizard();
  // With two categories, a single Next leads to the last page, where Finish stands.
  fireEvent.press(screen.getByText('Next'));
  fireEvent.press(screen.getByText('Finish'));
  await settle();
  expect(events('wizardTappedNext')).toHaveLength(1);
  expect(events('WizardTappedFinish')).toHaveLength(1);
  expect(goBack).toHaveBeenCalledTimes(1);
});

// Without categories the whole wizard gives way to the failure screen. Without brands the wizard
// stays and its pages fail one by one, so there may be several Refresh buttons. Close has to work
// in both.
test.each([
  ['categories', 'categories data', { answerContent: () => Promise.reject('No answer') }],
  ['brands', 'bulk retailer data', { answerBulk: () => ({ status: 500, data: {} }) }],
])('without its %s the wizard says so, and can be closed', async (_, data, answers) => {
  const { events } = await showWizard(answers);
  expect(screen.getAllByText('Refresh').length).toBeGreaterThan(0);
  expect(events('monitoringEvent')).toContainEqual(
    expect.objectContaining({
      eventData: expect.objectContaining({
        message: `Error fetching ${data} on guided favourites`,
      }),
    }),
  );
  fireEvent.press(screen.getByText('Close'));
  expect(goBack).toHaveBeenCalledTimes(1);
});
