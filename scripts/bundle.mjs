import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const projectFolder = fileURLToPath(new URL('..', import.meta.url));

/** Runs Expo's command line in a project, without the network and without questions. */
export function expo(args, { folder = projectFolder, env = {} } = {}) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [`${projectFolder}/node_modules/expo/bin/cli`, ...args],
    {
      cwd: folder,
      encoding: 'utf8',
      maxBuffer: 64 * 1024 * 1024,
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...env },
    },
  );
  if (status !== 0) throw new Error(`expo ${args.join(' ')} failed:\n${stdout}\n${stderr}`);
}

/** Bundles the app for "web", "android" or "ios" into `output`, which it empties first. */
export function bundle(platform, output, { sourceMaps = false, ...options } = {}) {
  rmSync(output, { recursive: true, force: true });
  const maps = sourceMaps ? ['--source-maps', 'external'] : [];
  expo(['export', '--platform', platform, '--output-dir', output, ...maps], options);
}
