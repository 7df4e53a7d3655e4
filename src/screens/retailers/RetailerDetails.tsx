/*
 * Shows one retailer and opens its shop, in the app or in the system browser. `RetailerDetails`
 * gives each hash a page of its own, and `RetailerPage` reads its data from a place in the store
 * chosen by the target. Pages with the same target share that place, so a page checks whether it
 * was the last to ask before it relies on what is there. It clears the place, loads once on
 * opening, loads again on focus if another page has taken over, and renews its data on a new day.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useHasOpened } from '@/components/layout/useHasOpened';
import { Loaded, loadOf } from '@/components/loading/Loaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { generateGuid } from '@/core/helpers/ids';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { retailerVisitUrl } from '@/core/links/retailerVisitUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { hideSnackBar } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  RETAILER_ENTRIES,
  SHOW_RETAILERS,
  type RetailerTarget,
} from '@/core/store/slices/retailerDetails';

import {
  getRetailerDetails,
  getRetailerDetailsStarted,
  isLastAskedRetailer,
  renewRetailerDetails,
} from './actions';
import { RetailerDetailsContent } from './details/RetailerDetailsContent';
import { CampaignConfirmationModal } from './eggHunt/CampaignConfirmationModal';
import { useEggHunt } from './eggHunt/useEggHunt';
import { useStarPress } from './useStarPress';
import type { RetailerModalParams } from './visits';

/**
 * All fields may be missing: the hash then becomes an empty string and the target that of the home
 * screen.
 */
export type RetailerScreenParams = {
  hash?: string;
  /** As the opening screen knew it. */
  name?: string;
  /** Names the place in the store that holds the page; each stack gives its own. */
  targetScreen?: RetailerTarget;
};

type RetailerDetailsProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { name: string; params?: RetailerScreenParams };
};

/** A link can give an open page other parameters: another retailer gets a page of its own. */
export function RetailerDetails({ navigation, route }: RetailerDetailsProps) {
  const { hash = '', name, targetScreen = SHOW_RETAILERS.TargetHomeScreen } = route.params ?? {};
  // `RetailerPage` is not mounted until this turns true, so before that nothing is cleared, loaded
  // or tracked.
  if (!useHasOpened()) return null;
  return (
    <RetailerPage
      key={hash}
      hash={hash}
      name={name}
      targetScreen={targetScreen}
      routeName={route.name}
      navigation={navigation}
    />
  );
}

type RetailerPageProps = {
  /**
   * Fixed for the life of a page, since it is also the page's key. The effects that run only on
   * mount depend on this.
   */
  hash: string;
  name?: string;
  targetScreen: RetailerTarget;
  routeName: string;
  navigation: NavigationProp<ParamListBase>;
};

function RetailerPage({ hash, name, targetScreen, routeName, navigation }: RetailerPageProps) {
  const dispatch = useAppDispatch();
  // The entry belongs to the target, not to the hash, so after a visit to another page it can hold
  // another retailer.
  const { isError, isLoading, dataAvailable, details } = useAppSelector(
    (state) => state.retailerDetails[RETAILER_ENTRIES[targetScreen]],
  );
  const isRegisteredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const causeHash = useAppSelector((state) => state.appState.cause.hash);
  const isFavourite = useAppSelector((state) => retailerIsFavourite(selectStarred(state), hash));
  const pressStar = useStarPress();
  const { egg, confirmation } = useEggHunt(hash);

  const start = () => dispatch(getRetailerDetailsStarted(targetScreen));
  const load = () => dispatch(getRetailerDetails(hash, isRegisteredCharity, targetScreen));
  // Clearing comes first, so the page shows loading instead of its old data or error. On opening,
  // the same two steps are split over two effects.
  const reload = () => {
    start();
    load();
  };

  // Sends the opening event and returns the function that sends the closing one. Both use the
  // `retailer` captured here, so they name the same retailer even if the parameters change in
  // between.
  const open = useEffectEvent(() => {
    const retailer = { retailerName: name, retailerHash: hash };
    Analytics.retailer('displayedScreen', retailer);
    adobeTrackState('retailer');
    load();
    dispatch(hideSnackBar());
    return () => void Analytics.retailer('closedScreen', retailer);
  });
  const returnTo = useEffectEvent(() => {
    dispatch(hideSnackBar());
    // A page of another tab, which shares the target, has shown its own retailer meanwhile.
    if (!isLastAskedRetailer(targetScreen, hash)) reload();
  });

  // Clears the retailer of an earlier page before it can be seen.
  const clear = useEffectEvent(() => void start());
  // Layout effects run before ordinary ones, so `start` is dispatched before the `load` in `open`.
  useLayoutEffect(() => clear(), []);
  // Returning the result of `open` makes its closing event the cleanup, which runs when the page
  // goes or its key changes.
  useEffect(() => open(), []);
  // `addListener` returns the function that unsubscribes, and the effect passes it on as its
  // cleanup.
  useEffect(() => navigation.addListener('focus', () => returnTo()), [navigation]);
  useNewDay(async () => {
    // A page that has lost its place to another one loads when the member turns to it.
    if (!isLastAskedRetailer(targetScreen, hash)) return;
    // Data already there is renewed without `start`, so it stays visible meanwhile. An empty or
    // failed page has nothing to keep and starts over.
    if (dataAvailable) {
      await dispatch(renewRetailerDetails(hash, isRegisteredCharity, targetScreen));
    } else {
      reload();
    }
  }, causeHash);

  // Leads to one of three places: the home page without donations, the system browser, or the
  // browser inside the app. The id is made anew at each press and shared by the tracked event and
  // the visit, so the two can be matched.
  const shop = () => {
    const alertId = generateGuid();
    const { name: retailerName, uri = '', donationsAvailable, useInAppBrowser } = details;
    // Compared with `true`, so a missing value counts as unavailable. Returning here also means
    // that no `tappedActivate` is sent for a press that opens no shop.
    if (donationsAvailable !== true) {
      navigate(ROUTES.HomeMainPage);
      return;
    }
    Analytics.retailer('tappedActivate', { retailerName, retailerHash: hash, alertId });
    if (useInAppBrowser !== true) {
      openAuthenticatedUrl(retailerVisitUrl(uri, alertId));
      return;
    }
    const params: RetailerModalParams = {
      route: routeName,
      uri,
      hash,
      name: retailerName,
      uuid: alertId,
    };
    navigate(ROUTES.RouteRetailerModalStack, { screen: ROUTES.RetailerModal, params });
  };

  // An error takes precedence over any details still in the store, and `reload` is handed along as
  // the way to try again.
  const page = loadOf(isError ? 'failed' : { value: details }, { isLoading, reload });
  return (
    <Loaded of={page}>
      {() => (
        <>
          <RetailerDetailsContent
            dataAvailable={dataAvailable}
            details={details}
            isFavourite={isFavourite}
            egg={egg}
            onShopPress={shop}
            onPressFavourite={() => pressStar({ hash })}
          />
          <CampaignConfirmationModal
            {...confirmation}
            logoUri={details.logoUri}
            onShopPress={shop}
          />
        </>
      )}
    </Loaded>
  );
}
