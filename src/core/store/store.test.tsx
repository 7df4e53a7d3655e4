/*
 * Checks the slices through the root reducer, as the app combines them. Most tests fold a list of
 * actions over the shared `start` state with `after` and look at one slice of the result; only the
 * tests of drawing and of asynchronous actions build a real store. Many expectations compare by
 * identity with `toBe`, because an unchanged slice must remain the same object. `start` is made
 * once for all tests, so a reducer that changed its state in place would spoil the tests after it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { AppConfig } from '../config/AppConfig';
import {
  clearInitialDeepLinkState,
  hideSnackBar,
  setInitialNavigationState,
} from '../appState/actions';
import type { Cause } from '../api/causes';
import type { Retailer } from '../api/retailers';
import type { RetailerCategory } from './slices/retailerCategories';
import type { Transaction } from '../api/transactionPages';
import type { User } from '../api/account';
import { ACTIONS } from './actions';
import { rootReducer, setupStore, useAppSelector, type AppThunk, type RootState } from './index';
import { setFieldChanged, togglePasswordVisible } from './slices/createAccountViewState';
import { clearAutoComplete, closeSearchResults, setSearchQuery } from './slices/searchBoxState';

// Also puts back what `jest.replaceProperty` changed; without it the edition name set in one of
// the terms tests would leak into the tests after it.
afterEach(() => jest.restoreAllMocks());

/**
 * An undefined state makes every slice answer with its initial value.
 */
const start = rootReducer(undefined, { type: '' });

/** The state after these actions, from the initial one. */
const after = (...actions: { type: string; payload?: unknown }[]) =>
  actions.reduce<RootState>(rootReducer, start);

/**
 * The hash also serves as name, path and picture name, so an expectation can tell from any of
 * these which record it has before it.
 */
const retailer = (hash: string): Retailer => ({
  id: 1,
  hash,
  name: hash,
  uri: hash,
  logoUri: `${hash}.png`,
  headlineRates: { percentage: '3%' },
});

describe('the store', () => {
  it('keeps every slice that an action does not touch, and all of it for an unknown type', () => {
    const next = after({ type: ACTIONS.SetOffersLoading, payload: true });
    // Compares by reference, so a slice that merely copied itself would be listed as changed too.
    const changed = Object.keys(start).filter(
      (key) => start[key as keyof RootState] !== next[key as keyof RootState],
    );
    expect(changed).toEqual(['offersContent']);
    // No slice is expected to answer this type, so even the outermost object must be the one
    // passed in.
    expect(after({ type: ACTIONS.LoginReset })).toBe(start);
  });

  // Each action asks for what the initial state already holds. An equal copy would not pass: the
  // slices have to return the very object they were given, as `ResetFavourites` does with its
  // constant empty list.
  it('keeps its state when an action changes nothing', () => {
    const actions = [
      hideSnackBar(),
      clearInitialDeepLinkState(),
      setInitialNavigationState({ isAuthenticated: false }),
      { type: ACTIONS.ResetFavourites },
      { type: ACTIONS.ResetExperimentData },
      { type: ACTIONS.RemoveFeatureToggleData, payload: 'unknown' },
    ];
    expect(after(...actions)).toBe(start);
  });

  it('draws only the components whose data changed', async () => {
    const store = setupStore();
    // Counted in the bodies of the components, so each call by React adds one, whether or not the
    // text on the screen changes.
    const drawn = { loading: 0, text: 0 };
    const Loading = () => {
      drawn.loading += 1;
      return <Text>{String(useAppSelector(({ offersContent }) => offersContent.isLoading))}</Text>;
    };
    const SnackBar = () => {
      drawn.text += 1;
      return <Text>{useAppSelector(({ appState }) => appState.snackBarText)}</Text>;
    };
    render(
      <Provider store={store}>
        <Loading />
        <SnackBar />
      </Provider>,
    );
    // The counts after mounting are the baseline, so the test does not depend on how often the
    // first drawing calls a component.
    const before = { ...drawn };
    // `act` lets React finish the update that the dispatch causes before the counts are read.
    await act(async () => {
      store.dispatch({ type: ACTIONS.DisplaySnackBar, payload: 'Added' });
    });
    expect(screen.getByText('Added')).toBeTruthy();
    // The snack bar text lives in `appState`, so the value selected from `offersContent` stays the
    // same and that component is not called again.
    expect(drawn).toEqual({ loading: before.loading, text: before.text + 1 });
  });

  // Covers two things at once: `dispatch` hands back the promise of the thunk, and a store can
  // start from a partial state.
  it('gives back what an asynchronous action returns', async () => {
    const thunk: AppThunk<Promise<string>> = async (dispatch) => {
      dispatch(setSearchQuery('tea'));
      return 'done';
    };
    // Only one slice is given; the others fall back to their initial values, and the last
    // expectation shows that the given one survives the dispatch.
    const store = setupStore({ offersContent: { ...start.offersContent, isLoading: true } });
    await expect(store.dispatch(thunk)).resolves.toBe('done');
    expect(store.getState().searchBoxState.query).toBe('tea');
    expect(store.getState().offersContent.isLoading).toBe(true);
  });
});

