import { useRef, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { displaySnackBar } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SnackbarStrings } from '@/strings/shared';

import { keepEntry, useCampaignStatus } from './useCampaignStatus';

/** The egg hunt on a retailer's page: whoever finds the egg is entered for the day. */
export function useEggHunt(retailerHash: string) {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(
    (state) => state.experiments['feature.retailer.app.campaign']?.variantName === 'treatment',
  );
  const campaign = useAppSelector((state) => state.campaignSupport.content);
  const { campaignIsValid, campaignData, setCampaignInvalid } = useCampaignStatus(
    retailerHash,
    isEnabled,
    campaign,
  );
  const [isConfirming, setIsConfirming] = useState(false);
  // Also after it has been taken: nobody enters twice.
  const isEntrySent = useRef(false);

  const onCampaignImageClick = async () => {
    Analytics.campaign('easterEggClicked');
    if (!campaignData || !campaign || isEntrySent.current) return;
    isEntrySent.current = true;
    try {
      const { event_name } = campaign;
      const answer = await ApiClient.sendEggHuntEntry(event_name, campaignData.day_number, 'app');
      isEntrySent.current = answer.success === true;
    } catch (error) {
      isEntrySent.current = false;
      reportFailure('Failed to record egg hunt entry', error);
      dispatch(displaySnackBar(SnackbarStrings.unsentEntry));
    }
    if (!isEntrySent.current) return;
    Analytics.campaign('confirmationScreenDisplayed');
    setIsConfirming(true);
    keepEntry(campaignData);
  };
  const stopConfirming = () => {
    setIsConfirming(false);
    setCampaignInvalid();
  };

  return {
    egg: { campaignIsValid, campaignData, onCampaignImageClick },
    confirmation: {
      isVisible: isConfirming,
      onClose: stopConfirming,
      campaignData,
      campaignSupportContent: campaign,
    },
  };
}
