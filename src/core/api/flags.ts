import { AppConfig } from '../config/AppConfig';
import { sharing } from '../http/sharing';
import { publicly, readDetail, reporting } from './requests';

const { v3Urls } = AppConfig;

export type FeatureToggleMap = Record<string, boolean>;

/** A name that is missing from the map is off. */
export const getFeatureToggles = sharing(
  reporting(async () =>
    readDetail<FeatureToggleMap>(await publicly.get(v3Urls.featureFlags), 'flags'),
  ),
);
