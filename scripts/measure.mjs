/**
 * Measures the app side by side with an empty one on the same stack: `npm run measure`.
 * `docs/performance.md` keeps the figures.
 */
import {
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { closeWelcomeCards, signIn } from '../e2e/app.mjs';
import { startSandbox } from '../sandbox/server.mjs';
import { launchBrowser, SIZES } from './browser.mjs';
import { bundle, projectFolder } from './bundle.mjs';
import { timeStart } from './startTimes.mjs';
import { serveSite } from './staticSite.mjs';

const SLOWDOWN = 4;
const RUNS = 7;
/** Without a delay, requests that don't wait for one another would still seem to. */
const LATENCY_MS = 200;

const WELCOME = 'Log in to your existing account';
/** The lowest heading of the content that the home screen shows without scrolling. */
const HOME = 'Your favourites';

/** What the app is compared with: a text alone, and the same text inside the app's own providers. */
const EMPTY_APPS = {
  bare: `
    import { registerRootComponent } from 'expo';
    import { Text, View } from 'react-native';
    registerRootComponent(() => <View><Text>Ready</Text></View>);
  `,
  framed: `
    import 'react-native-gesture-handler';
    import { NavigationContainer } from '@react-navigation/native';
    import { createStackNavigator } from '@react-navigation/stack';
    import { configureStore } from '@reduxjs/toolkit';
    import { registerRootComponent } from 'expo';
    import { Text, View } from 'react-native';
    import { GestureHandlerRootView } from 'react-native-gesture-handler';
    import { SafeAreaProvider } from 'react-native-safe-area-context';
    import { Provider } from 'react-redux';
    const Stack = createStackNavigator();
    const store = configureStore({ reducer: (state = {}) => state });
    const Screen = () => <View><Text>Ready</Text></View>;
    registerRootComponent(() => (
      <GestureHandlerRootView style={{ flex: 1 }}>
        <Provider store={store}>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator><Stack.Screen name="Screen" component={Screen} /></Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </Provider>
      </GestureHandlerRootView>
    ));
  `,
};

function writeEmptyApp(folder, source) {
  const files = {
    'package.json': '{ "name": "empty", "version": "1.0.0", "main": "index.jsx" }',
    'app.json': '{ "expo": { "name": "empty", "slug": "empty", "web": { "output": "single" } } }',
    // Modules are loaded as in the app: when they are first used.
    'metro.config.js': `
      const config = require('expo/metro-config').getDefaultConfig(__dirname);
      config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });
      module.exports = config;
    `,
    'index.jsx': source,
  };
  mkdirSync(folder);
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  symlinkSync(join(projectFolder, 'node_modules'), join(folder, 'node_modules'));
  return folder;
}

const readFiles = (folder, ending) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => name.endsWith(ending))
    .map((name) => ({ name: basename(name), content: readFileSync(join(folder, name)) }));

const kilobytes = (contents) => contents.reduce((total, { length }) => total + length, 0) / 1024;

const median = (values) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

/** The requests to the services, without the reports that nobody waits for. */
async function watchRequests(context, url) {
  const page = await context.newPage();
  const calls = [];
  page.on('requestfinished', (request) => {
    if (!['xhr', 'fetch'].includes(request.resourceType())) return;
    if (request.url().includes('/analytics/')) return;
    const { startTime, responseEnd } = request.timing();
    calls.push({ start: startTime, end: startTime + responseEnd });
  });
  const session = await context.newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
  await page.goto(url);
  await page.getByText(HOME).first().waitFor();
  await page.close();
  return calls.sort((one, other) => one.start - other.start);
}

/** A request that starts after one of the current round has ended begins the next round. */
function countRounds(calls) {
  let rounds = 0;
  let firstEnd = 0;
  for (const { start, end } of calls) {
    const isNext = start >= firstEnd;
    if (isNext) rounds += 1;
    firstEnd = isNext ? end : Math.min(firstEnd, end);
  }
  return rounds;
}

async function signInOnce(context, url) {
  const page = await context.newPage();
  await page.goto(url);
  await closeWelcomeCards(page);
  await page.getByText(WELCOME).click();
  await signIn(page);
  await page.getByText('Not now', { exact: true }).click();
  await page.getByText(HOME).first().waitFor();
  await page.close();
}

const folder = mkdtempSync(join(tmpdir(), 'quillbury-measure-'));
const sandbox = await startSandbox({ port: 0 });
const browser = await launchBrowser();
const sites = [];

async function build(name, options) {
  const output = join(folder, name);
  for (const platform of ['android', 'web']) bundle(platform, join(output, platform), options);
  const site = await serveSite(join(output, 'web'));
  sites.push(site);

  const page = readFileSync(join(output, 'web', 'index.html'), 'utf8');
  const scripts = readFiles(join(output, 'web'), '.js').map((script) => ({
    zipped: gzipSync(script.content),
    isAtLaunch: page.includes(script.name),
  }));
  return {
    url: site.url,
    byteCode: kilobytes(readFiles(output, '.hbc').map(({ content }) => content)),
    scripts: kilobytes(scripts.map(({ zipped }) => zipped)),
    launchScripts: kilobytes(
      scripts.filter(({ isAtLaunch }) => isAtLaunch).map(({ zipped }) => zipped),
    ),
  };
}

const buildEmpty = (name) =>
  build(name, { folder: writeEmptyApp(join(folder, `${name}-source`), EMPTY_APPS[name]) });

try {
  const bare = await buildEmpty('bare');
  const framed = await buildEmpty('framed');
  const app = await build('app', { env: { SANDBOX_ORIGIN: sandbox.site } });

  const member = await browser.newContext({ viewport: SIZES.phone });
  await signInOnce(member, app.url);

  const { origins } = await member.storageState();
  const time = (url, text, stored) =>
    timeStart(browser, url, text, { size: SIZES.phone, slowdown: SLOWDOWN, stored });
  const times = { bare: [], framed: [], welcome: [], home: [] };
  // In turn, so that whatever else the machine does slows all of them alike.
  for (let run = 0; run < RUNS; run++) {
    times.bare.push(await time(bare.url, 'Ready'));
    times.framed.push(await time(framed.url, 'Ready'));
    times.welcome.push(await time(app.url, WELCOME));
    times.home.push(await time(app.url, HOME, origins[0].localStorage));
  }
  const calls = await watchRequests(member, app.url);

  const emptyTimes = [median(times.bare), median(times.framed)];
  const rows = [
    ['Android byte code, kB', app.byteCode, bare.byteCode, framed.byteCode],
    ['browser scripts, kB gzipped', app.scripts, bare.scripts, framed.scripts],
    ['of these loaded at launch', app.launchScripts, bare.launchScripts, framed.launchScripts],
    ['first screen signed out, ms', median(times.welcome), ...emptyTimes],
    ['usable home signed in, ms', median(times.home), ...emptyTimes],
    ['requests until home is usable', calls.length],
    ['rounds of them that wait for one another', countRounds(calls)],
  ];
  console.log(`Medians of ${RUNS} starts in Chromium, processor slowed ${SLOWDOWN} times\n`);
  console.log(`${''.padEnd(42)}quillbury      a text alone      in providers`);
  for (const [name, value, ...others] of rows) {
    const comparisons = others.map((other) =>
      `${Math.round(other)} (${(value / other).toFixed(1)} times)`.padStart(18),
    );
    console.log(name.padEnd(42) + String(Math.round(value)).padStart(9) + comparisons.join('   '));
  }
} finally {
  await browser.close();
  for (const site of sites) site.close();
  await sandbox.close();
  rmSync(folder, { recursive: true, force: true });
}
