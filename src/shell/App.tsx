/*
 * Receives every opening of the app and passes it to the shared store. At the start, the push
 * message or link that opened the app is read, recorded in storage, acted on and then removed from
 * there, so a start that breaks off can be taken up again. Links and messages that arrive later
 * come through listeners into the same two handlers, `handleOpenWithUrl` and
 * `handlePushNotificationMessage`. Each return to the foreground refreshes what may have changed
 * meanwhile. The listeners are added on mounting and ended on unmounting.
 */
import { Component } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { setInitialNavigationState } from '@/core/appState/actions';
import { handleNetworkState } from '@/core/appState/network';
import { AppConfig } from '@/core/config/AppConfig';
import { getCurrentDeviceSettings, isAndroid, isIpad } from '@/core/config/device';
import { encodeForLog } from '@/core/helpers/failure';
import { generateGuid, setSessionId } from '@/core/helpers/ids';
import { decodeUrl } from '@/core/helpers/urls';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { forgetAnswers } from '@/core/http/sharing';
import { openClickoutURL } from '@/core/links/destination';
import { appendOriginTag, isQbyUrl } from '@/core/links/visitLinks';
import {
  NativeBridge,
  RegisterPushNotificationHandler,
  RemovePushNotificationHandler,
} from '@/core/native/NativeBridge';
import { ROUTES } from '@/core/navigation/routes';
import { openReminderSuccess, recheckReminder } from '@/core/reminder/recheck';
import { showNotificationPermissionForAndroid } from '@/core/session/askForNotifications';
import {
  deleteAppOpenMethod,
  getAppOpenMethod,
  saveAppOpenMethod,
} from '@/core/session/installRecord';
import { beginEntry } from '@/core/session/entries';
import { updateIterableUserEmail } from '@/core/session/marketing';
import { rereadPushPermission } from '@/core/session/push';
import { rereadAccount } from '@/core/session/rereadAccount';
import { store } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { appState, type AppStateName } from '@/platform/appState';
import { connectivity } from '@/platform/connectivity';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { links } from '@/platform/links';
import { marketing } from '@/platform/marketing';
import { windowFacts } from '@/platform/windowFacts';
import { FavouriteSnackBar } from '@/screens/retailers';

import { processInitialPushNotification, processInitialUrl } from './incomingLinks';
import { MainNavigationStackScreen } from './navigators/RootNavigator';
import { PageOnItsWay } from './PageOnItsWay';
import { SwitchMemberDialog } from './SwitchMemberDialog';
import { UnopenedPageMessage } from './UnopenedPageMessage';

/**
 * Either part may be missing, and a message without both is not acted on.
 */
type PushPayload = { action?: string | null; url?: string | null };

/**
 * These values are written to storage and compared after the next start, so a record from before a
 * change would no longer be recognised.
 */
enum AppOpenMethodType {
  Push = 'push',
  DynamicLink = 'dynamicLink',
  Link = 'link',
  Invalid = 'invalid',
}

/** How the app was opened, kept from the start until it has been acted on. */
type AppOpenMethodRecord =
  | { action: string; url: string; type: AppOpenMethodType.Push }
  | { url: string | null; type: Exclude<AppOpenMethodType, AppOpenMethodType.Push> };

type Props = { initialProps?: { launchOptions?: Record<string, unknown> } };

const { dispatch } = store;
/**
 * Read at each use, not kept: after an `await` the state may be another one.
 */
const currentState = () => store.getState().appState;

/**
 * Android hands over links with their escapes. A link that wraps an address keeps them, or the
 * address would end at its first "?" or "&".
 */
const readableUrl = (url: string | null) =>
  url && isAndroid() && !/[?&]link=|%3A%2F%2F/i.test(url) ? decodeUrl(url) : url;

/**
 * The first source that has something wins: push message, hosted link, plain link. The later ones
 * are then not asked.
 */
