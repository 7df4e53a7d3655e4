/** Starts the sandbox and the app in the browser: `npm start`. `npm start -- --port 8090` moves it. */
import { spawn } from 'node:child_process';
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
  fail(`quillbury needs Node 20.19 or newer; this is ${process.versions.node}.`);
}

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

const { values } = parseArgs({ options: { port: { type: 'string', default: '8081' } } });

let settings;
try {
  settings = readSettings(process.env);
} catch (error) {
  fail(error.message);
}

const api = new URL(settings.API_HOST);
const usesSandbox = !process.env.API_HOST;
for (const port of [Number(values.port), usesSandbox && Number(api.port)].filter(Boolean)) {
  if (!(await isFree(port)))
    fail(`Port ${port} is in use: end what runs there, or choose another.`);
}

if (usesSandbox) await startSandbox({ port: Number(api.port), edition: settings.APP_NAME });

const expo = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--port', values.port],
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
