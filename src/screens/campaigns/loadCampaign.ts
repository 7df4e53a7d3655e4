/** Loads a campaign, then opens its page. */
import { Analytics } from '@/core/analytics/Analytics';
import {
  ContentCacheClient,
  type ContentAsset,
  type ModularTemplateEntry,
} from '@/core/api/ContentCacheClient';
import { AppConfig } from '@/core/config/AppConfig';
import { fetchModularTemplate } from '@/core/content/modularTemplates';
import { makeImagePath } from '@/core/content/pictures';
import { openLoadedPage } from '@/core/links/openLoadedPage';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { CampaignContent } from '@/core/store/slices/campaignContent';

type CampaignEntry = {
  uid?: string;
  content_reference?: string;
  cta_button_title?: string;
  heading?: string;
  subheading?: string | null;
  description?: string | null;
  destination?: string;
  image?: ContentAsset | null;
};

/**
 * A missing entry stays null, which keeps "no such campaign" apart from a failed request, which
 * rejects. Absent texts stay undefined for the page to deal with.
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

const setCampaignContent = (payload: CampaignContent) => ({
  type: ACTIONS.SetCampaignContent,
  payload,
});

const setModularCampaignContent = (payload: ModularTemplateEntry) => ({
  type: ACTIONS.SetModularCampaignContent,
  payload,
});

const setCampaignTag = (payload?: string) => ({ type: ACTIONS.SetCampaignTag, payload });

async function fetchCampaign(id: string) {
  // Inside an async function this gives a rejected promise, so a missing id takes the same road as
  // a failed fetch, but no request is sent. loadCampaign picks the matching message for the
  // report.
  if (!id) throw new Error('No campaign is named');
  const entry = await ContentCacheClient.getContentStackContent<CampaignEntry>(
    AppConfig.campaignContentUrl,
    id,
  );
  return mapCampaignContent(entry);
}

/**
 * The promise gives true only if the page was opened. It gives false if the member has moved
 * elsewhere before the answer comes.
 */
export const loadCampaign =
  (id: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    openLoadedPage(
      fetchCampaign(id),
      (campaign) => {
        // The store comes first, because no campaign goes along with the navigation.
        dispatch(setCampaignContent(campaign));
        navigate(ROUTES.CampaignLandingStack);
      },
      id ? 'Error fetching campaign content' : 'Missing campaign ID',
    );

export const loadModularCampaign =
  (id: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    openLoadedPage(
      fetchModularTemplate(id),
      (campaign) => {
        // Has to precede the navigation: the page reads this content from the store and draws
        // nothing without it.
        dispatch(setModularCampaignContent(campaign));
        navigate(ROUTES.ModularCampaignLandingStack);
      },
      'Error fetching modular campaign content',
    );

/** Every later event names the campaign, until another one takes its place. */
export const setModularCampaignTag =
  (tag?: string): AppThunk =>
  (dispatch) => {
    // The tag is held both in the store and in Analytics, so the two must change together. An
    // undefined tag goes to both as well.
    dispatch(setCampaignTag(tag));
    Analytics.setCampaignTag(tag);
  };
