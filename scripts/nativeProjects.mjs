/**
 * Writes the native projects of an edition as a store build would, and reads in them what the
 * stores and the phones go by.
 */
import assert from 'node:assert/strict';
import { cpSync, readdirSync, readFileSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';

import { sandboxSettings } from '../sandbox/settings.mjs';
import { projectFolder, runScript, temporaryFolder } from './bundle.mjs';

/**
 * Paths are taken from the project folder, so the working directory doesn't matter.
 */
const readJson = (file) => JSON.parse(readFileSync(join(projectFolder, file), 'utf8'));
const { version } = readJson('package.json');
/**
 * Together with the package version this makes the text that both platforms must show: version
 * 1.2.0 with build 34 is expected as "1.2.0 (34)".
 */
const { bundleVersion } = readJson('src/core/config/buildNumber.json');

/**
 * The later keys override what the sandbox settings give. The Facebook id comes back in the iOS
 * project as the scheme `fb1234`, so the two have to change together.
 */
const storeSettings = (edition) => ({
  ...sandboxSettings({ origin: 'https://quillbury.example', appName: edition }),
  APP_NAME: edition,
  IS_PRODUCTION: 'true',
  FACEBOOK_APP_ID: '1234',
  FACEBOOK_CLIENT_TOKEN: 'token',
});

/** What has to be found for any edition. */
const expected = (applicationId) => ({
  android: {
    applicationId,
    version: `${version} (${bundleVersion})`,
    permissions: ['INTERNET', 'VIBRATE'],
    // Packages that the app uses ask for these.
    refusedPermissions: [
      'ACCESS_ADSERVICES_AD_ID',
      'ACCESS_ADSERVICES_ATTRIBUTION',
      'ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'AD_ID',
      'READ_EXTERNAL_STORAGE',
      'SYSTEM_ALERT_WINDOW',
      'WRITE_EXTERNAL_STORAGE',
    ],
    schemes: ['qby', '@string/fb_login_protocol_scheme'],
    linkHosts: ['go.quillbury.example'],
    // Push messages are the marketing SDK's.
    refusedServices: ['ExpoFirebaseMessagingService'],
    pushIcon: ['@drawable/notification_icon'],
  },
  ios: {
    applicationId,
    version: `${version} (${bundleVersion})`,
    permissions: ['Camera', 'FaceID', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd'],
    schemes: ['qby', applicationId, 'fb1234'],
    entitlements: {
      'aps-environment': ['production'],
      'com.apple.developer.applesignin': ['Default'],
      'com.apple.developer.associated-domains': ['applinks:go.quillbury.example'],
    },
  },
});

/**
 * Gives the first capture group of every match, in text order, and an empty list when nothing
 * matches. The pattern needs the `g` flag, or `matchAll` throws.
 */
const findAll = (text, pattern) => [...text.matchAll(pattern)].map(([, found]) => found);

function readAndroid(folder) {
  const read = (file) => readFileSync(join(folder, 'android/app', file), 'utf8');
  const gradle = read('build.gradle');
  const manifest = read('src/main/AndroidManifest.xml');
  // Only what follows the opening tag is searched for schemes, hosts and services, so that
  // `<data>` elements declared before it don't count as the app's own.
  const [, application] = manifest.split('<application');
  // `rest` is what must stand between the name and the end of the tag. With an empty `rest` a tag
  // marked `tools:node="remove"` doesn't match, so granted and refused permissions stay apart.
  // `android.permission.VIBRATE` is cut to `VIBRATE`.
  const permissions = (rest) =>
    findAll(manifest, new RegExp(`<uses-permission android:name="[\\w.]+\\.(\\w+)"${rest}/>`, 'g'));
  // The first match counts. Without one the value is undefined, which the final comparison then
  // reports.
  const [applicationId] = findAll(gradle, /applicationId '(.+)'/g);
  const [name] = findAll(gradle, /versionName "(.+)"/g);
  const [code] = findAll(gradle, /versionCode (\d+)/g);
  return {
    applicationId,
    version: `${name} (${code})`,
    permissions: permissions('').sort(),
    refusedPermissions: permissions(' tools:node="remove"').sort(),
    schemes: findAll(application, /<data android:scheme="([^"]+)"\/>/g),
    linkHosts: findAll(application, /android:host="([^"]+)"/g),
    refusedServices: findAll(
      application,
      /<service android:name="[\w.]+\.(\w+)" tools:node="remove"\/>/g,
    ),
    pushIcon: findAll(application, /"iterable_notification_icon" android:resource="([^"]+)"/g),
  };
}

/** The keys of a property list in their order, each with the texts that follow it. */
const readPropertyList = (file) =>
  [...readFileSync(file, 'utf8').matchAll(/<key>(.+?)<\/key>([^]*?)(?=<key>|$)/g)].map(
    ([, key, value]) => [key, findAll(value, /<string>(.*?)<\/string>/g)],
  );

function readIos(folder, edition) {
  const project = join(folder, 'ios', edition);
  const info = readPropertyList(join(project, 'Info.plist'));
  // Gathers the texts of a key wherever it occurs; a key that is absent gives an empty list.
  const textsOf = (wanted) => info.flatMap(([key, texts]) => (key === wanted ? texts : []));
  // The Xcode project repeats the identifier for its build configurations. The set folds equal
  // ones into one, while differing ones are joined with a comma and so fail the comparison.
  const ids = findAll(
    readFileSync(`${project}.xcodeproj/project.pbxproj`, 'utf8'),
    /PRODUCT_BUNDLE_IDENTIFIER = "?([\w.]+)/g,
  );
  // The one-element lists turn into plain text inside the template. Permissions are sorted because
  // their order in the file means nothing: `NSCameraUsageDescription` becomes `Camera`.
  return {
    applicationId: [...new Set(ids)].join(),
    version: `${textsOf('CFBundleShortVersionString')} (${textsOf('CFBundleVersion')})`,
    permissions: info.flatMap(([key]) => findAll(key, /^NS(\w+)UsageDescription$/g)).sort(),
    schemes: textsOf('CFBundleURLSchemes'),
    entitlements: Object.fromEntries(readPropertyList(join(project, `${edition}.entitlements`))),
  };
}

/**
 * Resolves without a value when both platforms match, and rejects with the difference when they
 * don't.
 */
export async function checkNativeProjects(edition, applicationId) {
  // They are written into a copy, since they are not kept in the repository.
  const copy = temporaryFolder('quillbury-native-');
  for (const entry of readdirSync(projectFolder)) {
    // Local `.env` files stay behind, so that the copy holds no settings beside those of
    // `storeSettings`.
    if (/^(node_modules|dist|\.git|\.expo|\.env.*)$/.test(entry)) continue;
    cpSync(join(projectFolder, entry), join(copy, entry), { recursive: true });
  }
  // Stands in for the skipped folder: packages resolve from the copy without being copied.
  symlinkSync(join(projectFolder, 'node_modules'), join(copy, 'node_modules'));
  const options = { folder: copy, env: storeSettings(edition) };
  // Has to end before the readers run, since they open the files that it writes.
  await runScript('expo/bin/cli', ['prebuild', '--no-install'], options);
  const found = { android: readAndroid(copy), ios: readIos(copy, edition) };
  assert.deepEqual(found, expected(applicationId));
}
