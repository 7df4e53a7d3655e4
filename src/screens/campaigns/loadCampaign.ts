/** Loads a campaign, then opens its page. The member lands on home when there is none to show. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import {
  ContentCacheClient,
  type ContentAsset,
  type ModularTemplateEntry,
} from '@/core/api/ContentCacheClient';
import { AppConfig } from '@/core/config/AppConfig';
import { fetchModularTemplate } from '@/core/content/modularTemplates';
import { makeImagePath } from '@/core/content/pictures';
import { newestOnly } from '@/core/helpers/newestOnly';
import { isFailedRequest } from '@/core/http/httpClient';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { showPageOnItsWay, tellUnopenedPage } from '@/core/ports';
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

type Campaign<Content> = {
  load: () => Promise<Content | null>;
  keep: (content: Content) => { type: string; payload: Content };
  page: RouteName;
  failure: string;
};

const begin = newestOnly();

/** Of two campaigns of whatever kind, only the one that was asked for last opens. */
const openCampaign =
  <Content>(campaign: Campaign<Content>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOvertaken = begin();
    const goHome = (canRetry: boolean) => {
      navigate(ROUTES.HomeTab);
      // Who has tapped a card on home would see nothing happen.
      tellUnopenedPage(canRetry);
    };
    const loading = campaign.load();
    showPageOnItsWay(loading);
    try {
      const content = await loading;
      if (isOvertaken()) return;
      if (!content) return goHome(false);
      dispatch(campaign.keep(content));
      navigate(campaign.page);
    } catch (error) {
      if (isOvertaken()) return;
      reportFailure(campaign.failure, error);
      goHome(isFailedRequest(error));
    }
  };

async function fetchCampaign(id: string) {
  if (!id) throw new Error('No campaign is named');
  const entry = await ContentCacheClient.getContentStackContent<CampaignEntry>(
    AppConfig.campaignContentUrl,
    id,
  );
  return mapCampaignContent(entry);
}

export const loadCampaign = (id: string) =>
  openCampaign({
    load: () => fetchCampaign(id),
    keep: setCampaignContent,
    page: ROUTES.CampaignLandingStack,
    failure: id ? 'Error fetching campaign content' : 'Missing campaign ID',
  });

export const loadModularCampaign = (id: string) =>
  openCampaign({
    load: () => fetchModularTemplate(id),
    keep: setModularCampaignContent,
    page: ROUTES.ModularCampaignLandingStack,
    failure: 'Error fetching modular campaign content',
  });

/** Every later event names the campaign, until another one takes its place. */
export const setModularCampaignTag =
  (tag?: string): AppThunk =>
  (dispatch) => {
    dispatch(setCampaignTag(tag));
    Analytics.setCampaignTag(tag);
  };
