/** The toggles and experiments that the store keeps for whoever is signed in. */
import {
  fetchFeatureToggle,
  getFinishSetupBannerExperiment,
  setExpermientData,
  setFeatureToggleData,
  useExperiment,
} from '../flags/features';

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

/** Gives the actions that store them: a member who could not be loaded must leave none behind. */
export const readSessionFlags = (userId: string, isNewMember: boolean) =>
  Promise.all([
    readExperiment('mobile-experiment-streaks', userId),
    readExperiment('mobile-improve-dr-tray', userId),
    readSetupBanner(userId),
    ...(isNewMember
      ? []
      : [readCardLinking(), readExperiment('feature.retailer.app.campaign', userId)]),
  ]);
