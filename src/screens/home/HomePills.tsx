/*
 * Keeps up to two pills at the lower right, favourites and top offers, that slide in when
 * showPills turns true and out when it turns false. One animated value moves the whole group; two
 * more lift and fade the favourites pill, according to whether there are favourites and whether
 * the offers route exists. The pills stay mounted while hidden, so they are also marked as hidden
 * and inert.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { SVG } from '@/components/illustrations';
import { InfoPill } from '@/components/texts/InfoPill';
import { useNativeDriver } from '@/components/layout/motion';
import { useFoot } from '@/components/messages/messagePlace';
import { Analytics } from '@/core/analytics/Analytics';
import { canNavigate, navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { HomescreenStrings } from '@/strings/home';
import { borderWidth, colors, shadowOffsetX, shadowOffsetY, shadowRadius, spacing } from '@/theme';

/** As high as both pills: moved by it, they are below the edge of the screen. */
const HIDDEN = 112;
/**
 * Up is negative. Both pills sit at the bottom of the group, so the favourites one has to rise by
 * 50 to clear the offers.
 */
const FAVOURITES_RISE = -50;

const arrow = (color: string) => (
  <Icon iconSet="zuny-icons" name="arrow-right" size={16} color={color} style={styles.right} />
);

function openOffers() {
  Analytics.homepage('tappedTopOffersPill');
  navigate(ROUTES.OffersTab);
}

function openFavourites() {
  Analytics.homepage('tappedFavouritesPill');
  navigate(ROUTES.FavouritesMainPage);
}

/** Shortcuts that stand in for the tab bar while the member scrolls down. */
export function HomePills({ showPills }: { showPills: boolean }) {
  const count = useAppSelector((state) => state.userFavourites.length);
  const hasFavourites = count > 0;
  // Not every edition has the tab.
  const hasOffers = canNavigate(ROUTES.OffersTab);
  // Without offers there is nothing to clear. Without favourites the unseen pill waits at 0, so a
  // first favourite makes it rise from behind the offers.
  const favouritesShift = hasFavourites && hasOffers ? FAVOURITES_RISE : 0;
  // Made once and kept in state, since a new Animated.Value in a later render would lose its
  // place. Starting at 112 lets the pills slide in even when they are wanted from the start.
  const [shift] = useState(() => new Animated.Value(HIDDEN));
  const [rise] = useState(() => new Animated.Value(favouritesShift));
  // Starts at its final value, as rise does, so neither runs visibly on mounting.
  const [opacity] = useState(() => new Animated.Value(hasFavourites ? 1 : 0));

  useFoot(showPills ? HIDDEN : 0);
  useEffect(() => {
    Animated.spring(shift, { toValue: showPills ? 0 : HIDDEN, useNativeDriver }).start();
  }, [shift, showPills]);

  // The fade takes 200 ms and the rise 500, so the pill is in full view before it arrives.
  useEffect(() => {
    Animated.parallel([
      Animated.timing(rise, { toValue: favouritesShift, duration: 500, useNativeDriver }),
      Animated.timing(opacity, { toValue: hasFavourites ? 1 : 0, duration: 200, useNativeDriver }),
    ]).start();
  }, [rise, opacity, favouritesShift, hasFavourites]);

  // With box-none, touches beside the pills go through to what lies beneath. A view with opacity 0
  // can still take touches, hence none for the pill while there are no favourites.
  return (
    <Animated.View
      pointerEvents="box-none"
      aria-hidden={!showPills}
      {...{ inert: !showPills }}
      style={[styles.pills, { transform: [{ translateY: shift }] }]}
    >
      <Animated.View
        pointerEvents={hasFavourites ? 'box-none' : 'none'}
        style={[styles.favourites, { opacity, transform: [{ translateY: rise }] }]}
      >
        <Pressable role="button" onPress={openFavourites}>
          <InfoPill
            text={HomescreenStrings.favourites(count)}
            backgroundColor={colors.white}
            textStyle={{ color: colors.ink500 }}
            containerStyle={styles.pill}
            leftIconComponent={
              <SVG
                type="Favourite"
                svgProps={{ style: styles.left }}
                customProps={{ isFavourite: true }}
              />
            }
            rightIconComponent={arrow(colors.ink500)}
          />
        </Pressable>
      </Animated.View>
      {hasOffers && (
        <Pressable role="button" onPress={openOffers}>
          <InfoPill
            text={HomescreenStrings.topOffers}
            textStyle={{ color: colors.white }}
            containerStyle={styles.pill}
            leftIconComponent={<SVG type="TopOffersLabel" svgProps={{ style: styles.left }} />}
            rightIconComponent={arrow(colors.white)}
          />
        </Pressable>
      )}
    </Animated.View>
  );
}

/**
 * The favourites box is absolute, so it overlaps the offers pill instead of pushing it away. The
 * shadow props draw on iOS, elevation on Android.
 */
const styles = StyleSheet.create({
  pills: { position: 'absolute', right: spacing[8], bottom: spacing[24], alignItems: 'flex-end' },
  favourites: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 300,
    alignItems: 'flex-end',
  },
  pill: {
    borderRadius: 100,
    borderWidth: borderWidth[1],
    borderColor: colors.ink300,
    shadowColor: '#000000',
    shadowOffset: { width: shadowOffsetX.medium, height: shadowOffsetY.medium },
    shadowRadius: shadowRadius.medium,
    shadowOpacity: 0.15,
    elevation: 24,
  },
  left: { marginRight: spacing[8] },
  right: { marginLeft: spacing[8] },
});
