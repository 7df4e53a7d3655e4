/*
 * Shows the terms of one offer under a heading that stays in place while the text scrolls. The
 * route carries only the section title and the offer's id; the text itself is selected from the
 * offers in the store, and this screen starts no loading of its own.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { useAppSelector } from '@/core/store';
import { OffersScreenStrings } from '@/strings/offers';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { selectTermsFromOffer } from './selectors';
import type { OffersStackParams } from './types';

/** What an offer asks of those who take it. */
export function OfferTerms({ route }: StackScreenProps<OffersStackParams, 'OfferTerms'>) {
  const { category, offerId } = route.params;
  const { pageMargin } = useLayout();
  // Selected anew when the store changes, so an open page follows its offers. A null or undefined
  // result leaves the heading above an empty text.
  const terms = useAppSelector((state) =>
    selectTermsFromOffer(state.offersContent, category, offerId),
  );
  return (
    <View style={[styles.page, { paddingHorizontal: pageMargin }]}>
      <Text role="heading" style={styles.title}>
        {OffersScreenStrings.termsAndConditions}
      </Text>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.terms}
      >
        <Text style={styles.text}>{terms}</Text>
      </ScrollView>
    </View>
  );
}

/**
 * The page's flex gives the ScrollView a bounded height; without it long terms would run off the
 * screen instead of scrolling.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: spacing[16], backgroundColor: colors.white },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  terms: { paddingTop: spacing[16], paddingBottom: spacing[32] },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, textAlign: 'left' },
});
