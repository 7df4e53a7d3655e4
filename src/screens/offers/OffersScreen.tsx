/*
 * Draws the first page of the Offers tab: a search field that stays in place above a vertical list
 * of offer strips, with the promotions as the list's header. The data comes from
 * useTrendingOffers, and Loaded chooses between the placeholder, the retry page and the list,
 * which is built from the loaded value alone. Taps on the search field and on promotions are
 * reported here, while following a promotion's link is left to PromotionalCarousel.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { useLayout } from '@/components/layout/useLayout';
import { ListEmptyComponent } from '@/components/lists/ListEmptyComponent';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { TabErrorRetry } from '@/components/loading/TabErrorRetry';
import { DummySearchBar } from '@/components/search/DummySearchBar';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { OffersPromotionalCard } from '@/core/store/slices/offersContent';
import { OffersScreenStrings } from '@/strings/offers';
import { colors, spacing } from '@/theme';

import { OfferCarousel } from './OfferCarousel';
import { PromotionalCarousel } from './PromotionalCarousel';
import { useTrendingOffers } from './useTrendingOffers';

/**
 * Uses nothing from the component, so it stands outside and keeps the same identity across
 * renders.
 */
function openSearch() {
  Analytics.offers('tappedRetailerSearchField');
  navigate(ROUTES.RetailerSearchEntry);
}

/**
 * Handed to PromotionalCarousel, which calls it with the tapped card. A card whose title and uid
 * are both "Page" is reported with "Page" in both fields.
 */
const reportPromotion = ({ cardTitle, cardUid }: OffersPromotionalCard) =>
  Analytics.offers('tappedCarouselItem', {
    carouselCampaignName: cardTitle,
    carouselItemId: cardUid,
  });

/** The retailers' offers of the moment, in strips by section. */
export function OffersScreen() {
  const { pageMargin } = useLayout();
  const paddingBottom = useBottomRoom();
  // The retry button uses the same object as Loaded, so a retry runs the very load that the first
  // display began.
  const offers = useTrendingOffers();

  useScreenDisplayedEvent('offers');

  // The search field stands outside Loaded and so remains in reach during a load and after a
  // failure. The list keys carry the index because titles may repeat: two sections called "Top"
  // become "Top-0" and "Top-1".
  return (
    <View style={styles.screen}>
      <View style={[styles.search, { paddingHorizontal: pageMargin }]}>
        <DummySearchBar
          placeholderText={OffersScreenStrings.retailerSearchPlaceholder}
          scrollPosition={310}
          onPress={openSearch}
        />
      </View>
      <Loaded
        of={offers}
        placeholder={<LoadingContainer />}
        failure={<TabErrorRetry isLoading={offers.isLoading} onPress={offers.reload} />}
      >
        {({ offersCategories, promotionalCards }) => (
          <FlatList
            data={offersCategories}
            keyExtractor={({ sectionTitle }, index) => `${sectionTitle}-${index}`}
            renderItem={({ item, index }) => (
              // What an editor got wrong costs its part alone, here and in the cards.
              <ErrorHandler subject={item}>
                <OfferCarousel offerCategory={item} index={index} />
              </ErrorHandler>
            )}
            ListHeaderComponent={
              promotionalCards.length > 0 ? (
                <PromotionalCarousel cards={promotionalCards} onPressAnalytics={reportPromotion} />
              ) : null
            }
            ListEmptyComponent={
              <ListEmptyComponent iconName="offers" text={OffersScreenStrings.noOffersAvailable} />
            }
            initialNumToRender={2}
            showsVerticalScrollIndicator={false}
            style={styles.list}
            contentContainerStyle={[styles.content, { paddingBottom }]}
          />
        )}
      </Loaded>
    </View>
  );
}

/**
 * The flexGrow of the content lets it fill the list's height when there is little in it, so the
 * text for an empty list has the whole room.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  search: { paddingTop: spacing[8], paddingBottom: spacing[16] },
  list: { flex: 1 },
  content: { flexGrow: 1 },
});
