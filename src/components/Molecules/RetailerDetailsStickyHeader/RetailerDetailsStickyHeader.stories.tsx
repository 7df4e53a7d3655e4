/*
 * Rebuilds the scrolling retailer page to show the small sticky header taking over from the large
 * one. One animated value holds the list's scroll offset; the large header, the bar and the list
 * derive their positions from it, so they move in step without a React render per scroll event.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { about, controls } from '@/catalogue/controls';
import { FullArea, type Presentation, type Story } from '@/catalogue/framework';
import * as retailer from '@/catalogue/retailerStories';
import { DonationItem } from '@/screens/retailers/details/DonationItem';
import { RetailerDetailsHeader } from '@/screens/retailers/details/RetailerDetailsHeader';
import { RetailerDetailsStickyHeader } from '@/screens/retailers/details/RetailerDetailsStickyHeader';
import { spacing } from '@/theme';

export default {
  title: 'Molecules/RetailerDetailsStickyHeader',
  component: RetailerDetailsStickyHeader,
  parameters: about(
    'A retailer details sticky header component used in composition with retailer details header component for retailer details screen',
  ),
  argTypes: controls(retailer.headerTranslation, retailer.logoSource, retailer.shopButtonOnPress),
} satisfies Presentation<typeof RetailerDetailsStickyHeader>;

/** Scrolled that far, the large header has gone. */
const WAY = 309;

/**
 * Maps the scroll range 0 to WAY linearly onto from and to, and clamps beyond both ends, so
 * overscroll moves nothing further. For the bar, -156 to -32, a scroll of 154.5 gives -94, and 309
 * or more stays at -32.
 */
const follow = (scrolled: Animated.Value, from: number, to: number) =>
  scrolled.interpolate({ inputRange: [0, WAY], outputRange: [from, to], extrapolate: 'clamp' });

export const Basic: Story<typeof RetailerDetailsStickyHeader> = (args) => {
  // The lazy initialiser creates the value once per mount. A new value on a later render would
  // lose the scroll position.
  const [scrolled] = useState(() => new Animated.Value(0));
  // Shared by the large header and the list, so the list rises with the header and leaves no gap
  // between them.
  const pageOffset = follow(scrolled, 0, -WAY);
  return (
    <FullArea style={styles.page}>
      <RetailerDetailsHeader
        {...retailer.sampleRetailer}
        {...args}
        favouriteButtonIcon="star"
        headerTranslation={pageOffset}
      />
      <View style={styles.bar}>
        <RetailerDetailsStickyHeader {...args} headerTranslation={follow(scrolled, -156, -32)} />
      </View>
      <Animated.ScrollView
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: false,
        })}
        style={[styles.list, { transform: [{ translateY: pageOffset }] }]}
        contentContainerStyle={styles.content}
      >
        {Array.from({ length: 100 }, (_, row) => (
          <DonationItem key={row} rate={`${row}%`} description={`for ${row}`} />
        ))}
      </Animated.ScrollView>
    </FullArea>
  );
};
Basic.args = retailer.sampleShop;

const styles = StyleSheet.create({
  // The list needs room below the large header.
  page: { minHeight: 680, overflow: 'hidden' },
  // The bar stops 32 above its own place.
  bar: { position: 'absolute', top: 32, left: 0, right: 0, zIndex: 1 },
  // It still fills the page when it has moved up.
  list: { flex: 1, marginBottom: -WAY, backgroundColor: 'white' },
  content: { flexGrow: 1, paddingHorizontal: spacing[16] },
});