describe('appState', () => {
  const { appState } = start;

  // The second action names only its own flag, so the one set by the first must still be there,
  // along with the untouched initial flags.
  it('merges navigation flags', () => {
    const { initialNavigationState } = after(
      setInitialNavigationState({ isNonSupporter: true }),
      setInitialNavigationState({ isAuthenticated: true }),
    ).appState;
    expect(initialNavigationState).toEqual({
      ...appState.initialNavigationState,
      isNonSupporter: true,
      isAuthenticated: true,
    });
  });

  it('empties the data object when a member arrives without one', () => {
    const user = { ...appState.user, id: 7 } as User;
    const { cause } = appState;
    // Called without an argument it sends `udo` as undefined, which stands for a member who
    // arrives without a data object.
    const received = (udo?: object) => ({
      type: ACTIONS.ReceivedUserData,
      payload: { user, cause, udo },
    });
    expect(after(received({ a: 1 }), received()).appState).toMatchObject({ user, udo: {} });
  });

  // The payload claims `isCauseAdmin: true` on purpose: a reducer that took the new cause over
  // whole would fail here.
  it('keeps who administers causes when the supported cause changes', () => {
    const next = after({
      type: ACTIONS.UpdateUserCause,
      payload: { ...appState.cause, hash: 'new', isCauseAdmin: true } satisfies Cause,
    });
    expect(next.appState.cause).toMatchObject({ hash: 'new', isCauseAdmin: false });
  });

  // `toEqual` allows no further defined field, so the initial user must be replaced and not merged
  // into; an `id` left from it would fail the test.
  it('holds only names and address after an Apple sign-in without an account', () => {
    const payload = { givenName: 'Ann', familyName: 'Lee', email: 'ann@example.org' };
    expect(after({ type: ACTIONS.SetAppleAuthDetails, payload }).appState.user).toEqual({
      firstName: 'Ann',
      lastName: 'Lee',
      emailAddress: 'ann@example.org',
    });
  });

  // The last column lists the expected widths in the order in which the reducer creates the fields
  // of `dimensions`.
  it.each([
    ['tablet', true, 1024, 768, [140, 1024, 132, 976, 205, 256, 110, 110, 128, 85, 384]],
    ['phone', false, 375, 375, [68, 375, 105, 327, 75, 94, 94, 94, 47, 42, 188]],
  ])('works out the layout widths of a %s', (_, isTablet, width, portraitWidth, widths) => {
    const payload = { ...appState.platform, isTablet, width, portraitWidth };
    const { dimensions } = after({ type: ACTIONS.SetDeviceSpecifics, payload }).appState;
    // `Object.values` follows the order of creation, so moving a field in `dimensions` breaks this
    // test even when each width is right.
    expect(Object.values(dimensions)).toEqual(widths);
  });
});

