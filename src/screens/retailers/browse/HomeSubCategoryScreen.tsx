/*
 * Shows the retailers that came along in the route's params, without loading the list again. The
 * params are also where changes are kept: new rates are written back to them, and the screen is
 * drawn anew from there.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { ROUTES } from '@/core/navigation/routes';
import type { CategoryCard } from '@/core/store/slices/homepageContent';
import { withRates } from '@/core/store/slices/retailerCategories';

import { useTodaysRates } from '../useTodaysRates';
import { CategoryRetailers } from './CategoryRetailers';

type ShownCard = Pick<CategoryCard, 'retailers'> & Partial<Pick<CategoryCard, 'heading'>>;

/**
 * Stands in when the route brings no category, and keeps the same empty list between drawings.
 */
const EMPTY: ShownCard = { retailers: [] };

type HomeSubCategoryScreenProps = {
  navigation: Pick<NavigationProp<ParamListBase>, 'setParams'>;
  route: { params?: { category?: ShownCard } };
};

/** The retailers that a category of the home screen had when the member asked for all of them. */
export function HomeSubCategoryScreen({ navigation, route }: HomeSubCategoryScreenProps) {
  const card = route.params?.category ?? EMPTY;
  const { heading, retailers } = card;
  // Fixed at the first drawing, so both reports carry the same name.
  const [category] = useState(heading);
  useTodaysRates(retailers, (rates) =>
    navigation.setParams({ category: { ...card, retailers: withRates(retailers, rates) } }),
  );

  useEffect(() => {
    Analytics.retailerSeeMore('displayedScreen', { category });
    return () => void Analytics.retailerSeeMore('closedScreen', { category });
  }, [category]);

  return (
    <CategoryRetailers
      groupName={category ?? ''}
      retailers={retailers}
      report={Analytics.retailerSeeMore}
      retailerRoute={ROUTES.RetailerScreen}
    />
  );
}
