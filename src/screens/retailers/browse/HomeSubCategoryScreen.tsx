import { useEffect, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { ROUTES } from '@/core/navigation/routes';
import type { CategoryCard } from '@/core/store/slices/homepageContent';

import { CategoryRetailers } from './CategoryRetailers';

type ShownCard = Pick<CategoryCard, 'retailers'> & Partial<Pick<CategoryCard, 'heading'>>;

const EMPTY: ShownCard = { retailers: [] };

/** All retailers of a category of the home screen, as they were when the member asked for them. */
export function HomeSubCategoryScreen({ route }: { route: { params?: { category?: ShownCard } } }) {
  const { heading, retailers } = route.params?.category ?? EMPTY;
  const [category] = useState(heading);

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
