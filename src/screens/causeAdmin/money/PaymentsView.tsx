/*
 * Loads and shows a cause's payments from nothing but its id: the sum of its donations, the next
 * payment date and the latest payment. Two loads stand behind it, one nested in the other on the
 * screen. The payment details decide whether the page appears at all, while the donations fill in
 * the header, which shows a placeholder in the meantime. Both depend on `causeId`; the way to the
 * statements is left to the caller.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { CauseStatement } from '@/core/api/causeAdmin';
import { currencyFormat } from '@/core/helpers/money';
import { explainDonations } from '@/screens/donations';
import { CausePaymentsStrings as strings } from '@/strings/causeAdmin';
import { DonationStrings } from '@/strings/donations';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { getCausePaymentDetails } from './causePaymentDetails';
import { DonationHeader } from './DonationHeader';
import { useCauseDonations } from './useCauseDonations';

/**
 * The tap is recorded first, then the explanation meant for causes is opened.
 */
function openHelp() {
  Analytics.causePayments('donationPaymentsHelpTapped');
  explainDonations('cause');
}

type PaymentsViewProps = { causeId: number; onPressStatements: () => void };

/** A cause's next payment and its latest one. */
export function PaymentsView({ causeId, onPressStatements }: PaymentsViewProps) {
  // The literal `false` selects the overload that returns sums by status, which is why
  // `stats.paid` exists below; `true` would bring the totals by how close they are to being paid.
  // getCausePaymentDetails reports a failure and throws it again, so it also reaches useLoaded.
  const details = useLoaded((id) => getCausePaymentDetails(id, false), causeId);
  // Called here and not inside the render function of Loaded, because hooks have to run in the
  // same order at each render.
  const donations = useCauseDonations(causeId);
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();

  // Shared by the placeholder and the loaded state, so the two differ in the amount alone.
  const header = (amount?: string) => (
    <DonationHeader
      amountRaised={{ amount, placeholder: DonationStrings.amountRaisedPlaceHolder }}
      amountRaisedSize={isWide ? 'large' : 'regular'}
      linkText={DonationStrings.headerLinkText}
      linkOnPress={openHelp}
    />
  );

  // `lastPaid` is the first statement marked as paid: with April unpaid and January paid, January
  // is shown. It is null if no statement has been paid, and the divider and the latest payment are
  // then left out. `paymentDate` may be missing too, which leaves its label without a value.
  return (
    <Loaded of={details}>
      {({ content, stats, lastPaid }) => (
        <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: bottom }}>
          <Loaded of={donations} placeholder={header()}>
            {({ lastPage }) => header(currencyFormat(lastPage.stats.totalAmount / 100))}
          </Loaded>
          <View style={styles.payments}>
            <Line label={strings.nextPaymentRun} value={content.paymentDate} />
            {lastPaid && (
              <>
                <View>
                  <Divider type="solid" />
                </View>
                <LastPayment
                  statement={lastPaid}
                  allTimePence={stats.paid}
                  onPressStatements={onPressStatements}
                />
              </>
            )}
          </View>
        </ScrollView>
      )}
    </Loaded>
  );
}

/**
 * The space between label and value belongs to the outer Text, so both run on as one centred
 * sentence.
 */
const Line = ({ label, value }: { label: string; value?: string }) => (
  <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500, styles.centred]}>
    {label} {value && <Text style={globalStyles.miniSemiBoldFont}>{value}</Text>}
  </Text>
);

type LastPaymentProps = {
  /**
   * Its `value` is in pounds and goes to currencyFormat undivided.
   */
  statement: CauseStatement;
  /**
   * Divided by 100 before it is shown, unlike the value of the statement beside it.
   */
  allTimePence: number;
  onPressStatements: () => void;
};

/**
 * Both amounts end up in pounds: 250 pence become £2.50, and a statement of 12.5 stays £12.50.
 */
const LastPayment = ({ statement, allTimePence, onPressStatements }: LastPaymentProps) => (
  <>
    <Line label={strings.lastPaymentWas} value={statement.title} />
    <View style={styles.figures}>
      <Figure amount={currencyFormat(allTimePence / 100)} caption={strings.paidToDate} />
      <Figure amount={currencyFormat(statement.value)} caption={strings.latestPayment} />
    </View>
    <Button
      testID="LastPaymentBtn"
      hugType="centered"
      text={strings.viewStatements}
      onPress={onPressStatements}
    />
  </>
);

/**
 * One line with a shrinking font keeps large amounts whole within half of the row.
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
 * `width` and `maxWidth` work together: the column fills a narrow screen and stops at 512 on a
 * wider one. Without the width, `alignSelf: 'center'` would shrink it to its content.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  payments: {
    width: '100%',
    maxWidth: 512,
    alignSelf: 'center',
    gap: spacing[24],
    paddingVertical: spacing[24],
    paddingHorizontal: spacing[16],
  },
  centred: { textAlign: 'center' },
  figures: { flexDirection: 'row', gap: spacing[16] },
  figure: { flex: 1, alignItems: 'center', gap: spacing[4] },
});
