/*
 * Draws a category as a card: a heading, a link to more where there is more, and a carousel of the
 * first retailers. Favourites are read in two ways: a subscription decides which stars are filled,
 * while a press reads the current list straight from the store. That keeps the press handler the
 * same when favourites change, so the tiles are not given a new one. When a way to retry is
 * passed, a message takes the place of the carousel.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { Link } from '@/components/buttons/Link';
import { SVG } from '@/components/illustrations';
import { Text } from '@/components/texts/Text';
import { AppConfig } from '@/core/config/AppConfig';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { type Favourite, retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { useAppSelector, type RootState } from '@/core/store';
import type { RetailerListItem } from '@/core/store/slices/retailerCategories';
import { RetailerCategoryStrings } from '@/strings/retailers';
import { ErrorStrings } from '@/strings/shared';
import { borderRadius, colors, spacing, width } from '@/theme';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import { RetailerTile } from './RetailerTile';

/** A category of the browse tree or a card of the home screen. */
type ShownCategory = {
  /**
   * Also handed to `onPressCard` as the name of the group, so its wording reaches the caller.
   */
  heading: string;
  /**
   * May be longer than what is shown; the component cuts it to the preview limit itself.
   */
  retailers: RetailerListItem[];
  /**
   * Left out or empty, no logo is drawn and the heading starts at the edge.
   */
  categoryLogo?: string;
  /** The content may hold anything here; only `true` counts. */
  accent?: unknown;
  showBackground?: unknown;
};

type RetailerCategoryViewProps = {
  category: ShownCategory;
  /** How many retailers the category has, where `category` holds only the first of them. */
  totalCount?: number;
  /**
   * `cardPosition` is counted from 0 within the carousel.
   */
  onPressCard: (name: string, hash: string, cardPosition: number, groupName: string) => void;
  /**
   * Receives the favourites as they stand at the moment of the press, not as they were when the
   * tile was drawn.
   */
  onFavouritePress: (favourites: Favourite[], hash: string) => void;
  onPressSeeMore: () => void;
  /** Is given when the retailers could not be had; the way to ask again then stands in their place. */
  onRetry?: () => void;
};

/**
 * A category of retailers with a carousel of the first ones. Keep the callbacks the same between
 * drawings, and a changed favourite draws its own tile again and no other.
 */
export function RetailerCategoryView({
  category: { heading, retailers, categoryLogo, accent, showBackground },
  totalCount = 0,
  onPressCard,
  onFavouritePress,
  onPressSeeMore,
  onRetry,
}: RetailerCategoryViewProps) {
  const { pageMargin } = useLayout();
  // Taking the store itself does not subscribe to it, so this line causes no drawing when the
  // state changes.
  const store = useStore<RootState>();
  // This is the subscription: it draws the card again when the starred retailers change, and each
  // tile then gets its own boolean.
  const starred = useAppSelector(selectStarred);
  // Depends only on the caller's callback and the store. With the favourites among its
  // dependencies it would change at each star, and so would a prop of every tile.
  const handleFavouritePress = useCallback(
    (hash: string) => onFavouritePress(store.getState().userFavourites, hash),
    [onFavouritePress, store],
  );

  const limit = AppConfig.categoryPreviewLimit;
  // `slice` copies, so the caller's list stays as it is; a shorter list is shown whole.
  const preview = retailers.slice(0, limit);
  // An empty category leaves no trace, not even its heading. This holds with `onRetry` too: the
  // failure message appears only if `retailers` has at least one entry, such as a placeholder. The
  // hooks stand above this return because React needs them called in the same order each time.
  if (preview.length === 0) return null;

  // The background comes first among the children and so lies beneath the rest. The link depends
  // on the larger of the two counts: with a limit of 10, ten retailers and a total of 25 show it,
  // while ten and no total (0) do not. Placeholder tiles get no handlers and cannot be pressed.
  return (
    <View style={[styles.card, accent === true && styles.accent, { marginHorizontal: pageMargin }]}>
      {showBackground === true && (
        <View style={styles.background}>
          <SVG type="SparkleBackground" />
        </View>
      )}
      <View style={styles.header}>
        {categoryLogo ? (
          <Image
            source={{ uri: categoryLogo }}
            width={width[40]}
            height={width[40]}
            containerStyle={styles.logo}
          />
        ) : null}
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
        {Math.max(retailers.length, totalCount) > limit && (
          <Link
            text={RetailerCategoryStrings.more}
            textStyle={globalStyles.superMiniMediumFont}
            accessibilityLabel={RetailerCategoryStrings.accessibility.showAll(heading)}
            onPress={onPressSeeMore}
          />
        )}
      </View>
      {onRetry ? (
        <View style={styles.failure}>
          <Text style={styles.failureText}>{ErrorStrings.unableLoadPage}</Text>
          <Link text={ErrorStrings.refreshPage} onPress={onRetry} />
        </View>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          accessibilityLabel={RetailerCategoryStrings.accessibility.carousel(heading)}
          contentContainerStyle={styles.carousel}
        >
          {preview.map(({ key, name, imageUrl, donation, hash, isPlaceholder }, position) => (
            <RetailerTile
              key={key}
              name={name}
              imageUrl={imageUrl}
              donation={donation}
              retailerHash={String(hash)}
              cardPosition={position}
              groupName={heading}
              isFavourite={retailerIsFavourite(starred, hash)}
              onPress={isPlaceholder ? undefined : onPressCard}
              onFavouritePress={isPlaceholder ? undefined : handleFavouritePress}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The background does its own clipping: `overflow: 'hidden'` on the card would cut off its shadow
 * on iOS. `flex: 1` on the heading pushes the link to the far end and makes a long heading wrap
 * before it. The height of `failure` keeps the card from jumping when the message and the carousel
 * change places, so it has to follow the height of the tiles.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: borderRadius[4],
    ...lightShadow,
    elevation: 2,
  },
  accent: { borderLeftWidth: 4, borderLeftColor: colors.primary },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: borderRadius[4] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing[16],
    paddingHorizontal: spacing[16],
  },
  logo: { marginRight: spacing[16] },
  heading: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500, flex: 1 },
  carousel: { paddingHorizontal: spacing[16] },
  // As high as the tiles.
  failure: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    minHeight: 122,
    marginTop: spacing[12],
    marginBottom: spacing[16],
  },
  failureText: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
});
