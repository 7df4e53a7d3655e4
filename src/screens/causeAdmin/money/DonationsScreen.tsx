/*
 * Shows how much was raised for a cause and how much of it is paid, available for payment or not
 * ready yet, as four RaisedCards in a scroll view. The sums arrive in `paymentStats` in pence and
 * are divided by 100 just before currencyFormat turns them into text, so 140000 reads £1,400.00.
 * Each card also spreads one entry of `explanations`, which supplies its heading, the dialog
 * behind its info icon, the help page linked there and the event to record. The screen loads
 * nothing and keeps no state of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Link } from '@/components/buttons/Link';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { AppConfig } from '@/core/config/AppConfig';
import { currencyFormat } from '@/core/helpers/money';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { CausePaymentsStrings } from '@/strings/causeAdmin';
import { DonationStrings } from '@/strings/donations';
import { borderRadius, borderWidth, colors, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { DonationTotals } from './causePaymentDetails';
import { RaisedCard } from './RaisedCard';

const { causeUrls } = AppConfig;
const { causePaymentHelp: help } = DonationStrings;

/** The explanation of a sum, which the help centre goes on with. */
const explanation = (title: string, body: string, url: string, event: EventName) => ({
  headerText: title,
  showInfoIcon: true,
  infoTitle: title,
  infoBody: body,
  infoLinkText: DonationStrings.learnMore,
  // Runs when the link in the dialog is pressed, after RaisedCard has closed that dialog.
  infoLink: () => openAuthenticatedUrl(url),
  // Recorded when the icon is pressed, whether or not the link is followed afterwards.
  onInfoIconPress: () => Analytics.causePayments(event),
});

/**
 * Built once when the module loads, so a card gets the same callbacks at each render. The event
 * names do not follow the keys: `availableForPayment` records totalDonationsNotYetPaidTapped,
 * `notReadyForPayment` records totalDonationsNotYetReadyTapped. Swapping them would mix up the two
 * cards in the analytics.
 */
const explanations = {
  total: explanation(
    help.totalRaisedHeader,
    help.totalRaisedBody,
    causeUrls.supportTotalRaised,
    'totalDonationsInfoTapped',
  ),
  paid: explanation(
    help.paidToCauseHeader,
    help.paidToCauseBody,
    causeUrls.supportPaid,
    'totalDonationsPaidTapped',
  ),
  availableForPayment: explanation(
    help.availableHeader,
    help.availableBody,
    causeUrls.supportReadyForPayment,
    'totalDonationsNotYetPaidTapped',
  ),
  notReadyForPayment: explanation(
    help.notReadyHeader,
    help.notReadyBody,
    causeUrls.supportNotReady,
    'totalDonationsNotYetReadyTapped',
  ),
};

type DonationsScreenProps = {
  /**
   * In pence. `total` is shown as it comes and not added up here, so it has to agree with its
   * parts: 100000 + 25000 + 15000 = 140000.
   */
  paymentStats: DonationTotals;
  /**
   * Without a date the card keeps its footer and hands the sentence an empty text instead.
   */
  nextPaymentDate?: string;
  /** Leads to the statements. */
  onPress: () => void;
};

/** All that was raised for a cause, by how close it is to being paid. */
export function DonationsScreen({ paymentStats, nextPaymentDate, onPress }: DonationsScreenProps) {
  // On a tablet the texts of the total and the column of cards both take centredColumn(480), one
  // in RaisedCard and one here, so the two widths have to change together.
  const { isTabletDevice } = useLayout();
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is added to the padding so that the last card can be scrolled clear of the
  // edge of the screen.
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + spacing[24] }}>
      <RaisedCard
        {...explanations.total}
        currencyText={currencyFormat(paymentStats.total / 100)}
        titleLeft={isTabletDevice}
        containerStyle={styles.total}
        headerTextStyle={globalStyles.tinyRegularFont}
        currencyTextStyle={globalStyles.zunyXlSemiBoldFont}
      />
      <View style={[styles.cards, isTabletDevice && styles.column]}>
        <RaisedCard
          {...explanations.paid}
          currencyText={currencyFormat(paymentStats.paid / 100)}
          containerStyle={styles.card}
          showFooter
          footer={
            <Link
              text={DonationStrings.viewAllStatements}
              iconName="search-populate"
              textStyle={styles.link}
              // Turned, the glyph is the arrow of a page outside the app.
              iconStyle={styles.outwards}
              containerStyle={styles.footer}
              onPress={onPress}
            />
          }
        />
        <RaisedCard
          {...explanations.availableForPayment}
          currencyText={currencyFormat(paymentStats.availableForPayment / 100)}
          containerStyle={styles.card}
          showFooter
          footer={
            <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk400]}>
              {CausePaymentsStrings.nextPaymentDate(nextPaymentDate ?? '')}
            </Text>
          }
        />
        <RaisedCard
          {...explanations.notReadyForPayment}
          currencyText={currencyFormat(paymentStats.notReadyForPayment / 100)}
          containerStyle={styles.card}
        />
      </View>
    </ScrollView>
  );
}

/**
 * RaisedCard applies containerStyle after its own style, so `total` replaces the vertical padding
 * and keeps the one at the sides. In `column`, paddingHorizontal cancels the side padding that
 * `cards` sets through `padding`.
 */
const styles = StyleSheet.create({
  total: {
    paddingVertical: spacing[24],
    borderBottomWidth: borderWidth[1],
    borderBottomColor: colors.ink100,
  },
  cards: { padding: spacing[16], gap: spacing[16] },
  column: { ...centredColumn(480), paddingHorizontal: 0 },
  card: { borderWidth: borderWidth[1], borderColor: colors.ink50, borderRadius: borderRadius[8] },
  footer: { justifyContent: 'space-between', alignItems: 'center' },
  link: { color: textColors.information },
  outwards: { transform: [{ rotate: '90deg' }] },
});
