import type { CampaignSupportRecord } from '../../content/campaignSupport';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type CampaignSupportState = { content: CampaignSupportRecord | null };

export const campaignSupport = sliceReducer<CampaignSupportState>(
  { content: null },
  { [ACTIONS.SetCampaignSupportData]: replaceField<CampaignSupportState>()('content') },
);
