import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';

export const projectFolder = fileURLToPath(new URL('..', import.meta.url));

/** A new folder that is gone when this process ends, however it ends. */
export function temporaryFolder(prefix) {
  const folder = mkdtempSync(join(tmpdir(), prefix));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  return folder;
}

/** Runs a script of an installed package, without the network and without questions. */
export async function runScript(script, args, { folder = projectFolder, env = {} } = {}) {
  try {
    await promisify(execFile)(
      process.execPath,
      [`${projectFolder}/node_modules/${script}`, ...args],
      {
        cwd: folder,
        maxBuffer: 64 * 1024 * 1024,
        env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...env },
      },
    );
  } catch ({ message, stdout, stderr }) {
    throw new Error(
      stdout || stderr ? `${script} ${args[0]} failed:\n${stdout}\n${stderr}` : message,
    );
  }
}

/** Bundles the app for "web", "android" or "ios" into `output`, which it empties first. */
export async function bundle(platform, output, { sourceMaps = false, ...options } = {}) {
  rmSync(output, { recursive: true, force: true });
  const maps = sourceMaps ? ['--source-maps', 'external'] : [];
  const args = ['export', '--platform', platform, '--output-dir', output, ...maps];
  await runScript('expo/bin/cli', args, options);
}
