/*
 * Holds two separate pieces of campaign content, one plain and one modular, both null until an
 * action brings them. Each action is tied to a single field, so setting one piece leaves the other
 * as it was.
 */
import type { ModularTemplateEntry } from '../../api/ContentCacheClient';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type CampaignContent = {
  contentReference: string;
  contentId: string;
  ctaButtonTitle?: string;
  heading?: string;
  subheading?: string | null;
  description?: string | null;
  destination?: string;
  image: string | null;
};

export type CampaignContentState = {
  content: CampaignContent | null;
  modularContent: ModularTemplateEntry | null;
};

const replace = replaceField<CampaignContentState>();

export const campaignContent = sliceReducer<CampaignContentState>(
  { content: null, modularContent: null },
  {
    [ACTIONS.SetCampaignContent]: replace('content'),
    [ACTIONS.SetModularCampaignContent]: replace('modularContent'),
  },
);
