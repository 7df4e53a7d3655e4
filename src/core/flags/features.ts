/** Feature toggles and experiments: what the service switches on for this member. */
import { useCallback, useEffect, useState } from 'react';

import { storage } from '@/platform/storage';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { Level } from '../analytics/tables';
import { ApiClient } from '../api/ApiClient';
import { AppConfig } from '../config/AppConfig';
import { ACTIONS } from '../store/actions';
import type { Experiment, ExperimentsState } from '../store/slices/experiments';
import { fetchExperimentData } from './flagClient';

/** The variant the member is in, or null. Rejects when nobody can tell, which has been reported. */
export async function evaluateExperiment(
  flagKey: string,
  entityId: string,
  context?: Record<string, unknown>,
): Promise<Experiment | null> {
  try {
    const evaluation = await fetchExperimentData(flagKey, entityId, context);
    if (!evaluation) return null;
    const [experiment, flagr] = evaluation;
    Analytics.experiment(flagKey, { flagr });
    return experiment;
  } catch (failure) {
    const { code, message } = failure as { code?: string; message?: string };
    Analytics.experiment(flagKey, { code, message }, Level.Error);
    throw failure;
  }
}

/**
 * The same for whoever can do without an answer. An ordinary function in spite of its name: it may be
 * called anywhere, and it never fails.
 */
export const useExperiment = (...question: Parameters<typeof evaluateExperiment>) =>
  evaluateExperiment(...question).catch(() => null);

/**
 * Asks ahead: `useExperiment` then finds the answer, and reports it. Only for what will be asked: the
 * service counts everybody it is asked for as taking part.
 */
export const expectExperiment: typeof useExperiment = (...question) =>
  fetchExperimentData(...question).then(
    (evaluation) => evaluation?.[0] ?? null,
    () => null,
  );

/** Whether the member is in a variant that changes something. */
export async function isInExperiment(entityId: string, flagKey: string, ask = useExperiment) {
  const experiment = await ask(flagKey, entityId);
  return experiment !== null && experiment.variantName !== 'control';
}

/** Of the variants that the store keeps. */
export const isInStreaksExperiment = (experiments: ExperimentsState) =>
  experiments['mobile-experiment-streaks']?.variantName === 'Treatment';

/** A toggle that is missing or cannot be read is off. */
export async function fetchFeatureToggle(name: string) {
  try {
    return (await ApiClient.getFeatureToggles())[name] ?? false;
  } catch {
    return false;
  }
}

const UNREAD = { isOn: true, isLoading: true };

/**
 * Gives the toggle, whether it is being read, and how to read it again. It is on until it has been
 * read, and then keeps its value until the next answer.
 */
export function useToggle(name: string) {
  const [known, setKnown] = useState<Record<string, typeof UNREAD>>({});

  const read = useCallback(
    (toggle: string) =>
      fetchFeatureToggle(toggle).then((isOn) =>
        setKnown((others) => ({ ...others, [toggle]: { isOn, isLoading: false } })),
      ),
    [],
  );

  useEffect(() => {
    read(name);
  }, [name, read]);

  const getFlags = useCallback(
    (toggle: string) => {
      setKnown((others) => ({
        ...others,
        [toggle]: { ...(others[toggle] ?? UNREAD), isLoading: true },
      }));
      ApiClient.getFeatureToggles.forget();
      return read(toggle);
    },
    [read],
  );

  const { isOn, isLoading } = known[name] ?? UNREAD;
  return [isOn, isLoading, getFlags] as const;
}

const GUIDED_FAVOURITES_OFF = 'disable-guided-favourites-screen';

export async function checkIsGuidedFavouritesEnabled() {
  try {
    return !(await ApiClient.getFeatureToggles())[GUIDED_FAVOURITES_OFF];
  } catch (error) {
    reportFailure(`Failed read "${GUIDED_FAVOURITES_OFF}" flag`, error);
    return false;
  }
}

/** Only installs that started with the banner take part. */
export async function getFinishSetupBannerExperiment(userId: number | string) {
  const flag = await storage.getItem(AppConfig.finishSetupBannerFlag);
  return flag === 'true' ? useExperiment('mobile-finish-setup-banner', String(userId)) : null;
}

/** Keeps the member's variant, or that there is none. */
export const setExpermientData = (name: string, experiment: Experiment | null) =>
  experiment === null
    ? { type: ACTIONS.RemoveExperimentData, payload: name }
    : { type: ACTIONS.AppendExperimentData, payload: { name, experiment } };

export const resetExperimentData = () => ({ type: ACTIONS.ResetExperimentData });

export const setFeatureToggleData = (featureName: string, isEnabled: boolean | null) =>
  isEnabled === null
    ? { type: ACTIONS.RemoveFeatureToggleData, payload: featureName }
    : { type: ACTIONS.AppendFeatureToggleData, payload: { featureName, isEnabled } };

export const resetFeatureToggleData = () => ({ type: ACTIONS.ResetFeatureToggleData });
