/** A partner edition lets in the members of its own causes, and moves the others to its own. */
import { after, before, test } from 'node:test';

import { checkScreen, closeWelcomeCards, openApp, signIn } from './app.mjs';

/**
 * Stays undefined when openApp fails, which is why the closing step asks before it calls close.
 */
let app;
before(async () => {
  app = await openApp({ edition: 'ambervale' });
});
after(() => app?.close());

/**
 * Brings a visitor as far as a sent login form, checking the screen both with the welcome cards
 * and without them. What follows a login differs between members, so each test waits for it
 * itself.
 */
async function visitAs(email) {
  const visit = await app.visit();
  const { page, shown } = visit;
  const press = (text) => shown(text).click();
  await checkScreen(page);
  await closeWelcomeCards(page);
  await checkScreen(page);
  // More than one text may begin with "log in", and a click needs a single target: the last one is
  // taken.
  await page
    .getByText(/^log in/i)
    .last()
    .click();
  await signIn(page, { email });
  return { ...visit, press };
}

test('a member of another cause changes to the partner’s and enters the app', async () => {
  const { page, press, done } = await visitAs('gail@quillbury.test');
  await page.getByText('This account already supports').waitFor();
  // The app lets nobody past by starting again.
  await page.reload();
  await page.getByText('Change my cause').waitFor();
  await checkScreen(page);
  await press('Change my cause');
  await press('Confirm');
  await page.getByText('You now support').waitFor();
  await checkScreen(page);
  await press('Continue');
  await press('Not now');
  await press('Cause');
  await page.getByText('About Ambervale Community Fund').waitFor();
  await done();
});

// Nothing here answers a question about causes, so "Not now" has to come straight after the login.
test('a member of a partner’s cause enters at once', async () => {
  const { page, press, done } = await visitAs('rowan@quillbury.test');
  await press('Not now');
  await press('Cause');
  await page.getByText('About Ambervale North Juniors').waitFor();
  await done();
});
