/*
 * Shows the outcome of one donation: a heading, a receipt, a link that explains the status, and a
 * promo card. DonationConfirmationPage loads the record and the texts by transaction id, and
 * Loaded passes both to Confirmation, which picks the copy for the status and lays out the parts.
 * The information page is opened with its texts as route parameters, so it loads nothing itself.
 * The close button is outside Loaded and so is there while loading and after a failure.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Pressable } from '@/components/buttons/Pressable';
import { SVG, SvgType } from '@/components/illustrations';
import { useReducesMotion } from '@/components/layout/motion';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { formatDay } from '@/core/helpers/dates';
import { highPrecisionCurrencyFormat } from '@/core/helpers/money';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import type { Transaction } from '@/core/api/transactionPages';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { windowFacts } from '@/platform/windowFacts';
import { DonationConfirmationStrings as strings } from '@/strings/donations';
import { borderWidth, colors, height, spacing } from '@/theme';
import { DON_CON_CELEBERATION_LOTTIE } from '@/theme/animations';
import { globalStyles } from '@/theme/textStyles';

import { displayAmount, displayStatus } from '../transactions';
import {
  findStatusCopy,
  loadConfirmation,
  type DonationConfirmationEntry,
  type DonationStatusCopy,
} from './confirmationDetails';
import type { NotificationParams } from './DonationConfirmationNotification';
import { ReminderPromoCard, RewardPromoCard } from './PromoCards';
import { Reciept } from './Reciept';

/** Above a heading that stands alone. */
const CLOSE_BUTTON_ROOM = spacing[72];

/**
 * Goes to the home tab by name instead of going back, so it does not depend on how the member came
 * here.
 */
function close() {
  navigate(ROUTES.HomeTab);
  Analytics.donationConfirmation('tappedClose');
}

function openHistory() {
  navigate(ROUTES.CauseDonationsTab);
  Analytics.donationConfirmation('tappedDonationHistory');
}

/**
 * Typed with NotificationParams, so the compiler checks what both openers below send to the
 * information page.
 */
const openInfo = (params: NotificationParams) =>
  navigate(ROUTES.DonationConfirmationNotificationPage, params);

/**
 * The entry, or its eligible_amount, may be absent. Title and description are then undefined, and
 * the information page opens without them.
 */
function openEligibleAmountInfo(donationID: string, entry?: DonationConfirmationEntry) {
  const { title, description } = entry?.eligible_amount ?? {};
  openInfo({ title, description, screenName: 'EligibleAmount', donationID });
  Analytics.donationConfirmation('displayEligibleAmountInfo');
}

/**
 * screenName is 'Pending' for each status, so events from the information page read
 * 'tappedPendingInfoBack' for a confirmed donation too. Unlike the eligible amount, the status
 * brings the reward card along.
 */
function openStatusInfo(donationID: string, copy: DonationStatusCopy) {
  openInfo({
    title: copy.status_title,
    description: copy.status_description,
    showPromoCard: true,
    rewardTitle: copy.reward_title,
    screenName: 'Pending',
    donationID,
  });
  Analytics.donationConfirmation('displayPendingInfo');
}

/**
 * Both cards share one event name; type tells them apart.
 */
const reportPromoCard = (type: 'rewardPromoCard' | 'drPromoCard') =>
  Analytics.donationConfirmation('tappedPromoCard', { type });

/** Nothing is celebrated that came to nothing. */
function Heading({ transaction }: { transaction?: Transaction | null }) {
  // Chooses the still heart in place of the animation.
  const reducesMotion = useReducesMotion();
  // Compares the status as displayStatus maps it, not as the service spells it. Without a
  // transaction there is no status, so the heading counts as not declined and shows the general
  // title.
  const status = transaction && displayStatus(transaction.status);
  // A declined donation gets empty space in place of the picture, so that the heading clears the
  // close button, which floats over the page. If spacing[72] is 72 and the status bar is 44 high,
  // that space is 116.
  const isDeclined = status === 'Declined';
  return (
    <View style={styles.heading}>
      {isDeclined ? (
        <View style={{ height: CLOSE_BUTTON_ROOM + windowFacts.getStatusBarHeight() }} />
      ) : (
        <View style={styles.celebration}>
          {reducesMotion ? (
            <SVG type={SvgType.DecoratedHeart} svgProps={{ width: 120, height: 120 }} />
          ) : (
            <VectorAnimation
              source={DON_CON_CELEBERATION_LOTTIE}
              loop={false}
              style={styles.animation}
            />
          )}
        </View>
      )}
      <Text role="heading" style={styles.title}>
        {isDeclined ? status : strings.title}
      </Text>
    </View>
  );
}

type TransactionReceiptProps = { transaction: Transaction; onInfoIconPress: () => void };

/**
 * Turns a transaction into the texts that Reciept shows. The amount is in pence, so 100 becomes
 * £1.00. The status is passed on unmapped, with an empty string for null.
 */
