/*
 * Draws one category of the wizard: its icon and title above a grid of retailers that can be
 * marked as favourites. The page fetches its retailers in one bulk request and shows a loader of
 * about the page's height until they come. Names and logos come from that answer, but the marks
 * come from the store, so a press shows at once and also on other pages with the same retailer. A
 * press hands just the hash to the shared star handler.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG, type SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { useLoaded } from '@/components/loading/useLoaded';
import { LogoImage } from '@/components/pictures/LogoImage';
import { Text } from '@/components/texts/Text';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { Retailer } from '@/core/api/retailers';
import { useAppSelector } from '@/core/store';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { FavouriteButtonStrings } from '@/strings/favourites';
import { borderRadius, borderWidth, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { reportChangeAlone, useStarPress } from '../useStarPress';
import { CLOSE_BUTTON_HEIGHT, HEADER_MOBILE_HEIGHT, HEADER_TABLET_HEIGHT } from './layout';

/** As the content service names it. */
export type GuidedCategory = {
  category_title: string;
  /**
   * Handed to SVG by a cast, so the compiler does not check that such a drawing exists. The title
   * is shown either way.
   */
  icon_name: string;
  /**
   * The tiles are drawn in the order of the service's answer to these, less the retailers it no
   * longer has.
   */
  retailer_hashes: string[];
};

/**
 * Counts only in the sum in Loading. It sets no height itself, so it has to be kept in step with
 * the bar by hand.
 */
const BAR_HEIGHT = 85;
const LOGO_SIZE = 56;

/**
 * The false goes out as supportingRegisteredCharity=false in the request's address. A failure is
 * reported and then thrown on, since a swallowed one would leave the page with undefined in place
 * of entries.
 */
async function loadRetailers(hashes: string[]) {
  try {
    return await ApiClient.getRetailerBulkData(hashes, false);
  } catch (error) {
    reportFailure('Error fetching bulk retailer data on guided favourites', error);
    throw error;
  }
}

/** As high as a page may be. */
function Loading() {
  const { height: windowHeight, isWide } = useLayout();
  const { top } = useSafeAreaInsets();
  const header = isWide ? HEADER_TABLET_HEIGHT : HEADER_MOBILE_HEIGHT;
  // What the window has left after the top inset, the header, the close row and the bar. In a low
  // window the sum can fall below zero: 500 less 520 in all gives -20, and the height is then held
  // at 0.
  const room = windowHeight - top - header - CLOSE_BUTTON_HEIGHT - BAR_HEIGHT;
  return (
    <View style={[styles.loading, { height: Math.max(room, 0) }]}>
      <Loader color={colors.secondary} size={height[40]} />
    </View>
  );
}

/** One page of the wizard. */
export function GuidedFavouritesCategory({
  category_title: title,
  icon_name: iconName,
  retailer_hashes: hashes,
}: GuidedCategory) {
  const { isWide } = useLayout();
  // Takes in changes that the service has not answered yet, which the plain list of favourites may
  // lack. Reading that list instead would make a tile lag behind the press.
  const starred = useAppSelector(selectStarred);
  const pressStar = useStarPress(reportChangeAlone);
  const retailers = useLoaded(loadRetailers, hashes);
  const looks = isWide ? tabletStyles : phoneStyles;

  // Entries whose retailer is null are left out, so there can be fewer tiles than hashes. The hash
  // is the key, and it should therefore stand only once in a category.
  return (
    <Loaded of={retailers} placeholder={<Loading />}>
      {(entries) => (
        <View testID="GuidedFavouritesCategory" style={[styles.page, looks.page]}>
          <View style={[styles.heading, looks.heading]}>
            <SVG
              type={iconName as SvgType}
              svgProps={isWide ? { width: 32, height: 32 } : undefined}
            />
            <Text testID="categoryTitle" role="heading" style={styles.title}>
              {title}
            </Text>
          </View>
          <View style={styles.grid}>
            {entries.map(
              ({ hash, retailer }) =>
                retailer && (
                  <FavouriteTile
                    key={hash}
                    hash={hash}
                    name={retailer.name}
                    logoUri={retailer.logoUri}
                    isMarked={retailerIsFavourite(starred, hash)}
                    isWide={isWide}
                    onPress={pressStar}
                  />
                ),
            )}
          </View>
        </View>
      )}
    </Loaded>
  );
}

type FavouriteTileProps = Pick<Retailer, 'hash' | 'name' | 'logoUri'> & {
  isMarked: boolean;
  isWide: boolean;
  /**
   * The type follows the hook, so a change to what the handler accepts shows up here at compile
   * time.
   */
  onPress: ReturnType<typeof useStarPress>;
};

/**
 * Memoised with plain values as props: after a press, the tiles whose mark stays the same can skip
 * drawing, as long as onPress is the same function. An object or inline callback among the props
 * would undo that.
 */
const FavouriteTile = memo(function FavouriteTile({
  hash,
  name,
  logoUri,
  isMarked,
  isWide,
  onPress,
}: FavouriteTileProps) {
  // The label names what a press will do, not the present state: a marked tile reads as "remove".
  // The tests find the tiles by it.
  const { addLinkText, removeLinkText } = FavouriteButtonStrings.accessibility;
  return (
    <View style={styles.cell}>
      <Pressable
        testID="favouriteTile"
        role="button"
        aria-label={isMarked ? removeLinkText(name) : addLinkText(name)}
        onPress={() => onPress({ hash })}
        activeOpacity={0.6}
        style={[styles.tile, { height: isWide ? 88 : 72 }, isMarked && styles.tileMarked]}
      >
        <LogoImage type="brand" source={{ uri: logoUri }} width={LOGO_SIZE} height={LOGO_SIZE} />
        <View style={styles.star}>
          <SVG type="Favourite" customProps={{ isFavourite: isMarked }} />
        </View>
      </Pressable>
    </View>
  );
});

/**
 * Cells take half the width each, so the grid has two columns, and the gap between tiles is the
 * cell's own padding; a column gap would push the second cell to the next row.
 */
const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center' },
  page: {
    alignSelf: 'center',
    maxWidth: '100%',
    paddingHorizontal: spacing[12],
    backgroundColor: colors.monoCanvas,
    borderRadius: borderRadius[8],
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[12],
  },
  title: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing[8] },
  cell: { width: '50%', paddingHorizontal: spacing[4] },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderStyle: 'dashed',
    borderColor: colors.ink200,
    borderRadius: borderRadius[4],
  },
  tileMarked: { backgroundColor: colors.canvas, borderColor: colors.ink500 },
  star: { position: 'absolute', top: spacing[8], right: spacing[8] },
});

/**
 * Holds the same keys as tabletStyles, because looks is one or the other and both are read alike.
 */
const phoneStyles = StyleSheet.create({
  page: { width: 328, paddingVertical: spacing[40] },
  heading: { marginBottom: spacing[24] },
});

const tabletStyles = StyleSheet.create({
  page: { width: 440, paddingVertical: spacing[48] },
  heading: { marginBottom: spacing[40] },
});
