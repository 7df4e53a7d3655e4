import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DummySearchBar } from '@/components/DummySearchBar';
import { getHomepageContent } from '@/core/content/homeContent';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { CategoryCard } from '@/core/types';
import { loadHomeScreenCategoryContent, RetailerCategoryView } from '@/screens/retailers';
import { HomescreenStrings } from '@/strings';
import { colors, spacing } from '@/theme';

import { HomeNavigationHeader } from './HomeNavigationHeader';

const doNothing = () => {};

function Category({ category }: { category: CategoryCard }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(loadHomeScreenCategoryContent(category, false, ROUTES.HomeTab));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return (
    <RetailerCategoryView
      category={category}
      onPressCard={(name, hash) => navigate(ROUTES.RetailerScreen, { name, hash })}
      onFavouritePress={doNothing}
      onPressSeeMore={doNothing}
    />
  );
}

export function HomeScreen() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const sections = useAppSelector((state) => state.homepageContent.sections);

  useEffect(() => {
    dispatch(getHomepageContent(false, { isOn: false, id: 'default' }, false));
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <View style={{ height: top, backgroundColor: colors.primary }} />
      <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.list}>
        <HomeNavigationHeader />
        <DummySearchBar
          placeholderText={HomescreenStrings.retailerSearchPlaceholder}
          backgroundColor={colors.primary}
          onPress={() => navigate(ROUTES.RetailerSearchEntry)}
        />
        {sections
          .filter(({ type }) => type === 'retailerCategory')
          .map(({ key, content }) => (
            <Category key={key} category={content as CategoryCard} />
          ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ink500 },
  list: { gap: spacing[16], paddingBottom: 80 },
});
