/*
 * Draws the block campaign kept in the store, and nothing while the store has none, so the route
 * needs no id. Once drawn, it takes over the campaign tag for analytics and reports the
 * impression. The close handler is made above the keyed component and reports the dismissal before
 * it goes back.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import type { ModularTemplateEntry } from '@/core/api/ContentCacheClient';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ModularPage, ModularTemplate, useModularPlatform } from '@/screens/content';

import { setModularCampaignTag } from './loadCampaign';

type ModularCampaignProps = { navigation: Pick<NavigationProp<ParamListBase>, 'goBack'> };

/** The campaign of blocks that was loaded last. */
export function ModularCampaignLandingPage({ navigation }: ModularCampaignProps) {
  const campaign = useAppSelector((state) => state.campaignContent.modularContent);
  const close = () => {
    Analytics.campaign('campaignDismiss');
    navigation.goBack();
  };
  // One that opens from another begins at its top.
  return (
    campaign && <Campaign key={campaign.contentReference} campaign={campaign} onClose={close} />
  );
}

type CampaignProps = { campaign: ModularTemplateEntry; onClose: () => void };

function Campaign({ campaign, onClose }: CampaignProps) {
  const dispatch = useAppDispatch();
  const { columnMargin } = useLayout();
  const platform = useModularPlatform(columnMargin);

  // The tag is set first, so the impression already falls under this campaign. An entry without a
  // page leaves the current tag alone, and its event carries just the content reference.
  useEffect(() => {
    const { page, contentReference } = campaign;
    if (page) dispatch(setModularCampaignTag(page.campaignTag));
    Analytics.campaign('campaignImpression', {
      ...(page && { campaignTag: page.campaignTag }),
      contentReference,
    });
  }, [campaign, dispatch]);

  return (
    <ModularPage
      page={campaign.page}
      isTablet={platform.isTablet}
      margin={columnMargin}
      onPressDismiss={onClose}
    >
      <ModularTemplate modularBlocks={campaign.modularBlocks} platform={platform} />
    </ModularPage>
  );
}
