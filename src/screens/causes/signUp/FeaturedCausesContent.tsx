/*
 * Shows the suggested causes in the layout that fits the screen and opens the one that is tapped.
 * FeaturedCausesContent first sorts out the loading and empty cases, then picks a sideways row of
 * small cards or a grid of big ones. Both draw FeaturedCauseCard, which turns a stored cause into
 * card texts and sends presses to openCause. That function reports the tap and then moves to the
 * cause's page.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { GridListComponent } from '@/components/lists/GridListComponent';
import { Loader } from '@/components/loading/Loader';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { pictureAt } from '@/core/helpers/pictureAt';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { FeaturedCause } from '@/core/store/slices/featuredCauses';
import { SignUpCauseSearchStrings, buildCauseAmount } from '@/strings/causes';
import { colors, height, spacing } from '@/theme';
import { DEFAULT_QBY_ICON } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { CauseCard } from './CauseCard';
import { CAUSE_COLUMNS } from './causeColumns';

/**
 * Used for the cards and for the snapping, which moves by one card plus the gap. With a gap of 16
 * the step is 304, so the card at index 2 comes to rest at offset 608, one padding away from the
 * left edge.
 */
const CARD_WIDTH = 288;

type FeaturedCausesContentProps = {
  /** Missing while they are on their way. */
  causes?: FeaturedCause[];
  /**
   * Hides the heading in either layout; the search screen sets it for partner editions.
   */
  hideHeader?: boolean;
};

/**
 * The index counts from 0 in the list as shown, after any filtering by the caller.
 */
function openCause({ name, causeHash }: FeaturedCause, index: number) {
  Analytics.signUpCauseSearch('tappedFeaturedCause', {
    featuredCauseName: name,
    featuredCauseHash: causeHash,
    featuredCauseIndex: index,
  });
  // Only the name and hash travel along; the page loads the rest by the hash.
  navigate(ROUTES.SignUpCauseInfo, { name, causeHash });
}

type FeaturedCauseCardProps = { cause: FeaturedCause; index: number; type: 'small' | 'big' };

/**
 * Falls back to a bundled icon when pictureAt gives null or undefined. The supporters are already
 * formatted here, unlike in the search hits, hence the other string builder.
 */
const FeaturedCauseCard = ({ cause, index, type }: FeaturedCauseCardProps) => (
  <CauseCard
    type={type}
    name={cause.name}
    location={cause.location}
    imageUrl={pictureAt(cause.image) ?? DEFAULT_QBY_ICON}
    amountRaised={buildCauseAmount(String(cause.amount))}
    supporters={SignUpCauseSearchStrings.supportersFromFormatted(cause.supporters)}
    onPress={() => openCause(cause, index)}
  />
);

/**
 * Defined outside the component, so that the grid gets the same function on every render.
 */
const renderBig = (cause: FeaturedCause, index: number) => (
  <FeaturedCauseCard cause={cause} index={index} type="big" />
);

/**
 * The hash alone is the key, so a cause may appear only once in a list.
 */
const keyOf = ({ causeHash }: FeaturedCause) => causeHash;

type CausesProps = { causes: FeaturedCause[]; hideHeader: boolean };

const Heading = ({ style }: { style: object }) => (
  <Text role="heading" style={[globalStyles.colorInk500, style]}>
    {SignUpCauseSearchStrings.featuredHeader}
  </Text>
);

const RowFeaturedCauses = ({ causes, hideHeader }: CausesProps) => (
  <View style={styles.area}>
    {!hideHeader && <Heading style={styles.rowHeading} />}
    <FlatList
      horizontal
      data={causes}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <View style={styles.small}>
          <FeaturedCauseCard cause={item} index={index} type="small" />
        </View>
      )}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={CARD_WIDTH + spacing[16]}
      contentContainerStyle={styles.row}
    />
  </View>
);

/**
 * The right padding is smaller than the left by spacing[16], so pageMargin must be at least that
 * much or the padding turns negative.
 */
function GridFeaturedCauses({
  causes,
  hideHeader,
  numColumns,
}: CausesProps & { numColumns: number }) {
  const { pageMargin } = useLayout();
  return (
    // A list inside a list of the same direction drops its own padding.
    <View
      style={[styles.area, { paddingLeft: pageMargin, paddingRight: pageMargin - spacing[16] }]}
    >
      <GridListComponent
        items={causes}
        keyExtractor={keyOf}
        renderItem={renderBig}
        numColumns={numColumns}
        ListHeaderComponent={hideHeader ? null : <Heading style={styles.gridHeading} />}
        style={styles.grid}
      />
    </View>
  );
}

/** The suggested causes: a row on phones, a grid on tablets. */
export function FeaturedCausesContent({ causes, hideHeader = false }: FeaturedCausesContentProps) {
  const { breakpoint, isWide } = useLayout();
  // Undefined and empty mean different things: undefined shows the loader, while an empty list
  // shows nothing at all, not even the heading.
  if (!causes) {
    return (
      <View style={styles.loading}>
        <Loader size={height[40]} color={colors.secondary} />
      </View>
    );
  }
  if (causes.length === 0) return null;
  const list = { causes, hideHeader };
  return isWide ? (
    <GridFeaturedCauses {...list} numColumns={CAUSE_COLUMNS[breakpoint]} />
  ) : (
    <RowFeaturedCauses {...list} />
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', paddingVertical: spacing[80] },
  area: { paddingVertical: spacing[32] },
  rowHeading: {
    ...globalStyles.baseLightFont,
    marginHorizontal: spacing[16],
    marginBottom: spacing[16],
  },
  gridHeading: { ...globalStyles.largeLightFont, marginBottom: spacing[24] },
  row: { gap: spacing[16], paddingHorizontal: spacing[16], paddingBottom: spacing[8] },
  small: { width: CARD_WIDTH },
  // As high as its cards: the page around it scrolls.
  grid: { flexBasis: 'auto' },
});
