import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/texts/Text';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import type { TenancyCarouselContent } from '@/core/home/homeContent';
import { windowFacts } from '@/platform/windowFacts';
import { TenancyCarousel } from '@/screens/content';
import { ERROR_NOT_FOUND, HiddenTestPageStrings } from '@/strings/campaigns';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { TestForm } from './TestForm';

type DatedSlide = TenancyCarouselContent['slides'][number] & {
  startDate: string;
  endDate: string;
  product: string[];
};
type CarouselEntry = Omit<TenancyCarouselContent, 'slides'> & { slides: DatedSlide[] };

/** A day that the month lacks rolls over into the next one. */
function readDay(text: string): number | null {
  const parts = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text)?.slice(1).map(Number);
  return parts ? new Date(parts[2], parts[1] - 1, parts[0]).getTime() : null;
}

async function findCarousel(reference: string, day: number) {
  const entry = await ContentCacheClient.getContentByTypeAndId<CarouselEntry>(
    'tenancy_carousel',
    reference,
  );
  const slides = entry.slides.filter(
    ({ startDate, endDate, product }) =>
      Date.parse(startDate) <= day &&
      day <= Date.parse(endDate) &&
      product.includes(windowFacts.platformName),
  );
  return slides.length > 0 ? { ...entry, slides } : null;
}

export function TestCarousel() {
  const [date, setDate] = useState('');
  const [reference, setReference] = useState('');
  const [error, setError] = useState('');
  const [referenceError, setReferenceError] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [content, setContent] = useState<TenancyCarouselContent | null>(null);

  const submit = async () => {
    const day = readDay(date);
    setContent(null);
    setError(day === null ? HiddenTestPageStrings.invalidDate : '');
    setReferenceError('');
    if (day === null) return;
    setIsLoading(true);
    try {
      setContent(await findCarousel(reference, day));
    } catch {
      setReferenceError(ERROR_NOT_FOUND);
    } finally {
      setIsLoading(false);
    }
  };

  if (isLoading) return <Text style={styles.loading}>{HiddenTestPageStrings.loading}</Text>;
  return (
    <TestForm
      above={content && <TenancyCarousel content={content} isRegisteredCharity />}
      fields={[
        {
          title: HiddenTestPageStrings.dateField,
          placeholder: HiddenTestPageStrings.datePlaceholder,
          value: date,
          onChange: setDate,
          error,
        },
        {
          title: HiddenTestPageStrings.referenceField,
          placeholder: HiddenTestPageStrings.referencePlaceholder,
          value: reference,
          onChange: setReference,
          error: referenceError,
        },
      ]}
      onSubmit={submit}
    />
  );
}

const styles = StyleSheet.create({
  loading: { ...globalStyles.tinyRegularFont, textAlign: 'center', padding: spacing[24] },
});
