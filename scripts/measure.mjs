/**
 * Measures the app beside an empty one: `npm run measure`. `docs/performance.md` keeps the goals and
 * the figures.
 *
 * `npm run measure -- --script` measures only the script that has run, and lists by package and by
 * file of the app what ran more than in the empty app. With a package's name it lists its files.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { parseArgs } from 'node:util';
import { gzipSync } from 'node:zlib';

import { enterApp } from '../e2e/app.mjs';
import { startSandbox } from '../sandbox/server.mjs';
import { launchBrowser, SIZES } from './browser.mjs';
import { bundle, temporaryFolder } from './bundle.mjs';
import { writeEmptyApp } from './emptyApp.mjs';
import { sandboxEnvironment } from './settings.mjs';
import { readStartRequests } from './startRequests.mjs';
import { groupSources, readStartScript } from './startScript.mjs';
import { timeStart } from './startTimes.mjs';
import { serveSite } from './staticSite.mjs';

const SLOWDOWN = 4;
const RUNS = 7;
/** The same whenever it is free: with other settings the bundler compiles every file anew. */
const SANDBOX_PORT = 4019;

const EMPTY = 'Ready';
const WELCOME = 'Log in to your existing account';
/** The lowest heading of the content that the home screen shows without scrolling. */
const HOME = 'Your favourites';

const {
  values: { script: onlyScript },
  positionals: [openPackage],
} = parseArgs({ options: { script: { type: 'boolean' } }, allowPositionals: true });

const folder = temporaryFolder('quillbury-measure-');
const sandbox = await startSandbox({ port: SANDBOX_PORT }).catch(() => startSandbox({ port: 0 }));
const browser = await launchBrowser();
const sites = [];

const projects = {
  app: { env: sandboxEnvironment(sandbox.site) },
  empty: { folder: writeEmptyApp(join(folder, 'source')) },
};

async function openSite(name) {
  const output = join(folder, name);
  await bundle('web', output, { ...projects[name], sourceMaps: true });
  const site = await serveSite(output);
  sites.push(site);
  return { url: site.url, folder: output };
}

const newVisitor = (storageState) => browser.newContext({ viewport: SIZES.phone, storageState });

/** Gives what the browser keeps of a member who has signed in. */
async function signInOnce(url) {
  const visitor = await newVisitor();
  const page = await visitor.newPage();
  await page.goto(url);
  await enterApp(page);
  await page.getByText(HOME).first().waitFor();
  return visitor.storageState();
}

const sum = (values) => [...values].reduce((total, value) => total + value, 0);
const kilobytes = (characters) => characters / 1024;

/** Prints a figure of the app and, beside it, that of the empty app. */
function print(name, value, empty) {
  const comparison = empty
    ? [Math.round(empty), `${(value / empty).toFixed(2)} times`].map((text) =>
        `${text}`.padStart(12),
      )
    : [];
  console.log([name.padEnd(50), `${Math.round(value)}`.padStart(9), ...comparison].join(''));
}

async function measureScript(app, empty, member) {
  const sizes = [
    await readStartScript(await newVisitor(), app, WELCOME),
    await readStartScript(await newVisitor(member), app, HOME),
    await readStartScript(await newVisitor(), empty, EMPTY),
  ];
  const [welcome, home, nothing] = sizes.map((files) => kilobytes(sum(files.values())));
  print('script that has run, first screen, kB', welcome, nothing);
  print('script that has run, home, kB', home, nothing);
  return sizes;
}

/** Lists what ran more than in the empty app, the largest first. */
function printSources(sizes) {
  const groups = sizes.map((files) => groupSources(files, openPackage));
  const rows = [...new Set(groups.flatMap((group) => [...group.keys()]))]
    .map((name) => {
      const [welcome, home, empty] = groups.map((group) => kilobytes(group.get(name) ?? 0));
      return { name, columns: [welcome, home, empty], extra: Math.max(welcome, home) - empty };
    })
    .filter(({ extra }) => extra >= 0.5)
    .sort((one, other) => other.extra - one.extra);

  console.log('\n   first    home   empty');
  for (const { name, columns } of rows) {
    console.log(`${columns.map((size) => size.toFixed(1).padStart(8)).join('')}  ${name}`);
  }
}

async function measureRequests(app, member) {
  const visitor = await newVisitor(member);
  const { repeated, rounds } = await readStartRequests(visitor, app.url, HOME, sandbox);
  print("requests of home's start that repeat another", repeated.length);
  for (const question of new Set(repeated)) console.log(`  ${question}`);
  print('rounds of requests that wait for one another', rounds);
}

const median = (values) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];

async function measureTimes(app, empty, member) {
  const stored = member.origins[0].localStorage;
  const time = (url, text, stored) =>
    timeStart(browser, url, text, { size: SIZES.phone, slowdown: SLOWDOWN, stored });
  const times = { empty: [], welcome: [], home: [] };
  // In turn, so that whatever else the machine does slows all of them alike.
  for (let run = 0; run < RUNS; run++) {
    times.empty.push(await time(empty.url, EMPTY));
    times.welcome.push(await time(app.url, WELCOME));
    times.home.push(await time(app.url, HOME, stored));
  }
  print('time to the first screen, ms', median(times.welcome), median(times.empty));
  print('time to home, ms', median(times.home), median(times.empty));
}

const readFiles = (folder, ending) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => name.endsWith(ending))
    .map((name) => ({ name: basename(name), content: readFileSync(join(folder, name)) }));

/** Android's byte code, and the compressed scripts that the browser loads at once. */
async function readSizes(name, { folder: site }) {
  const output = join(folder, `${name}-android`);
  await bundle('android', output, projects[name]);
  const page = readFileSync(join(site, 'index.html'), 'utf8');
  const launchScripts = readFiles(site, '.js').filter((script) => page.includes(script.name));
  return {
    byteCode: sum(readFiles(output, '.hbc').map(({ content }) => content.length)),
    launchScripts: sum(launchScripts.map(({ content }) => gzipSync(content).length)),
  };
}

async function measureSizes(app, empty) {
  const [own, other] = [await readSizes('app', app), await readSizes('empty', empty)];
  print('byte code for Android, kB', kilobytes(own.byteCode), kilobytes(other.byteCode));
  print(
    "browser's launch script, kB compressed",
    kilobytes(own.launchScripts),
    kilobytes(other.launchScripts),
  );
}

try {
  const [app, empty] = [await openSite('app'), await openSite('empty')];
  const member = await signInOnce(app.url);

  console.log(`${''.padEnd(50)}quillbury   empty app`);
  const sizes = await measureScript(app, empty, member);
  if (onlyScript) printSources(sizes);
  else {
    await measureRequests(app, member);
    await measureTimes(app, empty, member);
    await measureSizes(app, empty);
  }
} finally {
  await browser.close();
  for (const site of sites) site.close();
  await sandbox.close();
}
