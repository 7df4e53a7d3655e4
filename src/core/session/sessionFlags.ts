/** The toggles and experiments that the store keeps for whoever is signed in. */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import {
  expectExperiment,
  fetchFeatureToggle,
  getFinishSetupBannerExperiment,
  resetExperimentData,
  resetFeatureToggleData,
  setExpermientData,
  setFeatureToggleData,
  useExperiment,
} from '../flags/features';
import { newestOnly } from '../helpers/newestOnly';
import { expectCommonExperiments } from '../home/homeConfig';
import { ROUTES } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import type { AppThunk } from '../store';
import { expectPartnerships } from './partnerGate';

const STREAKS = 'mobile-experiment-streaks';

const readExperiment = async (name: string, userId: string) =>
  setExpermientData(name, await useExperiment(name, userId));

async function readSetupBanner(userId: string) {
  return setExpermientData(
    'mobile-finish-setup-banner',
    await getFinishSetupBannerExperiment(userId),
  );
}

async function readCardLinking() {
  const name = 'mobile-card-linking';
  return setFeatureToggleData(name, await fetchFeatureToggle(name));
}

/**
 * Asks for the variants that a start waits for while the account is on its way. A phone sends only
 * five requests at once to one service, and would need two rounds for them after that.
 */
export async function expectSessionFlags() {
  const userId = await storage.getItem(AppConfig.memberIdStorageKey);
  if (!userId) return;
  expectPartnerships(userId);
  expectExperiment(STREAKS, userId);
  expectCommonExperiments(userId);
}

/** Gives the actions that store them: a member who could not be loaded must leave none behind. */
export const readSessionFlags = (userId: string, isNewMember: boolean) =>
  Promise.all([
    readExperiment(STREAKS, userId),
    readSetupBanner(userId),
    ...(isNewMember ? [] : [readCardLinking()]),
  ]);

const begin = newestOnly();

/** Reads what home does without, once home is there. */
export const loadLateFlags =
  (userId: string, isNewMember: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOvertaken = begin();
    await whenDrawn(ROUTES.RouteDrawerNavigator);
    if (isOvertaken()) return;
    const flags = await Promise.all([
      readExperiment('mobile-improve-dr-tray', userId),
      ...(isNewMember ? [] : [readExperiment('feature.retailer.app.campaign', userId)]),
    ]);
    if (!isOvertaken()) flags.forEach((flag) => dispatch(flag));
  };

/** Also of what is still on its way. */
export const forgetSessionFlags = (): AppThunk => (dispatch) => {
  begin();
  dispatch(resetExperimentData());
  dispatch(resetFeatureToggleData());
};
