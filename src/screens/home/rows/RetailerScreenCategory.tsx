import { memo, useEffect, useState } from 'react';

import { ROUTES } from '@/core/navigation/routes';
import type { AppDispatch } from '@/core/store';
import type { CategoryCard } from '@/core/store/slices/homepageContent';
import type { Favourite } from '@/core/store/slices/userFavourites';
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
  const { key, hashList, isLoading } = category;
  const [answered, setAnswered] = useState<string[]>();
  const [retryCount, setRetryCount] = useState(0);
  const hasFailed = isLoading && answered === hashList;
  // Content that loads anew keeps the shops on view until theirs have loaded too.
  const [complete, setComplete] = useState<CategoryCard>();
  if (!isLoading && complete !== category) setComplete(category);
  const isKnown = isLoading && complete?.hashList.join() === hashList.join();
  const shown = isKnown ? { ...category, retailers: complete.retailers } : category;

  const retry = () => {
    setAnswered(undefined);
    setRetryCount((count) => count + 1);
  };

  useEffect(() => {
    let isDrawn = true;
    // Answers find their section by its position, where another category may stand by then.
    const dispatchWhileDrawn = ((action: never) =>
      isDrawn ? dispatch(action) : action) as AppDispatch;
    loadHomeScreenCategoryContent(
      { key, hashList },
      registeredCharity,
      ROUTES.HomeTab,
    )(dispatchWhileDrawn).then(() => isDrawn && setAnswered(hashList));
    return () => {
      isDrawn = false;
    };
  }, [key, hashList, registeredCharity, dispatch, retryCount]);

  return (
    <RetailerCategoryView
      category={shown}
      onRetry={hasFailed && !isKnown ? retry : undefined}
      {...handlers}
    />
  );
});
