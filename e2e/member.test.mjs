/** A member's way through the running app, on a phone and on a tablet. */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { closeWelcomeCards, openApp, signIn } from './app.mjs';

let app;
before(async () => {
  app = await openApp();
});
after(() => app?.close());

const sent = (method, path) =>
  app.sandbox.requests.filter((call) => call.method === method && call.path.startsWith(path));

for (const size of ['phone', 'tablet']) {
  test(`a member signs in, shops, keeps a favourite and signs out (${size})`, async () => {
    app.sandbox.reset();
    const { page, context, done } = await app.visit(size);
    const shows = (text) => page.getByText(text).filter({ visible: true }).first().waitFor();
    const press = (text) =>
      page.getByText(text, { exact: true }).filter({ visible: true }).last().click();

    await closeWelcomeCards(page);
    await press('Log in to your existing account');
    await signIn(page, { password: 'wrong' });
    await shows(/weren't entered correctly/);
    await signIn(page);
    await press('Not now');
    await shows('£105.77 raised');

    await page
      .getByLabel(/Fernway Travel/)
      .filter({ visible: true })
      .first()
      .click();
    await shows('up to 3% donation');

    const shop = context.waitForEvent('page');
    await press('Shop now');
    const visit = new URL((await shop).url());
    assert.match(visit.searchParams.get('alertId'), /^[0-9a-f]{32}$/);
    await (await shop).getByText(/What Sam buys here raises a donation/).waitFor();

    await press('Remove from favourites');
    await shows('Add to favourites');
    assert.equal(sent('DELETE', '/api/user/me/favourites/retailers/').length, 1);

    await press('Back');
    await page.getByLabel('Account icon with link').filter({ visible: true }).first().click();
    await press('Log out');
    await page.getByLabel('login screen - enter username').waitFor();
    assert.equal(sent('POST', '/api/auth/logout').length, 1);

    await done();
  });
}
