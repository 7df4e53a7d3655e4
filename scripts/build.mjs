/** Bundles Android, iOS and the browser and generates both native projects: `npm run build`. */
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { bundle, expo, projectFolder } from './bundle.mjs';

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
for (const platform of ['android', 'ios', 'web']) {
  const folder = join(output, platform);
  bundle(platform, folder);
  refuseSandbox(folder);
  console.log(`${platform}: bundled into dist/${platform}`);
}

// The native projects are written into a copy, since they are not kept in the repository.
const copy = mkdtempSync(join(tmpdir(), 'quillbury-native-'));
try {
  for (const entry of readdirSync(projectFolder)) {
    if (['node_modules', 'dist', '.git', '.expo'].includes(entry)) continue;
    cpSync(join(projectFolder, entry), join(copy, entry), { recursive: true });
  }
  symlinkSync(join(projectFolder, 'node_modules'), join(copy, 'node_modules'));
  expo(['prebuild', '--no-install', '--platform', 'all'], { folder: copy });
  console.log('Android and iOS: native projects generated');
} finally {
  rmSync(copy, { recursive: true, force: true });
}
