/*
 * Turns a target route and its optional parameter into a move through the navigator tree.
 * `navigateToScreen` packs the navigation object, the dispatcher and the parameter into one
 * `Call`, looks the route up in `DESTINATIONS` and hands the call to the function found there.
 * Some of those functions navigate directly, some go through `toTab` to reach a screen below the
 * drawer and the tabs, and others dispatch a thunk that does the opening. What the function
 * returns becomes the result of the thunk, so a `false` from the table reaches whoever dispatched
 * it.
 */
import { isAndroid } from '@/core/config/device';
import { isMainEdition } from '@/core/config/edition';
import { hasMessage } from '@/core/content/messages';
import { getOffersData } from '@/core/content/offers';
import { decodeUrl } from '@/core/helpers/urls';
import { processDestinationUrl } from '@/core/links/destination';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { store, type AppDispatch, type AppThunk } from '@/core/store';
import { forceRetailerRefresh } from '@/core/store/slices/retailerDetails';
import { loadCampaign, loadModularCampaign } from '@/screens/campaigns';
import { loadURLInAppBrowser } from '@/screens/retailers';

type Call = {
  navigation: NavigationObject;
  dispatch: AppDispatch;
  /**
   * Undefined when the target carries none. An empty string stays one: it passes a check against
   * `undefined` but is stopped by `isBlank`.
   */
  parameter?: string;
  /** Goes to a screen below the tabs; `params` are the tab's own, for example a nested screen. */
  toTab(tab: string, params?: object): void;
};

/**
 * True for `undefined`, `''` and `'  '` alike. It returns a plain boolean, so TypeScript does not
 * narrow the argument, which is why callers write `parameter!` after it.
 */
const isBlank = (text?: string) => !text?.trim();

/** A link holds an address encoded, a push message as it is. */
const readAddress = (text: string) => (text.includes('://') ? text : decodeUrl(text));

/** Runs once the navigators that the current state changes call for exist. */
const deferred = (open: (call: Call) => void) => (call: Call) => {
  // The result of `open` is lost here: the caller gets `undefined` at once, before anything has
  // opened, and an error thrown later does not reject the thunk's promise.
  setTimeout(() => open(call), 0);
};

const open =
  (route: RouteName, params?: object) =>
  ({ navigation }: Call) =>
    navigation.navigate(route, params);

/** The tab's first screen stays below the child, so that going back returns to it. */
const childOfHome = (screen: RouteName, params?: object) => ({ screen, params, initial: false });

/**
 * Where a target's route leads. One that is not named here leaves the member where they are. False tells
 * that nothing has opened.
 */
