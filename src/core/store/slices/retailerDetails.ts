/*
 * Holds the state of a retailer page separately for each screen that can open one, so a load begun
 * from one screen leaves alone what another shows. An action names a target, `RETAILER_ENTRIES`
 * turns it into a key of the slice, and `withEntry` puts a fresh entry under that key. Beside the
 * entries stands one refresh request that belongs to no single screen.
 */
import type { RetailerRate } from '../../api/retailers';
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** What the retailer page shows. */
export type RetailerDetailsRecord = {
  hash: string;
  name: string;
  uri: string;
  logoUri: string;
  donation: string;
  donationsAvailable: boolean;
  rates: RetailerRate[];
  description: string;
  terms: string;
  useInAppBrowser: boolean;
};

/** The screens that open a retailer page. Each has its own entry in the slice. */
export const SHOW_RETAILERS = {
  TargetHomeScreen: 'TargetHomeScreen',
  TargetBrowseScreen: 'TargetBrowseScreen',
  TargetFavouriteScreen: 'TargetFavouriteScreen',
  TargetOffersScreen: 'TargetOffersScreen',
  TargetRewardsScreen: 'TargetRewardsScreen',
  TargetStreaksScreen: 'TargetStreaksScreen',
  TargetBigDonationsScreen: 'TargetBigDonationsScreen',
} as const;

/**
 * A target added above also needs a key in `RETAILER_ENTRIES`, and through it an entry in the
 * initial state; the compiler demands both.
 */
export type RetailerTarget = keyof typeof SHOW_RETAILERS;

/** The slide type by which the tenancy carousel opens the big-donations screens. */
export const BIG_DONATIONS_SLIDE_TYPE = 'bigDonations';

/** Which entry of the slice a target screen fills. */
export const RETAILER_ENTRIES = {
  TargetHomeScreen: 'homeScreen',
  TargetBrowseScreen: 'browseScreen',
  TargetFavouriteScreen: 'favouritesScreen',
  TargetOffersScreen: 'offersScreen',
  TargetRewardsScreen: 'rewardsScreen',
  TargetStreaksScreen: 'streaksScreen',
  TargetBigDonationsScreen: 'bigDonationsScreen',
} as const satisfies Record<RetailerTarget, string>;

/**
 * The handlers build an entry from `blank` plus the one flag they set, so at most one of the three
 * flags is true.
 */
type RetailerEntry = {
  isError: boolean;
  isLoading: boolean;
  dataAvailable: boolean;
  /** Empty until loaded. */
  details: Partial<RetailerDetailsRecord>;
};

export type RetailerDetailsState = Record<
  (typeof RETAILER_ENTRIES)[RetailerTarget],
  RetailerEntry
> & { forceRefreshFlag: boolean; forceRefreshHash: string; forceRefreshName: string };

const blank: RetailerEntry = {
  isError: false,
  isLoading: false,
  dataAvailable: false,
  details: {},
};

/**
 * Replaces the entry whole and does not merge into the old one: a start or a failure therefore
 * also drops the details loaded before.
 */
function withEntry(
  state: RetailerDetailsState,
  target: RetailerTarget,
  entry: Partial<RetailerEntry>,
): RetailerDetailsState {
  const key = RETAILER_ENTRIES[target];
  // A target unknown at run time has no key; handing back the same state object means that nothing
  // counts as changed.
  return key ? { ...state, [key]: { ...blank, ...entry } } : state;
}

export const retailerDetails = sliceReducer<RetailerDetailsState>(
  {
    forceRefreshFlag: false,
    forceRefreshHash: '',
    forceRefreshName: '',
    homeScreen: blank,
    browseScreen: blank,
    favouritesScreen: blank,
    offersScreen: blank,
    rewardsScreen: blank,
    streaksScreen: blank,
    bigDonationsScreen: blank,
  },
  {
    // The three fields change together, so a new hash never stands beside the name of an earlier
    // request.
    [ACTIONS.RetailerForceRefresh]: (
      state,
      { flag, hash, name }: { flag: boolean; hash: string; name: string },
    ) => ({ ...state, forceRefreshFlag: flag, forceRefreshHash: hash, forceRefreshName: name }),
    [ACTIONS.RetailerGetStart]: (state, target: RetailerTarget) =>
      withEntry(state, target, { isLoading: true }),
    [ACTIONS.RetailerGetFailed]: (state, target: RetailerTarget) =>
      withEntry(state, target, { isError: true }),
    [ACTIONS.RetailerGetCompleted]: (
      state,
      { data, targetScreen }: { data: RetailerDetailsRecord; targetScreen: RetailerTarget },
    ) => withEntry(state, targetScreen, { dataAvailable: true, details: data }),
  },
);

/** A link leads to the retailer: it tells no name. */
export const forceRetailerRefresh = (hash: string) => ({
  type: ACTIONS.RetailerForceRefresh,
  payload: { flag: true, hash, name: '' },
});
