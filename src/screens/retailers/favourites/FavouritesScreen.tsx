/*
 * Shows the favourites from the store as a list sorted by name, or a notice when there are none,
 * and reports what the member does there. The store's array is the one source: the sorted copy,
 * the choice between list and notice and the event for an empty list all follow from it. A press
 * on a retailer reports its place in the list and then opens its page. The bar that leads to the
 * wizard depends on a flag alone, not on the list.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { useMeasuredFoot } from '@/components/messages/messagePlace';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector, type RootState } from '@/core/store';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import type { Favourite } from '@/core/store/slices/userFavourites';
import { FavouritesScreenStrings, HomeFavourites } from '@/strings/favourites';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { ListView } from '../ListView';
import { useStarPress } from '../useStarPress';

/**
 * Compares without regard to case: "acme" against "Acorn" becomes "acme" against "acorn" and gives
 * -1, as m comes before o. Names that differ in case alone give 0, and the stable sort leaves them
 * in the store's order.
 */
const byName = (one: Favourite, other: Favourite) => {
  const [first, second] = [one.name.toLowerCase(), other.name.toLowerCase()];
  return first < second ? -1 : first > second ? 1 : 0;
};

function openWizard() {
  Analytics.favorites('tappedWizard');
  navigate(ROUTES.GuidedFavouritesStack);
}

/** The member's favourite retailers by name. */
export function FavouritesScreen() {
  const changeFavourite = useStarPress();
  // The store itself, not a subscription: openRetailer reads the state from it at the moment of a
  // press.
  const store = useStore<RootState>();
  const favourites = useAppSelector((state) => state.userFavourites);
  const starred = useAppSelector(selectStarred);
  const isGuided = useAppSelector((state) => state.appState.isGuidedFavouritesEnabled);
  // Copied first, because sort works in place and the store's array must not be changed.
  const sorted = useMemo(() => [...favourites].sort(byName), [favourites]);

  useScreenDisplayedEvent('favorites');
  // Runs after the first render and whenever the store puts another array in place, so both
  // opening the screen without favourites and removing the last one are reported.
  useEffect(() => {
    if (favourites.length === 0) Analytics.favorites('noFavouritesListed');
  }, [favourites]);

  const openRetailer = useCallback(
    (favourite: Favourite) => {
      const { hash, name } = favourite;
      // Sorting again here keeps the list out of the dependencies, so the callback stays the same
      // while favourites come and go. indexOf compares by reference: a favourite whose object has
      // been replaced in the store meanwhile is reported as -1.
      Analytics.favorites('tappedRetailer', {
        retailerName: name,
        retailerHash: hash,
        cardPosition: [...store.getState().userFavourites].sort(byName).indexOf(favourite),
      });
      navigate(ROUTES.FavouritesScreenRetailer, { hash, name });
    },
    [store],
  );

  return (
    <View style={styles.screen}>
      {sorted.length > 0 ? (
        <ListView
          data={sorted}
          favourites={starred}
          onPress={openRetailer}
          onFavoritePress={changeFavourite}
        />
      ) : (
        <NoFavourites />
      )}
      {isGuided && <WizardBar />}
    </View>
  );
}

/**
 * A component of its own, so that the measuring hook runs only while the bar is on the screen;
 * called in FavouritesScreen behind the flag, it would break the rules of hooks.
 */
function WizardBar() {
  return (
    <View onLayout={useMeasuredFoot()} style={styles.bar}>
      <Button
        testID="Favourites-CTA"
        hugType="centered"
        text={HomeFavourites.ctaButton}
        onPress={openWizard}
        style={styles.button}
      />
    </View>
  );
}

const NoFavourites = () => (
  <View style={styles.empty}>
    <Icon iconSet="zuny-icons" name="favourite" size={42} color={colors.ink500} />
    <Text role="heading" style={styles.heading}>
      {FavouritesScreenStrings.noFavouritesHeader}
    </Text>
    <Text style={styles.description}>{FavouritesScreenStrings.noFavouritesDescription}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.monoCanvas },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
  },
  heading: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    maxWidth: 320,
    marginTop: spacing[16],
    marginBottom: spacing[4],
    textAlign: 'center',
  },
  description: {
    ...globalStyles.tinyLightFont,
    ...globalStyles.colorInk500,
    maxWidth: 320,
    marginBottom: spacing[32],
    textAlign: 'center',
  },
  bar: {
    paddingHorizontal: spacing[16],
    paddingTop: spacing[24],
    paddingBottom: spacing[40],
    backgroundColor: colors.white,
    borderTopWidth: borderWidth[1],
    borderTopColor: colors.ink100,
  },
  button: { maxWidth: 480 },
});
