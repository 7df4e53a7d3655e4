import { memo, useCallback, useEffect, useRef, useState, type ComponentType } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Favourite } from '@/core/store/slices/userFavourites';
import type { RetailerCategory } from '@/core/store/slices/retailerCategories';
import { colors, spacing } from '@/theme';

import { loadRetailerCategoryContents } from '../actions';
import { RetailerCategoryView } from '../RetailerCategoryView';
import { useStarPress } from '../useStarPress';

export type CategoryRowProps = {
  category: RetailerCategory;
  /** The root category above a sub-category. */
  parentKey?: number;
  onPressCard: (name: string, hash: string, cardPosition: number, groupName: string) => void;
  onFavouritePress: (favourites: Favourite[], hash: string) => void;
  onPressSeeMore: (category: RetailerCategory) => void;
  /** Told at first, and whenever it changes, whether the category has failed to load. */
  onOutcome: (key: number, hasFailed: boolean) => void;
};

/** A node knows its retailers' number only by the text that names it: "25 retailers available". */
const countRetailers = ({ description }: RetailerCategory) => parseInt(description, 10) || 0;

function CategoryRow({ isAsking, ...row }: CategoryRowProps & { isAsking: boolean }) {
  const { category, parentKey, onPressSeeMore, onOutcome, ...handlers } = row;
  const dispatch = useAppDispatch();
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const preview = useLoaded(async () => {
    const limit = AppConfig.categoryPreviewLimit;
    const request = { category, parentKey, registeredCharity, limit };
    if (isAsking) await dispatch(loadRetailerCategoryContents(request));
  });

  // What was there before can still be used.
  const hasNothing = category.isLoading && !preview.isLoading;
  useEffect(() => onOutcome(category.key, hasNothing), [onOutcome, category.key, hasNothing]);

  const draw = (onRetry?: () => void) => (
    <RetailerCategoryView
      category={category}
      totalCount={countRetailers(category)}
      onPressSeeMore={() => onPressSeeMore(category)}
      onRetry={onRetry}
      {...handlers}
    />
  );
  return (
    <Loaded
      of={preview}
      placeholder={draw()}
      failure={draw(hasNothing ? preview.reload : undefined)}
    >
      {() => draw()}
    </Loaded>
  );
}

/** Asks for its first retailers whenever it comes near the view. */
export const BrowseRetailerCategory = memo(function BrowseRetailerCategory(
  props: CategoryRowProps,
) {
  return <CategoryRow {...props} isAsking />;
});

/** Asks for its first retailers once. */
export const BrowseRetailerSubCategory = memo(function BrowseRetailerSubCategory(
  props: CategoryRowProps,
) {
  return <CategoryRow {...props} isAsking={props.category.isLoading} />;
});

type CategoryListProps = {
  categories: RetailerCategory[];
  parentKey?: number;
  Row: ComponentType<CategoryRowProps>;
  report: (typeof Analytics)['categories'];
  /** Keep it the same between drawings, and only a changed category is drawn again. */
  onPressSeeMore: (category: RetailerCategory) => void;
};

/** Categories, each with a carousel of its first retailers. */
export function CategoryList({
  categories,
  parentKey,
  Row,
  report,
  onPressSeeMore,
}: CategoryListProps) {
  const pressStar = useStarPress();
  const outcomes = useRef(new Map<number, boolean>());
  const [hasFailed, setHasFailed] = useState(false);

  const noteOutcome = useCallback((key: number, isFailure: boolean) => {
    outcomes.current.set(key, isFailure);
    setHasFailed([...outcomes.current.values()].every(Boolean));
  }, []);
  const reload = () => {
    outcomes.current.clear();
    setHasFailed(false);
  };

  const openRetailer = useCallback(
    (name: string, hash: string, cardPosition: number, groupName: string) => {
      const retailer = { groupName, retailerName: name, retailerHash: hash, cardPosition };
      report('tappedRetailer', retailer);
      navigate(ROUTES.Retailer, { hash, name });
    },
    [report],
  );
  const changeFavourite = useCallback(
    (_: Favourite[], hash: string) => pressStar({ hash }),
    [pressStar],
  );
  const openCategory = useCallback(
    (category: RetailerCategory) => {
      report('tappedSeeMore', { category: category.heading });
      onPressSeeMore(category);
    },
    [report, onPressSeeMore],
  );

  // One view for the page, when not one of the categories that were asked for has come.
  if (hasFailed) return <FullScreenErrorRetry onPress={reload} />;
  return (
    <FlatList
      // A category without retailers draws nothing, and leaves no gap either.
      data={categories.filter(({ retailers }) => retailers.length > 0)}
      keyExtractor={({ key }) => String(key)}
      renderItem={({ item }) => (
        <Row
          category={item}
          parentKey={parentKey}
          onPressCard={openRetailer}
          onFavouritePress={changeFavourite}
          onPressSeeMore={openCategory}
          onOutcome={noteOutcome}
        />
      )}
      ItemSeparatorComponent={Separator}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.monoCanvas },
  content: { paddingTop: spacing[32], paddingBottom: spacing[16] },
  separator: { height: spacing[8] },
});
