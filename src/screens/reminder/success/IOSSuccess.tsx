import { useRef } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { findVariantName } from '@/core/flags/variant';
import { DRSuccessStrings } from '@/strings/reminder';
import { DR_SUCCESS_IOS } from '@/theme/assets';

import { DonationReminderSuccess } from './DonationReminderSuccess';

async function leave(memberId: string) {
  await Analytics.experimentAction('iOSBackToAppEnableSuccessCTATapped');
  const variant = await findVariantName('mobile-app-ios-dr-success-onboarding', memberId);
  const hasChat = variant === 'treatment';
  navigate(hasChat ? ROUTES.DonationReminderSuccessOnboardingStack : ROUTES.HomeMainPage);
}

/** Leads on into the app, or to what there is to know first. */
export function IOSSuccess({ memberId }: { memberId: string }) {
  const isLeaving = useRef(false);

  const onPress = async () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    await leave(memberId);
    isLeaving.current = false;
  };
  return (
    <DonationReminderSuccess
      {...DRSuccessStrings.ios}
      imageSource={DR_SUCCESS_IOS}
      onPress={onPress}
    />
  );
}
