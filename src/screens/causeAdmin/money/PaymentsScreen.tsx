/*
 * Shows the sum of a cause's donations, the date of its next payment and, once something has been
 * paid, the latest payment beside the sum paid to date. The data comes in through props from two
 * sources: `causeTransactions` feeds the header alone, so the payments below can be read while the
 * donations are still loading. Sums are turned into text here, and their units differ: the
 * donations and the all-time sum are in pence, the value of a statement is in pounds.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { CauseStatement } from '@/core/api/causeAdmin';
import { currencyFormat } from '@/core/helpers/money';
import type { PaymentStats } from '@/core/store/slices/userTransactions';
import { explainDonations } from '@/screens/donations';
import { CausePaymentsStrings as strings } from '@/strings/causeAdmin';
import { DonationStrings } from '@/strings/donations';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { DonationHeader } from './DonationHeader';
import type { useCauseDonations } from './useCauseDonations';

/**
 * Records the tap before leaving for the explanation. The explainDonations used here comes from
 * '@/screens/donations' and is told which explanation to open; the one in this folder takes no
 * argument.
 */
function openHelp() {
  Analytics.causePayments('donationPaymentsHelpTapped');
  explainDonations('cause');
}

type PaymentsScreenProps = {
  /** Their sum counts all donations, not only those of the page. */
  causeTransactions: ReturnType<typeof useCauseDonations>;
  nextPaymentDate?: string;
  /**
   * Sums by status, in pence. Just `paid` is read here.
   */
  paymentStats: PaymentStats;
  /** Missing before the first payment. */
  lastPaidDetails: CauseStatement | null;
  /** Leads to the statements. */
  onDetailsPress: () => void;
};

/** A cause's next payment and its latest one. */
export function PaymentsScreen({
  causeTransactions,
  nextPaymentDate,
  paymentStats,
  lastPaidDetails,
  onDetailsPress,
}: PaymentsScreenProps) {
  // Chooses the size of the amount in the header; the payments below are limited by their own
  // style.
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();

  // A plain function that returns an element, not a component made anew at each render, which
  // React would mount again each time. Called without an amount it gives the placeholder, so the
  // header keeps its help link while the sum is on its way.
  const header = (amount?: string) => (
    <DonationHeader
      amountRaised={{ amount, placeholder: DonationStrings.amountRaisedPlaceHolder }}
      amountRaisedSize={isWide ? 'large' : 'regular'}
      linkText={DonationStrings.headerLinkText}
      linkOnPress={openHelp}
    />
  );

  // The sum is read from the statistics that came with the last page: 45 donations of 250 pence
  // make 11250, shown as £112.50. Where `lastPaidDetails` is null, the divider goes together with
  // the latest payment.
  return (
    <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: bottom }}>
      <Loaded of={causeTransactions} placeholder={header()}>
        {({ lastPage }) => header(currencyFormat(lastPage.stats.totalAmount / 100))}
      </Loaded>
      <View style={styles.payments}>
        <NextPaymentDetails nextPaymentDate={nextPaymentDate} />
        {lastPaidDetails && (
          <>
            <View>
              <Divider type="solid" />
            </View>
            <LastPaymentDetails
              lastPaidTitle={lastPaidDetails.title}
              lastTotalPaid={lastPaidDetails.value}
              alltimeTotalPaid={paymentStats.paid}
              onPress={onDetailsPress}
            />
          </>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * Without a value the label stands alone. The inner Text gives the value its weight and takes the
 * rest of its style from the outer one.
 */
const Line = ({ label, value }: { label: string; value?: string }) => (
  <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500, styles.centred]}>
    {label} {value && <Text style={globalStyles.miniSemiBoldFont}>{value}</Text>}
  </Text>
);

const NextPaymentDetails = ({ nextPaymentDate }: { nextPaymentDate?: string }) => (
  <Line label={strings.nextPaymentRun} value={nextPaymentDate} />
);

type LastPaymentDetailsProps = {
  /**
   * The title of the statement, such as "January 2024", used as the date of the payment.
   */
  lastPaidTitle: string;
  /** In pounds. */
  lastTotalPaid: number;
  /** In pence. */
  alltimeTotalPaid: number;
  onPress: () => void;
};

/**
 * Only the all-time sum is divided by 100: 250 pence read £2.50, while a statement of 12.5 pounds
 * reads £12.50 as it is. Dividing both would show the latest payment a hundred times too small.
 */
const LastPaymentDetails = ({
  lastPaidTitle,
  lastTotalPaid,
  alltimeTotalPaid,
  onPress,
}: LastPaymentDetailsProps) => (
  <>
    <Line label={strings.lastPaymentWas} value={lastPaidTitle} />
    <View style={styles.figures}>
      <Figure amount={currencyFormat(alltimeTotalPaid / 100)} caption={strings.paidToDate} />
      <Figure amount={currencyFormat(lastTotalPaid)} caption={strings.latestPayment} />
    </View>
    <Button
      testID="LastPaymentBtn"
      hugType="centered"
      text={strings.viewStatements}
      onPress={onPress}
    />
  </>
);

/**
 * A long amount shrinks to fit its one line instead of wrapping, while the caption may wrap.
 */
const Figure = ({ amount, caption }: { amount: string; caption: string }) => (
  <View style={styles.figure}>
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[globalStyles.baseSemiBoldFont, globalStyles.colorInk500]}
    >
      {amount}
    </Text>
    <Text style={[globalStyles.preminiRegularFont, globalStyles.colorInk400, styles.centred]}>
      {caption}
    </Text>
  </View>
);

/**
 * `flex: 1` gives both figures half of the row, however long their amounts are.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  payments: {
    ...centredColumn(512),
    gap: spacing[24],
    paddingVertical: spacing[24],
    paddingHorizontal: spacing[16],
  },
  centred: { textAlign: 'center' },
  figures: { flexDirection: 'row', gap: spacing[16] },
  figure: { flex: 1, alignItems: 'center', gap: spacing[4] },
});
