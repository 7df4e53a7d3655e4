/** What a start puts in front of home: a message, an interstitial, or for most members nothing. */
import { isToday } from 'date-fns/isToday';
import { parseISO } from 'date-fns/parseISO';

import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import type { UDO, User } from '../api/account';
import { clearInitialDeepLinkState, setIsNewUser } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import { isIOS } from '../config/device';
import { fetchMessageEntry } from '../content/messages';
import { expectExperiment, isInStreaksExperiment, useExperiment } from '../flags/features';
import { ROUTES } from '../navigation/routes';
import { store, type AppDispatch, type AppThunk, type RootState } from '../store';
import { ACTIONS } from '../store/actions';
import {
  expectInterstitial,
  getInterstitial,
  InterstitialKind,
  loadInterstitial,
  type InterstitialContent,
} from './interstitial';

export type StartMessage = {
  /** Of a message that covers the app. */
  reference?: string;
  /** The message is about a product of the service. */
  isProduct?: boolean;
  /** Where to keep that the member has seen it, if it is for once only. */
  onceKey?: string;
  /** Covers home alone. Null when it is the member's turn to see one that cannot be drawn. */
  interstitial?: InterstitialContent | null;
};

type StartFacts = Pick<RootState, 'appState' | 'experiments'>;

const NOTHING: StartMessage = {};
const STREAKS_MESSAGE = 'app-streaks-experiment';

const setOverride = (payload: string | null) => ({
  type: ACTIONS.SetOnboardingSinglePageMessageOverride,
  payload,
});

/** The member is done with what the start has put in front of home, or it cannot be shown. */
export const dismissStartMessage = (): AppThunk => (dispatch) => {
  dispatch({ type: ACTIONS.SetInterstitialDismissed, payload: true });
  dispatch({ type: ACTIONS.ClearOnboardingSinglePageMessageOverride });
};

const isSet = async (key: string) => (await storage.getItem(key)) === 'true';

/** A link leads past home, and past what a start shows there. */
const leadsElsewhere = ({ initialDeepLinkState: { screen } }: RootState['appState']) =>
  Boolean(screen) && screen !== ROUTES.HomeTab;

/** They report the link that they are opened by, and clear it then. */
const PLAYBACKS: (string | undefined)[] = [
  ROUTES.SummaryPlaybackMonthlyTray,
  ROUTES.SummaryPlaybackYearlyTray,
];

/** Members who have to change their cause first follow the link after that. */
const isLinkNeeded = ({ initialDeepLinkState, initialNavigationState }: RootState['appState']) =>
  initialNavigationState.isNonSupporter || PLAYBACKS.includes(initialDeepLinkState.screen);

type Newcomer = { user: User; isNewUser: boolean; isReminderOn: boolean };

/** The message of the first run or of the first day, if the member's variant names one. */
async function findWelcome(
  { user, isNewUser, isReminderOn }: Newcomer,
  ask = useExperiment,
): Promise<StartMessage | undefined> {
  const findReference = async (experimentName: string) => {
    const context = { isIOS: isIOS(), customApp: AppConfig.appName };
    const experiment = await ask(experimentName, String(user.id), context);
    return experiment?.variantData?.reference as string | undefined;
  };

  if (isNewUser && !isReminderOn) {
    const reference = await findReference('new-reg-ios-onboarding-single-page-message');
    if (reference) return { reference };
  }
  const hasJustJoined = isToday(parseISO(user.registrationDate ?? ''));
  if (!hasJustJoined || (await isSet(AppConfig.dayZeroShown))) return undefined;
  const reference = await findReference('reg-ios-onboarding-day-zero-single-page-message');
  return reference ? { reference, onceKey: AppConfig.dayZeroShown } : undefined;
}

async function choose(
  { appState, experiments }: StartFacts,
  dispatch: AppDispatch,
): Promise<StartMessage> {
  const { user, udo, cause, isNewUser, DREnabled: isReminderOn } = appState;
  if (leadsElsewhere(appState)) {
    if (!isLinkNeeded(appState)) dispatch(clearInitialDeepLinkState());
    return NOTHING;
  }

  const welcome = await findWelcome({ user, isNewUser, isReminderOn });
  if (isNewUser && !isReminderOn) dispatch(setIsNewUser(false));
  if (welcome) return welcome;

  const own = await getInterstitial(udo);
  if (own?.kind === InterstitialKind.Product) return { reference: own.reference, isProduct: true };

  if (isInStreaksExperiment(experiments) && !(await isSet(AppConfig.streaksSPMShown))) {
    return { reference: STREAKS_MESSAGE, onceKey: AppConfig.streaksSPMShown };
  }

  if (!own || appState.interstitialDismissed) return NOTHING;
  const { isRegisteredCharity } = cause;
  try {
    return { interstitial: await loadInterstitial(own.reference, { isRegisteredCharity }) };
  } catch {
    dispatch(dismissStartMessage());
    return NOTHING;
  }
}

/** Chosen once for each home screen. Never fails: nobody is kept from home by a message. */
export const chooseStartMessage =
  (facts: StartFacts): AppThunk<Promise<StartMessage>> =>
  async (dispatch) => {
    const message = await choose(facts, dispatch).catch((error: unknown) => {
      reportFailure('Error choosing the message of the start', error);
      return NOTHING;
    });
    dispatch(setOverride(message.reference ?? null));
    return message;
  };

/** Somebody whose own data are still on their way. */
export type ExpectedMember = {
  user: User;
  udo: Promise<UDO>;
  isReminderOn: Promise<boolean>;
  /** They have just signed up. */
  isNewUser: boolean;
};

/** Asks ahead for what the choice needs, and for the messages that it may come to. */
export function expectStartMessage({ user, udo, isNewUser, isReminderOn }: ExpectedMember) {
  if (leadsElsewhere(store.getState().appState)) return;
  udo.then(expectInterstitial).catch(() => {});
  isReminderOn
    .then((isOn) => findWelcome({ user, isNewUser, isReminderOn: isOn }, expectExperiment))
    .then((welcome) => welcome?.reference && fetchMessageEntry(welcome.reference))
    .catch(() => {});
}
