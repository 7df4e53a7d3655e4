/*
 * Lists a section's offers in one column or in a grid, and reports them as displayed when it
 * mounts. The card width is worked out from the window, the padding and the gaps, and both layouts
 * draw their cards through the same callback.
 */
import { useCallback, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { GridListComponent } from '@/components/lists/GridListComponent';
import type { Offer } from '@/core/store/slices/offersContent';
import { spacing } from '@/theme';

import { OfferEntry } from './OfferEntry';
import { reportDisplayedOffers } from './openOffer';

type OffersCategoryContentProps = {
  offers: Offer[];
  /** The section's title. */
  category: string;
  numberOfColumns: number;
  paddingHorizontal: number;
};

/**
 * Used in the width sum, the separators and the grid alike; they must agree or the columns won't
 * fit.
 */
const GAP = spacing[16];

/**
 * Ids must differ within a section, since the lists tell their cells apart by them.
 */
const keyOf = ({ id }: Offer) => id;

/** The offers of a section below each other, or in columns where there is room. */
export function OffersCategoryContent({
  offers,
  category,
  numberOfColumns,
  paddingHorizontal,
}: OffersCategoryContentProps) {
  const window = useLayout();
  // With a gap of 16, a window of 768, padding of 24 and two columns: 768 - 48 - 16 = 704, so each
  // card gets 352.
  const room = window.width - 2 * paddingHorizontal - GAP * (numberOfColumns - 1);
  const width = room / numberOfColumns;

  // Offers that change while the list stays mounted are not reported again.
  useEffect(() => {
    reportDisplayedOffers(offers, category);
    // Once for each time the list is shown.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const renderOffer = useCallback(
    (offer: Offer, position: number) => (
      <OfferEntry offer={offer} position={position} category={category} width={width} />
    ),
    [category, width],
  );

  // Stands below the hooks, so that a change in the number of columns doesn't change which hooks
  // run.
  if (numberOfColumns === 1) {
    return (
      <FlatList
        testID="OffersList"
        data={offers}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => renderOffer(item, index)}
        ItemSeparatorComponent={Gap}
        initialNumToRender={3}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[styles.content, { paddingHorizontal }]}
      />
    );
  }
  return (
    <GridListComponent
      testID="OffersGrid"
      items={offers}
      keyExtractor={keyOf}
      renderItem={renderOffer}
      numColumns={numberOfColumns}
      itemsSpacing={GAP}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Defined once outside the component: a new function for each drawing would make React mount the
 * separators again.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: spacing[16], paddingBottom: spacing[32] },
  gap: { height: GAP },
});
