/*
 * Turns the cards of a content entry into a paginated carousel that moves on by itself, with a row
 * of steps below it. Each card is put together from the same blocks that its parts would use, and
 * a part that is missing or empty is left out. ModularCarousel settles the width, delay and
 * wrapping; CarouselCard decides what one card shows.
 */
import { StyleSheet, View } from 'react-native';

import { Animation } from '@/components/pictures/Animation';
import { ModularVideo } from '@/components/pictures/ModularVideo';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { Slider } from '@/components/carousels/Slider';
import type { ContentAsset } from '@/core/api/ContentCacheClient';
import { colors, spacing } from '@/theme';

import { CallToAction, type CallToActionEntry } from './actions';
import type { BlockProps } from './blocks';
import { GeneralImage, type GeneralImageEntry } from './images';
import { BodyText, Title, type TextEntry } from './texts';

/** Each part is the entry of another kind of block. */
type Card = {
  title?: TextEntry | null;
  bodyText?: TextEntry | null;
  image?: GeneralImageEntry | null;
  animation?: { image?: ContentAsset | null } | null;
  video?: { embedId?: string | null } | null;
  primaryButton?: CallToActionEntry | null;
  secondaryButton?: CallToActionEntry | null;
};

/**
 * Any field can be null or missing: without cards nothing is drawn, without a delay the default
 * applies, and without loop the carousel does not wrap.
 */
type CarouselEntry = {
  cards?: Card[] | null;
  loop?: boolean | null;
  /** In seconds. */
  slideDelay?: number | null;
};

const DEFAULT_DELAY_MS = 3000;

/**
 * Only null, a missing entry and an empty text are turned away. An entry that lacks the text field
 * passes, and so does one of spaces.
 */
const hasText = <Entry extends { text?: string }>(entry?: Entry | null): entry is Entry =>
  entry != null && entry.text !== '';

/**
 * Parts appear in a fixed order, whatever the order in the entry. Pictures, animations and videos
 * are tested by their inner field, as an entry can be there without its asset. The type of a
 * button is set after the spread, so its place on the card wins over a type in the entry.
 */
function CarouselCard({ card, platform }: { card: Card; platform: BlockProps<Card>['platform'] }) {
  const { title, bodyText, image, animation, video, primaryButton, secondaryButton } = card;
  return (
    <View style={styles.card}>
      {hasText(title) && <Title data={title} platform={platform} />}
      {hasText(bodyText) && <BodyText data={bodyText} platform={platform} />}
      {image?.image && <GeneralImage data={image} platform={platform} />}
      {animation?.image && <Animation data={animation} platform={platform} />}
      {video?.embedId && <ModularVideo data={video} platform={platform} />}
      {hasText(primaryButton) && (
        <CallToAction data={{ ...primaryButton, type: 'primary' }} platform={platform} />
      )}
      {hasText(secondaryButton) && (
        <CallToAction data={{ ...secondaryButton, type: 'secondary' }} platform={platform} />
      )}
    </View>
  );
}

/**
 * The delay is turned from seconds into milliseconds: 5 gives 5000, while null, 0 and negative
 * values give 3000. The loop setting decides only about wrapping; moving on by itself is switched
 * on either way.
 */
export function ModularCarousel({ data, platform }: BlockProps<CarouselEntry>) {
  const { cards, loop, slideDelay } = data;
  if (!cards?.length) return null;
  // Takes off one margin, not one for each side.
  const width = platform.width - (platform.isTablet ? spacing[24] : spacing[16]);
  return (
    <View testID="modularCarousel" style={{ width }}>
      <PaginatedCarousel
        data={cards}
        renderItem={({ item }) => <CarouselCard card={item} platform={platform} />}
        autoLoopEnabled
        autoLoopDelay={slideDelay && slideDelay > 0 ? slideDelay * 1000 : DEFAULT_DELAY_MS}
        wrapsAround={loop === true}
        renderBar={({ page }) => (
          <View style={styles.dots}>
            <Slider
              numberOfSteps={cards.length}
              activeStep={page + 1}
              inactiveColor={colors.ink100}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * Parts keep their own width at the left edge instead of stretching, and the gap counts only
 * between parts that are drawn.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: spacing[8], overflow: 'hidden' },
  dots: { alignItems: 'center', marginTop: spacing[16] },
});
