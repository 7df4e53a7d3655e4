/*
 * Keeps one campaign support record together with its list of days, under the snake_case names in
 * which it is delivered. The content is null at first, and the one action replaces the record
 * whole: days of an earlier record are not merged with the new ones.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** One day of the campaign, as the content service names its parts. */
export type CampaignDayEntry = {
  campaign_date: string;
  day_number: number;
  clicked_image_url: string;
  hover_image_url: string;
  static_image_url: string;
  retailer_logo_image_url: string;
  modal_card_heading: string;
  modal_card_content: string;
  modal_prize_heading: string;
  modal_prize_content: string;
  retailer_hash: string;
  retailer_name: string;
};

export type CampaignSupportRecord = {
  content_reference: string;
  event_name: string;
  app_modal_cta_text: string;
  daily_params: CampaignDayEntry[];
};

export type CampaignSupportState = { content: CampaignSupportRecord | null };

export const campaignSupport = sliceReducer<CampaignSupportState>(
  { content: null },
  { [ACTIONS.SetCampaignSupportData]: replaceField<CampaignSupportState>()('content') },
);
