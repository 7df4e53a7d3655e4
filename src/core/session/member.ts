import { AppConfig } from '../config/AppConfig';
import {
  fetchFeatureToggle,
  getFinishSetupBannerExperiment,
  setExpermientData,
  setFeatureToggleData,
  useExperiment,
} from '../flags/features';
import { getWhitelabelPartnerships } from '../partnerships';
import type { AppDispatch } from '../store';
import { setPartnershipsData } from './actions';
import type { Cause, Experiment } from '../types';

/** What every signed-in session keeps in the store, in the order in which it is stored. */
const SESSION_FLAGS = {
  streaks: { experiment: 'mobile-experiment-streaks' },
  reminderTray: { experiment: 'mobile-improve-dr-tray' },
  setupBanner: { experiment: 'mobile-finish-setup-banner' },
  cardLinking: { toggle: 'mobile-card-linking' },
  retailerCampaign: { experiment: 'feature.retailer.app.campaign' },
} as const;

export type SessionFlag = keyof typeof SESSION_FLAGS;

const evaluate = (experiment: string, userId: string) =>
  experiment === SESSION_FLAGS.setupBanner.experiment
    ? getFinishSetupBannerExperiment(userId)
    : useExperiment(experiment, userId);

/** The requests go out together; each result is stored as soon as those before it are. */
export async function storeSessionFlags(
  dispatch: AppDispatch,
  userId: string,
  flags: readonly SessionFlag[],
) {
  const requests = flags.map((flag) => {
    const wanted = SESSION_FLAGS[flag];
    if ('toggle' in wanted) {
      return fetchFeatureToggle(wanted.toggle).then((isEnabled) =>
        setFeatureToggleData(wanted.toggle, isEnabled),
      );
    }
    return evaluate(wanted.experiment, userId).then((experiment) =>
      setExpermientData(wanted.experiment, experiment),
    );
  });
  for (const request of requests) dispatch(await request);
}

export const evaluatePartnerships = (userId: string) =>
  useExperiment('enable-cause-partnerships', userId, { customApp: AppConfig.appName });

/**
 * Whether a member of a partner edition supports none of its causes. The edition's partners go into
 * the store on the way, for the cause search that such a member is sent to.
 */
export async function isNonSupporter(
  dispatch: AppDispatch,
  cause: Cause,
  partnerships: Experiment | null,
) {
  const { appName, defaultCauseHash } = AppConfig;
  const supportsDefaultCause = defaultCauseHash !== '' && cause.hash === defaultCauseHash;

  if (partnerships?.variantName !== appName)
    return defaultCauseHash !== '' && !supportsDefaultCause;

  const partnerUris = await getWhitelabelPartnerships();
  dispatch(setPartnershipsData(partnerUris));
  return !supportsDefaultCause && !partnerUris.some((uri) => uri === cause.partnerUri);
}
