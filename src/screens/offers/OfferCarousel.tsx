import { memo, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { OfferSection } from '@/core/store/slices/offersContent';
import { OffersScreenStrings } from '@/strings/offers';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { OfferEntry } from './OfferEntry';
import { reportDisplayedOffers } from './openOffer';

const SHOWN_OFFERS = 6;

type OfferCarouselProps = {
  offerCategory: OfferSection;
  /** Place of the section in the page, from 0. */
  index: number;
};

/** The first offers of a section side by side, with the way to all of them. */
export const OfferCarousel = memo(function OfferCarousel({
  offerCategory: { sectionTitle, offers },
  index,
}: OfferCarouselProps) {
  const { byWidth, pageMargin } = useLayout();
  const shown = offers.slice(0, SHOWN_OFFERS);
  const viewAll = OffersScreenStrings.seeMoreLink(offers.length);

  useEffect(() => {
    reportDisplayedOffers(shown, sectionTitle);
    // Once for each time the strip is shown.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <View
      testID={`OfferCarouselContainer-${index}`}
      style={[styles.strip, index % 2 === 1 && globalStyles.backgroundColorMonoCanvas]}
    >
      <Text role="heading" style={[styles.title, { marginHorizontal: pageMargin }]}>
        {sectionTitle}
      </Text>
      <FlatList
        testID="OfferCarouselCardsList"
        horizontal
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index: position }) => (
          // A list's cells are rows. Phones measure what grows in a row before its lines wrap.
          <View>
            <OfferEntry offer={item} position={position} category={sectionTitle} />
          </View>
        )}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[
          styles.cards,
          { paddingHorizontal: pageMargin, gap: byWidth(spacing[8], spacing[16], spacing[16]) },
        ]}
      />
      <Link
        text={viewAll}
        accessibilityLabel={`${viewAll}, ${sectionTitle}`}
        iconName="arrow-right"
        onPress={() => navigate(ROUTES.OffersCategory, { category: sectionTitle })}
        containerStyle={[styles.viewAll, { marginHorizontal: pageMargin }]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { paddingVertical: spacing[32], backgroundColor: colors.white },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  // Room for the shadows of the cards.
  cards: { paddingTop: spacing[16], paddingBottom: spacing[24] },
  viewAll: { alignSelf: 'flex-start' },
});
