/*
 * Loads a campaign card by reference and renders it below the form, with its button and close
 * action working. Unlike the other previews, it has a separate message for an empty reference.
 * Pressing the button and closing the card both end in clear, which takes the card and any error
 * away.
 */
import { useLayout } from '@/components/layout/useLayout';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import type { CampaignCardDetails } from '@/core/home/campaignCard';
import { processDestinationUrl } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { useAppSelector } from '@/core/store';
import { CampaignCard } from '@/screens/content';
import { ERROR_NO_VALUE, ERROR_NOT_FOUND, HiddenTestPageStrings } from '@/strings/campaigns';
import { colors } from '@/theme';

import { TestForm } from './TestForm';
import { useContentTest } from './useContentTest';

export const CONTENT_MODEL = 'mobile_app_campaign_card';

type CardEntry = CampaignCardDetails['entry'];

const fetchCard = (reference: string) =>
  ContentCacheClient.getContentByTypeAndId<CardEntry>(CONTENT_MODEL, reference);

const MESSAGES = { notFound: ERROR_NOT_FOUND, empty: ERROR_NO_VALUE };

export function TestPromoCard() {
  const { isWide } = useLayout();
  const userId = useAppSelector((state) => state.appState.user.id);
  const { field, isLoading, content: card, load, clear } = useContentTest<CardEntry>(MESSAGES);

  // Without a card, button or destination this falls back to an empty object, so href and title
  // are undefined and nothing throws.
  const { href, title } = card?.button?.destination ?? {};
  const follow = () => {
    // The link is built with the member's id. Without href the press just removes the card.
    if (href) processDestinationUrl(buildTrackedUrl(href, userId));
    clear();
  };

  return (
    <TestForm
      fields={[{ ...field, title: HiddenTestPageStrings.referenceField }]}
      onSubmit={() => load(fetchCard)}
      isLoading={isLoading}
      below={
        card && (
          <CampaignCard
            visible
            headingText={card.heading ?? ''}
            descriptionText={card.description}
            buttonText={title}
            buttonOnPress={follow}
            imageUri={(isWide ? card.image?.tabletPortrait : card.image?.phone)?.url}
            isTablet={isWide}
            backgroundColor={card.backgroundColour ?? colors.white}
            onClose={clear}
          />
        )
      }
    />
  );
}
