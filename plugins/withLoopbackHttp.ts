/*
 * Forbids unencrypted HTTP in the Android app except to the machine itself, by writing a network
 * rule file and naming it in the manifest.
 */
import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

import { writeXmlResource } from './edits.mjs';

const LOOPBACK_ONLY = `<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
    <domain>localhost</domain>
    <domain>127.0.0.1</domain>
    <domain>10.0.2.2</domain>
  </domain-config>
</network-security-config>
`;

/** Lets a development build reach the sandbox and the bundler; "adb reverse" takes a phone there. */
const withLoopbackHttp: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    writeXmlResource(manifest.modRequest.platformProjectRoot, 'network_security', LOOPBACK_ONLY);
    const application = manifest.modResults.manifest.application?.[0];
    if (application) application.$['android:networkSecurityConfig'] = '@xml/network_security';
    return manifest;
  });

export default withLoopbackHttp;
