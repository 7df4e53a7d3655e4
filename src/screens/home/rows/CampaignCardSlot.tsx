/*
 * Connects the campaign card to tracking, to its link and to the record of dismissed cards. An
 * impression is reported when an entry arrives, and each press or close is reported before
 * anything else happens. A close, or a press whose link was dealt with, ends in `dismiss`, which
 * tells the parent and then stores the id.
 */
import { useEffect } from 'react';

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

type CampaignCardSlotProps = {
  card: CampaignCardDetails;
  userId: number;
  /** The member has closed the card or pressed its button, and is not to see it again. */
  onDismiss: (id: string) => void;
};

/** The campaign card of this member. */
export function CampaignCardSlot({ card, userId, onDismiss }: CampaignCardSlotProps) {
  const { isTabletWindow } = useLayout();
  const { id, entry, picture } = card;
  const { href, title } = entry.button?.destination ?? {};

  // The effect depends on the identity of `entry`, so the parent should pass the same object
  // between renders, or the impression is counted again.
  useEffect(() => {
    track('campaignCardImpression', entry);
  }, [entry]);

  const dismiss = () => {
    // The parent hears first and the write is not awaited, so the card can go without waiting for
    // storage.
    onDismiss(id);
    expireCampaignCard(id);
  };

  // The key gives each campaign a newly mounted card, so a folded state is not carried over to the
  // next one.
  return (
    <CampaignCard
      key={id}
      visible
      standsAtOnce
      headingText={entry.heading ?? ''}
      descriptionText={entry.description}
      buttonText={title}
      buttonOnPress={async () => {
        track('campaignCardTapped', entry);
        // Without a link there is nothing to open and the press alone ends the card. With one, a
        // falsy result keeps the card up for another try.
        const isDone = !href || (await processDestinationUrl(buildTrackedUrl(href, userId)));
        if (isDone) dismiss();
      }}
      imageUri={picture?.uri}
      imageSize={picture?.size}
      isTablet={isTabletWindow}
      backgroundColor={entry.backgroundColour ?? colors.white}
      onClose={() => {
        track('campaignCardDismissed', entry);
        dismiss();
      }}
    />
  );
}