describe('the sign-up form', () => {
  // One action for each field; the number is the field's place in `currentData` and
  // `currentDataValid`, with the e-mail address at 2.
  const valid = [
    setFieldChanged(0, 'Ann'),
    setFieldChanged(1, 'Lee'),
    setFieldChanged(2, 'ann@example.org'),
    setFieldChanged(3, 'secret12'),
  ];

  it('is valid once all four fields are', () => {
    // Without the first action the other three fields are valid, yet the form as a whole is not.
    expect(after(...valid.slice(1)).createAccountViewState.createAccountValid).toBe(false);
    expect(after(...valid).createAccountViewState.createAccountValid).toBe(true);
    // Three blanks do not count as a name, but the text is kept as typed and not trimmed, so the
    // field still shows what the visitor entered.
    const changed = after(...valid, setFieldChanged(0, '   ')).createAccountViewState;
    expect(changed).toMatchObject({
      createAccountValid: false,
      currentData: ['   ', 'Lee', 'ann@example.org', 'secret12'],
    });
  });

  // Marks the limits of the check: a quoted name may hold a blank, and the numbers of a bracketed
  // address are not held to 255, as 999 passes. A one-letter ending, a missing ending, a leading
  // blank and two dots in a row are refused.
  it.each([
    ['ann@example.org', true],
    ['ann.lee+shop@mail.example.uk', true],
    ['"ann lee"@example.org', true],
    ['ann@[10.0.0.999]', true],
    ['ann@example.o', false],
    ['ann@example', false],
    [' ann@example.org', false],
    ['ann..lee@example.org', false],
  ])('takes %s as an e-mail address: %s', (address, expected) => {
    const { currentDataValid } = after(setFieldChanged(2, address)).createAccountViewState;
    expect(currentDataValid[2]).toBe(expected);
  });

  // The toggle and the long text are there to give the reset something to undo besides the chosen
  // cause.
  it('cuts long texts, and keeps the chosen cause when it is reset', () => {
    const payload = { causeHash: 'h', causeName: 'Cause' };
    const filled = after(
      { type: ACTIONS.SetCurrentlySelectedCauseDetails, payload },
      setFieldChanged(0, 'a'.repeat(300)),
      togglePasswordVisible(),
    );
    // 300 characters go in and 255 are kept.
    expect(filled.createAccountViewState.currentData[0]).toBe('a'.repeat(255));
    // Comparing with the whole initial slice shows that the two cause fields are all that outlives
    // the reset.
    expect(rootReducer(filled, { type: ACTIONS.ResetCAFields }).createAccountViewState).toEqual({
      ...start.createAccountViewState,
      currentlySelectedCauseHash: 'h',
      currentlySelectedCauseName: 'Cause',
    });
  });
});

describe('retailer details', () => {
  const details = { hash: 'h' };
  const loaded = {
    type: ACTIONS.RetailerGetCompleted,
    payload: { data: details, targetScreen: 'TargetHomeScreen' },
  };

  // A start for the offers screen must not disturb what the home screen has already loaded.
  it('keeps an entry for each screen', () => {
    const next = after(loaded, { type: ACTIONS.RetailerGetStart, payload: 'TargetOffersScreen' });
    expect(next.retailerDetails).toMatchObject({
      homeScreen: { isLoading: false, dataAvailable: true, details },
      offersScreen: { isLoading: true, dataAvailable: false, details: {} },
    });
  });

  it('clears the details of a load that failed, and takes no unknown screen', () => {
    // The successful load comes first, so that there are details for the failure to clear.
    const failed = after(loaded, { type: ACTIONS.RetailerGetFailed, payload: 'TargetHomeScreen' });
    expect(failed.retailerDetails.homeScreen).toEqual({
      isError: true,
      isLoading: false,
      dataAvailable: false,
      details: {},
    });
    // 'Elsewhere' has no key in `RETAILER_ENTRIES`, so `withEntry` returns the state it was given
    // and the whole store stays identical.
    expect(after({ type: ACTIONS.RetailerGetStart, payload: 'Elsewhere' })).toBe(start);
  });
});

