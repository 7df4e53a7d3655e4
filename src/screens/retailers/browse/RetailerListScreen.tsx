import { useEffect, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { adobeTrackState } from '@/core/analytics/tracking';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import type { RetailerCategory, RetailerListItem } from '@/core/store/slices/retailerCategories';

import { CategoryRetailers } from './CategoryRetailers';

type ShownCategory = Pick<RetailerCategory, 'key' | 'heading'>;

type RetailerListScreenProps = {
  route: { params?: { category?: ShownCategory; parentKey?: number } };
};

const UNNAMED: ShownCategory = { heading: 'default heading', key: 0 };
const NONE: RetailerListItem[] = [];

const find = (categories: RetailerCategory[] | null | undefined, key: number) =>
  categories?.find((category) => category.key === key);

/** All retailers of a category: the first ones at once, the others as soon as they are loaded. */
export function RetailerListScreen({ route }: RetailerListScreenProps) {
  const { category = UNNAMED, parentKey = 0 } = route.params ?? {};
  const [heading] = useState(category.heading);
  const retailers = useAppSelector(({ retailerCategories }) => {
    const root = find(retailerCategories.categories, parentKey);
    const shown = root?.categories?.length ? find(root.categories, category.key) : root;
    return shown?.retailers ?? NONE;
  });

  useEffect(() => {
    Analytics.retailerList(Event.DisplayedScreen, { category: heading });
    adobeTrackState('browseRetailers');
  }, [heading]);

  return (
    <CategoryRetailers
      groupName={heading}
      retailers={retailers}
      report={Analytics.retailerList}
      retailerRoute={ROUTES.Retailer}
    />
  );
}
