import { useState } from 'react';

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

export const CONTENT_MODEL = 'mobile_app_campaign_card';

type CardEntry = CampaignCardDetails['entry'];

const fetchCard = (reference: string) =>
  ContentCacheClient.getContentByTypeAndId<CardEntry>(CONTENT_MODEL, reference);

export function TestPromoCard() {
  const { isWide } = useLayout();
  const userId = useAppSelector((state) => state.appState.user.id);
  const [reference, setReference] = useState('');
  const [error, setError] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [card, setCard] = useState<CardEntry | null>(null);

  const submit = async () => {
    setCard(null);
    if (!reference.trim()) return setError(ERROR_NO_VALUE);
    setError('');
    setIsLoading(true);
    try {
      setCard(await fetchCard(reference));
    } catch {
      setError(ERROR_NOT_FOUND);
    } finally {
      setIsLoading(false);
    }
  };

  const hide = () => setCard(null);
  const { href, title } = card?.button?.destination ?? {};
  const follow = () => {
    if (href) processDestinationUrl(buildTrackedUrl(href, userId));
    hide();
  };

  const field = { title: HiddenTestPageStrings.referenceField, value: reference, error };
  return (
    <TestForm
      fields={[{ ...field, onChange: setReference }]}
      onSubmit={submit}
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
            onClose={hide}
          />
        )
      }
    />
  );
}
