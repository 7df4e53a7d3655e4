/*
 * Finds an installed Chromium and starts it through playwright-core, which brings no browser of
 * its own; the search runs at each launch, so a missing browser fails there and not on import.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // The order of folders in PATH outranks the order of NAMES.
  const found = folders
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find((file) => existsSync(file));
  // CHROMIUM_PATH wins over PATH; its file has not been checked yet, hence the test below.
  const path = process.env.CHROMIUM_PATH || found;
  if (!path || !existsSync(path)) {
    throw new Error(
      path
        ? `CHROMIUM_PATH names a file that does not exist: ${path}`
        : 'No Chromium on PATH: install it, or name it in CHROMIUM_PATH.',
    );
  }
  return path;
}

/** A browser that reaches nothing but this machine. */
export const launchBrowser = () =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      '--disable-background-networking',
      '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost',
    ],
  });

export const SIZES = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1024, height: 768 },
};