describe('retailer categories', () => {
  // Nodes begin as loading, so a cleared flag shows which of them was filled.
  const node = (key: number): RetailerCategory => ({
    key,
    isLoading: true,
    heading: `Category ${key}`,
    description: '',
    categoryPath: `c${key}`,
    retailers: [],
  });
  const roots = { type: ACTIONS.CategoryLoadRootCompleted, payload: [node(0), node(1)] };
  // `index` is the position to fill, here the second node; the sub-category action takes the same
  // contents with a `parentKey` added.
  const contents = { index: 1, path: 'c1', numRetailers: 0, subCategories: [], retailers: [] };

  it('fills one category and leaves the other as it was', () => {
    const before = after(roots).retailerCategories.categories;
    const { categories } = after(roots, {
      type: ACTIONS.SetCategoryRetailerData,
      payload: contents,
    }).retailerCategories;
    // Identity matters here: a rebuilt neighbour would count as changed data for a component that
    // selects it.
    expect(categories[0]).toBe(before[0]);
    expect(categories[1]).toMatchObject({
      isLoading: false,
      description: '0 retailers available',
    });
  });

  it('fills a child once its parent has children', () => {
    const fill = {
      type: ACTIONS.SetSubCategoryRetailerData,
      payload: { ...contents, parentKey: 0 },
    };
    // With no child nodes yet, the contents have nowhere to go and must not create a list of their
    // own.
    expect(after(roots, fill).retailerCategories.categories[0].categories).toBeUndefined();
    const children = {
      type: ACTIONS.CategoryLoadSubCategoryCompleted,
      payload: { parentKey: 0, data: [node(0), node(1)] },
    };
    const [parent] = after(roots, children, fill).retailerCategories.categories;
    // Index 1 under parent 0 is filled, so the first child still loads and the second does not.
    expect(parent.categories?.map(({ isLoading }) => isLoading)).toEqual([true, false]);
  });

  // Covers an answer that arrives after the tree has begun to load anew: both actions must cope
  // with a position that no longer exists.
  it.each([ACTIONS.SetCategoryRetailerData, ACTIONS.SetSubCategoryRetailerData])(
    'has no place for %s while the categories load',
    (type) => {
      // Inside this test `start` is an action and hides the shared initial state of the same name.
      const start = { type: ACTIONS.CategoryLoadRootStart };
      const next = after(roots, start, { type, payload: { ...contents, parentKey: 0 } });
      expect(next.retailerCategories).toEqual(after(start).retailerCategories);
    },
  );
});

describe('the search box', () => {
  it('closes with its query emptied and its results kept', () => {
    // Appending works without earlier results, and clearing the suggestions is what makes the box
    // active, so the close below has a flag to reset.
    const next = after(
      { type: ACTIONS.AppendToSearchResults, payload: ['one'] },
      clearAutoComplete(),
      setSearchQuery('q'.repeat(300)),
    );
    expect(next.searchBoxState).toMatchObject({ isActive: true, query: 'q'.repeat(255) });
    expect(rootReducer(next, closeSearchResults()).searchBoxState).toMatchObject({
      isActive: false,
      query: '',
      results: ['one'],
    });
  });
});

describe('favourites', () => {
  // Named for the causes that keep the record. The slice names its constants for the causes from
  // which a record is hidden, so the same hash appears there as `HIDDEN_FOR_OTHER_CAUSES`.
  const forCharities = '24b9fb6ecbe679136364c82a04bc6b066cb92e9a';
  const forOthers = '2bd8eead7930e457a9461ac4abe07eb1cb9f332d';

  it.each([
    [true, forCharities],
    [false, forOthers],
  ])('holds the record fit for the cause (registered charity: %s)', (charity, kept) => {
    // Both records of the retailer and an unrelated one go in. For a registered charity
    // `forOthers` is filtered out, which leaves `forCharities` and 'other'.
    const payload = {
      data: [retailer(forCharities), retailer('other'), retailer(forOthers)],
      supportingRegisteredCharity: charity,
    };
    const { userFavourites } = after({ type: ACTIONS.InitialiseFavourites, payload });
    // Both sides are sorted, so the test says nothing about the order of the list.
    expect(userFavourites.map(({ hash }) => hash).sort()).toEqual([kept, 'other'].sort());
    // Which record comes first depends on the row, 'other' when the cause is no registered
    // charity, so the picture name is derived from its own hash.
    expect(userFavourites[0]).toMatchObject({
      donation: 'up to 3% donation',
      donationsAvailable: true,
      imageUrl: `${userFavourites[0].hash}.png`,
    });
  });

  // `AddFavourite` appends without checking for the hash, so two entries are possible, and removal
  // filters by hash and takes both.
  it('removes every record of a retailer added twice', () => {
    const add = { type: ACTIONS.AddFavourite, payload: retailer('h') };
    expect(after(add, add).userFavourites).toHaveLength(2);
    expect(after(add, add, { type: ACTIONS.RemoveFavourite, payload: 'h' }).userFavourites).toEqual(
      [],
    );
  });
});

