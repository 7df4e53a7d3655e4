/*
 * Shows the retailers it is given as one list, joined with the member's favourites from the store.
 * The screens that use it decide where the retailers come from, which report a tap goes to and
 * which route it opens.
 */
import { useCallback } from 'react';

import type { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import type { RouteName } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import type { RetailerListItem } from '@/core/store/slices/retailerCategories';

import { ListView } from '../ListView';
import { useStarPress } from '../useStarPress';

type CategoryRetailersProps = {
  groupName: string;
  retailers: RetailerListItem[];
  report: (typeof Analytics)['retailerList'];
  /** Where a retailer's page opens. */
  retailerRoute: RouteName;
};

/** All retailers of one category. */
export function CategoryRetailers({
  groupName,
  retailers,
  report,
  retailerRoute,
}: CategoryRetailersProps) {
  const changeFavourite = useStarPress();
  // Read apart from the retailers, so a changed star needs no new list of them.
  const favourites = useAppSelector(selectStarred);

  const openRetailer = useCallback(
    ({ key, name, hash }: RetailerListItem) => {
      // Keys made by makeListItem start at 1 and reported positions at 0: the first retailer has
      // key 1 and is reported as 0.
      const retailer = { groupName, retailerName: name, retailerHash: hash, cardPosition: key - 1 };
      report('tappedRetailer', retailer);
      navigate(retailerRoute, { hash, name });
    },
    [groupName, report, retailerRoute],
  );

  return (
    <ListView
      data={retailers}
      favourites={favourites}
      onPress={openRetailer}
      onFavoritePress={changeFavourite}
    />
  );
}
