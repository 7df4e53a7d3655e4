import { memo, type ReactElement, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import type { PagedList } from '@/components/loading/usePages';
import { useMeasuredFoot } from '@/components/messages/messagePlace';
import type { TransactionStats } from '@/core/api/transactionPages';
import { useToggle } from '@/core/flags/features';
import { currencyFormat } from '@/core/helpers/money';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { DonationStrings } from '@/strings/donations';
import { colors, spacing } from '@/theme';

import { DonationFooter } from './DonationFooter';
import { DonationsListHeader } from './DonationsListHeader';
import type { ShowOpened } from './TransactionDetail';
import { useSteadyList } from './useSteadyList';

type DonationListProps = {
  list: PagedList<MappedTransaction>;
  stats: TransactionStats;
  title: string;
  /** Stays the same function, so that a donation on view is drawn once. */
  renderDonation: (donation: MappedTransaction, onOpened: ShowOpened) => ReactElement;
  onPressHelp: () => void;
  onPressClaim: () => void;
  /** What the page leaves free at its foot, for the tab bar or the phone's edge. */
  roomBelow: number;
  /** Stands between the sum and the donations. */
  children?: ReactNode;
  testID?: string;
};

type RowProps = Pick<DonationListProps, 'renderDonation'> & {
  donation: MappedTransaction;
  isFirst: boolean;
  marginHorizontal: number;
  onOpened: ShowOpened;
};

/** The way to claim a donation stands below the list, unless its letters would take too much room. */
const LARGEST_BELOW_LIST = 1.3;

/** The list draws all its rows anew with every few that scroll into view; this keeps it cheap. */
const Row = memo(function Row({
  donation,
  isFirst,
  marginHorizontal,
  renderDonation,
  onOpened,
}: RowProps) {
  return (
    <View style={{ marginHorizontal }}>
      {!isFirst && (
        <View style={styles.separator}>
          <Divider type="solid" />
        </View>
      )}
      {renderDonation(donation, onOpened)}
    </View>
  );
});

/** Donations below what they add up to, and a way to claim one that is missing. */
export function DonationList({
  list,
  stats,
  title,
  renderDonation,
  onPressHelp,
  onPressClaim,
  roomBelow,
  children,
  testID,
}: DonationListProps) {
  const { byWidth, pageMargin, fontScale } = useLayout();
  const { frame, steady, showWhole, onHeaderLayout } = useSteadyList<MappedTransaction>();
  const [hasClaimFooter, isFooterLoading] = useToggle('mobile-app-show-donation-claim-footer');
  const paddingVertical = byWidth(spacing[24], spacing[32], spacing[32]);
  const claim = hasClaimFooter && !isFooterLoading && (
    <DonationFooter
      icon="donations-missing"
      heading={DonationStrings.missingDonation}
      linkText={DonationStrings.makeAClaimButton}
      paddingHorizontal={pageMargin}
      linkOnPress={onPressClaim}
    />
  );
  const endsWithClaim = claim && fontScale > LARGEST_BELOW_LIST;
  return (
    <>
      <View ref={frame} style={styles.frame}>
        <FlatList
          testID={testID}
          {...list}
          {...steady}
          // Counted from the oldest: a new donation leaves the others theirs.
          keyExtractor={({ id }, index) => `key-${id}-${stats.totalTransactions - index}`}
          renderItem={({ item, index }) => (
            <Row
              donation={item}
              isFirst={index === 0}
              marginHorizontal={pageMargin}
              renderDonation={renderDonation}
              onOpened={showWhole}
            />
          )}
          ListHeaderComponent={
            <View
              onLayout={onHeaderLayout}
              style={[styles.header, { paddingHorizontal: pageMargin, paddingVertical }]}
            >
              <DonationsListHeader
                donationheaderTitle={title}
                amountRaised={currencyFormat(stats.totalAmount / 100)}
                totalDonations={stats.totalTransactions}
                onPressHelp={onPressHelp}
                onPressClaim={onPressClaim}
              />
              {children}
            </View>
          }
          ListFooterComponent={
            endsWithClaim ? (
              <>
                {list.ListFooterComponent}
                <View style={styles.claim}>{claim}</View>
              </>
            ) : (
              list.ListFooterComponent
            )
          }
          initialNumToRender={10}
          maxToRenderPerBatch={5}
          windowSize={7}
          nestedScrollEnabled
          bounces={false}
          overScrollMode="never"
          style={styles.list}
          contentContainerStyle={!endsWithClaim && styles.content}
        />
      </View>
      {claim && !endsWithClaim && <FixedClaim roomBelow={roomBelow}>{claim}</FixedClaim>}
    </>
  );
}

/** In reach also below a message, such as that the page for a claim couldn't be opened. */
const FixedClaim = ({ roomBelow, children }: { roomBelow: number; children: ReactNode }) => (
  <View onLayout={useMeasuredFoot(roomBelow)}>{children}</View>
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: spacing[24] },
  claim: { marginTop: spacing[24] },
  header: { backgroundColor: colors.monoCanvas, marginBottom: spacing[12] },
  separator: { paddingVertical: spacing[12] },
});