it('fills one section of the home content and leaves the others loading', () => {
  const section = (key: number) => ({
    type: 'retailerCategory',
    key,
    content: { heading: `Section ${key}`, isLoading: true, retailers: [] },
  });
  const sections = [section(0), section(1)];
  const next = after(
    { type: ACTIONS.SetHomepageContent, payload: sections },
    { type: ACTIONS.SetContentStackCategoryRetailerData, payload: { index: 1, data: ['r'] } },
  ).homepageContent.sections;
  // The untouched section must be the very object from the payload, not a copy.
  expect(next[0]).toBe(sections[0]);
  // The heading survives, so the retailers are merged into the existing content; a replaced
  // content would have lost it.
  expect(next[1].content).toEqual({ heading: 'Section 1', isLoading: false, retailers: ['r'] });
});

// The second start sets the loading flag again after a successful load. The failure must clear
// that flag but keep the earlier cause, unlike the retailer entries, which lose their details.
it('shows a cause that failed to load as an error and no longer as loading', () => {
  const data = { hash: 'h' };
  const started = { type: ACTIONS.GetCauseInfoStarted };
  const next = after(started, { type: ACTIONS.GetCauseInfoCompleted, payload: { data } }, started, {
    type: ACTIONS.GetCauseInfoFailed,
  });
  expect(next.causeDetails).toEqual({
    isError: true,
    isLoading: false,
    dataAvailable: true,
    cause: data,
  });
});

describe('the terms', () => {
  // All policies share version 2, so the `uid` alone tells them apart.
  const policy = (uid: string) => ({ uid, _version: 2 });
  // `marketingPreferences_ambervale` is set apart only while the app's name is 'ambervale'; under
  // another name it is an ordinary further policy.
  const terms = {
    userTerms: policy('terms'),
    marketingPreferences: policy('marketing'),
    marketingPreferences_ambervale: policy('own'),
    cookieConsent: policy('cookies'),
  };
  const arrive = { type: ACTIONS.SetTermsContent, payload: terms };

  it('put the edition’s own marketing question apart', () => {
    // The handler reads the name while it runs, so replacing it before the action is early enough.
    jest.replaceProperty(AppConfig as { appName: string }, 'appName', 'ambervale');
    const { termsAndConditions } = after(arrive);
    // Only `userTerms` is left to accept: the cookie and marketing policies are on the excluded
    // list, and the edition's own question is taken out before the policies are gathered.
    expect(termsAndConditions).toMatchObject({
      isAvailable: true,
      marketingConsent: false,
      marketingPreferences: policy('marketing'),
      marketingPreferencesCustom: policy('own'),
      policies: [{ policy_id: 'terms', policy_version: 2 }],
    });
    expect(termsAndConditions).not.toHaveProperty('marketingPreferences_ambervale');
  });

  it('come with a ticked box, keep what the visitor has answered, and forget it on demand', () => {
    const consentAfter = (...actions: Parameters<typeof after>) =>
      after(...actions).termsAndConditions.marketingConsent;
    // Refusing differs from the proposed true, so the expectations can tell an answer from a
    // proposal.
    const refuse = { type: ACTIONS.SetTermsMarketingConsent, payload: false };
    expect(consentAfter(arrive)).toBe(true);
    // The answer comes before the terms do, and their arrival must not overwrite it with the
    // proposal.
    expect(consentAfter(refuse, arrive)).toBe(false);
    // After the reset the proposal is worked out again from the terms already held, without a new
    // fetch.
    expect(consentAfter(refuse, arrive, { type: ACTIONS.ResetTermsConsent })).toBe(true);
  });

  it('never answer a choice of two for the visitor', () => {
    // Only the presence of the group counts for the proposal, so a plain policy will do in place
    // of its three texts.
    const marketingPreferencesRadioGroup = policy('choice');
    const ask = { ...arrive, payload: { ...terms, marketingPreferencesRadioGroup } };
    // The same terms without the group propose true, as the test before shows.
    expect(after(ask).termsAndConditions.marketingConsent).toBe(false);
  });
});

it('forgets the transactions of a member who leaves', () => {
  const latest = { type: ACTIONS.SetLatestTransaction, payload: { id: 1 } as Transaction };
  const more = { type: ACTIONS.AppendUserTransactions, payload: [{ id: 1 }] };
  // Makes sure that there is something to forget before the reset is tested.
  expect(after(latest, more).userTransactions.transactions).toHaveLength(1);
  // The initial slice has no `latestTransaction`, so this also fails if the reset merely empties
  // the list.
  expect(after(latest, more, { type: ACTIONS.ResetUserTransactions }).userTransactions).toEqual(
    start.userTransactions,
  );
});
