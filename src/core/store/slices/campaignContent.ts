import type { CampaignContent, ModularTemplateEntry } from '../../types';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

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
