import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { startSandbox } from '../sandbox/server.mjs';
import { PASSWORD } from '../sandbox/world/members.mjs';
import { launchBrowser, SIZES } from '../scripts/browser.mjs';
import { bundle } from '../scripts/bundle.mjs';
import { serveSite } from '../scripts/staticSite.mjs';

/** Bundles the app for the browser and serves it beside a sandbox of its own. */
export async function openApp({ edition = 'quillbury', slowMs } = {}) {
  const sandbox = await startSandbox({ port: 0, edition, slowMs });
  const folder = mkdtempSync(join(tmpdir(), 'quillbury-e2e-'));
  await bundle('web', folder, { env: { SANDBOX_ORIGIN: sandbox.site, APP_NAME: edition } });
  const site = await serveSite(folder);
  const browser = await launchBrowser();

  return {
    sandbox,
    /** A first visit: nothing is stored. `done` checks that nothing went wrong on the way. */
    async visit(size = 'phone', path = '') {
      const context = await browser.newContext({
        viewport: SIZES[size],
        hasTouch: true,
        isMobile: true,
        reducedMotion: 'reduce',
      });
      const page = await context.newPage();
      page.setDefaultTimeout(15_000);
      const errors = [];
      context.on('weberror', (event) => errors.push(`uncaught: ${event.error().stack}`));
      page.on('console', (message) => {
        // The browser itself reports every refused request; refusing a sign-in is part of a journey.
        const isRefusal = message.location().url === `${sandbox.site}/api/login`;
        if (message.type() === 'error' && !isRefusal) errors.push(message.text());
      });
      await page.goto(site.url + path);
      return {
        page,
        context,
        async done() {
          await context.close();
          assert.deepEqual(errors, []);
        },
      };
    },
    async close() {
      await browser.close();
      site.close();
      await sandbox.close();
      rmSync(folder, { recursive: true, force: true });
    },
  };
}

/** The welcome cards lie over the welcome screen at the first launch. */
export const closeWelcomeCards = (page) => page.getByTestId('CloseButton').first().click();

export async function signIn(page, { email = 'sam@quillbury.test', password = PASSWORD } = {}) {
  await page.getByLabel('login screen - enter username').fill(email);
  await page.getByLabel('login screen - enter password').fill(password);
  await page.getByText('Log in', { exact: true }).last().click();
}
