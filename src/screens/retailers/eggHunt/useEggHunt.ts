import { useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { displayFailure, hideSnackBar } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { CampaignDayEntry } from '@/core/store/slices/campaignSupport';
import { SnackbarStrings } from '@/strings/shared';

import { keepEntry, useCampaignStatus } from './useCampaignStatus';

/** On whichever page: several can be open, and nobody enters twice. */
let isSending = false;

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
  // Stays while the dialog fades.
  const [enteredDay, setEnteredDay] = useState<CampaignDayEntry>();
  const [isConfirming, setIsConfirming] = useState(false);

  const onCampaignImageClick = async () => {
    Analytics.campaign('easterEggClicked');
    if (!campaignData || !campaign || isSending) return;
    isSending = true;
    dispatch(hideSnackBar());
    try {
      const { event_name } = campaign;
      const answer = await ApiClient.sendEggHuntEntry(event_name, campaignData.day_number, 'app');
      if (answer.success !== true) return;
    } catch (error) {
      reportFailure('Failed to record egg hunt entry', error);
      dispatch(displayFailure(SnackbarStrings.unsentEntry));
      return;
    } finally {
      isSending = false;
    }
    Analytics.campaign('confirmationScreenDisplayed');
    setEnteredDay(campaignData);
    setIsConfirming(true);
    keepEntry(campaignData);
    setCampaignInvalid();
  };

  return {
    egg: { campaignIsValid, campaignData, onCampaignImageClick },
    confirmation: {
      isVisible: isConfirming,
      onClose: () => setIsConfirming(false),
      campaignData: enteredDay,
      campaignSupportContent: campaign,
    },
  };
}
