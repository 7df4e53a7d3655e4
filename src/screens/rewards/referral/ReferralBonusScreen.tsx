/*
 * Shows an invited member what the bonus asks for, how much has been raised and how much is left.
 * The referral record lives in the route parameters: the screen reads it from there, and a newly
 * fetched one is written back there, which renders the screen again. The progress card combines
 * that record with the member's own total from the store. Both may be missing, so the screen has
 * to render without them as well.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { useNewDay } from '@/components/loading/useNewDay';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { ApiClient } from '@/core/api/ApiClient';
import type { ReferralRecord } from '@/core/api/rewards';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { ReferralBonusAmount } from '@/core/rewards/referral';
import { useAppSelector } from '@/core/store';
import { HomescreenStrings as strings } from '@/strings/home';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import {
  convertPenceToPounds,
  displayAmountToRaise,
  displayDeadline,
  displayRaised,
} from './texts';

/**
 * Asks for no more of the navigation object than setParams. The record is optional, so the screen
 * can be opened before one has been fetched.
 */
type ReferralBonusScreenProps = {
  navigation: Pick<NavigationProp<ParamListBase>, 'setParams'>;
  route: { params?: { referralResponse?: ReferralRecord } };
};

function openDonations() {
  Analytics.experimentAction('referralsMoreInfoDonationsTapped');
  navigate(ROUTES.CauseDonationsTab);
}

/**
 * Draws on two sources: the total raised comes from the signed-in user in the store, the part that
 * counts towards the bonus from the referral record. Without a record that part is 0 and the bar
 * is empty.
 */
function Progress({ referral }: { referral?: ReferralRecord }) {
  const amountRaised = useAppSelector((state) => state.appState.user.amountRaised?.amount);
  const raisedSoFar = referral?.raisedSoFar ?? 0;
  // The percentage filled, held between 0 and 100. Half of the bonus gives 50; a sum beyond the
  // bonus would give more than 100 and is cut, so that neither the bar nor the value told to a
  // screen reader leaves its range. Both amounts must be in the same unit, and raisedSoFar is in
  // pence, as its conversion for display shows.
  const share = Math.min(100, Math.max(0, (raisedSoFar / ReferralBonusAmount) * 100));
  // Used twice, beside the bar and as its spoken value, so what is read out matches what is seen.
  const amountLeft = strings.amountLeft(displayAmountToRaise(referral));
  return (
    <View style={styles.progress}>
      <Text role="heading" style={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500]}>
        {strings.referralProgress}
      </Text>
      <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>
        {strings.referralProgressDesc1(displayRaised(amountRaised))}{' '}
        {strings.referralProgressDesc2(displayRaised(convertPenceToPounds(raisedSoFar)))}{' '}
        <Text style={globalStyles.miniSemiBoldFont}>{strings.referralProgressDescEligible}</Text>{' '}
        {strings.referralProgressDescDonations}
      </Text>
      <View style={styles.barRow}>
        <View
          accessible
          role="progressbar"
          aria-label={strings.referralProgress}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={share}
          aria-valuetext={amountLeft}
          style={styles.track}
        >
          <View style={[styles.fill, { width: `${share}%` }]} />
        </View>
        <Text style={[globalStyles.preminiSemiBoldFont, globalStyles.colorInk500, styles.left]}>
          {amountLeft}
        </Text>
      </View>
    </View>
  );
}

/** Explains the bonus of a member who was invited, and how far they have come. */
export function ReferralBonusScreen({ navigation, route }: ReferralBonusScreenProps) {
  const { isWide } = useLayout();
  const referral = route.params?.referralResponse;
  // The record is awaited before setParams is called, so if the request fails, the parameters keep
  // the record they had. setParams merges, which leaves other parameters of the route as they are.
  useNewDay(async () =>
    navigation.setParams({ referralResponse: await ApiClient.getReferralDetails() }),
  );
  // The empty list of dependencies ties this event to the opening of the screen; a new record in
  // the parameters does not send it again.
  useEffect(() => {
    Analytics.experimentAction('referralsMoreInfo');
  }, []);

  // The progress card has to follow the offer directly: its negative top margin pulls it up over
  // the offer's lower edge, and a later sibling is drawn on top.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={isWide && styles.column}>
      <View style={styles.offer}>
        <Text role="heading" style={[globalStyles.baseSemiBoldFont, globalStyles.colorInk500]}>
          {strings.referralPendingTitle}
        </Text>
        <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>
          {strings.referralScreenDesc(displayDeadline(referral))}
        </Text>
      </View>
      <Progress referral={referral} />
      <View style={styles.explanation}>
        <Text role="heading" style={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500]}>
          {strings.confirmDonationTitle}
        </Text>
        <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>
          {strings.confirmDonationDesc}
        </Text>
        <Link text={strings.viewDonations} onPress={openDonations} />
      </View>
    </ScrollView>
  );
}

/** How far the card lies over the offer above it. */
const OVERLAP = 24;

/**
 * OVERLAP appears twice on purpose. The offer adds it to its bottom padding and the progress card
 * takes it off its top margin, so the card covers blank space and the offer's text keeps a
 * distance of spacing[24]. In the row of the bar, the track may shrink while the amount may not,
 * so a long amount takes room from the bar. The hidden overflow of the track clips the square ends
 * of the fill to its rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.monoCanvas },
  column: { width: 400, alignSelf: 'center' },
  offer: {
    gap: spacing[8],
    paddingTop: spacing[8],
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[24] + OVERLAP,
    backgroundColor: colors.white,
  },
  progress: {
    gap: spacing[12],
    marginTop: -OVERLAP,
    marginHorizontal: spacing[16],
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
    backgroundColor: colors.white,
  },
  barRow: { flexDirection: 'row', alignItems: 'center', gap: spacing[12] },
  track: {
    flexShrink: 1,
    width: '80%',
    height: 6,
    borderRadius: 10,
    backgroundColor: '#E7EEEF',
    overflow: 'hidden',
  },
  fill: { height: '100%', backgroundColor: colors.primary },
  left: { flexShrink: 0 },
  explanation: { gap: spacing[12], padding: spacing[16], paddingTop: spacing[24] },
});
