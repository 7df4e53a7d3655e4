import { memo, useEffect } from 'react';

import { ROUTES } from '@/core/navigation/routes';
import type { AppDispatch } from '@/core/store';
import type { CategoryCard, Favourite } from '@/core/types';
import { loadHomeScreenCategoryContent, RetailerCategoryView } from '@/screens/retailers';

type RetailerScreenCategoryProps = {
  category: CategoryCard;
  /** Whether the member's cause is one: it gets retailers and rates of its own. */
  registeredCharity: boolean;
  dispatch: AppDispatch;
  onPressSeeMore: () => void;
  onPressCard: (
    retailerName: string,
    retailerHash: string,
    cardPosition: number,
    groupName: string,
  ) => void;
  onFavouritePress: (favourites: Favourite[], retailerHash: string) => void;
};

/** A retailer category of the home screen; asks for its retailers itself. */
export const RetailerScreenCategory = memo(function RetailerScreenCategory({
  category,
  registeredCharity,
  dispatch,
  ...handlers
}: RetailerScreenCategoryProps) {
  const { key, hashList } = category;

  useEffect(() => {
    let isDrawn = true;
    // Answers find their section by its position, where another category may stand by then.
    const dispatchWhileDrawn = ((action: never) =>
      isDrawn ? dispatch(action) : action) as AppDispatch;
    loadHomeScreenCategoryContent(
      { key, hashList },
      registeredCharity,
      ROUTES.HomeTab,
    )(dispatchWhileDrawn);
    return () => {
      isDrawn = false;
    };
  }, [key, hashList, registeredCharity, dispatch]);

  return <RetailerCategoryView category={category} {...handlers} />;
});
