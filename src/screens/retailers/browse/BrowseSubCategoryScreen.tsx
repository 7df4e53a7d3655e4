/*
 * Draws the sub-categories that the store holds under one root category. It loads no categories
 * itself: navigateToSubCategory puts them there before it opens this screen, and the rows ask for
 * their retailers.
 */
import { useCallback, useEffect, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import type { RetailerCategory } from '@/core/store/slices/retailerCategories';

import { BrowseRetailerSubCategory, CategoryList } from './CategoryList';

type BrowseSubCategoryScreenProps = {
  navigation: NavigationObject;
  route: { params?: { parentKey?: number; title?: string } };
};

/**
 * One shared array, so the selector returns the same reference each time. A new [] would look like
 * a change after every update of the store.
 */
const NONE: RetailerCategory[] = [];

/** The sub-categories of a category. */
export function BrowseSubCategoryScreen({ navigation, route }: BrowseSubCategoryScreenProps) {
  const { parentKey = 0, title = 'default title' } = route.params ?? {};
  // Keeps the title of the first drawing, so the closing report names the same category as the
  // opening one.
  const [category] = useState(title);
  const categories = useAppSelector(
    (state) =>
      state.retailerCategories.categories.find(({ key }) => key === parentKey)?.categories ?? NONE,
  );

  useEffect(() => {
    Analytics.subCategories('displayedScreen', { category });
    adobeTrackState('browseSubCategory', { category });
    return () => void Analytics.subCategories('closedScreen', { category });
  }, [category]);

  const openCategory = useCallback(
    (child: RetailerCategory) =>
      navigation.navigate(ROUTES.BrowseRetailerList, { category: child, parentKey }),
    [navigation, parentKey],
  );

  return (
    <CategoryList
      categories={categories}
      parentKey={parentKey}
      Row={BrowseRetailerSubCategory}
      report={Analytics.subCategories}
      onPressSeeMore={openCategory}
    />
  );
}
