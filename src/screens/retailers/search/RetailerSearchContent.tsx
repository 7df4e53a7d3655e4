/*
 * Turns the results of a search into a list of retailer cards, in two columns on wide layouts and
 * one otherwise. The paging state and the hits pass through to `SearchContent`, which calls back
 * for each card. Stars are looked up here by hash, and presses go to the caller's handlers.
 */
import { memo, useCallback } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { SearchContent } from '@/components/search/SearchContent';
import type { SearchResults } from '@/components/search/useSearch';
import type { RetailerHit } from '@/core/api/retailers';
import type { Starred } from '@/core/store/slices/favouriteChanges';
import { retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { RetailerSearchStrings, RetailerStrings } from '@/strings/retailers';
import { DEFAULT_QBY_ICON } from '@/theme/assets';

import { RetailerCard } from '../RetailerCard';

type HitHandlers = {
  /** `position` counts from 0 among the hits. */
  onItemClicked: (hit: RetailerHit, position: number) => void;
  onFavoriteClicked: (hit: RetailerHit) => void;
};

type HitCardProps = HitHandlers & { hit: RetailerHit; position: number; isFavourite: boolean };

/**
 * Memoised because `renderHit` changes with every change of the favourites. The cards whose own
 * `isFavourite` stays the same are then not drawn again, as long as the caller keeps both handlers
 * stable.
 */
const HitCard = memo(function HitCard({
  hit,
  position,
  isFavourite,
  onItemClicked,
  onFavoriteClicked,
}: HitCardProps) {
  // Both `rate` and `logoUrl` may be missing: the card then shows a text for the unknown rate and
  // the default icon.
  const { name, logoUrl, rate } = hit;
  return (
    <RetailerCard
      name={name}
      information={
        rate ? RetailerSearchStrings.rate(rate) : RetailerStrings.donationRateNotAvailable
      }
      imageUrl={typeof logoUrl === 'string' ? { uri: logoUrl } : DEFAULT_QBY_ICON}
      isFavourite={isFavourite}
      onPress={() => onItemClicked(hit, position)}
      onFavouritePress={() => onFavoriteClicked(hit)}
    />
  );
});

/**
 * The index keeps keys unique even if the same retailer turns up twice among the hits.
 */
const keyOf = ({ hash }: RetailerHit, index: number) => `retailer-search-${index}-${hash}`;

type RetailerSearchContentProps = HitHandlers & {
  results: SearchResults<RetailerHit>;
  favourites: Starred;
};

export function RetailerSearchContent({
  results,
  favourites,
  onItemClicked,
  onFavoriteClicked,
}: RetailerSearchContentProps) {
  const { isWide } = useLayout();
  // `favourites` has to be a dependency, or the cards would keep showing old stars.
  const renderHit = useCallback(
    (hit: RetailerHit, position: number) => (
      <HitCard
        hit={hit}
        position={position}
        isFavourite={retailerIsFavourite(favourites, hit.hash)}
        onItemClicked={onItemClicked}
        onFavoriteClicked={onFavoriteClicked}
      />
    ),
    [favourites, onItemClicked, onFavoriteClicked],
  );
  // `results` is spread first, so the props named after it win over fields of the same name.
  return (
    <SearchContent
      {...results}
      testID="RetailerSearchContent"
      renderHit={renderHit}
      keyOf={keyOf}
      numColumns={isWide ? 2 : 1}
      columnThreshold={0.5}
      resultsCount={RetailerSearchStrings.resultsCount}
      loadingMore={RetailerSearchStrings.loadingMore}
    />
  );
}
