/*
 * Shows the member's favourites on the home screen, or invites them to choose some. HomeFavourites
 * reads the list from the store: with entries it draws the strip of logos, and without any it
 * draws the invitation if guided favourites are enabled, or else nothing. The press functions
 * stand outside the components; they report the tap and then navigate. The invitation takes its
 * looks from one of two style sheets, by the width of the layout.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { CachedLogoImage } from '@/components/pictures/CachedLogoImage';
import { SVG } from '@/components/illustrations';
import { Link } from '@/components/buttons/Link';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import type { Favourite } from '@/core/store/slices/userFavourites';
import { HomescreenStrings } from '@/strings/home';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * An upper limit: of 12 favourites the first 9 are drawn, of 4 all 4.
 */
const SHOWN_FAVOURITES = 9;
const LOGO_SIZE = 80;

/**
 * cardPosition is the index in the strip and starts at zero, so the first logo reports 0.
 */
function openFavourite({ name, hash }: Favourite, cardPosition: number) {
  Analytics.homepage('tappedRetailer', {
    groupName: 'favourites',
    retailerName: name,
    retailerHash: hash,
    cardPosition,
  });
  navigate(ROUTES.FavouritesScreenRetailer, { hash, name });
}

function manageFavourites() {
  Analytics.homepage('tappedFavouritesButton');
  navigate(ROUTES.FavouritesMainPage);
}

function addFavourites() {
  Analytics.homepage('tappedFavouriteWizard');
  navigate(ROUTES.GuidedFavouritesStack);
}

/**
 * Draws again only when its favourite object or its position changes. The press handler is made in
 * here, because a new function passed down by the strip would defeat the memo.
 */
const FavouriteLogo = memo(function FavouriteLogo({
  favourite,
  position,
}: {
  favourite: Favourite;
  position: number;
}) {
  // Without an imageUrl, or with an empty one, the image gets null as its source rather than an
  // object without an address.
  return (
    <Pressable
      role="button"
      aria-label={favourite.name}
      onPress={() => openFavourite(favourite, position)}
      activeOpacity={0.6}
      style={styles.logo}
    >
      <CachedLogoImage
        source={favourite.imageUrl ? { uri: favourite.imageUrl } : null}
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        resizeMode="contain"
        type="brand"
      />
    </Pressable>
  );
});

/** The first favourites as logos in a row. */
function FavouritesStrip({ heading, favourites }: { heading: string; favourites: Favourite[] }) {
  // The page margin becomes padding of the header and of the scrolled content, not of the strip
  // itself. That way the logos start in line with the heading but can scroll up to the edge of the
  // strip.
  const { byWidth, pageMargin: paddingHorizontal } = useLayout();
  const paddingVertical = byWidth(spacing[16], spacing[24], spacing[24]);
  // The same minimums, 152 and 168, as the boxes in phoneStyles and tabletStyles. Change them
  // together, or the row's least height differs between the invitation and the strip.
  const minHeight = byWidth(152, 168, 168);
  return (
    <View style={[styles.strip, { paddingVertical, minHeight }]}>
      <View style={[styles.header, { paddingHorizontal }]}>
        <View>
          <View style={styles.highlight}>
            <SVG type="TextHighlight" />
          </View>
          <Text role="heading" style={styles.heading}>
            {heading}
          </Text>
        </View>
        <Link
          text={HomescreenStrings.manageFavourites}
          accessibilityLabel={HomescreenStrings.accessibility.manageFavourites}
          textStyle={styles.manage}
          containerStyle={styles.atEnd}
          onPress={manageFavourites}
        />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.logos, { paddingHorizontal }]}
      >
        {favourites.slice(0, SHOWN_FAVOURITES).map((favourite, position) => (
          <FavouriteLogo key={favourite.id} favourite={favourite} position={position} />
        ))}
      </ScrollView>
    </View>
  );
}

/** Invites the member to choose favourites. */
function NoFavourites() {
  // isWide picks both the style sheet and the subtitle, so the text and its layout change
  // together.
  const { isWide, pageMargin: paddingHorizontal } = useLayout();
  const looks = isWide ? tabletStyles : phoneStyles;
  return (
    <View
      testID="HomeFavourites-NoItemsContainer"
      style={[styles.strip, looks.box, { paddingHorizontal }]}
    >
      <Text role="heading" style={looks.title}>
        {HomescreenStrings.favouriteYourBrandsTitle}
      </Text>
      <Text style={looks.subtitle}>
        {isWide
          ? HomescreenStrings.favouriteYourBrandsSubtitleTablet
          : HomescreenStrings.favouriteYourBrandsSubtitle}
      </Text>
      <Button
        testID="HomeFavourites-NoItemsContainer-CTA"
        hugType="premini"
        text={HomescreenStrings.addFavourites}
        onPress={addFavourites}
        boxHeight={36}
        style={[styles.add, looks.add]}
      />
    </View>
  );
}

/** The member's favourite retailers, or the way to the first ones. */
export function HomeFavourites({ heading }: { heading: string }) {
  const favourites = useAppSelector((state) => state.userFavourites);
  // Read before the first return, although a member with favourites does not need it: hooks must
  // run in the same order on each draw.
  const isGuided = useAppSelector((state) => state.appState.isGuidedFavouritesEnabled);
  if (favourites.length > 0) return <FavouritesStrip heading={heading} favourites={favourites} />;
  return isGuided ? <NoFavourites /> : null;
}

/**
 * The highlight is positioned absolutely, so it takes no room and stretches to the heading's
 * height. It lies behind the heading because it is drawn before it.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: colors.white },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  atEnd: { marginLeft: 'auto' },
  highlight: {
    position: 'absolute',
    left: -spacing[4],
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    transform: [{ scale: 1.05 }],
  },
  heading: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorInk500 },
  manage: { ...globalStyles.superMiniMediumFont, ...globalStyles.colorInk400 },
  logos: { marginTop: spacing[12], gap: spacing[8] },
  logo: {
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
  },
  add: { minWidth: 126 },
});

/**
 * Aligned to the start, with texts at most 320 wide. NoFavourites swaps whole sheets, so this one
 * and tabletStyles must keep the same names: box, title, subtitle and add.
 */
const phoneStyles = StyleSheet.create({
  box: {
    minHeight: 152,
    justifyContent: 'center',
    paddingVertical: spacing[16],
  },
  title: {
    ...globalStyles.miniHeavyFont,
    ...globalStyles.colorInk500,
    maxWidth: 320,
    marginBottom: spacing[2],
  },
  subtitle: {
    ...globalStyles.preminiRegularFont,
    ...globalStyles.colorInk400,
    maxWidth: 320,
    marginBottom: spacing[12],
  },
  add: { alignSelf: 'flex-start', paddingHorizontal: spacing[8] },
});

/**
 * The wide counterpart centres everything and sets no limit on the width of the texts.
 */
const tabletStyles = StyleSheet.create({
  box: { minHeight: 168, alignItems: 'center', paddingVertical: spacing[24] },
  title: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorInk500 },
  subtitle: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk400,
    textAlign: 'center',
    marginBottom: spacing[12],
  },
  add: { alignSelf: 'center', paddingHorizontal: spacing[8] },
});
