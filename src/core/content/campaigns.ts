/*
 * Turns a campaign entry with snake_case fields into the camelCase CampaignContent of the store,
 * with its picture resolved by makeImagePath.
 */
import type { ContentAsset } from '../api/ContentCacheClient';
import type { CampaignContent } from '../store/slices/campaignContent';
import { makeImagePath } from './pictures';

export type CampaignEntry = {
  uid?: string;
  content_reference?: string;
  cta_button_title?: string;
  heading?: string;
  subheading?: string;
  description?: string;
  destination?: string;
  image?: ContentAsset | null;
};

/**
 * Without an entry the result is null. The reference and the id fall back to '', while missing
 * texts stay undefined.
 */
export const mapCampaignContent = (entry?: CampaignEntry | null): CampaignContent | null =>
  entry
    ? {
        contentReference: entry.content_reference ?? '',
        contentId: entry.uid ?? '',
        ctaButtonTitle: entry.cta_button_title,
        heading: entry.heading,
        subheading: entry.subheading,
        description: entry.description,
        destination: entry.destination,
        image: makeImagePath(entry.image),
      }
    : null;
