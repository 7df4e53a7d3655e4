import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { isAndroid } from '@/core/config/device';
import { useExperiment } from '@/core/flags/features';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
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
  if (isOpen && !wasOpened) setWasOpened(true);

  const [isOffered, setIsOffered] = useState(false);
  useEffect(() => {
    if (!isAndroid() || !wasOpened) return;
    useExperiment('mobile-app-android-dr-enable-onboarding', memberId).then((variant) =>
      setIsOffered(variant?.variantName.toLowerCase() === 'treatment'),
    );
  }, [memberId, wasOpened]);
  return isOffered;
}

/** Leads to the tour that shows how the Android reminder works. */
export function ReminderTourCard() {
  if (!useIsOffered()) return null;
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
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
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: 179 },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, padding: spacing[12] },
});
