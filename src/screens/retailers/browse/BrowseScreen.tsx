/*
 * Asks for the root categories when it opens and draws them from the store, where the answer
 * arrives. Each row of the list then loads its own first retailers. Pressing "see more" goes
 * through navigateToSubCategory, which opens either the sub-categories or, for a category without
 * any, its retailers.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded, loadOf } from '@/components/loading/Loaded';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { RetailerCategory, RetailerListItem } from '@/core/store/slices/retailerCategories';
import { colors } from '@/theme';

import { useTodaysRates } from '../useTodaysRates';
import { getRetailerRootCategories, navigateToSubCategory } from './actions';
import { BrowseRetailerCategory, CategoryList } from './CategoryList';

/** What the carousels show, those of the sub-categories too. */
const findPreviews = (categories: RetailerCategory[]): RetailerListItem[] =>
  categories.flatMap(({ retailers, categories: children }) => [
    ...retailers.slice(0, AppConfig.categoryPreviewLimit),
    ...findPreviews(children ?? []),
  ]);

/** All the categories of the service. */
export function BrowseScreen({ navigation }: { navigation: NavigationObject }) {
  const dispatch = useAppDispatch();
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const { isLoading, isError, dataAvailable, categories } = useAppSelector(
    (state) => state.retailerCategories,
  );

  // The categories of an earlier visit are on their way out, and must not ask for their retailers.
  const [isOpen, setIsOpen] = useState(false);

  const reload = () => dispatch(getRetailerRootCategories(registeredCharity));
  // An effect event reads the current cause without becoming a dependency of the effect below. The
  // categories are therefore asked for once per mount, and a later change of cause does not ask
  // again from here.
  const open = useEffectEvent(() => {
    Analytics.categories('displayedScreen');
    adobeTrackState('browseTopLevel');
    // This dispatches the start of the load before isOpen turns true, so the first drawing that
    // looks at the stored outcome comes after that start.
    reload();
    setIsOpen(true);
  });
  useEffect(() => open(), []);
  // The pages of the sub-categories lie above this one.
  useTodaysRates(findPreviews(categories), (payload) =>
    dispatch({ type: ACTIONS.SetCategoryRates, payload }),
  );

  // The rows are memoised and get a callback built on this one, so a new function on every drawing
  // would redraw all of them.
  const openCategory = useCallback(
    (category: RetailerCategory) => void dispatch(navigateToSubCategory(category, navigation)),
    [dispatch, navigation],
  );

  // The service always has some: without any, something has gone wrong.
  const hasFailed = isError || (dataAvailable && categories.length === 0);
  // Failure comes first: an answer of [] has dataAvailable set, yet gives 'failed' and not an
  // empty list. With neither a failure nor data the outcome is undefined.
  const outcome = hasFailed ? 'failed' : dataAvailable ? { value: categories } : undefined;
  const page = loadOf(isOpen ? outcome : undefined, { isLoading, reload });
  return (
    <View style={styles.page}>
      <Loaded of={page}>
        {(loaded) => (
          <CategoryList
            categories={loaded}
            Row={BrowseRetailerCategory}
            report={Analytics.categories}
            onPressSeeMore={openCategory}
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.monoCanvas } });
