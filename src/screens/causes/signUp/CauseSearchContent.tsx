/*
 * Shows the hits of a cause search as a grid of detail cards. The search state comes in whole
 * through results and is spread onto SearchContent, which gets the cards, keys, columns and
 * wording from here. A pressed card reports its hit and position upwards; this component does not
 * navigate itself.
 */
import { memo, useCallback } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { SearchContent } from '@/components/search/SearchContent';
import type { SearchResults } from '@/components/search/useSearch';
import type { CauseHit } from '@/core/api/causes';
import { AppConfig } from '@/core/config/AppConfig';
import { CauseSearchStrings, SignUpCauseSearchStrings, buildCauseAmount } from '@/strings/causes';

import { CAUSE_COLUMNS } from './causeColumns';
import { CauseDetailsCard } from './CauseDetailsCard';

/**
 * The index keeps keys apart when the same cause turns up twice: id 7 at places 0 and 20 gives
 * 'cause-search-7-0' and 'cause-search-7-20'.
 */
const keyOf = ({ id }: CauseHit, index: number) => `cause-search-${id}-${index}`;

type HitCardProps = {
  hit: CauseHit;
  position: number;
  onPress: (hit: CauseHit, position: number) => void;
};

/**
 * The memo spares a card from rendering again only while hit, position and onPress stay the same,
 * so callers should pass a stable onPress.
 */
const HitCard = memo(function HitCard({ hit, position, onPress }: HitCardProps) {
  // The logo is a path that is appended to the image base as it stands, with no slash added. A
  // missing supporter count reads as 0.
  const { name, formattedLocation, logo, donationTotal, numberOfSupporters } = hit;
  return (
    <CauseDetailsCard
      details={{
        name,
        location: formattedLocation,
        logoSource: typeof logo === 'string' ? { uri: AppConfig.imageBase + logo } : undefined,
        raisedInformation: buildCauseAmount(String(donationTotal)),
        supporterInformation: SignUpCauseSearchStrings.supporters(String(numberOfSupporters ?? 0)),
      }}
      onPress={() => onPress(hit, position)}
    />
  );
});

type CauseSearchContentProps = {
  results: SearchResults<CauseHit>;
  /** `position` counts from 0 among the hits. */
  onItemClicked: (hit: CauseHit, position: number) => void;
};

export function CauseSearchContent({ results, onItemClicked }: CauseSearchContentProps) {
  const { breakpoint } = useLayout();
  const renderHit = useCallback(
    (hit: CauseHit, position: number) => (
      <HitCard hit={hit} position={position} onPress={onItemClicked} />
    ),
    [onItemClicked],
  );
  return (
    <SearchContent
      {...results}
      testID="CauseSearchContent"
      renderHit={renderHit}
      keyOf={keyOf}
      numColumns={CAUSE_COLUMNS[breakpoint]}
      columnThreshold={2}
      resultsCount={CauseSearchStrings.resultsCount}
      loadingMore={CauseSearchStrings.loadingMore}
    />
  );
}
