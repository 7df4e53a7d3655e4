import { AppConfig } from '../config/AppConfig';
import { publicly, readDetail, reporting } from './requests';

const { v3Urls } = AppConfig;

export type FeatureToggleMap = Record<string, boolean>;

/** Asks the service each time; a name that is missing from the map is off. */
export const getFeatureToggles = reporting(async () =>
  readDetail<FeatureToggleMap>(await publicly.get(v3Urls.featureFlags), 'flags'),
);
