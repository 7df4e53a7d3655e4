/** Bundles Android, iOS and the browser, and checks the native projects: `npm run build`. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { bundle, projectFolder, runScript } from './bundle.mjs';
import { checkNativeProjects } from './nativeProjects.mjs';

// Texts that only the sandbox holds. Byte code keeps texts readable, so this works for phones too.
const SANDBOX_MARKS = ['sam@quillbury.test', 'A pretend shop', 'x-sandbox-fault'];

const filesBelow = (folder) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));

function refuseSandbox(folder) {
  for (const file of filesBelow(folder)) {
    const content = readFileSync(file);
    const mark = SANDBOX_MARKS.find((text) => content.includes(text));
    if (mark) throw new Error(`${file} holds a part of the sandbox: "${mark}"`);
  }
}

const output = join(projectFolder, 'dist');

async function bundleAll() {
  for (const platform of ['android', 'ios', 'web']) {
    const folder = join(output, platform);
    await bundle(platform, folder);
    refuseSandbox(folder);
    console.log(`${platform}: bundled into dist/${platform}`);
  }
}

/** A phone build begins with the code that joins script and native packages: one bad package stops it. */
const generateNativeCode = (platform) =>
  runScript('react-native/scripts/generate-codegen-artifacts.js', [
    ...['--path', projectFolder],
    ...['--targetPlatform', platform],
    ...['--outputPath', join(output, 'native-code')],
  ]);

async function checkNative() {
  await generateNativeCode('android');
  await generateNativeCode('ios');
  await checkNativeProjects('quillbury', 'com.quillbury.app');
  await checkNativeProjects('ambervale', 'com.quillbury.ambervale');
}

await Promise.all([bundleAll(), checkNative()]);
console.log(
  'Native projects of quillbury and ambervale: code generated; application id, version, own ' +
    'permissions, links, push messages and entitlements are as expected. Nothing was compiled for a phone.',
);
