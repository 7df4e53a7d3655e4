/*
 * Joins the slice reducers into one state tree, takes the state's type from them and builds the
 * app's single store. Components reach that store through the typed hooks at the end, other
 * modules by importing `store`. Thunks run through the same `dispatch`, which hands back their
 * promise, so that a caller can wait for them.
 */
import {
  combineReducers,
  configureStore,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { adminCauses } from './slices/adminCauses';
import { appState } from './slices/appState';
import { campaignContent } from './slices/campaignContent';
import { campaignSupport } from './slices/campaignSupport';
import { causeDetails } from './slices/causeDetails';
import { causeTransactions } from './slices/causeTransactions';
import { createAccountViewState } from './slices/createAccountViewState';
import { donationConfirmation } from './slices/donationConfirmation';
import { donationNotificationPrimer } from './slices/donationNotificationPrimer';
import { experiments } from './slices/experiments';
import { favouriteCategoryContent } from './slices/favouriteCategoryContent';
import { favouriteChanges } from './slices/favouriteChanges';
import { featuredCauses } from './slices/featuredCauses';
import { featureToggle } from './slices/featureToggle';
import { homepageContent } from './slices/homepageContent';
import { inStoreDetails } from './slices/inStoreDetails';
import { offersContent } from './slices/offersContent';
import { onboardingContent } from './slices/onboardingContent';
import { referAndEarn } from './slices/referAndEarn';
import { retailerCategories } from './slices/retailerCategories';
import { retailerDetails } from './slices/retailerDetails';
import { searchBoxState } from './slices/searchBoxState';
import { tenancyInterstitialContent } from './slices/tenancyInterstitialContent';
import { termsAndConditions } from './slices/termsAndConditions';
import { userFavourites } from './slices/userFavourites';
import { userLocalAppSettings } from './slices/userLocalAppSettings';
import { userTransactions } from './slices/userTransactions';
import { whitelabelPartnerships } from './slices/whitelabelPartnerships';

/**
 * Each key is the name under which readers find the slice, as in `getState().appState`. Every
 * action passes through all the reducers; when each returns the state it was given, the root
 * object stays the same too, and selectors find nothing new.
 */
export const rootReducer = combineReducers({
  appState,
  onboardingContent,
  homepageContent,
  donationConfirmation,
  retailerDetails,
  retailerCategories,
  searchBoxState,
  userFavourites,
  favouriteChanges,
  featuredCauses,
  causeDetails,
  termsAndConditions,
  createAccountViewState,
  tenancyInterstitialContent,
  userLocalAppSettings,
  favouriteCategoryContent,
  referAndEarn,
  campaignContent,
  userTransactions,
  causeTransactions,
  adminCauses,
  offersContent,
  experiments,
  featureToggle,
  whitelabelPartnerships,
  donationNotificationPrimer,
  inStoreDetails,
  campaignSupport,
});

/**
 * Derived from the reducer, so a slice added above appears here without further typing.
 */
export type RootState = ReturnType<typeof rootReducer>;

/** Dispatches plain actions and asynchronous ones, whose result it returns. */
export type AppDispatch = ThunkDispatch<RootState, unknown, UnknownAction>;

/** An asynchronous action. It is given `dispatch` alone; what it needs of the state, it is passed. */
export type AppThunk<Result = void> = (dispatch: AppDispatch) => Result;

/**
 * Each call gives an independent store, which lets a test start from fresh state. Slices left out
 * of `preloadedState` start with their own initial values.
 */
export const setupStore = (preloadedState?: Partial<RootState>) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    // State and payloads may hold any value, and a busy machine takes its time to compare them.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false, immutableCheck: { warnAfter: 1000 } }),
    devTools: __DEV__,
  });

/**
 * Created once, when this module is first imported, and shared by all its importers.
 */
export const store = setupStore();

/**
 * Carries the state's type, so that selectors need not name it.
 */
export const useAppSelector = useSelector.withTypes<RootState>();
/**
 * The plain hook's type knows no thunks; this one accepts them and keeps their result type.
 */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
