/*
 * Shows the iOS success page and, on its button, works out where to go next. The tap is reported,
 * the member's variant is looked up, and the result is either the chat or the home page.
 */
import { useRef } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { watchPage } from '@/core/navigation/watchPage';
import { findVariantName } from '@/core/flags/variant';
import { showPageOnItsWay } from '@/core/ports';
import { DRSuccessStrings } from '@/strings/reminder';
import { DR_SUCCESS_IOS } from '@/theme/assets';

import { DonationReminderSuccess } from './DonationReminderSuccess';

/**
 * Only the name `treatment` leads to the chat; any other answer goes to the home page.
 */
async function findNextRoute(memberId: string) {
  await Analytics.experimentAction('iOSBackToAppEnableSuccessCTATapped');
  const variant = await findVariantName('mobile-app-ios-dr-success-onboarding', memberId);
  const hasChat = variant === 'treatment';
  return hasChat ? ROUTES.DonationReminderSuccessOnboardingStack : ROUTES.HomeMainPage;
}

async function leave(memberId: string) {
  // Has to start before the wait, so that it notices a member who moves on while the route is
  // being found. In that case the late `navigate` is skipped.
  const hasLeft = watchPage();
  const route = findNextRoute(memberId);
  showPageOnItsWay(route, hasLeft);
  const next = await route;
  if (!hasLeft()) navigate(next);
}

/** Leads on into the app, or to what there is to know first. */
export function IOSSuccess({ memberId }: { memberId: string }) {
  // A ref changes at once, without waiting for a render, so a quick second tap is dropped. It is
  // released afterwards for a member who comes back to this page.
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