async function readOpenMethod(): Promise<AppOpenMethodRecord> {
  const push = await handlePushFromBridge();
  if (push.action && push.url != null) {
    return { action: push.action, url: push.url, type: AppOpenMethodType.Push };
  }
  const dynamicLink = await dynamicLinks.getInitialLink();
  if (dynamicLink?.url) return { url: dynamicLink.url, type: AppOpenMethodType.DynamicLink };

  const url = (await links.getInitialURL()) ?? null;
  return !url || isQbyUrl(url) || isAndroid()
    ? { url, type: AppOpenMethodType.Link }
    : { url: null, type: AppOpenMethodType.Invalid };
}

/**
 * Turns the callback into a promise. The start waits for it, since a push message goes before
 * everything else.
 */
const handlePushFromBridge = () =>
  new Promise<PushPayload>((resolve) => {
    NativeBridge.getPushNotificationPayload((action, url) => resolve({ action, url }));
  });

/** The root of the app's own logic: notices how the app is opened and what reaches it later. */
export class App extends Component<Props> {
  /**
   * Compared with the next state to tell a return from other changes.
   */
  private previousAppState: AppStateName;
  /** False until the toggles say whether the marketing platform takes part. */
  private isMarketingSettled = false;
  /**
   * Called without the object they came from, so they must not need `this`.
   */
  private endSubscriptions: (() => void)[] = [];

  constructor(props: Props) {
    super(props);
    setSessionId(generateGuid());
    // Taken before the listener exists, so the first change has something to be compared with.
    this.previousAppState = appState.currentState();
    dispatch({ type: ACTIONS.AppIsLoading, payload: true });
    this.handleOrientationChange();
    // An unknown connection, null, counts as offline; a check that fails changes nothing. The last
    // route is read when the answer comes, not when the check starts.
    connectivity
      .fetch()
      .then(({ isConnected }) =>
        dispatch(handleNetworkState(isConnected ?? false, currentState().lastRoute)),
      )
      .catch(() => {});
  }

  componentDidMount() {
    this.sendLaunchOptionsEvent(this.props.initialProps?.launchOptions ?? {});
    this.initIterable();
    // Marks its entry before the listeners below exist, so whatever they bring counts as newer
    // than the opening it is still reading.
    this.handleAppStartup();
    // Elsewhere the device facts are read once, in the constructor.
    if (isIpad()) {
      this.endSubscriptions.push(windowFacts.onChange(this.handleOrientationChange).remove);
    }
    RegisterPushNotificationHandler(this.handlePushNotificationMessage);
    this.endSubscriptions.push(
      links.onUrl(this.handleOpenWithUrl).remove,
      dynamicLinks.onLink(this.handleOpenWithUrl),
      appState.onChange(this.handleAppStateChange).remove,
      RemovePushNotificationHandler,
    );
    if (isAndroid()) showNotificationPermissionForAndroid();
  }

  componentWillUnmount() {
    this.endSubscriptions.forEach((end) => end());
  }

  sendLaunchOptionsEvent(launchOptions: Record<string, unknown>) {
    const launchData = encodeForLog(launchOptions);
    Analytics.system('launchOptions', Level.Info, { launchData });
  }

  /**
   * Does not throw: a failure is reported, and the start does not wait for this.
   */
  async initIterable() {
    try {
      const toggles = await ApiClient.getFeatureToggles();
      // Set as soon as the toggles have been read, whatever they say. If reading them fails it
      // stays false and the next return tries again; a failure in `initialise` is not retried.
      this.isMarketingSettled = true;
      if (toggles['send-data-to-iterable'] && AppConfig.iterableApiKey) {
        await marketing.initialise(AppConfig.iterableApiKey);
      }
    } catch (error) {
      reportFailure('Error initialising Iterable', error);
    }
  }

  /**
   * Goes on after a failed read as well: without a method, an address of null is handed on, as for
   * an app opened from its icon.
   */
  async handleAppStartup() {
    const isOvertaken = beginEntry();
    let method: AppOpenMethodRecord | undefined;
    try {
      method = await this.checkForOpenMethod();
    } catch (error) {
      reportFailure('The way the app was opened could not be read', error);
    }
    // A link or push message that has arrived since is newer than what opened the app.
    if (!isOvertaken()) {
      // The record of a push message has the shape of its payload, so the handler for later
      // messages takes it as it is.
      if (method?.type === AppOpenMethodType.Push) this.handlePushNotificationMessage(method);
      else this.handleOpenWithUrl({ url: method?.url ?? null });
    }
    // Replayed once only, also when the record could not be read.
    await deleteAppOpenMethod().catch(() => {});
  }

