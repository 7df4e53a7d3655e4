import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { findVariantName } from '@/core/reminder/variant';
import { Picture } from '@/platform/picture';
import { DRSuccessStrings } from '@/strings/reminder';
import { colors, spacing } from '@/theme';
import { DR_SUCCESS_IOS } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

const { ios: strings } = DRSuccessStrings;

const PICTURE_RATIO = 0.41;

async function leave(memberId: string) {
  await Analytics.experimentAction('iOSBackToAppEnableSuccessCTATapped');
  const variant = await findVariantName('mobile-app-ios-dr-success-onboarding', memberId);
  const hasChat = variant === 'treatment';
  navigate(hasChat ? ROUTES.DonationReminderSuccessOnboardingStack : ROUTES.HomeMainPage);
}

/** "All set!", and on into the app or to what there is to know first. */
export function IOSSuccess({ memberId }: { memberId: string }) {
  const { width } = useLayout();
  const pictureWidth = Math.min(width, 600) - 2 * spacing[24];
  const isLeaving = useRef(false);

  const onPress = async () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    await leave(memberId);
    isLeaving.current = false;
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.heading}>
        {strings.heading}
      </Text>
      <Text style={styles.subheading}>{strings.subheading}</Text>
      <Picture
        source={DR_SUCCESS_IOS}
        resizeMode="contain"
        style={{ width: pictureWidth, height: PICTURE_RATIO * pictureWidth }}
      />
      <Button hugType="centered" text={strings.buttonText} onPress={onPress} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.canvas },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[24],
    padding: spacing[24],
  },
  heading: { ...globalStyles.zunyXlSemiBoldFont, ...globalStyles.colorInk500 },
  subheading: {
    ...globalStyles.baseRegularFont,
    ...globalStyles.colorInk500,
    textAlign: 'center',
  },
});
