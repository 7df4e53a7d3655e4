import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { ExpoConfig } from 'expo/config';
import {
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  type ConfigPlugin,
} from 'expo/config-plugins';

import { name } from './app.json';
import { version } from './package.json';
import { readSettings } from './scripts/settings.mjs';
import { bundleVersion } from './src/core/config/buildNumber.json';

/** The ground of each edition's icon and launch picture. */
const grounds: Record<string, string> = {
  quillbury: '#0c4758',
  ambervale: '#3f5f2c',
  lanternhouse: '#34386b',
  corbelton: '#6b2d3c',
  heronmere: '#1d4f68',
};

/** The hosts of a fresh native project start "main"; ours start the component that index.ts names. */
const withRootName: ConfigPlugin = (config) => {
  const rename = (file: { contents: string }, call: string) => {
    const renamed = file.contents.replace(`${call}"main"`, `${call}"${name}"`);
    if (renamed === file.contents) throw new Error(`The native host has no ${call}"main"`);
    file.contents = renamed;
  };
  config = withMainActivity(config, (activity) => {
    rename(activity.modResults, 'getMainComponentName(): String = ');
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    rename(delegate.modResults, 'withModuleName: ');
    return delegate;
  });
};

/** Unless asked for, Android hides the apps that take a shop's telephone number or e-mail address. */
const withContactApps: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const opens = (scheme: string) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    });
    const [query] = manifest.modResults.manifest.queries;
    query.intent = [...(query.intent ?? []), ...['tel', 'mailto'].map(opens)];
    return manifest;
  });

const withXmlResource = (config: ExpoConfig, file: string, content: string) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${file}.xml`), content);
      return project;
    },
  ]);

/**
 * Takes the place of the share sheet's own list. A picture of the screen is kept in whichever cache
 * has more room, and that list lacks the one on the memory card.
 */
const SHARED_FOLDERS = `<?xml version="1.0" encoding="utf-8"?>
<paths>
  <cache-path name="cache" path="/" />
  <external-cache-path name="external_cache" path="/" />
</paths>
`;

/** Lets a development build reach the sandbox and the bundler; "adb reverse" takes a phone there. */
const LOOPBACK_ONLY = `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
    <domain>localhost</domain>
    <domain>127.0.0.1</domain>
    <domain>10.0.2.2</domain>
  </domain-config>
</network-security-config>
`;

const withLoopbackHttp: ConfigPlugin = (config) => {
  config = withAndroidManifest(config, (manifest) => {
    const application = manifest.modResults.manifest.application?.[0];
    if (application) application.$['android:networkSecurityConfig'] = '@xml/network_security';
    return manifest;
  });
  return withXmlResource(config, 'network_security', LOOPBACK_ONLY);
};

/** What the phones know of the app, for one edition. */
export default (): ExpoConfig => {
  const settings = readSettings(process.env);
  const { APP_NAME: edition, IS_PRODUCTION: isProduction } = settings;

  const isMain = edition === name;
  const picture = (file: string) => `./src/assets/app/${isMain ? '' : `${edition}/`}${file}.png`;
  const applicationId = `com.quillbury.${isMain ? 'app' : edition}`;
  const color = grounds[edition];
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
      supportsTablet: true,
      usesAppleSignIn: true,
      associatedDomains: [`applinks:${linkHost}`],
      infoPlist: {
        NSFaceIDUsageDescription: `Sign in to ${edition} with Face ID.`,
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
        'com.google.android.gms.permission.AD_ID',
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
      // The marketing SDK is written in Swift and asks for this.
      ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
      ['expo-splash-screen', { image: picture('splash'), imageWidth: 200, backgroundColor: color }],
      [
        'expo-notifications',
        { icon: picture('notification'), color, mode: isProduction ? 'production' : 'development' },
      ],
    ],
  };
  if (settings.FACEBOOK_APP_ID) {
    const clientToken = process.env.FACEBOOK_CLIENT_TOKEN;
    // Android would end the app at its start.
    if (!clientToken) throw new Error('FACEBOOK_APP_ID needs a FACEBOOK_CLIENT_TOKEN beside it');
    const facebook = { appID: settings.FACEBOOK_APP_ID, clientToken, displayName: edition };
    record.plugins?.push(['react-native-fbsdk-next', facebook]);
  }
  const config = withXmlResource(
    withContactApps(withRootName(record)),
    'share_download_paths',
    SHARED_FOLDERS,
  );
  return isProduction ? config : withLoopbackHttp(config);
};
