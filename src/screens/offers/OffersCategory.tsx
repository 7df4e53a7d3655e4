/*
 * Shows one section of the offers, found by the title in the route, with its count and its list.
 * The loaded content is searched on each drawing, and a title that isn't found leads back to the
 * main offers page. Otherwise the same page is built for four breakpoints, which differ only in
 * margin and number of columns.
 */
import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/loading/Loaded';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { Text } from '@/components/texts/Text';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { Offer } from '@/core/store/slices/offersContent';
import { OffersScreenStrings } from '@/strings/offers';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { OffersCategoryContent } from './OffersCategoryContent';
import { selectOfferCategory } from './selectors';
import type { OffersStackParams } from './types';
import { useOffers } from './useTrendingOffers';

/**
 * A link may name a section that is gone, or never was: the first page shows those that there are. The
 * offers of a new day may lack one that was left open: whoever is elsewhere by then stays there.
 */
function MissingSection() {
  // As a dependency of the effect, it also covers a return: a page that lost its section while
  // unfocused leaves as soon as it has the focus again.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) navigate(ROUTES.OffersMainPage);
  }, [isFocused]);
  // Fills the screen until the navigation has taken place.
  return <LoadingContainer />;
}

/** All offers of one section. */
export function OffersCategory({ route }: StackScreenProps<OffersStackParams, 'OffersCategory'>) {
  // The title serves as search key, heading and key of the list, so it must match the section's
  // title in the content.
  const { category } = route.params;
  const content = useOffers();

  // The margin goes to the heading and the list alike, which keeps their left edges in line. The
  // key on the list makes another section mount afresh, so it starts at the top and its offers are
  // reported.
  const page = (offers: Offer[], margin: number, numberOfColumns: number) => (
    <View style={styles.page}>
      <View style={{ marginHorizontal: margin }}>
        <Text role="heading" style={styles.title}>
          {category}
        </Text>
        <View style={styles.count}>
          <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}>
            {OffersScreenStrings.brandsCount(offers.length)}
          </Text>
        </View>
      </View>
      <OffersCategoryContent
        // A link can give the open page another section.
        key={category}
        offers={offers}
        category={category}
        numberOfColumns={numberOfColumns}
        paddingHorizontal={margin}
      />
    </View>
  );

  return (
    <View testID="OffersCategoryContainer" style={styles.screen}>
      <Loaded of={content} placeholder={<LoadingContainer />}>
        {(loaded) => {
          const offers = selectOfferCategory(loaded, category)?.offers;
          // Only a missing section ends up here. One with an empty list passes, as an empty array
          // is truthy, and shows a count for 0.
          if (!offers) return <MissingSection />;
          return (
            <ReactiveComponent
              breakpoint375={page(offers, spacing[16], 1)}
              breakpoint768={page(offers, spacing[24], 2)}
              breakpoint1024={page(offers, spacing[40], 2)}
              breakpoint1366={page(offers, spacing[40], 3)}
            />
          );
        }}
      </Loaded>
    </View>
  );
}

/**
 * With alignSelf, the line under the count is as wide as its text and not as the page.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.monoCanvas },
  page: { flex: 1, paddingTop: spacing[32] },
  title: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500 },
  count: {
    alignSelf: 'flex-start',
    marginTop: spacing[4],
    marginBottom: spacing[16],
    borderBottomWidth: height[4],
    borderBottomColor: colors.primary,
  },
});
