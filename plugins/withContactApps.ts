import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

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

export default withContactApps;
