/*
 * Previews a carousel as it would look on a given day. Submitting turns the typed date into a
 * timestamp, loads the entry through useContentTest and keeps the slides that run on that day and
 * list this platform. The result appears above the form.
 */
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
import { useContentTest } from './useContentTest';

const MESSAGES = { notFound: ERROR_NOT_FOUND };

type DatedSlide = TenancyCarouselContent['slides'][number] & {
  startDate: string;
  endDate: string;
  product: string[];
};
type CarouselEntry = Omit<TenancyCarouselContent, 'slides'> & { slides: DatedSlide[] };

/** A day that the month lacks rolls over into the next one. */
function readDay(text: string): number | null {
  // The months of Date count from 0: 24/12/2026 becomes new Date(2026, 11, 24), local midnight,
  // and 31/02/2026 becomes 3 March. Text without a two-digit day and month, such as 1/2/2026,
  // gives null.
  const parts = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text)?.slice(1).map(Number);
  return parts ? new Date(parts[2], parts[1] - 1, parts[0]).getTime() : null;
}

async function findCarousel(reference: string, day: number) {
  const entry = await ContentCacheClient.getContentByTypeAndId<CarouselEntry>(
    'tenancy_carousel',
    reference,
  );
  // Both ends of the period count as running. A date that cannot be parsed gives NaN, which fails
  // the comparison, so its slide drops out.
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
  const [dateError, setDateError] = useState('');
  const { field, isLoading, content, load, clear } =
    useContentTest<TenancyCarouselContent>(MESSAGES);

  const submit = () => {
    const day = readDay(date);
    setDateError(day === null ? HiddenTestPageStrings.invalidDate : '');
    // load removes the old carousel by itself, but it does not run for an invalid date.
    if (day === null) clear();
    else load((reference) => findCarousel(reference, day));
  };

  // Replaces the whole form, yet the typed values survive, since they are held by this component
  // and not by TestForm.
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
          error: dateError,
        },
        {
          ...field,
          title: HiddenTestPageStrings.referenceField,
          placeholder: HiddenTestPageStrings.referencePlaceholder,
        },
      ]}
      onSubmit={submit}
    />
  );
}

const styles = StyleSheet.create({
  loading: { ...globalStyles.tinyRegularFont, textAlign: 'center', padding: spacing[24] },
});
