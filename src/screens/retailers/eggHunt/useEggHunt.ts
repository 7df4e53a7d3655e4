import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { displayFailure, hideSnackBar } from '@/core/appState/actions';
import type { MemberId } from '@/core/helpers/memberRecords';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { noteEntry } from '@/core/rewards/eggHunt';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { CampaignDayEntry } from '@/core/store/slices/campaignSupport';
import { SnackbarStrings } from '@/strings/shared';

import { useCampaignStatus } from './useCampaignStatus';

/** Who is being entered, on whichever page: several can be open, and nobody enters twice. */
const entering = new Set<MemberId>();

/** The egg hunt on a retailer's page: whoever finds the egg is entered for the day. */
export function useEggHunt(retailerHash: string) {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => state.appState.user.id);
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
  const isFocused = useIsFocused();

  const onCampaignImageClick = async () => {
    Analytics.campaign('easterEggClicked');
    if (!campaignData || !campaign || entering.has(memberId)) return;
    entering.add(memberId);
    dispatch(hideSnackBar());
    const isOver = requestHandler.watchSession();
    try {
      const { event_name } = campaign;
      const answer = await ApiClient.sendEggHuntEntry(event_name, campaignData.day_number, 'app');
      if (answer.success !== true) return;
    } catch (error) {
      reportFailure('Failed to record egg hunt entry', error);
      if (!isOver()) dispatch(displayFailure(SnackbarStrings.unsentEntry));
      return;
    } finally {
      entering.delete(memberId);
    }
    // The member is entered, whether or not the phone can remember it.
    noteEntry(memberId, campaignData).catch((error) =>
      reportFailure('Failed to remember the egg hunt entry', error),
    );
    if (isOver()) return;
    Analytics.campaign('confirmationScreenDisplayed');
    setEnteredDay(campaignData);
    setIsConfirming(true);
    setCampaignInvalid();
  };

  return {
    egg: { campaignIsValid, campaignData, onCampaignImageClick },
    confirmation: {
      // Whoever has gone on to the shop meanwhile reads it when they come back.
      isVisible: isConfirming && isFocused,
      onClose: () => setIsConfirming(false),
      campaignData: enteredDay,
      campaignSupportContent: campaign,
    },
  };
}
