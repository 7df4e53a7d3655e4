/*
 * Draws one campaign card and reports its impression, its tap and its dismissal. Both ways out,
 * the button and the close control, end in dismiss, which hides the card at once through local
 * state and hands its id to expireCampaignCard.
 */
import { useEffect, useState } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { expireCampaignCard, type CampaignCardDetails } from '@/core/home/campaignCard';
import { processDestinationUrl } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { navigation } from '@/core/navigation/navigationRef';
import { useAppDispatch } from '@/core/store';
import { CampaignCard } from '@/screens/content';
import { colors } from '@/theme';

/**
 * The title here is the entry's own, not the button's title used below.
 */
const track = (event: string, { contentReference, uid, title }: CampaignCardDetails['entry']) =>
  Analytics.campaignCard(event, {
    campaignReference: contentReference,
    campaignUid: uid,
    campaignId: title,
  });

/** The campaign card of this member, until it is closed or its button is pressed. */
export function CampaignCardSlot({ card, userId }: { card: CampaignCardDetails; userId: number }) {
  const dispatch = useAppDispatch();
  const { isTablet } = useLayout();
  // An id and not a flag: after 'c7' is closed, a card 'c8' shows without any reset.
  const [dismissed, setDismissed] = useState<string>();
  const { id, entry, picture } = card;
  const { href, title } = entry.button?.destination ?? {};

  useEffect(() => {
    // Depends on the entry object, so the same content in a new object counts as another
    // impression.
    track(Event.CampaignCardImpression, entry);
  }, [entry]);

  // Has to stay below the hooks, which must run in each render.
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
        track(Event.CampaignCardTapped, entry);
        // Without an address the button still reports the tap and closes the card.
        if (href) dispatch(processDestinationUrl(buildTrackedUrl(href, userId), navigation));
        dismiss();
      }}
      imageUri={picture?.uri}
      imageSize={picture?.size}
      isTablet={isTablet}
      backgroundColor={entry.backgroundColour ?? colors.white}
      onClose={() => {
        track(Event.CampaignCardDismissed, entry);
        dismiss();
      }}
    />
  );
}
