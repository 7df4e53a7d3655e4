/*
 * Draws two grey slides in the shape of a tenancy carousel, laid out for phone or tablet by the
 * same isWide as the real one. Sizes, gaps and paddings repeat those of the carousel and its
 * cards, so that the page does not jump when the slides replace it.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { LoadingText } from '@/components/loading/LoadingText';
import { borderRadius, colors, spacing } from '@/theme';

/** Takes the room of a tenancy carousel until its slides are there. */
export function TenancyCarouselSkeleton() {
  const { isWide, pageMargin } = useLayout();
  const slide = isWide ? styles.tabletSlide : styles.phoneSlide;
  // One element used in both slides; only the first slide has lines of text below or beside it.
  const picture = (
    <LoadingContent visible containerStyle={isWide ? styles.tabletPicture : styles.phonePicture} />
  );
  return (
    <View
      style={[
        styles.carousel,
        isWide ? styles.tablet : styles.phone,
        { paddingHorizontal: pageMargin },
      ]}
    >
      <View style={[styles.slide, slide]}>
        {picture}
        <LoadingText type="bottom" containerStyle={styles.text} />
      </View>
      <View style={[styles.slide, slide]}>{picture}</View>
    </View>
  );
}

/**
 * These numbers have to follow TenancyCard: 304 by 304 with a picture of 160, or 640 by 240 with a
 * picture of half the width. The reversed row puts the picture on the right, though it comes
 * first. Slides that do not fit are cut off, not scrolled.
 */
const styles = StyleSheet.create({
  carousel: { flexDirection: 'row', overflow: 'hidden', backgroundColor: colors.canvas },
  phone: { gap: spacing[8], paddingVertical: spacing[16] },
  tablet: { gap: spacing[16], paddingVertical: spacing[24] },
  slide: { overflow: 'hidden', borderRadius: borderRadius[8], backgroundColor: colors.white },
  phoneSlide: { width: 304, height: 304 },
  tabletSlide: { flexDirection: 'row-reverse', width: 640, height: 240 },
  phonePicture: { height: 160 },
  tabletPicture: { width: '50%' },
  text: { flex: 1, margin: spacing[24] },
});