  /** A start that was cut short has left its record: that one comes first. */
  async checkForOpenMethod(): Promise<AppOpenMethodRecord> {
    const stored = await getAppOpenMethod();
    // Broken text throws here and is reported by `handleAppStartup`. The text `null` gives no
    // record, which the `?.` there allows for.
    if (stored) return JSON.parse(stored);
    const method = await readOpenMethod();
    // Saved before anything is done with it, or a start cut short in between would lose it.
    await saveAppOpenMethod(JSON.stringify(method));
    return method;
  }

  /**
   * Serves the start, where null means no link, as well as links that arrive while the app runs.
   */
  handleOpenWithUrl = ({ url }: { url: string | null }) => {
    Analytics.system('openAppURL', Level.Info, { url });
    const { initialNavigationState, user } = currentState();

    const { isAuthenticated, appIsLoading } = initialNavigationState;
    // A missing id becomes NaN, which is not above -1, so it fails like -1 does; 42 passes.
    const isMemberLoaded = isAuthenticated && !appIsLoading && Number(user.id) > -1;
    // While loading or signed out, the same link takes the usual way below.
    if (isMemberLoaded && url === 'qby://dr-success') {
      if (initialNavigationState.isDREnableFlow) {
        dispatch(setInitialNavigationState({ isDREnableFlow: false }));
      }
      openReminderSuccess({ route: 'deeplinkStraight' });
      return;
    }
    // Decoded only here: the record and the event keep the link as it came.
    dispatch(processInitialUrl(readableUrl(url)));
  };

  handlePushNotificationMessage = (payload?: PushPayload | null) => {
    // Null means that there is no address, while an empty one is passed on.
    if (!payload?.action || payload.url == null) return;
    // An address of the app itself is where the start ends.
    if (payload.action.toLowerCase() === ROUTES.ClickoutAction && !isQbyUrl(payload.url.trim())) {
      // The address is opened here, so only the action follows; with the address, the store would
      // be given the same page a second time.
      openClickoutURL(appendOriginTag(payload.url));
      dispatch(processInitialPushNotification(payload.action));
    } else {
      dispatch(processInitialPushNotification(payload.action, payload.url));
    }
  };

  async retryMarketing() {
    await this.initIterable();
    // Read after the wait, so a sign-in or sign-out during it is taken into account.
    const { initialNavigationState, user } = currentState();
    if (initialNavigationState.isAuthenticated) await updateIterableUserEmail(user.emailAddress);
  }

  /**
   * From `active` to `inactive` and back is a return; `background`, `inactive`, `active` is a
   * single one, at its last step.
   */
  handleAppStateChange = (nextState: AppStateName) => {
    const cameBack = this.previousAppState !== 'active' && nextState === 'active';
    this.previousAppState = nextState;
    if (!cameBack) return;
    forgetAnswers();
    requestHandler.finishLogout();
    if (!this.isMarketingSettled) this.retryMarketing();
    // What comes before is for everybody, what follows needs a member.
    if (!currentState().initialNavigationState.isAuthenticated) return;
    // None of the three is awaited, so they run side by side and a quick second return starts them
    // again.
    recheckReminder();
    rereadAccount();
    rereadPushPermission();
  };

  /**
   * Reads the facts anew each time, for the constructor as for a changed iPad window.
   */
  handleOrientationChange = () => {
    dispatch({ type: ACTIONS.SetDeviceSpecifics, payload: getCurrentDeviceSettings() });
  };

  /**
   * Later siblings are drawn over earlier ones, so the navigator comes first and the rest can lie
   * above its pages.
   */
  render() {
    return (
      <>
        <MainNavigationStackScreen />
        <SwitchMemberDialog />
        <PageOnItsWay />
        <UnopenedPageMessage />
        <FavouriteSnackBar />
      </>
    );
  }
}
