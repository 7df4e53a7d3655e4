/*
 * Shows one category's retailers from the store and loads the full list behind them. The route's
 * keys tell whether that category is a root or a child of one, and this decides both where it is
 * read and where the loaded retailers are stored. The list asks again through useNewDay, which is
 * also given the cause.
 */
import { useEffect, useState } from 'react';

import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RetailerCategory, RetailerListItem } from '@/core/store/slices/retailerCategories';

import { loadRetailerCategoryContents } from '../actions';
import { CategoryRetailers } from './CategoryRetailers';

type ShownCategory = Pick<RetailerCategory, 'key' | 'heading'>;

type RetailerListScreenProps = {
  route: { params?: { category?: ShownCategory; parentKey?: number } };
};

const UNNAMED: ShownCategory = { heading: 'default heading', key: 0 };
/**
 * Shared, so that a category not found does not hand a new list to each drawing.
 */
const NONE: RetailerListItem[] = [];

const find = (categories: RetailerCategory[] | null | undefined, key: number) =>
  categories?.find((category) => category.key === key);

/** All retailers of a category: the first ones at once, the others as soon as they are loaded. */
export function RetailerListScreen({ route }: RetailerListScreenProps) {
  const { category = UNNAMED, parentKey = 0 } = route.params ?? {};
  const [heading] = useState(category.heading);
  const dispatch = useAppDispatch();
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const causeHash = useAppSelector((state) => state.appState.cause.hash);
  const root = useAppSelector((state) => find(state.retailerCategories.categories, parentKey));
  // A root without children is opened with its own key as parentKey. Keys 2 and 2 then mean root 2
  // itself, while parentKey 2 and key 0 mean the first child of root 2 once it has children.
  const isChild = Boolean(root?.categories?.length);
  const shown = isChild ? find(root?.categories, category.key) : root;

  const contents = useLoaded(async () => {
    // With no such category in the store nothing is requested, and the list stays empty.
    if (!shown) return;
    // Without a limit all retailers are asked for. parentKey is added for a child only, because
    // its mere presence makes the thunk store the result as a sub-category's.
    const request = { category: shown, registeredCharity, ...(isChild && { parentKey }) };
    await dispatch(loadRetailerCategoryContents(request));
  });
  // A cause that changes during the first load waits for its end: until then nothing is asked anew.
  const [shownCause, setShownCause] = useState(causeHash);
  // Setting state while drawing makes React draw again at once. The two hashes are equal then, so
  // this does not loop.
  if (shownCause !== causeHash && !contents.isLoading) setShownCause(causeHash);
  useNewDay(contents.renew, shownCause);

  useEffect(() => {
    Analytics.retailerList('displayedScreen', { category: heading });
    adobeTrackState('browseRetailers');
  }, [heading]);

  // The same element serves during and after loading, so the retailers already in the store are
  // visible from the start.
  const list = (
    <CategoryRetailers
      groupName={heading}
      retailers={shown?.retailers ?? NONE}
      report={Analytics.retailerList}
      retailerRoute={ROUTES.Retailer}
    />
  );
  return (
    <Loaded of={contents} placeholder={list}>
      {() => list}
    </Loaded>
  );
}
