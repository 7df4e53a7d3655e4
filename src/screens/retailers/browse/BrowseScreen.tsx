import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { adobeTrackState } from '@/core/analytics/tracking';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RetailerCategory } from '@/core/store/slices/retailerCategories';
import { colors } from '@/theme';

import { getRetailerRootCategories, navigateToSubCategory } from './actions';
import { BrowseRetailerCategory, CategoryList } from './CategoryList';

/** All the categories of the service. */
export function BrowseScreen({ navigation }: { navigation: NavigationObject }) {
  const dispatch = useAppDispatch();
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const { isLoading, categories } = useAppSelector((state) => state.retailerCategories);

  const open = useEffectEvent(() => {
    Analytics.categories(Event.DisplayedScreen);
    adobeTrackState('browseTopLevel');
    dispatch(getRetailerRootCategories(ROUTES.BrowseTab, registeredCharity));
  });
  useEffect(() => open(), []);

  const openCategory = useCallback(
    (category: RetailerCategory) =>
      void dispatch(
        navigateToSubCategory(category, registeredCharity, ROUTES.BrowseTab, navigation),
      ),
    [dispatch, registeredCharity, navigation],
  );

  if (isLoading || categories.length === 0) {
    return (
      <View style={styles.loading}>
        <FullScreenSpinner />
      </View>
    );
  }
  return (
    <CategoryList
      categories={categories}
      Row={BrowseRetailerCategory}
      report={Analytics.categories}
      onPressSeeMore={openCategory}
    />
  );
}

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: colors.monoCanvas } });
