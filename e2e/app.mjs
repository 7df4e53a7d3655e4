import assert from 'node:assert/strict';
import { cpSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

import { startSandbox } from '../sandbox/server.mjs';
import { PASSWORD } from '../sandbox/world/members.mjs';
import { launchBrowser, SIZES } from '../scripts/browser.mjs';
import { bundle, projectFolder, temporaryFolder } from '../scripts/bundle.mjs';
import { sandboxEnvironment } from '../scripts/settings.mjs';
import { serveSite } from '../scripts/staticSite.mjs';

const PHONE_LAYOUT = 'e2e/phoneLayout.js';

/** Opens all that a journey needs. When a part fails, the others close: what is open keeps the run alive. */
async function openParts({ edition, slowMs }) {
  const parts = [];
  const open = async (opening) => {
    const part = await opening;
    parts.push(part);
    return part;
  };
  const close = () => Promise.all(parts.map((part) => part.close()));
  try {
    const browser = await open(launchBrowser());
    const sandbox = await open(startSandbox({ port: 0, edition, slowMs }));
    const folder = temporaryFolder('quillbury-e2e-');
    await bundle('web', folder, { env: sandboxEnvironment(sandbox.site, edition) });
    for (const path of [PHONE_LAYOUT, 'node_modules/yoga-layout/dist']) {
      cpSync(join(projectFolder, path), join(folder, path), { recursive: true });
    }
    const site = await open(serveSite(folder));
    return { browser, sandbox, site, close };
  } catch (error) {
    await close();
    throw error;
  }
}

/** Bundles the app for the browser and serves it beside a sandbox of its own. */
export async function openApp({ edition = 'quillbury', slowMs } = {}) {
  const { browser, sandbox, site, close } = await openParts({ edition, slowMs });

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
        const { url } = message.location();
        const isRefusal =
          url === `${sandbox.site}/api/login` ||
          // Some days have no task of their own.
          (url.includes('type=mobile_app_daily_task') && message.text().includes('404'));
        if (message.type() === 'error' && !isRefusal) errors.push(`${message.text()} ${url}`);
      });
      await page.goto(site.url + path);
      return {
        page,
        context,
        /** The topmost element with just this text: the screens below are still drawn. */
        shown: (text) => page.getByText(text, { exact: true }).filter({ visible: true }).last(),
        async done() {
          await context.close();
          assert.deepEqual(errors, []);
        },
      };
    },
    close,
  };
}

const AXE = createRequire(import.meta.url).resolve('axe-core/axe.min.js');
const RULES = {
  // Only a browser asks: it gives the focus to a box that scrolls by itself, and phones need none.
  'scrollable-region-focusable': { enabled: false },
};
const WCAG_2_2_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

async function findBarriers(page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ path: AXE });
  const { violations } = await page.evaluate((options) => window.axe.run(options), {
    runOnly: WCAG_2_2_AA,
    rules: RULES,
  });
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => [id, html, failureSummary].join('\n')),
  );
}

const findLayoutFaults = (page) =>
  page.evaluate(async (path) => (await import(path)).findDifferences(), `/${PHONE_LAYOUT}`);

/**
 * Fails when the screen on view shuts somebody out, or when phones would lay it out otherwise: call it
 * for each screen that a journey reaches.
 */
export async function checkScreen(page) {
  for (const findFaults of [findBarriers, findLayoutFaults]) {
    if ((await findFaults(page)).length === 0) continue;
    // What is on its way in is pale, and reads worse than it will.
    await setTimeout(1000);
    assert.deepEqual(await findFaults(page), []);
  }
}

/** A tab that is out of sight counts as an app in the background, which this browser leaves to us. */
export const returnToApp = (page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** The welcome cards lie over the welcome screen at the first launch. */
export const closeWelcomeCards = (page) => page.getByTestId('CloseButton').first().click();

export async function signIn(page, { email = 'sam@quillbury.test', password = PASSWORD } = {}) {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByText('Log in', { exact: true }).last().click();
}

/** From the first launch to home, for a member who wants no notifications yet. */
export async function enterApp(page, member) {
  await closeWelcomeCards(page);
  await page.getByText('Log in to your existing account').click();
  await signIn(page, member);
  await page.getByText('Not now', { exact: true }).click();
}
