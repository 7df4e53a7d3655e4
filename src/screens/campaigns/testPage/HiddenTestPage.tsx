/*
 * Lets a tester choose one of three previews and renders the chosen one below the picker. PREVIEWS
 * serves both as the picker's data and as the table from which the page takes its label and
 * component. Each preview keeps its own form state, so switching to another discards what was
 * typed and loaded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListPicker } from '@/components/forms/ListPicker';
import { Text } from '@/components/texts/Text';
import { HiddenTestPageStrings } from '@/strings/campaigns';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { TestCarousel } from './TestCarousel';
import { TestInterstitial } from './TestInterstitial';
import { TestPromoCard } from './TestPromoCard';

const PREVIEWS = [
  { label: HiddenTestPageStrings.interstitial, value: 'interstitial', View: TestInterstitial },
  { label: HiddenTestPageStrings.carousel, value: 'carousel', View: TestCarousel },
  { label: HiddenTestPageStrings.promoCard, value: 'promo_card', View: TestPromoCard },
];

/** Shows content that is not live yet, as members will see it. Not part of what they can reach. */
export function HiddenTestPage() {
  const [selected, setSelected] = useState('interstitial');
  const [isOpen, setIsOpen] = useState(false);
  // The selected value must stay one of those in PREVIEWS: the match is asserted, and
  // destructuring undefined would throw. View is renamed because react-native's View is used
  // below.
  const { label, View: Preview } = PREVIEWS.find(({ value }) => value === selected)!;
  return (
    <View style={styles.page}>
      <View style={styles.choice}>
        <Text testID="causeSelectorLabel" onPress={() => setIsOpen(true)} style={styles.label}>
          {label}
        </Text>
        <ListPicker
          data={PREVIEWS}
          selectedValue={selected}
          onSelectedValue={setSelected}
          isVisible={isOpen}
          toggleVisibility={setIsOpen}
        />
      </View>
      <Preview />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    padding: spacing[16],
  },
  label: { ...globalStyles.baseMediumFont, ...globalStyles.colorInk500 },
});
