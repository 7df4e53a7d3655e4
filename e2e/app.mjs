import assert from 'node:assert/strict';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { startSandbox } from '../sandbox/server.mjs';
import { PASSWORD } from '../sandbox/world/members.mjs';
import { launchBrowser, SIZES } from '../scripts/browser.mjs';
import { bundle } from '../scripts/bundle.mjs';
import { serveSite } from '../scripts/staticSite.mjs';

/** Bundles the app for the browser and serves it beside a sandbox of its own. */
export async function openApp({ edition = 'quillbury' } = {}) {
  const sandbox = await startSandbox({ port: 0, edition });
  const folder = join(tmpdir(), `quillbury-e2e-${edition}`);
  bundle('web', folder, { env: { SANDBOX_ORIGIN: sandbox.site, APP_NAME: edition } });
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
      page.on('pageerror', (error) => errors.push(`uncaught: ${error.stack ?? error}`));
      page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text());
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
    },
  };
}

export async function signIn(page, email = 'sam@quillbury.test') {
  await page.getByRole('button', { name: /log in/i }).click();
  await page.getByLabel(/email/i).fill(email);
  await page.getByLabel(/^password/i).fill(PASSWORD);
  await page.getByRole('button', { name: /^log in/i }).last().click();
}
