import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded, loadOf } from '@/components/loading/Loaded';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RetailerCategory } from '@/core/store/slices/retailerCategories';
import { colors } from '@/theme';

import { getRetailerRootCategories, navigateToSubCategory } from './actions';
import { BrowseRetailerCategory, CategoryList } from './CategoryList';

/** All the categories of the service. */
export function BrowseScreen({ navigation }: { navigation: NavigationObject }) {
  const dispatch = useAppDispatch();
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const { isLoading, isError, dataAvailable, categories } = useAppSelector(
    (state) => state.retailerCategories,
  );

  const reload = () => dispatch(getRetailerRootCategories(registeredCharity));
  const open = useEffectEvent(() => {
    Analytics.categories('displayedScreen');
    adobeTrackState('browseTopLevel');
    reload();
  });
  useEffect(() => open(), []);

  const openCategory = useCallback(
    (category: RetailerCategory) => void dispatch(navigateToSubCategory(category, navigation)),
    [dispatch, navigation],
  );

  // The service always has some: without any, something has gone wrong.
  const hasFailed = isError || (dataAvailable && categories.length === 0);
  const outcome = hasFailed ? 'failed' : dataAvailable ? { value: categories } : undefined;
  return (
    <View style={styles.page}>
      <Loaded of={loadOf(outcome, { isLoading, reload })}>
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
