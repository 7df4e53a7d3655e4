import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { eachMapping, TraceMap } from '@jridgewell/trace-mapping';

/** By then the screen has loaded what it draws after its text. */
const REST_MS = 1500;

/** Bundled files without code of their own: they pass on what others export, or hold data. */
const WITHOUT_CODE = 'index files and data';

/** The file behind each line of a bundled script: "package/file", or the path of one of our own. */
function readSources(script) {
  const sources = [];
  eachMapping(new TraceMap(readFileSync(`${script}.map`, 'utf8')), ({ generatedLine, source }) => {
    if (source) sources[generatedLine - 1] ??= source.split('node_modules/').at(-1);
  });
  return sources.map((source) => source.replace(/^\//, ''));
}

/**
 * Opens the app and gives how many characters of each file have run when the screen with this text
 * is at rest. That is the same in every run, whatever else the machine does.
 */
export async function readStartScript(context, { url, folder }, text) {
  const page = await context.newPage();
  await page.coverage.startJSCoverage();
  await page.goto(url);
  await page.getByText(text).first().waitFor();
  await page.waitForTimeout(REST_MS);
  const scripts = await page.coverage.stopJSCoverage();
  await page.close();

  const sizes = new Map();
  for (const { url: address, source, functions } of scripts) {
    const hasRun = new Uint8Array(source.length);
    // The ranges inside another one come after it, and know better.
    for (const { startOffset, endOffset, count } of functions.flatMap(({ ranges }) => ranges)) {
      hasRun.fill(count > 0 ? 1 : 0, startOffset, endOffset);
    }
    const sources = readSources(join(folder, new URL(address).pathname));
    let start = 0;
    for (const [index, line] of source.split('\n').entries()) {
      const end = start + line.length + 1;
      const size = hasRun.subarray(start, end).reduce((sum, value) => sum + value, 0);
      const file = sources[index] ?? WITHOUT_CODE;
      sizes.set(file, (sizes.get(file) ?? 0) + size);
      start = end;
    }
  }
  return sizes;
}

const packageOf = (file) => file.match(/^(@[^/]+\/)?[^/]+/)[0];

/** Adds up the files of each package, except of the one that is being looked into. */
export function groupSources(sizes, openPackage) {
  const sums = new Map();
  for (const [file, size] of sizes) {
    const isShown = /^(src|index\.ts)/.test(file) || packageOf(file) === openPackage;
    const name = isShown ? file : packageOf(file);
    sums.set(name, (sums.get(name) ?? 0) + size);
  }
  return sums;
}
