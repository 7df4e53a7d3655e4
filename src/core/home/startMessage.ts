/** What a start puts in front of home: a message, an interstitial, or for most members nothing. */
import { isToday } from 'date-fns/isToday';
import { parseISO } from 'date-fns/parseISO';

import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import type { User } from '../api/account';
import { clearInitialDeepLinkState, setIsNewUser } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import { isIOS } from '../config/device';
import { useExperiment } from '../flags/features';
import { ROUTES } from '../navigation/routes';
import type { AppDispatch, AppThunk, RootState } from '../store';
import { ACTIONS } from '../store/actions';
import {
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

/** The message that the member's variant names, if any. */
async function findReference(experimentName: string, { id }: User) {
  const context = { isIOS: isIOS(), customApp: AppConfig.appName };
  const experiment = await useExperiment(experimentName, String(id), context);
  return experiment?.variantData?.reference as string | undefined;
}

async function choose(
  { appState, experiments }: StartFacts,
  dispatch: AppDispatch,
): Promise<StartMessage> {
  const { user, udo, cause, isNewUser, DREnabled, initialDeepLinkState } = appState;
  const { screen } = initialDeepLinkState;
  if (screen && screen !== ROUTES.HomeTab) {
    dispatch(clearInitialDeepLinkState());
    return NOTHING;
  }

  if (isNewUser && !DREnabled) {
    const reference = await findReference('new-reg-ios-onboarding-single-page-message', user);
    dispatch(setIsNewUser(false));
    if (reference) return { reference };
  }

  const hasJustJoined = isToday(parseISO(user.registrationDate ?? ''));
  if (hasJustJoined && !(await isSet(AppConfig.dayZeroShown))) {
    const reference = await findReference('reg-ios-onboarding-day-zero-single-page-message', user);
    if (reference) {
      await storage.setItem(AppConfig.dayZeroShown, 'true');
      return { reference };
    }
  }

  const own = await getInterstitial(udo);
  if (own?.kind === InterstitialKind.Product) return { reference: own.reference, isProduct: true };

  const hasStreaks = experiments['mobile-experiment-streaks']?.variantName === 'Treatment';
  if (hasStreaks && !(await isSet(AppConfig.streaksSPMShown))) {
    await storage.setItem(AppConfig.streaksSPMShown, 'true');
    return { reference: STREAKS_MESSAGE };
  }

  if (!own || appState.interstitialDismissed) return NOTHING;
  const isRegisteredCharity = cause.isRegisteredCharity ?? false;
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