const TransactionReceipt = ({ transaction, onInfoIconPress }: TransactionReceiptProps) => {
  // visit may be absent, as for a donation that came from no shop; name and logo are then
  // undefined. An empty logo address also gives undefined, not an image source with nothing to
  // load.
  const { visit, status, donationAmount, transactionDate, transactionValue } = transaction;
  return (
    <Reciept
      amount={highPrecisionCurrencyFormat(donationAmount)}
      donationText={strings.donationText}
      donationState={status ?? ''}
      showRetailerImage
      retailerImage={visit?.retailerLogo ? { uri: visit.retailerLogo } : undefined}
      retailerName={visit?.retailerName}
      purchaseDate={formatDay(transactionDate)}
      amountSpent={displayAmount(transactionValue)}
      showInfoIcon
      onInfoIconPress={onInfoIconPress}
    />
  );
};

/**
 * Derived from what loadConfirmation resolves to, so a change there shows up here as a type error
 * and needs no second declaration.
 */
type ConfirmationProps = Awaited<ReturnType<typeof loadConfirmation>> & { transactionId: string };

function Confirmation({ transactionId, transaction, entry }: ConfirmationProps) {
  // Added to the padding of the bottom bar, so that its button stays above the system's own area
  // at the edge of the screen.
  const { bottom } = useSafeAreaInsets();
  // Decides between the two promo cards: members who have the reminder see their reward, the
  // others are offered the reminder.
  const isReminderOn = useAppSelector((state) => state.appState.DREnabled);
  // May find nothing. The row that leads to the status page is then left out, and the reward card
  // gets a single space as its title.
  const copy = findStatusCopy(entry, transaction);
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} style={styles.fill}>
        <Heading transaction={transaction} />
        <View style={styles.content}>
          {transaction && (
            <TransactionReceipt
              transaction={transaction}
              onInfoIconPress={() => openEligibleAmountInfo(transactionId, entry)}
            />
          )}
          {copy && (
            <Pressable
              role="button"
              onPress={() => openStatusInfo(transactionId, copy)}
              activeOpacity={0.5}
              style={styles.status}
            >
              <Text style={styles.statusText}>{copy.main_title ?? ''}</Text>
              <Icon
                iconSet="zuny-icons"
                name="chevron-right"
                size={height[16]}
                color={colors.ink500}
              />
            </Pressable>
          )}
          {isReminderOn ? (
            <RewardPromoCard
              title={copy?.reward_title ?? ' '}
              onPress={() => reportPromoCard('rewardPromoCard')}
            />
          ) : (
            <ReminderPromoCard onPress={() => reportPromoCard('drPromoCard')} />
          )}
        </View>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: spacing[16] + bottom }]}>
        <Button hugType="centered" text={strings.buttonText} onPress={openHistory} />
      </View>
    </>
  );
}

type DonationConfirmationPageProps = { route: { params?: { transactionId?: string } } };

/** Celebrates one donation, and says how it is getting on. */
export function DonationConfirmationPage({ route }: DonationConfirmationPageProps) {
  // Missing parameters and a missing id both become an empty string. Nothing is requested for it,
  // and the page shows the loading failure.
  const { transactionId = '' } = route.params ?? {};
  // The id is what the load depends on. When a link changes it, the receipt on view goes away at
  // once and the other donation is fetched.
  const confirmation = useLoaded(loadConfirmation, transactionId);
  useNewDay(confirmation.renew);

  useEffect(() => {
    // A link to another donation only changes the parameter.
    Analytics.donationConfirmation('displayedScreen');
  }, [transactionId]);

  return (
    <View style={styles.page}>
      <Loaded of={confirmation}>
        {(details) => <Confirmation transactionId={transactionId} {...details} />}
      </Loaded>
      <CloseButton
        showLabel={false}
        showBackground
        onPress={close}
        touchableStyle={styles.closeRow}
        containerStyle={[styles.close, { top: spacing[16] + windowFacts.getStatusBarHeight() }]}
      />
    </View>
  );
}

/**
 * content moves up by spacing[32] into the heading, so the receipt overlaps the coloured area. The
 * heading's bottom padding makes room for that: if the tokens equal their names, 56 - 32 leaves 24
 * between title and receipt. Change the two together. close is positioned absolutely, so it takes
 * no room in the layout, which is why a declined heading needs its spacer.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  heading: { paddingBottom: spacing[56], backgroundColor: colors.canvas },
  celebration: { height: 215, alignItems: 'center', justifyContent: 'center' },
  animation: { width: '100%', height: '100%' },
  title: {
    ...globalStyles.baseSemiBoldFont,
    ...globalStyles.colorInk500,
    paddingHorizontal: spacing[16],
    textAlign: 'center',
  },
  content: {
    marginTop: -spacing[32],
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[24],
    gap: spacing[16],
  },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing[8],
    paddingVertical: spacing[12],
  },
  statusText: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500, flexShrink: 1 },
  bar: {
    paddingTop: spacing[16],
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
    borderTopWidth: borderWidth[1],
    borderTopColor: colors.ink100,
  },
  close: { position: 'absolute', right: spacing[16], marginVertical: 0 },
  closeRow: { marginLeft: 0 },
});
