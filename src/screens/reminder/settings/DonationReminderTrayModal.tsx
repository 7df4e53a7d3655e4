/*
 * Fills the shared two-tab view with fixed texts and illustrations, without loading anything or
 * reading the store. It passes no on/off state, which makes the first tab show its neutral text
 * with a link to the reminder page.
 */
import { useEffect } from 'react';

import { SVG, SvgType } from '@/components/illustrations';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { hasBrowserExtensions } from '@/core/reminder/browserExtension';
import { DonationReminderScreenStrings as strings } from '@/strings/reminder';

import { openReminderPage } from './openReminderPage';
import { ReminderTabs } from './ReminderTabs';

const BENEFITS = [
  {
    mediaComponent: <SVG type={SvgType.DonationReminderDesktop} />,
    title: strings.benefitCardFirstTitle,
    subTitle: strings.benefitCardFirstSubtitle,
  },
  {
    mediaComponent: <SVG type={SvgType.DonationReminderShopping} />,
    title: strings.benefitCardSecondTitle,
    subTitle: strings.benefitCardSecondSubtitle,
  },
  {
    mediaComponent: <SVG type={SvgType.DonationReminderFavourite} />,
    title: strings.benefitCardThirdTitle,
    subTitle: strings.benefitCardThirdSubtitle,
  },
];

const MORE_INFO = {
  title: strings.moreInfoTitle,
  content: strings.moreInfoContent,
  videoRefernce: 'how_to_dr_settings',
};

/**
 * The counterpart of the true flag sent by DonationReminderEnable under the same event names.
 */
const EVENT_DATA = { isIOSImproveDRTrayExperiment: false };

/** The reminder's settings on iOS, where it is an extension of the browser. */
export function DonationReminderTrayModal() {
  useEffect(() => {
    Analytics.account('displayedDrScreen', EVENT_DATA);
    adobeTrackState('account DR settings', EVENT_DATA);
  }, []);

  // Used by the button only. The link in the first tab calls openReminderPage directly, so it
  // opens the same page without this event.
  const enable = () => {
    openReminderPage();
    Analytics.account('viewDonationReminder', EVENT_DATA);
  };
  // Asked on each render. Where it answers false, onPressEnable is undefined and the button with
  // its bar disappears, but the link stays.
  return (
    <ReminderTabs
      whatsAbout={{ benefitsCardArray: BENEFITS, onPressLink: openReminderPage }}
      moreInfo={MORE_INFO}
      onPressEnable={hasBrowserExtensions() ? enable : undefined}
    />
  );
}