const DESTINATIONS: Partial<Record<RouteName, (call: Call) => unknown>> = {
  // Gives `false` without a parameter, otherwise whatever the dispatch returns; a promise among
  // these is awaited by the async thunk below.
  [ROUTES.CampaignLandingStack]: ({ dispatch, parameter }) =>
    parameter !== undefined && dispatch(loadCampaign(parameter)),
  [ROUTES.ModularCampaignLandingStack]: ({ dispatch, parameter }) =>
    parameter !== undefined && dispatch(loadModularCampaign(parameter)),
  [ROUTES.SinglePageMessageStack]: ({ navigation, parameter }) => {
    if (parameter === undefined) return false;
    navigation.navigate(ROUTES.SinglePageMessageStack, {
      screen: ROUTES.SinglePageMessage,
      params: { reference: parameter },
    });
    // Its page closes by itself when there is none.
    return hasMessage(parameter);
  },
  [ROUTES.RetailerScreen]: ({ dispatch, toTab, parameter }) => {
    if (parameter === undefined) return false;
    // Dispatched ahead of the navigation, so that the action has gone out before the retailer
    // screen is asked for.
    dispatch(forceRetailerRefresh(parameter));
    toTab(ROUTES.HomeTab, childOfHome(ROUTES.RetailerScreen, { hash: parameter }));
  },
  [ROUTES.AccountMainPage]: open(ROUTES.SettingsModalTrayStack),
  [ROUTES.BrowseMainPage]: ({ toTab }) => toTab(ROUTES.HomeTab, childOfHome(ROUTES.BrowseMainPage)),
  [ROUTES.ClickIn]: ({ dispatch, navigation, parameter }) =>
    !isBlank(parameter) && dispatch(loadURLInAppBrowser(readAddress(parameter!), navigation)),
  [ROUTES.ClickOut]: ({ parameter }) =>
    !isBlank(parameter) && processDestinationUrl(readAddress(parameter!)),
  [ROUTES.RewardsTab]: ({ navigation, toTab }) => {
    // The edition is asked first, so a partner edition lands on Home even when card linking is on.
    if (!isMainEdition()) return toTab(ROUTES.HomeTab);
    // The In-store tab has taken its place among the tabs.
    if (store.getState().featureToggle['mobile-card-linking']) {
      // Named without the drawer and tab levels, because `toTab` would ask the tab navigator for a
      // tab that it does not hold now.
      return navigation.navigate(ROUTES.RewardsTab);
    }
    toTab(ROUTES.RewardsTab);
  },
  [ROUTES.OffersTab]: ({ dispatch, toTab, parameter }) => {
    // Without a category the tab itself opens and no offers are requested from here.
    if (isBlank(parameter)) return toTab(ROUTES.OffersTab);
    dispatch(getOffersData(store.getState().appState.cause.isRegisteredCharity));
    toTab(
      ROUTES.OffersTab,
      childOfHome(ROUTES.OffersCategory, { category: decodeUrl(parameter!) }),
    );
  },
  // Has no `initial: false`, unlike `childOfHome`: if the Home stack is not mounted yet, the
  // search becomes its first screen, with nothing below to go back to.
  [ROUTES.RetailerSearchEntry]: ({ toTab }) =>
    toTab(ROUTES.HomeTab, { screen: ROUTES.RetailerSearchEntry }),
  [ROUTES.DonationReminderSuccessStack]: open(ROUTES.DonationReminderSuccessStack, {
    screen: ROUTES.DonationReminderSuccess,
    params: { route: 'appStartupFlow' },
  }),
  [ROUTES.DonationReminderModalTrayStack]: deferred(({ navigation, toTab }) => {
    // On Android a partner edition goes Home and the main edition opens the tray with
    // `isAndroidDR: true`; elsewhere both editions open it with `false`.
    if (isAndroid() && !isMainEdition()) return toTab(ROUTES.HomeTab);
    navigation.navigate(ROUTES.DonationReminderModalTrayStack, { isAndroidDR: isAndroid() });
  }),
  // A blank parameter leads Home rather than giving `false`. The page is a screen inside the tray
  // stack, so the stack is named first and the page within it.
  [ROUTES.DonationConfirmationPage]: ({ navigation, toTab, parameter }) =>
    isBlank(parameter)
      ? toTab(ROUTES.HomeTab)
      : navigation.navigate(ROUTES.DonationConfirmationTrayStack, {
          screen: ROUTES.DonationConfirmationPage,
          params: { transactionId: decodeUrl(parameter!) },
        }),
  [ROUTES.StreaksStack]: deferred(open(ROUTES.StreaksStack, { screen: ROUTES.StreaksMainPage })),
  [ROUTES.NotificationSettings]: open(ROUTES.SettingsModalTrayStack, {
    screen: ROUTES.NotificationSettings,
  }),
  [ROUTES.GuidedFavouritesStack]: open(ROUTES.GuidedFavouritesStack),
  [ROUTES.CauseReferralModalTrayStack]: deferred(open(ROUTES.CauseReferralModalTrayStack)),
  [ROUTES.SummaryPlaybackMonthlyTray]: open(ROUTES.SummaryPlaybackMonthlyTray),
  [ROUTES.SummaryPlaybackYearlyTray]: deferred(open(ROUTES.SummaryPlaybackYearlyTray)),
  [ROUTES.HomeTab]: ({ toTab }) => toTab(ROUTES.HomeTab),
  [ROUTES.InstoreTab]: ({ toTab }) => toTab(ROUTES.InstoreTab),
  [ROUTES.CauseTab]: ({ toTab }) => toTab(ROUTES.CauseTab),
  [ROUTES.CauseDonationsTab]: ({ toTab }) => toTab(ROUTES.CauseDonationsTab),
  [ROUTES.CauseAdminMainPage]: deferred(({ navigation, parameter }) =>
    navigation.navigate(ROUTES.CauseTab, {
      screen: ROUTES.CauseAdminMainPage,
      params: { initialTabKey: parameter },
    }),
  ),
};

/** Takes a deep link's, a push message's or a content link's target into the navigator tree. */
export const navigateToScreen =
  (
    navigation: NavigationObject,
    screen: RouteName,
    parameter?: string | null,
  ): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const call: Call = {
      navigation,
      dispatch,
      parameter: parameter ?? undefined,
      // Wraps the tab in the two navigators above it: `toTab('X', p)` asks for the drawer, in it
      // the tab navigator, in that the tab `X`, which receives `p`.
      toTab: (tab, params) =>
        navigation.navigate(ROUTES.RouteDrawerNavigator, {
          screen: ROUTES.RouteTabNavigator,
          params: { screen: tab, params },
        }),
    };
    // A route without an entry resolves to `undefined`, not `false`, so a caller can tell it from
    // an opener that refused.
    return DESTINATIONS[screen]?.(call);
  };
