/** Starts the sandbox and the app in the browser: `npm start`. `npm start -- --port 8090` moves it. */
import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { parseArgs } from 'node:util';

import { startSandbox } from '../sandbox/server.mjs';
import { PASSWORD } from '../sandbox/world/members.mjs';
import { readSettings } from './settings.mjs';

const fail = (message) => {
  console.error(message);
  process.exit(1);
};

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
  fail(`quillbury needs Node ${engines.node}; this is ${process.versions.node}.`);
}

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/** Gives what `read` gives, or ends with the message of its failure alone. */
const orFail = (read) => {
  try {
    return read();
  } catch (error) {
    return fail(error.message);
  }
};

const { values } = orFail(() =>
  parseArgs({ options: { port: { type: 'string', default: '8081' } } }),
);
if (!(Number(values.port) > 0 && Number(values.port) < 65536)) {
  fail('--port must be a number from 1 to 65535.');
}

// Expo reads this file too, but only after the sandbox has started.
if (existsSync('.env')) process.loadEnvFile('.env');
const settings = orFail(() => readSettings(process.env));

const api = new URL(settings.API_HOST);
const usesSandbox = !process.env.API_HOST;
for (const port of [Number(values.port), usesSandbox && Number(api.port)].filter(Boolean)) {
  if (!(await isFree(port)))
    fail(`Port ${port} is in use: end what runs there, or choose another.`);
}

if (usesSandbox) await startSandbox({ port: Number(api.port), edition: settings.APP_NAME });

const expo = spawn(
  process.execPath,
  // Nobody else on the network reads the source, or the settings in it.
  ['node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--port', values.port],
  {
    stdio: 'inherit',
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env },
  },
);
expo.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));

console.log(`
  The app (${settings.APP_NAME})   http://localhost:${values.port}
${
  usesSandbox
    ? `  The sandbox         ${api.origin}/sandbox
  Sign in as          sam@quillbury.test, password ${PASSWORD}
`
    : `  Services            ${api.origin}
`
}`);
