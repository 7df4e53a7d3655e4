/*
 * Loads the reminder's texts and benefits for the current member and lays them out in the shared
 * two-tab view. The on/off flag comes from the store and decides which way out is offered: while
 * the reminder is off, a button leads to the permission screen; while it is on, the button is gone
 * and a link opens the phone's accessibility settings.
 */
import { useEffect } from 'react';

import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { MediaComponent } from '@/components/pictures/MediaComponent';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { loadReminderSettings } from '@/core/reminder/content';
import { useAppSelector } from '@/core/store';

import { ACCESSIBILITY_SETTINGS, openAccessibilitySettings } from '../accessibilitySettings';
import { ReminderTabs } from './ReminderTabs';

const MEDIA_SIZE = 48;

/**
 * Names the stack and the screen inside it, since the permission screen is nested and is reached
 * through its stack.
 */
const askForPermission = () =>
  navigate(ROUTES.DonationReminderGuideStack, { screen: ROUTES.DonationReminderPermission });

const openSettings = () => {
  // Logged before the settings are opened, so the event is already handed over when the app goes
  // to the background.
  Analytics.account('openAccessibilitySettings', { url: ACCESSIBILITY_SETTINGS });
  openAccessibilitySettings();
};

/** The reminder's settings on Android, where the phone knows whether it is on. */
export function AndroidDRScreen() {
  const isReminderOn = useAppSelector((state) => state.appState.DREnabled);
  const memberId = useAppSelector((state) => state.appState.user.id);
  // The member id is part of the request as a string, so a change of member changes the argument
  // and not just the store.
  const settings = useLoaded(loadReminderSettings, String(memberId));
  useEffect(() => {
    Analytics.account('displayedDrScreen');
    adobeTrackState('account DR settings');
  }, []);

  // Each benefit is split into its two texts and the remaining media fields, which are spread
  // first so that the fixed size and the disabled autoplay override anything of the same name in
  // the loaded data. onPressLink is passed for completeness of the type, but its link is drawn
  // only while isDREnabled is undefined.
  return (
    <Loaded of={settings}>
      {({ benefits, enabledText, disabledText, moreInfo }) => (
        <ReminderTabs
          whatsAbout={{
            benefitsCardArray: benefits.map(({ carouselTitle, description, ...media }) => ({
              title: carouselTitle,
              subTitle: description,
              mediaComponent: (
                <MediaComponent
                  {...media}
                  mediaWidth={MEDIA_SIZE}
                  imageWidth={MEDIA_SIZE}
                  imageHeight={MEDIA_SIZE}
                  imageResizeMode="contain"
                  videoAutoPlay={false}
                />
              ),
            })),
            isDREnabled: isReminderOn,
            enabledText,
            disabledText,
            onPressLink: askForPermission,
            onPressEnableLink: openSettings,
          }}
          moreInfo={moreInfo}
          onPressEnable={
            isReminderOn
              ? undefined
              : () => {
                  askForPermission();
                  Analytics.account('viewDonationReminder');
                }
          }
        />
      )}
    </Loaded>
  );
}
