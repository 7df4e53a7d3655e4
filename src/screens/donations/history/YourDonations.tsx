import { memo, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { Loaded } from '@/components/loading/Loaded';
import type { PagedList } from '@/components/loading/usePages';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import type { TransactionStats } from '@/core/api/transactionPages';
import { useToggle } from '@/core/flags/features';
import { currencyFormat } from '@/core/helpers/money';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { DonationStrings } from '@/strings/donations';
import { colors, spacing } from '@/theme';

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
  Analytics.donationHistory('donationHistoryTappedQueriedDonation', { queryUrl });
  openAuthenticatedUrl(queryUrl);
}

function claimDonation() {
  Analytics.donationHistory('donationHistoryTappedMakeAClaim');
  openAuthenticatedUrl(makeAClaim);
}

function explainDonations() {
  Analytics.donationHistory('donationHistoryHelpLink');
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

/** The donations that the member's own shopping has raised. */
export function YourDonations() {
  const history = useDonationHistory();

  useEffect(() => {
    adobeTrackState('donation screen - supporter');
  }, []);

  return (
    <Loaded of={history}>
      {({ list, lastPage }) =>
        list.data.length > 0 ? (
          <DonationList list={list} stats={lastPage.stats} />
        ) : (
          <NoTransactions
            onPress={() => navigate(ROUTES.HomeMainPage)}
            onPressClaimLink={claimDonation}
          />
        )
      }
    </Loaded>
  );
}

type DonationListProps = { list: PagedList<MappedTransaction>; stats: TransactionStats };

function DonationList({ list, stats }: DonationListProps) {
  const { byWidth, pageMargin } = useLayout();
  const [hasClaimFooter, isFooterLoading] = useToggle('mobile-app-show-donation-claim-footer');
  const paddingVertical = byWidth(spacing[24], spacing[32], spacing[32]);
  return (
    <>
      <FlatList
        testID="YourDonationsList"
        {...list}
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
        initialNumToRender={10}
        windowSize={11}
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
});
