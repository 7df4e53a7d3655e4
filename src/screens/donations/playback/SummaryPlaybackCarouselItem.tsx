/*
 * Draws one page of the playback as a column of up to six parts, fading, shrinking and shifting
 * them as the page moves away from view. The page data decides which parts exist, and a part
 * without data is left out. The same shared distance goes to the parts that remain, and they
 * differ only in their place in the list, which sets how far they shift sideways. The animation
 * reads that shared value directly, so a turning page needs no React render.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { useLayout } from '@/components/layout/useLayout';
import { LogoImageDeck } from '@/components/pictures/LogoImageDeck';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { spacing } from '@/theme';
import { QBYLOGOINK500 } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { getIcon } from './getIcon';
import { COLUMN_WIDTH } from './layout';
import type { SummaryPlaybackItemData } from './records';

type PartProps = {
  /** How many pages the part's page is away from the one on view. */
  distance: SharedValue<number>;
  /** The parts further down come in later. */
  order: number;
  children: ReactNode;
};

/** Part of a page, which grows into its place as the page comes in. */
function Part({ distance, order, children }: PartProps) {
  // The distance keeps its sign in the shift, so parts leave towards the side their page is on,
  // while fade and scale use the absolute value capped at 1. At a distance of 0.5 the part of
  // order 3 is shifted by 72, at half opacity and a scale of 0.85. From a distance of 1 on,
  // opacity is 0; without the cap it would turn negative.
  const style = useAnimatedStyle(() => {
    const away = Math.min(Math.abs(distance.get()), 1);
    return {
      opacity: 1 - away,
      transform: [{ translateX: distance.get() * order * 48 }, { scale: 1 - 0.3 * away }],
    };
  });
  return <Animated.View style={[styles.part, style]}>{children}</Animated.View>;
}

/** The pages can't scroll, since a touch turns them: larger letters would run into the page's foot. */
const LARGEST_LETTERS = 1.4;

type SummaryPlaybackCarouselItemProps = {
  statsItemData: SummaryPlaybackItemData;
  distance: SharedValue<number>;
};

/** One page of a playback: what it has, from the logos down to the product's own. */
export function SummaryPlaybackCarouselItem({
  statsItemData,
  distance,
}: SummaryPlaybackCarouselItemProps) {
  const { pageId, titleAmount, title, description, shouldShowQbyLogo } = statsItemData;
  // A missing list counts as an empty one, and either way the logo part is dropped.
  const logos = statsItemData.retailerLogoURLs ?? [];
  const window = useLayout();
  const icon = getIcon(pageId);

  // A part keeps its slot even when its neighbours are missing, because absent ones stay in the
  // list as falsy values. A page with just a title and a description therefore gives them orders 3
  // and 4, and React keys stay tied to the kind of part. Order 0, the logos, fades and scales but
  // doesn't shift.
  const parts = [
    logos.length > 0 && (
      <LogoImageDeck logos={logos.map((uri) => ({ type: 'brand', source: { uri } }))} />
    ),
    icon,
    titleAmount && (
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={LARGEST_LETTERS}
        style={styles.amount}
      >
        {titleAmount}
      </Text>
    ),
    title && (
      <Text maxFontSizeMultiplier={LARGEST_LETTERS} style={styles.title}>
        {title}
      </Text>
    ),
    description && (
      <Text maxFontSizeMultiplier={LARGEST_LETTERS} style={styles.description}>
        {description}
      </Text>
    ),
    shouldShowQbyLogo && (
      <Picture
        testID="qbyLogo"
        source={QBYLOGOINK500}
        resizeMode="contain"
        style={styles.productLogo}
      />
    ),
  ];

  // The page fills a narrow window and stops at COLUMN_WIDTH on a wide one: 390 stays 390, while
  // 1024 gives 480.
  return (
    <View
      style={[
        styles.page,
        {
          width: Math.min(COLUMN_WIDTH, window.width),
          padding: spacing[window.isTabletWindow ? 48 : 24],
        },
      ]}
    >
      {parts.map(
        (part, order) =>
          part && (
            <Part key={order} distance={distance} order={order}>
              {part}
            </Part>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spacing[16] },
  part: { alignItems: 'center', maxWidth: '100%' },
  amount: { ...globalStyles.zuny2xlSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  title: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  description: {
    ...globalStyles.tinySemiBoldFont,
    ...globalStyles.colorInk400,
    textAlign: 'center',
  },
  productLogo: { width: 160, height: 38 },
});
