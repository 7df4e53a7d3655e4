/*
 * Draws the big donations page: a header above a scrolling list with one row per entry of
 * `BIG_DONATION_CATEGORIES`. The screen holds no state and fetches nothing itself; it hands each
 * category to a `CategoryRow` and reports once that it was shown.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { BigDonationScreenStrings } from '@/strings/bigDonations';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { BIG_DONATION_CATEGORIES } from './categories';
import { CategoryRow } from './CategoryRow';

/** Purchases that are made once a year and raise much at once. */
export function BigDonationsScreen() {
  // The empty list ties the report to mounting, so drawing the screen again does not send another.
  useEffect(() => {
    Analytics.submit(Category.BigDonations, 'bigDonationsDisplayed', Level.Info);
  }, []);

  // A category's title is also its key, so two categories must not share one, or React could mix
  // up their rows.
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {BigDonationScreenStrings.header}
        </Text>
        <Text style={styles.subtitle}>{BigDonationScreenStrings.subtitle}</Text>
      </View>
      <View style={styles.categories}>
        {BIG_DONATION_CATEGORIES.map((category) => (
          <CategoryRow key={category.title} category={category} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * `paddingBottom` overrides `padding` at the lower edge alone. `flexGrow` lets short content fill
 * the page, and longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.monoCanvas },
  content: { flexGrow: 1 },
  header: {
    gap: spacing[8],
    padding: spacing[16],
    paddingBottom: spacing[24],
    backgroundColor: colors.white,
    borderBottomWidth: borderWidth[1],
    borderBottomColor: colors.ink100,
  },
  title: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500 },
  subtitle: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
  categories: { gap: spacing[12], paddingVertical: spacing[12] },
});
