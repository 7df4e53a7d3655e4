import type { ExpoConfig } from 'expo/config';

import { name } from './app.json';
import { version } from './package.json';
import { editions } from './scripts/editions.mjs';
import { readSettings } from './scripts/settings.mjs';
import { bundleVersion } from './src/core/config/buildNumber.json';

/** What the phones know of the app, for one edition. */
export default (): ExpoConfig => {
  const settings = readSettings(process.env);
  const { APP_NAME: edition, IS_PRODUCTION: isProduction } = settings;

  const isMain = edition === name;
  const picture = (file: string) => `./src/assets/app/${isMain ? '' : `${edition}/`}${file}.png`;
  const applicationId = `com.quillbury.${isMain ? 'app' : edition}`;
  const color = editions[edition].ground;
  // Only the short links open the app: the web site's own pages must stay in the browser.
  const [linkHost] = `go.${settings.SERVICE_DOMAIN}`.split(':');

  const record: ExpoConfig = {
    name: edition,
    slug: edition,
    scheme: 'qby',
    version,
    userInterfaceStyle: 'light',
    icon: picture('icon'),
    ios: {
      bundleIdentifier: applicationId,
      buildNumber: bundleVersion,
      appleTeamId: process.env.APPLE_TEAM_ID || undefined,
      // It encrypts only its connections and what it keeps on the phone.
      config: { usesNonExemptEncryption: false },
      supportsTablet: true,
      usesAppleSignIn: true,
      associatedDomains: [`applinks:${linkHost}`],
      infoPlist: {
        NSFaceIDUsageDescription: `Sign in to ${edition} with Face ID.`,
        // The store asks for this one, as packages that the app uses can read the photo library.
        NSPhotoLibraryUsageDescription: 'Choose a picture for a shop that you visit.',
        // Without these, iOS ends the app when the member saves a shared picture or gives one to a shop.
        NSPhotoLibraryAddUsageDescription: 'Save pictures that you share to your photos.',
        NSCameraUsageDescription: 'Take a picture for a shop that you visit.',
        NSMicrophoneUsageDescription: 'Record a video for a shop that you visit.',
        // The SDK starts with the app, also in a build that has no key for it.
        FacebookAutoLogAppEventsEnabled: false,
        FacebookAdvertiserIDCollectionEnabled: false,
        // Tablets turn. On Android, which knows no difference here, index.ts holds phones upright.
        UISupportedInterfaceOrientations: ['UIInterfaceOrientationPortrait'],
        NSAppTransportSecurity: {
          NSAllowsArbitraryLoads: false,
          NSAllowsLocalNetworking: !isProduction,
        },
      },
    },
    android: {
      package: applicationId,
      versionCode: Number(bundleVersion),
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
      adaptiveIcon: { foregroundImage: picture('adaptive-foreground'), backgroundColor: color },
      // A backup would carry the member's session to another phone.
      allowBackup: false,
      blockedPermissions: [
        'android.permission.READ_EXTERNAL_STORAGE',
        'android.permission.WRITE_EXTERNAL_STORAGE',
        'android.permission.SYSTEM_ALERT_WINDOW',
        // What the sign-in with Facebook brings along for advertisers.
        'com.google.android.gms.permission.AD_ID',
        'android.permission.ACCESS_ADSERVICES_AD_ID',
        'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
        'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      ],
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme: 'https', host: linkHost }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
    web: { bundler: 'metro', output: 'single', favicon: picture('favicon') },
    plugins: [
      'expo-apple-authentication',
      // Before the build properties, whose scene it changes: the later a plugin stands, the earlier it runs.
      ['./plugins/withRootName.ts', name],
      [
        'expo-build-properties',
        {
          ios: {
            // The marketing SDK is written in Swift and asks for this.
            useFrameworks: 'dynamic',
            // Built with Xcode 27, an app without a scene ends at its start.
            enableSceneSupport: true,
          },
        },
      ],
      ['expo-splash-screen', { image: picture('splash'), imageWidth: 200, backgroundColor: color }],
      [
        'expo-notifications',
        { icon: picture('notification'), color, mode: isProduction ? 'production' : 'development' },
      ],
      './plugins/withNewLinksOnly.ts',
      './plugins/withContactApps.ts',
      './plugins/withSharedFolders.ts',
      './plugins/withCompileSdk.ts',
      './plugins/withMarketingPush.ts',
      isProduction ? './plugins/withStoreSigning.ts' : './plugins/withLoopbackHttp.ts',
    ],
  };
  if (settings.FACEBOOK_APP_ID) {
    const clientToken = process.env.FACEBOOK_CLIENT_TOKEN;
    // Android would end the app at its start.
    if (!clientToken) throw new Error('FACEBOOK_APP_ID needs a FACEBOOK_CLIENT_TOKEN beside it');
    const facebook = { appID: settings.FACEBOOK_APP_ID, clientToken, displayName: edition };
    record.plugins?.push(['react-native-fbsdk-next', facebook]);
  }
  if (settings.CRASH_REPORTER_DSN) {
    // Release builds send their source maps there, without which no report can be read.
    const reports = {
      url: process.env.SENTRY_URL,
      organization: process.env.SENTRY_ORG,
      project: process.env.SENTRY_PROJECT,
    };
    record.plugins?.push(['@sentry/react-native', reports]);
  }
  return record;
};
