import { useEffect, useState } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { expireCampaignCard, type CampaignCardDetails } from '@/core/home/campaignCard';
import { processDestinationUrl } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { CampaignCard } from '@/screens/content';
import { colors } from '@/theme';

const track = (event: EventName, { contentReference, uid, title }: CampaignCardDetails['entry']) =>
  Analytics.campaignCard(event, {
    campaignReference: contentReference,
    campaignUid: uid,
    campaignId: title,
  });

/** The campaign card of this member, until it is closed or its button is pressed. */
export function CampaignCardSlot({ card, userId }: { card: CampaignCardDetails; userId: number }) {
  const { isTablet } = useLayout();
  const [dismissed, setDismissed] = useState<string>();
  const { id, entry, picture } = card;
  const { href, title } = entry.button?.destination ?? {};

  useEffect(() => {
    track('campaignCardImpression', entry);
  }, [entry]);

  if (id === dismissed) return null;

  const dismiss = () => {
    setDismissed(id);
    expireCampaignCard(id);
  };

  return (
    <CampaignCard
      key={id}
      visible
      standsAtOnce
      headingText={entry.heading ?? ''}
      descriptionText={entry.description}
      buttonText={title}
      buttonOnPress={() => {
        track('campaignCardTapped', entry);
        if (href) processDestinationUrl(buildTrackedUrl(href, userId));
        dismiss();
      }}
      imageUri={picture?.uri}
      imageSize={picture?.size}
      isTablet={isTablet}
      backgroundColor={entry.backgroundColour ?? colors.white}
      onClose={() => {
        track('campaignCardDismissed', entry);
        dismiss();
      }}
    />
  );
}
