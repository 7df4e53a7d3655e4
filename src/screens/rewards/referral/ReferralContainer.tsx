/*
 * Renders a card whose wording, colours and button all follow from one status, worked out on each
 * render from the amount raised, the deadline and the bonus. A success is stored as hidden while
 * the card stays on screen; an expired card is stored as hidden on request, and then the parent is
 * told. Whether the card is shown at all is up to the parent, since nothing here reads the hidden
 * record back.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { reportFailure } from '@/core/analytics/reportFailure';
import type { User } from '@/core/api/account';
import type { ReferralRecord } from '@/core/api/rewards';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import {
  calculateReferralStatus,
  hideReferral,
  ReferralBonusAmount,
} from '@/core/rewards/referral';
import { HomescreenStrings as strings } from '@/strings/home';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { displayAmountToRaise, displayDeadline } from './texts';

const reportHiding = (error: unknown) => reportFailure('Error hiding the referral dialog', error);

type ReferralContainerProps = {
  referral?: ReferralRecord;
  user?: User;
  /** Gets false when the member has dismissed the card for good. */
  setReferralflag: (isShown: boolean) => void;
};

/** Home's card about the bonus of a member who was invited: how it stands, and what to do next. */
export function ReferralContainer({ referral, user, setReferralflag }: ReferralContainerProps) {
  const { raisedSoFar, referralExpiryDate } = referral ?? {};
  // Amounts are in pence. Without a referral this works on 0 and an empty deadline, so the card
  // can still render.
  const status = calculateReferralStatus(
    raisedSoFar ?? 0,
    referralExpiryDate ?? '',
    ReferralBonusAmount,
  );
  const deadline = displayDeadline(referral);
  const memberId = user?.id;

  // Runs again only when the status or the member changes, not on each render. A failed write is
  // reported and nothing more, because the card is still readable.
  useEffect(() => {
    // Congratulations are shown once, and count only when they are: on a slow network home opens without.
    if (status === 'success') hideReferral(memberId).catch(reportHiding);
  }, [status, memberId]);

  const explain = () => {
    if (referral) navigate(ROUTES.ReferralScreen, { referralResponse: referral });
  };
  // The parent is told only after the write has succeeded. If storing fails, the card stays and
  // its button can be pressed again.
  const dismiss = async () => {
    try {
      await hideReferral(memberId);
      setReferralflag(false);
    } catch (error) {
      reportHiding(error);
    }
  };

  // All three variants are built on each render and the status then picks one, so the text helpers
  // have to cope with a missing referral even for variants that are not shown.
  const { title, text, button, onPress } = {
    pending: {
      title: strings.referralPendingTitle,
      text: strings.referralPendingDesc(displayAmountToRaise(referral), deadline),
      button: strings.referralBtnPending,
      onPress: explain,
    },
    success: {
      title: strings.referralSuccessTitle,
      text: strings.referralSuccessDesc(deadline),
      button: strings.referralBtnSuccess,
      onPress: () => navigate(ROUTES.CauseDonationsTab),
    },
    expired: {
      title: strings.referralExpiredTitle,
      text: strings.referralExpiredDesc(deadline),
      button: strings.referralBtnExpired,
      onPress: dismiss,
    },
  }[status];

  return (
    <View style={styles.band}>
      <View style={[styles.card, looks[status]]}>
        <Text style={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500]}>{title}</Text>
        <Text style={[globalStyles.preminiRegularFont, globalStyles.colorInk500]}>{text}</Text>
        <Button
          type="secondary"
          hugType="premini"
          minHeight={0}
          text={button}
          style={styles.button}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    paddingTop: spacing[4],
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[16],
    backgroundColor: colors.primary,
  },
  card: {
    gap: spacing[8],
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderStyle: 'dashed',
    borderRadius: borderRadius[4],
  },
  button: {
    alignSelf: 'flex-start',
    marginTop: spacing[4],
    paddingVertical: spacing[12],
  },
});

/**
 * Indexed by the status, so the keys must stay the same as those of the variants in the component.
 */
const looks = StyleSheet.create({
  pending: { backgroundColor: colors.white, borderColor: colors.ink500 },
  success: {
    backgroundColor: colors.colorSemanticSuccessFill,
    borderColor: colors.semanticSuccess,
  },
  expired: {
    backgroundColor: colors.colorSemanticWarningFill,
    borderColor: colors.semanticWarning,
  },
});
