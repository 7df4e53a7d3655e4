/*
 * Fills the shared promo card with two sets of words, pictures and colours. A press on either card
 * first starts its own navigation and then calls the onPress of the caller, who can add a step but
 * not replace the move.
 */
import { StyleSheet } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { openReminderSettings } from '@/core/reminder/openReminderSettings';
import { useAppSelector } from '@/core/store';
import { DonationConfirmationStrings as strings } from '@/strings/donations';
import { colors } from '@/theme';
import { DON_CON_DONATION_REMINDER, DON_CON_REWARD } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { DonationConfirmationPromoCard } from './DonationConfirmationPromoCard';

/** Leads to the stamp card. */
export function RewardPromoCard({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <DonationConfirmationPromoCard
      title={title}
      linkTitle={strings.rewardLinkTitle}
      imageUrl={DON_CON_REWARD}
      containerStyle={styles.reward}
      onLinkPress={() => {
        // Asked for before onPress, so what the caller does there comes after the move to the tab.
        navigate(ROUTES.RewardsTab);
        onPress();
      }}
    />
  );
}

/** Leads to the donation reminder. */
export function ReminderPromoCard({ onPress }: { onPress: () => void }) {
  // Read while rendering, because a hook can't be called from the press handler below.
  const experiments = useAppSelector((state) => state.experiments);
  return (
    <DonationConfirmationPromoCard
      title={strings.drPromoCardTitle}
      linkTitle={strings.drPromoCardLinkText}
      imageUrl={DON_CON_DONATION_REMINDER}
      iconColor={colors.white}
      titleStyle={globalStyles.colorWhite}
      linkTitleStyle={globalStyles.colorWhite}
      containerStyle={styles.reminder}
      onLinkPress={() => {
        openReminderSettings(experiments);
        onPress();
      }}
    />
  );
}

/**
 * The reminder's ground is dark, which is why its title, link and chevron are set to white above.
 */
const styles = StyleSheet.create({
  reward: { backgroundColor: colors.canvas },
  reminder: { backgroundColor: '#083845' },
});
