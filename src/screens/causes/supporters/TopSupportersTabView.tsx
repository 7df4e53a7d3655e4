/*
 * Draws the leaderboard from what `useSupporterList` holds: a spinner while the whole list is
 * read, then the member's own place if there is one, then the list or a failure with a retry. The
 * view picks the cause and keeps no state of its own; paging and errors are the hook's. It hands
 * the hook's functions on to the end of the list, the retry button and `useOnView`, through which
 * the list is read again when the member comes back.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RetryButton } from '@/components/buttons/RetryButton';
import { centredColumn } from '@/components/layout/centredColumn';
import { Divider } from '@/components/lists/Divider';
import { ListFoot } from '@/components/loading/ListFoot';
import { useOnView } from '@/components/loading/useOnView';
import { Text } from '@/components/texts/Text';
import { isTablet } from '@/core/config/device';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LeaderboardRow } from './LeaderboardRow';
import { LoadingMore } from './LoadingMore';
import { useSupporterList } from './useSupporterList';

type TopSupportersTabViewProps = {
  panelStyle?: StyleProp<ViewStyle>;
  /** Shown while the list loads. */
  spinner: ReactElement;
  /**
   * Covers the title and both headings; without them the space around the divider is smaller too.
   */
  showTitle?: boolean;
  /** Shows the supporters of this cause in place of the member's. */
  adminCauseId?: number;
  testID?: string;
};

/** Who raised most for a cause, with the member's own place first. */
export function TopSupportersTabView({
  panelStyle,
  spinner,
  showTitle = true,
  adminCauseId,
  testID = 'top-supporters-view',
}: TopSupportersTabViewProps) {
  const { bottom } = useSafeAreaInsets();
  const ownCauseId = useAppSelector((state) => state.appState.cause.id);
  // When `adminCauseId` is the member's own cause, the hook still gives their place, as it
  // compares ids and not where they came from.
  const list = useSupporterList(adminCauseId ?? ownCauseId);
  const { loading, me, supporters, isEndOfList, error } = list;
  // Has to stay above the early return, since hooks must run in the same order on every draw.
  useOnView(list.renew);

  if (loading) return <View style={styles.loading}>{spinner}</View>;

  // Gives false when titles are off, which React draws as nothing.
  const heading = (text: string) =>
    showTitle && (
      <Text role="heading" style={styles.heading}>
        {text}
      </Text>
    );

  // An error replaces the list only; the own place depends on `me` alone. The list tells of its
  // end from half its visible length away, so one 800 high does so with 400 left to scroll. It may
  // tell this repeatedly, which `fetchSupporters` bears. The foot stays until the end of the list
  // is known and is filled only while a page is on its way.
  return (
    <View testID={testID} style={[{ paddingBottom: bottom }, panelStyle]}>
      {showTitle && (
        <Text role="heading" style={styles.title}>
          {CauseStrings.leaderboard}
        </Text>
      )}
      {me && (
        <>
          {heading(CauseStrings.yourPositionHeader)}
          <LeaderboardRow user={{ ...me, name: CauseStrings.userNameReplacement }} />
          <View style={[styles.wide, { marginVertical: showTitle ? spacing[32] : spacing[24] }]}>
            <Divider type="solid" />
          </View>
        </>
      )}
      {heading(CauseStrings.topSupportersHeader)}
      {error ? (
        <View style={styles.failure}>
          <Text style={styles.message}>{CauseStrings.error}</Text>
          <RetryButton text={CauseStrings.retryButton} onPress={list.refreshData} />
        </View>
      ) : (
        <FlatList
          testID="TopSupportersList"
          data={supporters}
          renderItem={({ item }) => <LeaderboardRow user={item} />}
          // The ids start anew on each page.
          keyExtractor={({ id }, index) => `lb-${id}-${index}`}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={
            <Text style={styles.message}>{CauseStrings.headerSupporters(0)}</Text>
          }
          ListFooterComponent={
            isEndOfList ? null : <ListFoot>{list.isLoadingMore && <LoadingMore />}</ListFoot>
          }
          onEndReached={list.fetchSupporters}
          onEndReachedThreshold={0.5}
          maxToRenderPerBatch={isTablet() ? 60 : 30}
          nestedScrollEnabled
          style={styles.wide}
        />
      )}
    </View>
  );
}

/**
 * Kept outside the view so that it remains the same component on each draw; one made inside would
 * mount every separator anew.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  loading: centredColumn(480),
  wide: { width: '100%' },
  title: { ...globalStyles.baseMediumFont, ...globalStyles.colorInk500, marginBottom: spacing[24] },
  heading: {
    ...globalStyles.tinyMediumFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[16],
  },
  failure: { width: '100%', alignItems: 'center', gap: spacing[16], paddingVertical: spacing[16] },
  message: { ...globalStyles.miniLightFont, ...globalStyles.colorInk400, textAlign: 'center' },
  gap: { height: spacing[24] },
});
