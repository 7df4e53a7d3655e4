/*
 * Offers a card in the account menu that leads to the reminder tour, if the member qualifies. The
 * check waits for the first opening of the drawer, and its result decides between the card and
 * nothing.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { hasReminderTour } from '@/core/reminder/tour';
import { useAppSelector } from '@/core/store';
import { Picture } from '@/platform/picture';
import { AccountStrings } from '@/strings/account';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { ANDROID_DR_PROMOCARD } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

/** Whether the member is offered the tour, which is found out when the menu first opens. */
function useIsOffered() {
  const memberId = useAppSelector((state) => String(state.appState.user.id));
  const isOpen = useDrawerStatus() === 'open';
  const [wasOpened, setWasOpened] = useState(isOpen);
  // Setting state while rendering makes React render again at once, and the second condition stops
  // that from looping. The flag is never set back, so closing and reopening the menu does not
  // change the key of the load below.
  if (isOpen && !wasOpened) setWasOpened(true);

  // Until the menu has been opened the key is undefined and the answer is false without a call to
  // hasReminderTour. Afterwards the key is the member's id, so another member is another question.
  const tour = useLoaded(
    async (member) => member !== undefined && hasReminderTour(member),
    wasOpened ? memberId : undefined,
  );
  // A missing answer counts as no offer, so the card appears only once a true has arrived.
  return ifLoaded(tour) ?? false;
}

/** Leads to the tour that shows how the Android reminder works. */
export function ReminderTourCard() {
  if (!useIsOffered()) return null;
  return (
    <Pressable
      role="button"
      activeOpacity={0.8}
      style={styles.card}
      onPress={() => {
        Analytics.experimentAction('andDRSuccessPromoCardTapped');
        navigate(ROUTES.AndroidDROnboardingEnhancedStack);
      }}
    >
      <Picture source={ANDROID_DR_PROMOCARD} style={styles.picture} />
      <Text style={styles.text}>{AccountStrings.reminderTour}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: spacing[16],
    overflow: 'hidden',
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
  },
  picture: { width: '100%', height: 179 },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, padding: spacing[12] },
});
