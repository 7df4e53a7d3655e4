/** A member's way through the running app, on a phone and on a tablet. */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { addTransaction } from '../sandbox/world/members.mjs';
import { checkScreen, closeWelcomeCards, enterApp, openApp, returnToApp, signIn } from './app.mjs';
import { findRepeated, listControls, measureShifts, untilQuiet } from './start.mjs';

/**
 * One bundle, browser and sandbox serve all the tests. Each test therefore starts with
 * sandbox.reset() and a visit of its own, whose browser context holds nothing from the test
 * before.
 */
let app;
before(async () => {
  app = await openApp({ slowMs: 700 });
});
// When openApp throws, app is still undefined here, and openParts has already closed what it had
// opened.
after(() => app?.close());

/**
 * Compares only the start of the path, so an id or further query parameters may follow. It reads
 * the list at the moment of the call: wait for the effect on screen before counting.
 */
const sent = (method, path) =>
  app.sandbox.requests.filter((call) => call.method === method && call.path.startsWith(path));

for (const size of ['phone', 'tablet']) {
  test(`a member signs in, shops, keeps a favourite and signs out (${size})`, async () => {
    app.sandbox.reset();
    const { page, shown, context, done } = await app.visit(size);
    // Two ways to find a text: shows takes part of a text or a pattern and waits for the first
    // visible match, while press needs the exact text and clicks the last visible one, which lies
    // on top.
    const shows = (text) => page.getByText(text).filter({ visible: true }).first().waitFor();
    const press = (text) => shown(text).click();

    const cards = page.getByTestId('WelcomeStack');
    // Points within the cards, from their top left corner. A drag from x 280 to x 20 moves 260
    // pixels to the left and brings the second card; the reverse brings back the first. The ten
    // steps give the gesture a path to follow instead of one jump.
    const [left, right] = [20, 280].map((x) => ({ x, y: 200 }));
    await cards.dragTo(cards, { sourcePosition: right, targetPosition: left, steps: 10 });
    await page.getByLabel('carousel entry 2').waitFor();
    await cards.dragTo(cards, { sourcePosition: left, targetPosition: right, steps: 10 });
    await page.getByLabel('carousel entry 1').waitFor();
    await checkScreen(page);
    await closeWelcomeCards(page);
    await checkScreen(page);
    await press('Log in to your existing account');
    // The refusal makes the browser log an error, which visit leaves out for the login address
    // alone. The second signIn can use the same form, as fill replaces what the fields hold.
    await signIn(page, { password: 'wrong' });
    await shows(/weren't entered correctly/);
    await checkScreen(page);
    await signIn(page);
    await shows('Not now');
    await checkScreen(page);
    await press('Not now');
    await shows('£105.67 raised');
    await checkScreen(page);

    await page
      .getByLabel(/Fernway Travel/)
      .filter({ visible: true })
      .first()
      .click();
    await shows('up to 3% donation');
    await checkScreen(page);

    // Start to listen before the click: the shop's page may open before the click returns, and its
    // event would then be missed.
    const shopOpens = context.waitForEvent('page');
    await press('Shop now');
    const shop = await shopOpens;
    // The shop's address must carry an id of 32 lowercase hexadecimal digits. Without the
    // parameter, get returns null, and the match fails as well.
    assert.match(new URL(shop.url()).searchParams.get('alertId'), /^[0-9a-f]{32}$/);
    await shop.getByText(/What Sam buys here raises a donation/).waitFor();
    // The browser slows a page that is out of sight.
    await shop.close();

    await press('Remove from favourites');
    await shows('Add to favourites');
    // The path ends before the retailer's id, so this counts removals of any retailer: one press
    // may send one request only.
    assert.equal(sent('DELETE', '/api/user/me/favourites/retailers/').length, 1);

    await press('Back');
    const openMenu = () =>
      page.getByLabel('Account icon with link').filter({ visible: true }).first().click();
    // The page below a menu or a tray stays in view, but not within reach.
    const staysAbove = async () => {
      // One Tab moves the focus on from where the menu or tray has put it. If it lands on an
      // element inside a part marked aria-hidden, a keyboard can reach what a screen reader is
      // told to ignore.
      await page.keyboard.press('Tab');
      assert.equal(await page.locator('[aria-hidden="true"] :focus').count(), 0);
    };
    // Each round opens the menu afresh, and Escape must bring the account icon back into view, or
    // the next openMenu finds nothing to click.
    for (const [row, text] of [
      ['Manage your profile', '27 donations raised'],
      ['Settings', 'Manage email preferences'],
    ]) {
      await openMenu();
      await press(row);
      await shows(text);
      await checkScreen(page);
      await staysAbove();
      await page.keyboard.press('Escape');
    }
    await openMenu();
    await shows('Log out');
    await checkScreen(page);
    await staysAbove();
    await press('Log out');
    await page.getByLabel('Email address').waitFor();
    assert.equal(sent('POST', '/api/auth/logout').length, 1);

    await done();
  });
}

for (const size of ['phone', 'tablet']) {
  // The sign-in only prepares this test. What it measures is the reload, a start with a member
  // already signed in, once with prompt feature flags and once with slow ones.
  test(`a start asks for nothing twice, and home stands still (${size})`, async () => {
    app.sandbox.reset();
    const { page, done } = await app.visit(size);
    await enterApp(page);
    await page.getByText('Your favourites').waitFor();

    for (const flags of ['on time', 'late']) {
      // Requests of the round before may still be under way. Were the list emptied first, they
      // would land in it and count as part of the new start. The fault is also set before the
      // reload, so that it applies from the first request.
      await untilQuiet(app.sandbox.requests);
      app.sandbox.faults.set('feature flags', flags === 'late' ? 'slow' : 'well');
      app.sandbox.requests.length = 0;
      await page.reload();
      await page.getByText('Your favourites').waitFor();
      // Taken as soon as home shows, to compare with the list after the last answer.
      const controls = await page.evaluate(listControls);
      await untilQuiet(app.sandbox.requests);

      assert.deepEqual(findRepeated(app.sandbox.requests), [], `flags ${flags}`);
      const later = await page.evaluate(listControls);
      // Looks one way only: a control from the first list must still be in the second, unchanged,
      // while new ones may join. With A and B first and A and C later, moved holds B, and the test
      // fails.
      const moved = controls.filter((control) => !later.includes(control));
      assert.deepEqual(moved, [], `flags ${flags}`);
      const shifts = await page.evaluate(measureShifts);
      assert.ok(shifts < 0.05, `flags ${flags}: things moved by ${shifts}`);
    }
    await done();
  });
}

test('a visitor chooses a cause, signs up and supports it', async () => {
  app.sandbox.reset();
  const { page, shown, done } = await app.visit();
  // Without a name, as for the checkbox below, it finds every visible element of the role.
  const visible = (role, name) => page.getByRole(role, { name }).filter({ visible: true });

  await closeWelcomeCards(page);
  await shown('Choose a cause and create account').click();
  await shown('Barnaby Cat Rescue').waitFor();
  await checkScreen(page);
  await visible('button', 'Start typing the name of a cause...').click();
  await page.getByLabel('cause search results - search bar').fill('school');
  await shown('Owls Hill Primary School').waitFor();
  await checkScreen(page);
  // Some members have a keyboard alone.
  await visible('link', /^Owls Hill Primary School/).press('Enter');
  await shown('About Owls Hill Primary School').waitFor();
  await checkScreen(page);
  await shown('Sign up and support this cause').click();

  await shown('Continue with email').waitFor();
  await checkScreen(page);
  await shown('Continue with email').click();
  await page.getByLabel('First name').fill('Ida');
  await page.getByLabel('Last name').fill('Moss');
  await page.getByLabel('Email address').fill('ida@quillbury.test');
  await page.getByLabel('Password', { exact: true }).fill('a long password');
  const wantsLetters = visible('checkbox').first();
  // The test doesn't rely on how the box starts out, only on the space bar turning it over.
  const before = await wantsLetters.isChecked();
  await wantsLetters.press(' ');
  assert.equal(await wantsLetters.isChecked(), !before);
  await checkScreen(page);
  await shown('Create my account').click();

  await shown('Not now').click();
  await shown('Good to have you here').waitFor();
  await shown('Maybe later').click();
  // The cause chosen before there was an account must have come through the sign-up: its page now
  // stands behind the tab.
  await shown('Cause').click();
  await shown('About Owls Hill Primary School').waitFor();
  await checkScreen(page);
  await done();
});

test('a card on home opens a campaign, which leads on and back', async () => {
  app.sandbox.reset();
  const { page, shown, done } = await app.visit();
  await enterApp(page);

  // A locator searches anew at each use, so the same one serves for the second click after the way
  // back.
  const banner = page.getByLabel('Tenancy Banner');
  await banner.click();
  await shown('Once to them, once to your cause').waitFor();
  await shown('Back').click();
  await banner.click();
  await shown('Find a brand').click();
  await page.getByPlaceholder('Type a brand name...').filter({ visible: true }).last().waitFor();
  // Two openings of the campaign, two requests in the whole test. The type has to come first in
  // the query for the path to match.
  assert.equal(sent('GET', '/v2/content/?type=mobile_app_modular_template').length, 2);
  await done();
});

test('a keyboard alone opens a menu, leaves it, and reaches nothing below a page', async () => {
  app.sandbox.reset();
  const { page, done } = await app.visit();
  await enterApp(page);

  await page.getByRole('tab', { name: /^Cause Donations/ }).press('Enter');
  const menu = page.getByRole('dialog', { name: 'Help & Claim' });
  await page.getByRole('button', { name: 'Help & Claim' }).press('Enter');
  // Both conditions must hold for one element: opening the menu has to move the focus to this item
  // by itself. The wait repeats until it does.
  await menu
    .getByRole('menuitem', { name: 'Donations explained' })
    .and(page.locator(':focus'))
    .waitFor();
  await page.keyboard.press('Escape');
  await menu.waitFor({ state: 'detached' });

  await page.getByRole('tab', { name: /^Home/ }).press(' ');
  await page
    .getByRole('button', { name: /^Fernway Travel/ })
    .first()
    .press('Enter');
  await page.getByRole('button', { name: 'Shop now' }).waitFor();
  // A search by role passes over what is hidden from assistive technology, so the tab may still be
  // drawn below the page. The count doesn't wait, hence the wait for the page's button before it.
  assert.equal(await page.getByRole('tab', { name: /^Home/ }).count(), 0);
  await done();
});

test('a new member switches the reminder on before the app opens', async () => {
  app.sandbox.reset();
  // Set after the reset and before the visit, so that the app finds the toggle on at its very
  // first start.
  app.sandbox.toggles['mandatory-donation-reminder-flow'] = true;
  const { page, shown, context, done } = await app.visit();
  await closeWelcomeCards(page);
  await shown('Log in to your existing account').click();
  await signIn(page);

  await shown('Welcome!').waitFor();
  await checkScreen(page);
  await shown('Continue').click();
  await shown('Learn more').click();
  await shown('Three short steps').waitFor();
  await checkScreen(page);
  await page.getByRole('button', { name: 'Close' }).last().click();
  await shown('Three short steps').waitFor({ state: 'hidden' });
  await shown('Enable now').click();
  await shown('What we ask for').waitFor();
  await checkScreen(page);
  await shown('Agree to continue').click();
  await shown('3 steps to enable the Donation Reminder').waitFor();
  await checkScreen(page);

  // In the browser the phone's settings are a second page. Awaiting the promise twice gives the
  // same page. Check the box before returnToApp, whose change from hidden to visible tells the app
  // that the member is back.
  const settings = context.waitForEvent('page');
  await shown('Open Accessibility screen').click();
  await (await settings).getByRole('checkbox').check();
  await (await settings).close();
  await returnToApp(page);

  await shown('Start').click();
  // Each step is checked before the press that leaves it.
  for (const step of ['Continue', 'Continue', 'Done']) {
    await checkScreen(page);
    await shown(step).click();
  }
  await page.getByText('Your favourites').waitFor();
  await done();
});

test('who switches the reminder on from its settings comes back to them', async () => {
  app.sandbox.reset();
  const { page, shown, context, done } = await app.visit();
  await enterApp(page);
  await page.getByLabel('Account icon with link').filter({ visible: true }).first().click();
  await shown('Donation Reminder').click();

  const enable = page.getByTestId('donationReminderButton');
  // In CSS pixels, whatever the density of the screen.
  assert.equal((await enable.boundingBox()).height, 60);
  await enable.click();
  await shown('Agree to continue').click();
  const settings = context.waitForEvent('page');
  await shown('Open Accessibility screen').click();
  await (await settings).getByRole('checkbox').check();
  await (await settings).close();
  await returnToApp(page);

  // Unlike the flow before the first entry, this one has no steps to go through after the return:
  // the page with the instructions closes, and the settings below show the new state.
  await shown('3 steps to enable the Donation Reminder').waitFor({ state: 'hidden' });
  await shown('Donation Reminder is enabled').waitFor();
  await checkScreen(page);
  await done();
});

test('a playback tells which link opened it, and goes on by a tap on its words', async () => {
  app.sandbox.reset();
  const { page, done } = await app.visit();
  await enterApp(page);
  const links = {
    'cause-data-playback': ['CauseStatsJourneyDisplayed', 'SummaryPlaybackMonthlyTray'],
    'yearly-data-playback': ['dataPlaybackDeeplinkUsed', 'SummaryPlaybackYearlyTray'],
  };
  for (const [key, [event, screen]] of Object.entries(links)) {
    // Loads the whole page again, so the link opens a fresh start of the app, while the session in
    // the browser's storage remains.
    await page.goto(`${new URL(page.url()).origin}/?link=qby://${key}`);
    const hint = await page.getByText('Tap to continue').boundingBox();
    // Taps the middle of the words by position: a box at x 100 that is 80 wide gives 140. The
    // touch goes to whatever lies on top there, as a finger's would, even if that isn't the text
    // itself.
    await page.touchscreen.tap(hint.x + hint.width / 2, hint.y + hint.height / 2);
    // Only the first page has nothing to go back to.
    await page.getByRole('button', { name: 'Back', disabled: false }).waitFor();
    await untilQuiet(app.sandbox.requests);
    // Many requests have no body, hence the question mark. The list isn't emptied between the
    // rounds, but each link has an event name of its own. Comparing whole lists makes a missing
    // report fail, and a second one too.
    const reports = app.sandbox.requests.filter(({ body }) => body?.event === event);
    assert.deepEqual(
      reports.map(({ body }) => body.eventData.screen),
      [screen],
    );
  }
  await done();
});

test('a history that has been scrolled keeps its place, and shows opened details whole', async () => {
  app.sandbox.reset();
  const { page, done } = await app.visit('tablet');
  await enterApp(page);
  const turnTo = (tab) => page.getByRole('tab', { name: tab }).click();
  await turnTo(/^Cause Donations/);

  const list = page.getByTestId('YourDonationsList');
  const row = page.getByRole('button', { name: /Loafers Bakery/ });
  const endOf = (part) => part.evaluate((element) => element.getBoundingClientRect().bottom);
  // Scrolling by this much puts the row's lower edge on the list's. If the row ends at 1500 and
  // the list at 1000, the list scrolls by 500, and details opening under the row would be out of
  // sight unless the app scrolls further.
  const distance = (await endOf(row)) - (await endOf(list));
  await list.evaluate((box, pixels) => box.scrollBy(0, pixels), distance);
  await row.click();
  // The details end within the list as long as they are about to open.
  await page.waitForFunction(
    ([box, pixels]) => box.scrollTop > pixels + 1,
    [await list.elementHandle(), distance],
  );
  assert.ok((await endOf(page.getByText('Query this donation'))) < (await endOf(list)));

  // Remembered with the list scrolled and the details open. The donation added below comes in
  // above this row, and must not push it down.
  const place = await row.boundingBox();
  await turnTo(/^Home/);
  const sam = app.sandbox.world.members[0];
  // Goes straight into the sandbox's data, so the app learns of it only by asking again when the
  // tab returns. The amount is in pence: 4321 shows as £43.21.
  addTransaction(app.sandbox.world, sam, { when: new Date(), donationAmount: 4321 });
  await turnTo(/^Cause Donations/);
  // The total may be scrolled out of sight, so it only has to be in the page. It proves that the
  // new list has arrived; comparing places earlier would prove nothing.
  await page.getByText('28 donations in total').waitFor({ state: 'attached' });
  assert.deepEqual(await row.boundingBox(), place);
  await list.evaluate((box) => box.scrollTo(0, 0));
  await page.getByText('£43.21').waitFor();
  await done();
});

/** Each link comes with a text that shows when its screen has been drawn. */
async function openLinks(email, screens) {
  app.sandbox.reset();
  const { page, done } = await app.visit();
  // Without a password in the member, signIn takes the sandbox's usual one.
  await enterApp(page, { email });
  await page.getByText('Your favourites').waitFor();

  // One sign-in serves all the links, as each goto keeps the browser context. Errors logged on any
  // of the screens gather until done, which then fails for all of them together.
  for (const [key, text] of Object.entries(screens)) {
    await page.goto(`${new URL(page.url()).origin}/?link=qby://${key}`);
    await page.getByText(text).filter({ visible: true }).first().waitFor();
    await checkScreen(page);
  }
  await done();
}

// To add a screen, give its link without the scheme and a text that it alone shows: one that is
// also on another screen could end the wait too early. The promise is returned, so the test lasts
// until the final link.
test('the screens that links open shut nobody out', () =>
  openLinks('sam@quillbury.test', {
    browse: 'Groceries',
    offers: 'Top offers',
    donations: 'Help & Claim',
    account: 'Settings',
    'notification-settings': 'Notifications are disabled',
    'guided-favourites': 'Favourite your top brands',
    'cause-referral-qr': 'Share your cause link',
    'cause-data-playback': 'Tap to continue',
    'modularcampaign/winter-gifts': 'Once to them, once to your cause',
    'modularcampaign/with-gaps': 'The end of the page',
    'campaign/first-gift': 'The first gift is on us',
    'singlepagemessage/film': 'A film in one minute',
    'singlepagemessage/without-buttons': 'Close',
    'dr-settings': 'Donation Reminder is disabled',
    'dr-success': 'Donation Reminder enabled',
    streaks: 'day streak!',
  }));

// A run of its own, because openLinks signs in one member for all its links.
test("nor do those of an administrator's cause", () =>
  openLinks('alex@quillbury.test', {
    'cause-admin': 'Overall performance',
    'cause-admin/insights': 'Shops completed',
    'cause-admin/tools': 'Grow your supporters',
  }));

test('an administrator can press every setting', async () => {
  app.sandbox.reset();
  const { page, done } = await app.visit('phone');
  await enterApp(page, { email: 'alex@quillbury.test' });
  await page.getByLabel('Account icon with link').filter({ visible: true }).first().click();
  await page.getByText('Settings', { exact: true }).click();
  for (const text of ['Create a new cause', 'Delete your account on quillbury']) {
    // A trial waits until the element is visible, still, enabled and not covered, but doesn't
    // click. So nothing is created or deleted, and the second setting is still on the same screen.
    await page.getByText(text).click({ trial: true });
  }
  await done();
});
