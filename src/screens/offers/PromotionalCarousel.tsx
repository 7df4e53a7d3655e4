/*
 * Shows the promotional cards as a paginated carousel on the narrowest layout and as a freely
 * scrolling row on the two wider ones. ReactiveComponent receives one element for each breakpoint.
 * Both layouts render their cards through Promotion, which picks the picture, contains rendering
 * errors, reports the tap and follows the link.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { SVG } from '@/components/illustrations';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { processDestinationUrl } from '@/core/links/destination';
import type { OffersPromotionalCard } from '@/core/store/slices/offersContent';
import { PromotionalCard } from '@/screens/content';
import { colors, spacing } from '@/theme';

type PromotionalCarouselProps = {
  cards: OffersPromotionalCard[];
  /**
   * Called with the whole card on a tap, before its link is followed. Nothing waits for its
   * result.
   */
  onPressAnalytics: (card: OffersPromotionalCard) => void;
};

/**
 * The margin is optional because the phone layout takes its side padding from the styles.
 */
type CardsProps = PromotionalCarouselProps & { margin?: number };

/**
 * The index keeps keys distinct when a uid repeats: uid "a" at places 0 and 2 gives "a-0" and
 * "a-2". A card that changes place therefore gets a new key and is mounted again.
 */
const keyOf = ({ cardUid }: OffersPromotionalCard, index: number) => `${cardUid}-${index}`;

type PromotionProps = Pick<PromotionalCarouselProps, 'onPressAnalytics'> & {
  card: OffersPromotionalCard;
  isOnTablet?: boolean;
};

/**
 * ErrorHandler catches what PromotionalCard throws while rendering, so one card is lost and its
 * neighbours stay. The body of this function runs outside that guard.
 */
function Promotion({ card, isOnTablet = false, onPressAnalytics }: PromotionProps) {
  const { headerText, subhead, cardTitle, destination, destinationUrl } = card;
  // There is no exchange between the two forms: a card without the picture for its layout passes
  // undefined on as the image.
  const picture = isOnTablet ? card.backgroundImageTabletLandscape : card.backgroundImage;

  const follow = () => {
    onPressAnalytics(card);
    processDestinationUrl(destination || destinationUrl);
  };
  return (
    <ErrorHandler subject={card}>
      <PromotionalCard
        title={headerText}
        subTitle={subhead}
        textColor={card.textColour}
        textAlignment={card.textAlignment}
        backgroundColour={card.backgroundColour}
        backgroundImage={picture?.url}
        showButton={card.showButton}
        solidButton={card.solidButton}
        buttonText={card.buttonText}
        buttonColour={card.buttonColour}
        buttonTextColour={card.buttonTextColour}
        isTabletImage={isOnTablet}
        smallTabletImage={isOnTablet}
        isPortraitImage={false}
        accessibilityLabel={cardTitle ?? ''}
        onPress={follow}
      />
    </ErrorHandler>
  );
}

/**
 * The extra padding is for the dots of several cards. With a single card the style is false, which
 * React Native ignores.
 */
const PhoneList = ({ cards, onPressAnalytics }: CardsProps) => (
  <PaginatedCarousel
    testID="CarouselFlatList"
    data={cards}
    keyExtractor={keyOf}
    renderItem={({ item, index }) => (
      <View testID={`PhoneCardWrapper-${index}`} style={styles.phoneCard}>
        <Promotion card={item} onPressAnalytics={onPressAnalytics} />
      </View>
    )}
    sliderTestID="SliderContainer"
    sliderActiveColor={colors.ink500}
    sliderContainerStyle={cards.length > 1 && styles.dots}
  />
);

/**
 * The margin pads the content and not the list itself, so cards can scroll right up to the edges
 * of the screen.
 */
const TabletList = ({ cards, onPressAnalytics, margin }: CardsProps) => (
  <FlatList
    testID="CarouselFlatList"
    horizontal
    data={cards}
    keyExtractor={keyOf}
    renderItem={({ item }) => (
      <Promotion card={item} isOnTablet onPressAnalytics={onPressAnalytics} />
    )}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[styles.tabletCards, { paddingHorizontal: margin }]}
  />
);

/** Promotions of the content service, over the offers. */
export const PromotionalCarousel = (props: PromotionalCarouselProps) => (
  <View style={styles.background}>
    <View style={styles.rays}>
      <SVG type="RadialFilled" />
    </View>
    <ReactiveComponent
      breakpoint375={<PhoneList {...props} />}
      breakpoint768={<TabletList {...props} margin={spacing[24]} />}
      breakpoint1024={<TabletList {...props} margin={spacing[40]} />}
    />
  </View>
);

/**
 * The rays come first in the tree and so lie behind the cards. Their scale of 480 / 319, about
 * 1.5, makes them larger than the background, whose hidden overflow cuts off the rest. With
 * pointerEvents set to none they take no touches.
 */
const styles = StyleSheet.create({
  background: { width: '100%', overflow: 'hidden', backgroundColor: colors.primary },
  rays: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.1,
    transform: [{ scale: 480 / 319 }],
    pointerEvents: 'none',
  },
  phoneCard: {
    paddingTop: spacing[32],
    paddingBottom: spacing[16],
    paddingHorizontal: spacing[16],
  },
  dots: { paddingBottom: spacing[32] },
  tabletCards: { gap: spacing[16], paddingVertical: spacing[32] },
});
