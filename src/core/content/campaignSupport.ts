/** The retailer campaign that runs at present, day by day. */
import { ACTIONS } from '../store/actions';
import type { CampaignDayEntry, CampaignSupportRecord } from '../store/slices/campaignSupport';

/**
 * The fields asked for here must keep step with DayNode and CampaignSupportItem, because nothing
 * checks the query text against those types. At most 50 days of a campaign are requested.
 */
export const GET_MOBILE_CAMPAIGN_SUPPORT = `
  query GetMobileCampaignSupport {
    all_campaign_support {
      total
      items {
        app_modal_cta_text
        content_reference
        event_name
        daily_campaign_paramsConnection(limit: 50) {
          edges {
            node {
              ... on CampaignDailyParams {
                title
                campaign_date
                day_number
                modal_card_content
                modal_card_heading
                modal_prize_content
                modal_prize_heading
                retailer_hash
                retailer_name
                clicked_image { fileConnection { totalCount edges { node { url } } } }
                hover_image { fileConnection { totalCount edges { node { url } } } }
                retailer_logo { fileConnection { totalCount edges { node { url } } } }
                static_image { fileConnection { totalCount edges { node { url } } } }
              }
            }
          }
        }
      }
    }
  }
`;

/**
 * The wrapper, its connection, the list, the node and the address may each be missing, which is
 * why urlOf uses optional chaining all the way.
 */
type File = { fileConnection?: { edges?: { node?: { url?: string } }[] } | null } | null;

type DayNode = {
  campaign_date?: string | null;
  day_number?: number | null;
  clicked_image?: File;
  hover_image?: File;
  static_image?: File;
  retailer_logo?: File;
  modal_card_heading?: string | null;
  modal_card_content?: string | null;
  modal_prize_heading?: string | null;
  modal_prize_content?: string | null;
  retailer_hash?: string | null;
  retailer_name?: string | null;
};

type CampaignSupportItem = {
  app_modal_cta_text?: string | null;
  content_reference?: string | null;
  event_name?: string | null;
  /** A day that was taken back leaves an edge without a node. */
  daily_campaign_paramsConnection?: { edges?: { node: DayNode | null }[] } | null;
};

export type CampaignSupportData = {
  all_campaign_support?: { items?: CampaignSupportItem[] } | null;
};

/**
 * Takes the first file only. A gap anywhere on the way gives an empty string, so the picture
 * fields of a day are strings even without a picture.
 */
const urlOf = (file?: File) => file?.fileConnection?.edges?.[0]?.node?.url ?? '';

/**
 * Null and absent values both become '' or 0, so the store gets a day without gaps. A day_number
 * of 0 can therefore mean that the content gave none.
 */
const mapDay = (day: DayNode): CampaignDayEntry => ({
  campaign_date: day.campaign_date ?? '',
  day_number: day.day_number ?? 0,
  clicked_image_url: urlOf(day.clicked_image),
  hover_image_url: urlOf(day.hover_image),
  static_image_url: urlOf(day.static_image),
  retailer_logo_image_url: urlOf(day.retailer_logo),
  modal_card_heading: day.modal_card_heading ?? '',
  modal_card_content: day.modal_card_content ?? '',
  modal_prize_heading: day.modal_prize_heading ?? '',
  modal_prize_content: day.modal_prize_content ?? '',
  retailer_hash: day.retailer_hash ?? '',
  retailer_name: day.retailer_name ?? '',
});

/** The campaign of that reference, or the first one without a reference. */
export function processCampaignSupportData(
  data?: CampaignSupportData | null,
  reference?: string,
): CampaignSupportRecord | undefined {
  // No data, a null all_campaign_support and missing items all end as an empty list.
  const items = data?.all_campaign_support?.items ?? [];
  // An empty reference is falsy and counts as none. If two campaigns share a reference, the
  // earlier one is taken.
  const item = reference
    ? items.find(({ content_reference }) => content_reference === reference)
    : items[0];
  // An unknown reference does not fall back to the first campaign, so the caller can tell that
  // nothing matched.
  if (!item) return undefined;
  return {
    content_reference: item.content_reference ?? '',
    event_name: item.event_name ?? '',
    app_modal_cta_text: item.app_modal_cta_text ?? '',
    daily_params: (item.daily_campaign_paramsConnection?.edges ?? []).flatMap(({ node }) =>
      node ? [mapDay(node)] : [],
    ),
  };
}

/**
 * Only builds the action; the store changes when the caller dispatches it.
 */
export const setCampaignSupportData = (payload: CampaignSupportRecord) => ({
  type: ACTIONS.SetCampaignSupportData,
  payload,
});
