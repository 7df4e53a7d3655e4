import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** The retailer page takes the text of its modal button from `app_modal_cta_text`. */
export type CampaignSupportContent = { app_modal_cta_text?: string; [field: string]: unknown };

export type CampaignSupportState = { content: CampaignSupportContent | null };

export const campaignSupport = sliceReducer<CampaignSupportState>(
  { content: null },
  { [ACTIONS.SetCampaignSupportData]: replaceField<CampaignSupportState>()('content') },
);
