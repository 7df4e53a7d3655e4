import { memo, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Link } from '@/components/buttons/Link';
import { Loader } from '@/components/loading/Loader';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { adobeTrackState } from '@/core/analytics/tracking';
import { useToggle } from '@/core/flags/features';
import { currencyFormat } from '@/core/helpers/money';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { DonationStrings, ErrorStrings, RetailerSearchStrings } from '@/strings';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { makeAClaim, queryDonationUrl } from '../claims';
import { canQueryDonationType } from '../transactionTables';
import { DonationFooter } from './DonationFooter';
import { DonationsListHeader } from './DonationsListHeader';
import { NoTransactions } from './NoTransactions';
import { PushPrompt } from './PushPrompt';
import { TransactionDetail } from './TransactionDetail';
import { useDonationHistory } from './useDonationHistory';

function queryDonation(id: MappedTransaction['id']) {
  const queryUrl = queryDonationUrl(id);
  Analytics.donationHistory(Event.DonationHistoryQueryDonation, { queryUrl });
  openAuthenticatedUrl(queryUrl);
}

function claimDonation() {
  Analytics.donationHistory(Event.DonationHistoryMakeAClaim);
  openAuthenticatedUrl(makeAClaim);
}

function explainDonations() {
  Analytics.donationHistory(Event.DonationHistoryHelpTapped);
  navigate(ROUTES.DonationHelpStack, {
    screen: ROUTES.DonationHelpPage,
    params: { campaignId: 'supporter_donations_explained' },
  });
}

type DonationRowProps = { transaction: MappedTransaction; marginHorizontal: number };

const DonationRow = memo(function DonationRow({ transaction, marginHorizontal }: DonationRowProps) {
  return (
    <View style={{ marginHorizontal }}>
      <TransactionDetail
        transaction={transaction}
        displayQueryButton={canQueryDonationType(transaction.transactionType)}
        onPress={() => queryDonation(transaction.id)}
      />
    </View>
  );
});

type NextPageProps = { state: 'loading' | 'failed' | 'idle'; onRetry: () => void };

/** Always equally high: a list that grows and shrinks at its end would ask for the page again. */
const NextPage = ({ state, onRetry }: NextPageProps) => (
  <View style={styles.nextPage} aria-live="polite">
    {state === 'loading' && (
      <>
        <Loader color={colors.ink500} size={height[24]} />
        <Text style={styles.nextPageText}>{RetailerSearchStrings.loadingMore}</Text>
      </>
    )}
    {state === 'failed' && (
      <>
        <Text style={styles.nextPageText}>{ErrorStrings.unableLoadPage}</Text>
        <Link text={ErrorStrings.refreshPage} onPress={onRetry} />
      </>
    )}
  </View>
);

/** The donations that the member's own shopping has raised. */
export function YourDonations() {
  const { byWidth, pageMargin } = useLayout();
  const { rows, stats, state, isFirstPage, hasMore, loadNext } = useDonationHistory();
  const [hasClaimFooter, isFooterLoading] = useToggle('mobile-app-show-donation-claim-footer');

  useEffect(() => {
    adobeTrackState(Event.TrackYourDonations);
  }, []);

  if (isFirstPage && state === 'loading') return <FullScreenSpinner />;
  if (isFirstPage) return <FullScreenErrorRetry onPress={loadNext} />;
  if (rows.length === 0) {
    return (
      <NoTransactions
        onPress={() => navigate(ROUTES.HomeMainPage)}
        onPressClaimLink={claimDonation}
      />
    );
  }

  const paddingVertical = byWidth(spacing[24], spacing[32], spacing[32]);
  return (
    <>
      <FlatList
        testID="YourDonationsList"
        data={rows}
        keyExtractor={({ id }, position) => `key-${id}-${position}`}
        renderItem={({ item }) => <DonationRow transaction={item} marginHorizontal={pageMargin} />}
        ItemSeparatorComponent={
          <View style={[styles.separator, { marginHorizontal: pageMargin }]}>
            <Divider type="solid" />
          </View>
        }
        ListHeaderComponent={
          <View style={[styles.header, { paddingHorizontal: pageMargin, paddingVertical }]}>
            <DonationsListHeader
              donationheaderTitle={DonationStrings.amountRaisedPlaceHolder}
              amountRaised={currencyFormat(stats.totalAmount / 100)}
              totalDonations={stats.totalTransactions}
              onPressHelp={explainDonations}
              onPressClaim={claimDonation}
            />
            <PushPrompt />
          </View>
        }
        ListFooterComponent={hasMore ? <NextPage state={state} onRetry={loadNext} /> : null}
        initialNumToRender={10}
        windowSize={11}
        onEndReached={loadNext}
        // In windows of the list: about a page ahead of the thumb.
        onEndReachedThreshold={3}
        nestedScrollEnabled
        bounces={false}
        overScrollMode="never"
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      {hasClaimFooter && !isFooterLoading && (
        <DonationFooter
          icon="donations-missing"
          heading={DonationStrings.missingDonation}
          linkText={DonationStrings.makeAClaimButton}
          paddingHorizontal={pageMargin}
          linkOnPress={claimDonation}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: spacing[24] },
  header: { backgroundColor: colors.monoCanvas, marginBottom: spacing[12] },
  separator: { paddingVertical: spacing[12] },
  nextPage: { height: 96, alignItems: 'center', justifyContent: 'center', gap: spacing[8] },
  nextPageText: { ...globalStyles.miniMediumFont, ...globalStyles.colorInk500 },
});
