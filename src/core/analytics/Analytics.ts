/**
 * Every event that the app reports about itself and about what members do with it. Nothing here ever
 * fails towards its caller, and nobody who waits for an event waits longer than a second: the post
 * goes on by itself, and the retry queue takes what could not be posted.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { windowFacts } from '@/platform/windowFacts';

import { getInstallationId } from '../http/installStore';
import { requestHandler } from '../http/requestHandlerInstance';
import { AppConfig } from '../config/AppConfig';
import { isIOS, isIpad } from '../config/device';
import { getSessionId } from '../helpers/ids';
import { SetInstallId, SetUserId } from '../native/NativeBridge';
import { encodeForLog } from '../helpers/failure';
import { generateOsVersionNumber } from './osVersion';
import { postRecord, type AnalyticEvent } from './posting';
import { initializeEventQueue, postExistingAnalyticEvents, queueHooks, sendRecord } from './queue';
import { Event, type EventName } from './events';
import { Category, Level, type LevelValue } from './tables';

type EventData = object;

const LONGEST_WAIT_MS = 1000;

const PROPERTY = AppConfig.IS_PRODUCTION ? 'mobile-app' : 'mobile-app-test';
/**
 * The iPad test comes first, so an iPad is named 'IpadOS' even where `isIOS()` holds for it as
 * well.
 */
const PLATFORM = isIpad() ? 'IpadOS' : isIOS() ? 'IOS' : 'Android';
/**
 * Worked out once, when the module loads, and then copied into the data of each event.
 */
const DEVICE_CONTEXT = {
  device: `${deviceInfo.getBrand()} ${deviceInfo.getModel()}`,
  osVersion: String(generateOsVersionNumber(windowFacts.platformVersion)),
  appVersion: `${PLATFORM}: ${AppConfig.AppVersion}`,
};

/**
 * Holds the placeholder until `setInstallId` is called. `submitAnalyticEvent` compares against the
 * same placeholder to learn that it has to ask the install store.
 */
let installId: string = AppConfig.unsetInstallationId;
/**
 * This and the two below are read at the moment an event is built. While one is undefined,
 * `withoutMissing` leaves its field out of the event.
 */
let userId: number | undefined;
let userRole: string | undefined;
let campaignTag: string | undefined;

/**
 * Drops null and undefined at the top level only; 0 and false stay. For example, `{ a: 0, b: null
 * }` becomes `{ a: 0 }`.
 */
const withoutMissing = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null));

/** The event with the context of this moment, as plain data, so that later changes cannot reach it. */
function getEventRecord(
  category: string,
  event: string,
  level: LevelValue,
  data?: EventData,
): AnalyticEvent {
  // A `retryCount` of 1 is what the queue takes as the mark of a new record, which may leave
  // without waiting for the next timed pass. `data` is spread last, so a field in it replaces the
  // context field of the same name, and a null there removes that field from the event.
  const record: AnalyticEvent = {
    eventTime: new Date().toISOString(),
    property: PROPERTY,
    category,
    event,
    level,
    retryCount: 1,
    eventData: withoutMissing({
      installationId: installId,
      sessionId: requestHandler.clientSessionId,
      device: DEVICE_CONTEXT.device,
      osVersion: DEVICE_CONTEXT.osVersion,
      userId,
      userRole,
      appPlatform: AppConfig.UA,
      appVersion: DEVICE_CONTEXT.appVersion,
      campaignTag,
      customApp: AppConfig.appName,
      buildNumber: AppConfig.BundleVersion,
      ...data,
    }),
  };
  // A throw in this round trip reaches the catch of the submitting function, so the event is
  // dropped before it enters the queue.
  return JSON.parse(encodeForLog(record)) as AnalyticEvent;
}

/**
 * The record is built before the first await, so its time, user and role are those of the call
 * even when the install store answers late. `send` attaches no rejection handler and relies on the
 * catch here.
 */
async function submitAnalyticEvent(...event: Parameters<typeof getEventRecord>) {
  try {
    const record = getEventRecord(...event);
    const { eventData } = record;
    if (!eventData.installationId || eventData.installationId === AppConfig.unsetInstallationId) {
      // Sent before the start-up has read the install record.
      eventData.installationId = (await getInstallationId()) || eventData.installationId;
    }
    // A failed post does not surface here, because the queue catches it and keeps the record for
    // another attempt. When another post is under way or events are held, this returns as soon as
    // the record is queued.
    await sendRecord(record);
  } catch {
    // Data that cannot be written as JSON cannot be sent either.
  }
}

