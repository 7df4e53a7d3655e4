import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Event } from '@/core/analytics/tables';
import { AppConfig } from '@/core/config/AppConfig';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { isIOS } from '@/core/config/device';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { processDestinationUrl } from '@/core/links/destination';
import { navigation } from '@/core/navigation/navigationRef';
import { useAppDispatch } from '@/core/store';
import type { UDO } from '@/core/api/account';
import { CampaignCard } from '@/screens/content';
import { colors, spacing } from '@/theme';

import { expireCampaignCard, getCampaignCard } from '@/core/home/campaignCard';

type CampaignCardEntry = {
  uid?: string;
  contentReference?: string;
  title?: string;
  heading?: string;
  description?: string;
  button?: { destination?: { href?: string; title?: string } | null } | null;
  image?: { phone?: { url?: string } | null; tabletPortrait?: { url?: string } | null } | null;
  backgroundColour?: string;
};

type ShownCard = { id: string; entry: CampaignCardEntry };

/** The card that the member's data name; before they are loaded, the one that is for everyone. */
async function chooseCampaignCard(udo: UDO): Promise<string | null> {
  try {
    if (Object.keys(udo).length === 0) return await getCampaignCard(AppConfig.defaultCampaignCard);
    const key = `ad_inventory_${isIOS() ? 'ios' : 'android'}_app_campaign_card`;
    return await getCampaignCard(udo[key]);
  } catch (error) {
    reportFailure('Error fetching campaign card from UDO', error);
    return AppConfig.defaultCampaignCard;
  }
}

const track = (event: string, { contentReference, uid, title }: CampaignCardEntry) =>
  Analytics.campaignCard(event, {
    campaignReference: contentReference,
    campaignUid: uid,
    campaignId: title,
  });

type CampaignCardSlotProps = {
  udo: UDO;
  userId: number;
  /** Shows in the gap below the card. */
  gapColor?: string;
};

/** The campaign card of this member, until it is closed or its button is pressed. */
export function CampaignCardSlot({ udo, userId, gapColor }: CampaignCardSlotProps) {
  const dispatch = useAppDispatch();
  const { isTablet } = useLayout();
  const [cardId, setCardId] = useState<string>();
  const [shown, setShown] = useState<ShownCard>();
  const [dismissals, setDismissals] = useState(0);

  useEffect(() => {
    let isNewest = true;
    chooseCampaignCard(udo).then((id) => {
      if (isNewest && id) setCardId(id);
    });
    return () => {
      isNewest = false;
    };
  }, [udo]);

  useEffect(() => {
    if (!cardId) return;
    let isCurrent = true;
    ContentCacheClient.getContentByTypeAndId<CampaignCardEntry>(
      'mobile_app_campaign_card',
      cardId,
    ).then(
      (entry) => {
        if (!isCurrent || !entry) return;
        setShown({ id: cardId, entry });
        track(Event.CampaignCardImpression, entry);
      },
      (error: unknown) => reportFailure(`Error fetching campaign card content ${cardId}`, error),
    );
    return () => {
      isCurrent = false;
    };
  }, [cardId]);

  if (!shown) return null;
  const { id, entry } = shown;
  const { href, title } = entry.button?.destination ?? {};
  const picture = isTablet ? entry.image?.tabletPortrait : entry.image?.phone;

  const dismiss = () => {
    // The member's data may have named another card by now. It gets an unfolded card of its own.
    setCardId((current) => (current === id ? undefined : current));
    setShown((current) => (current?.id === id ? undefined : current));
    setDismissals((count) => count + 1);
    expireCampaignCard(id);
  };

  return (
    <View style={{ backgroundColor: gapColor }}>
      <CampaignCard
        key={dismissals}
        visible
        gapBelow={spacing[16]}
        headingText={entry.heading ?? ''}
        descriptionText={entry.description}
        buttonText={title}
        buttonOnPress={() => {
          track(Event.CampaignCardTapped, entry);
          if (href) dispatch(processDestinationUrl(buildTrackedUrl(href, userId), navigation));
          dismiss();
        }}
        imageUri={picture?.url}
        isTablet={isTablet}
        backgroundColor={entry.backgroundColour ?? colors.white}
        onClose={() => {
          track(Event.CampaignCardDismissed, entry);
          dismiss();
        }}
      />
    </View>
  );
}
