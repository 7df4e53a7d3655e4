/*
 * Lists the rows for the member's own account, some leading to screens of the app and some to the
 * web site. Which rows appear depends on the sensor that the parent passes in, on the device and
 * on the edition. The web addresses come from one hook, and `WebPageRow` opens them with their
 * event.
 */
import { AppConfig } from '@/core/config/AppConfig';
import { WhitelabelSelector } from '@/core/config/edition';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { hasBrowserExtensions } from '@/core/reminder/browserExtension';
import { useAppSelector } from '@/core/store';
import type { SensorType } from '@/platform/biometrics';
import { AccountStrings as strings } from '@/strings/account';
import {
  ACCOUNT_BIOMETRICS,
  ACCOUNT_CREATE_A_CAUSE_ICON,
  ACCOUNT_DELETE_ICON,
  ACCOUNT_DR_IOS,
  ACCOUNT_EMAIL_PREFS,
  ACCOUNT_FEES_ICON,
  ACCOUNT_INFORMATION_ICON,
  ACCOUNT_MISSING_DONATIONS,
  ACCOUNT_NOTIFICATIONS,
  ACCOUNT_SWAP_CAUSE,
} from '@/theme/assets';

import { PageRow, WebPageRow } from './rows';
import { useAccountUrls } from './useAccountUrls';

/** The member's own settings. */
export function SupporterSettings({ sensorType }: { sensorType?: SensorType | null }) {
  // The row carries a warning for every status but the authorised one, so also before the member
  // has been asked.
  const pushPermission = useAppSelector((state) => state.appState.pushNotificationPermission);
  // The default addresses serve until the right ones are loaded, so the rows can be drawn at once
  // and change their target later.
  const urls = useAccountUrls();
  // Decides between two sets of rows: with it the member can swap or create a cause, without it
  // there is a row for the fees. The settings test finds the first set in `corbelton` and the
  // second in `ambervale`.
  const { isQbyOrCorbelton } = WhitelabelSelector;
  // Empty without a sensor, and the row is then left out. For `TouchID` it is "Touch ID", which
  // serves both as the row's text and as the title of the page it opens.
  const sensorName = sensorType && strings.biometricsInfo[sensorType];

  // The sensor's row comes first, so its late arrival would shift all the others; that is why
  // `SettingsScreen` waits for the sensor. The reminder row depends on the system version: the
  // settings test misses it on iOS 14.8 and finds it on 15.0.
  return (
    <>
      {sensorName && (
        <PageRow
          iconName={ACCOUNT_BIOMETRICS[sensorType]}
          firstLineText={sensorName}
          onPress={() => navigate(ROUTES.BiometricsSettingsPage, { title: sensorName })}
        />
      )}
      <PageRow
        iconName={ACCOUNT_NOTIFICATIONS}
        firstLineText={strings.notifications}
        showWarning={pushPermission !== PushPermissionStatuses.AUTHORISED}
        onPress={() => navigate(ROUTES.NotificationSettings)}
      />
      {hasBrowserExtensions() && (
        <WebPageRow
          iconName={ACCOUNT_DR_IOS}
          firstLineText={strings.drIOSInfo}
          url={buildTrackedUrl(AppConfig.donationReminderUrls.drIos)}
          event="viewDonationReminder"
        />
      )}
      <WebPageRow
        iconName={ACCOUNT_EMAIL_PREFS}
        firstLineText={strings.emailPrefsInfo}
        url={urls.emailPrefs}
        event="viewEmailPrefs"
      />
      <WebPageRow
        iconName={ACCOUNT_MISSING_DONATIONS}
        firstLineText={strings.missingDonationsInfo}
        url={urls.claimHistory}
        event="viewClaimsHistory"
      />
      {isQbyOrCorbelton && (
        <>
          <WebPageRow
            iconName={ACCOUNT_SWAP_CAUSE}
            firstLineText={strings.swapCauseInfo}
            url={urls.changeCause}
            event="viewSwapCause"
          />
          <WebPageRow
            iconName={ACCOUNT_CREATE_A_CAUSE_ICON}
            firstLineText={strings.createCauseInfo}
            url={urls.createACause}
            event="viewCreateACause"
          />
        </>
      )}
      <WebPageRow
        iconName={ACCOUNT_INFORMATION_ICON}
        firstLineText={strings.accountInfo}
        url={urls.accountInfo}
        event="viewAccountInformation"
      />
      <WebPageRow
        iconName={ACCOUNT_DELETE_ICON}
        firstLineText={strings.deleteAccountInfo}
        url={urls.deleteAccount}
        event="viewDeleteAccount"
      />
      {!isQbyOrCorbelton && (
        <PageRow
          iconName={ACCOUNT_FEES_ICON}
          firstLineText={strings.ourFees}
          onPress={() => navigate(ROUTES.Fees)}
        />
      )}
    </>
  );
}
