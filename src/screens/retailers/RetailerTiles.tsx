/*
 * Lays out retailers as tiles in rows that wrap, and looks up for each whether it is a favourite.
 * The tile width is worked out here from the given room and the font scale, then passed down as
 * `cardStyle`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import type { Retailer } from '@/core/api/retailers';
import { makeDonationMessage } from '@/core/helpers/rates';
import { useAppSelector } from '@/core/store';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { spacing } from '@/theme';

import { LONG_WORD, RetailerTile } from './RetailerTile';

type RetailerTilesProps = {
  /**
   * Hashes serve as keys, so they have to be unique within the list.
   */
  retailers: Retailer[];
  /** The room that two tiles share. */
  width: number;
} & Pick<ComponentProps<typeof RetailerTile>, 'groupName' | 'onPress' | 'onFavouritePress'>;

/**
 * Used for the tile width and for the layout's `gap`. If the two differed, a pair of tiles could
 * be too wide for one row and wrap.
 */
const GAP = spacing[8];

/** Retailers as tiles, two in a row unless the letters are too large. */
export function RetailerTiles({ retailers, width, ...common }: RetailerTilesProps) {
  const starred = useAppSelector(selectStarred);
  const { fontScale } = useLayout();
  const half = (width - GAP) / 2;
  // At a font scale of 1.5 a long word needs 144, so a half of 140 is too narrow and the tile
  // takes the full width.
  const cardStyle = [styles.tile, { width: half < LONG_WORD * fontScale ? width : half }];
  return (
    <View style={styles.tiles}>
      {retailers.map(({ hash, name, logoUri, headlineRates }, index) => (
        <RetailerTile
          key={hash}
          name={name}
          imageUrl={logoUri}
          donation={makeDonationMessage(headlineRates)}
          retailerHash={hash}
          cardPosition={index}
          isFavourite={retailerIsFavourite(starred, hash)}
          cardStyle={cardStyle}
          {...common}
        />
      ))}
    </View>
  );
}

/**
 * The zero margins undo those that `RetailerTile` sets for itself, as the gap alone separates the
 * tiles here.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: { marginTop: 0, marginBottom: 0, marginRight: 0 },
});