/** One event for each element of the list, in one post. */
async function submitAnalyticBulkEvent(
  category: string,
  event: string,
  level: LevelValue,
  list?: EventData[],
) {
  try {
    // A missing list sends nothing. The whole list is built before anything is queued, so one
    // element that cannot be encoded drops them all.
    const events = list?.map((data) => getEventRecord(category, event, level, data));
    // The queue counts attempts on this outer `retryCount`; those of the single events inside stay
    // at 1.
    if (events) await sendRecord({ isBulkEvent: true, retryCount: 1, events });
  } catch {
    // As for a single event.
  }
}

/** Ends with the post, or before it when that takes long. */
const send = (...event: Parameters<typeof getEventRecord>) =>
  new Promise<void>((resolve) => {
    // The timer ends only the caller's wait and cancels nothing. With a post of 300 ms the promise
    // ends after 300 ms; with one of 3 seconds it ends after 1000 ms and the post runs on.
    const timer = setTimeout(resolve, LONGEST_WAIT_MS);
    // If the timer has already fired, this second `resolve` has no effect.
    submitAnalyticEvent(...event).then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/**
 * Makes a reporter with the level last and optional, so ordinary events need only a name and
 * perhaps data. Several members below share a category, and then only the event name tells them
 * apart.
 */
const inCategory =
  (category: string) =>
  (event: EventName, data?: EventData, level: LevelValue = Level.Info) =>
    send(category, event, level, data);

/**
 * Here the level comes second and must be given, so the argument order differs from that of
 * `inCategory`.
 */
const inCategoryWithLevel =
  (category: string) => (event: EventName, level: LevelValue, data?: EventData) =>
    send(category, event, level, data);

/**
 * The returned function takes no arguments, so nothing a caller passes ends up in the event.
 */
const systemEvent = (event: EventName) => () => send(Category.System, event, Level.Info);

/** `details` travel as JSON text; a failure among them is only described. */
function monitoring(level: LevelValue, details: EventData, extra?: EventData) {
  let jsonData: string;
  try {
    // Encoding here, ahead of `send`, makes `jsonData` a string inside the event rather than a
    // nested object. Details that cannot be encoded end the call quietly, without an event.
    jsonData = encodeForLog(details);
  } catch {
    return Promise.resolve();
  }
  // The message is also sent as a field of its own, beside the copy within `jsonData`.
  const message = (details as { message?: string | null }).message ?? 'No message';
  // `extra` stays outside the JSON text as separate fields, and being spread last it can replace
  // `message` or `jsonData`.
  return send(Category.Monitoring, 'monitoringEvent', level, { message, jsonData, ...extra });
}

const authenticationChange = (isLoggedIn: boolean) =>
  send(Category.System, 'authenticationChange', Level.Info, {
    authenticationStatus: isLoggedIn ? 'Logged In' : 'Logged Out',
  });

/** Also tells the Android donation reminder who the member is. */
function setUserId(id: number) {
  // Set before the native call, so that the events sent from its callbacks already carry the id.
  userId = id;
  SetUserId(
    id,
    () => monitoring(Level.Info, { message: 'User id is passed to Android DR successfully' }),
    (errorMessage) =>
      monitoring(Level.Error, {
        message: 'User id is passed to Android DR unsuccessfully',
        errorMessage,
      }),
  );
}

function setUserRole(isAdmin: boolean) {
  userRole = isAdmin ? 'Administrator' : 'Supporter';
}

export const Analytics = {
  Category,
  Level,
  get Event() {
    return Event;
  },

  getSessionId,
  // A function rather than a plain value, because the id changes after this object is built.
  getInstallId: () => installId,
  /** Names the install in events; the install record has a `setInstallId` of its own. */
  setInstallId(id: string) {
    // Once a real id is set here, later events no longer need to read the install store.
    installId = id;
    SetInstallId(id);
  },
  setUserId,
  setUserRole,
  setCampaignTag(tag?: string) {
    // Calling this without a tag clears the earlier one, and the field then disappears from later
    // events.
    campaignTag = tag;
  },

  /** A member's session is ready. */
  onAppStart(
    id: number,
    isAdmin: boolean,
    isAuthenticated: boolean,
    isInstallIdReassigned: boolean,
  ) {
    // Id and role are set before the first event below, so that it names the member. Nothing is
    // awaited, so the start does not wait for any post.
    setUserId(id);
    setUserRole(isAdmin);
    authenticationChange(isAuthenticated);
    if (isInstallIdReassigned) {
      send(Category.Monitoring, 'reassignedInstallIdToUser', Level.Info);
    }
  },

  initializeEventQueue,
  postExistingAnalyticEvents,
  testHooks: {
    ...queueHooks,
    postEvent: postRecord,
    submitAnalyticEvent,
    submitAnalyticBulkEvent,
    generateOsVersionNumber,
  },

  // Unlike the reporters below, this returns nothing, so a caller cannot wait for the event.
  submit(category: string, event: EventName, level: LevelValue, data?: EventData) {
    send(category, event, level, data);
  },
  submitBulk(category: string, event: EventName, level: LevelValue, list?: EventData[]) {
    submitAnalyticBulkEvent(category, event, level, list);
  },

  appInstalled: systemEvent('appInstalled'),
  generatedNewInstallId: systemEvent('i-new-install-id'),
  appUpgraded: systemEvent('appUpgraded'),
  appStarted: systemEvent('appStarted'),
  offline: systemEvent('offline'),
  upgrade: systemEvent('upgrade'),
  authenticationChange,
  // Takes the `fp` parameter out of the address before it is reported. The first replace keeps the
  // separator in front, so `/p?a=1&fp=x&b=2` becomes `/p?a=1&b=2`. The second removes a separator
  // left at the end or before a fragment: `/p?fp=x#top` first becomes `/p?#top`, then `/p#top`.
  openAuthenticatedUrl: (url: string) =>
    send(Category.System, 'openLink', Level.Info, {
      authenticatedUrl: url.replace(/([?&])fp=[^&#]*&?/, '$1').replace(/[?&](?=#|$)/, ''),
    }),

  /** Errors, and facts that help to find them. */
  monitoring,
  notification: inCategoryWithLevel(Category.Monitoring),
  system: inCategoryWithLevel(Category.System),
  donations: inCategoryWithLevel(Category.DonationConfirmation),
  referAndEarn: inCategoryWithLevel(Category.ReferAndEarn),

  // The time stamp and `searchType` follow `data`, so they win over fields of the same name in it.
  // To give a level, a caller has to pass `searchType` too.
  search: (
    event: EventName,
    data?: EventData,
    searchType = 'retailer',
    level: LevelValue = Level.Info,
  ) =>
    send(Category.Search, event, level, {
      ...data,
      searchTimeStamp: new Date().toISOString(),
      searchType,
    }),

  login: inCategory(Category.Login),
  walkthrough: inCategory(Category.Walkthrough),
  /** An experiment's events are named after its flag. */
  experiment: (flagKey: string, data?: EventData, level: LevelValue = Level.Info) =>
    send(Category.Experiment, flagKey, level, data),
  experimentAction: inCategory(Category.experimentAction),
  cause: inCategory(Category.Cause),
  signUpCauseSearch: inCategory(Category.SignUpCauseSearch),
  signUpCauseInfo: inCategory(Category.SignUpCauseInfo),
  signUpOptions: inCategory(Category.SignUpOptions),
  signUpAdditionalInformation: inCategory(Category.SignUpAdditionalInformation),
  signUp: inCategory(Category.SignUp),
  homepage: inCategory(Category.Homepage),
  retailerSeeMore: inCategory(Category.SeeMore),
  categories: inCategory(Category.Browse),
  subCategories: inCategory(Category.SubCategory),
  retailerList: inCategory(Category.RetailerList),
  retailer: inCategory(Category.Retailer),
  favoriteAddedViaRetailer: inCategory(Category.Retailer),
  favoriteRemovedViaRetailer: inCategory(Category.Retailer),
  causeSearch: inCategory(Category.CauseSearch),
  referral: inCategory(Category.Referral),
  account: inCategory(Category.Account),
  causeDonations: inCategory(Category.CauseDonations),
  causePayments: inCategory(Category.CausePayments),
  causeAdmin: inCategory(Category.CauseAdmin),
  donationConfirmation: inCategory(Category.DonationConfirmation),
  drOnboarding: inCategory(Category.DROnboarding),
  pushNotification: inCategory(Category.PushNotification),
  favorites: inCategory(Category.Favorites),
  favoritesOnboarding: inCategory(Category.Favorites),
  favoriteAddedViaFavorites: inCategory(Category.Favorites),
  favoriteRemovedViaFavorites: inCategory(Category.Favorites),
  favoriteAddedViaSnackBarUndo: inCategory(Category.SnackBar),
  favoriteRemovedViaSnackBarUndo: inCategory(Category.SnackBar),
  donationHistory: inCategory(Category.DonationHistory),
  donationHelp: inCategory(Category.DonationHelp),
  tenancyInterstitial: inCategory(Category.TenancyInterstitial),
  campaignCard: inCategory(Category.CampaignCard),
  singlePageMessage: inCategory(Category.SinglePageMessage),
  campaign: inCategory(Category.Campaign),
  activityStream: inCategory(Category.ActivityStream),
  offers: inCategory(Category.Offers),
  coBrandNonSupporter: inCategory(Category.CoBrandNonSupporter),
  reward: inCategory(Category.Reward),
  rewardComplete: inCategory(Category.RewardComplete),
  inStore: inCategory(Category.inStore),
  dataPlayback: inCategory(Category.DataPlayback),
  embeddedMessaging: inCategory(Category.Messaging),
  tabBar: inCategory(Category.Navigation),
};
