/*
 * Tests the confirmation page and its information page against a fake service, on a fake clock.
 * serve answers requests for donations with records whose amount follows from the id, open renders
 * the page and lets the first load settle, and pass moves time on. The content, the animation and
 * navigation are mocks that are set up anew before each test, so a test changes only what it is
 * about.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE, signInMember, type SentRequest } from '@/core/http/testing';
import { queryContent } from '@/core/api/queryContent';
import { setDRStatus } from '@/core/appState/actions';
import * as device from '@/core/config/device';
import { setExpermientData } from '@/core/flags/features';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { VectorAnimation } from '@/platform/vectorAnimation';

import { DonationConfirmationNotification } from './DonationConfirmationNotification';
import { DonationConfirmationPage } from './DonationConfirmationPage';

// Jest hoists these mocks above the imports, so the page gets the fakes when it is loaded.
jest.mock('@/core/api/queryContent', () => ({ queryContent: jest.fn() }));
// Renders nothing, but records its calls, which is how the tests tell whether an animation was
// shown.
jest.mock('@/platform/vectorAnimation', () => ({ VectorAnimation: jest.fn(() => null) }));

// Timers fire only when pass moves the clock, so a test has to call it before it looks for
// anything that arrives later.
jest.useFakeTimers();

/**
 * The status is part of each text, so an assertion on the text shows which copy was chosen.
 */
const copy = (status_key: string) => ({
  status_key,
  main_title: `It is ${status_key}`,
  reward_title: `Reward for ${status_key}`,
});
const CONTENT = {
  all_mobile_donation_confirmation: {
    items: [{ donation_status: ['Pending', 'Confirmed', 'Declined'].map(copy) }],
  },
};

let navigate: jest.SpyInstance;
beforeEach(() => {
  signInMember();
  // The reset also drops one-time answers that an earlier test queued but did not use.
  jest.mocked(queryContent).mockReset().mockResolvedValue(CONTENT);
  jest.mocked(VectorAnimation).mockClear();
  // Navigation does nothing here beyond recording where it would have gone.
  navigate = jest.spyOn(navigationRef, 'navigate').mockReset().mockReturnValue();
});

/** Gives every donation the same record, with an amount that tells its id. */
const serve = (fields: object = {}) =>
  fakeService(({ url }) => {
    // Undefined for requests that are not about a donation; those get the fingerprint answer
    // below.
    const id = /user\/me\/transactions\/(.+)/.exec(url)?.[1];
    // The id is also the amount in pence: '100' shows as £1.00 and '200' as £2.00. The given
    // fields are spread last, so they override these defaults, even with null.
    const transaction = {
      id,
      status: 'Confirmed',
      donationAmount: Number(id),
      transactionDate: '2024-05-01T10:15:00.000Z',
      ...fields,
    };
    return { details: id ? { transaction } : { fingerprint: 'F' } };
  });

/**
 * Even 0 ms is useful: the async version lets settled promises run their callbacks, and act
 * applies the state changes that follow.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

const page = (store: ReturnType<typeof setupStore>, transactionId?: string) => (
  <Provider store={store}>
    <DonationConfirmationPage route={{ params: { transactionId } }} />
  </Provider>
);

/**
 * Returns a function that renders the same tree with another id. The page stays mounted and only
 * its parameter changes, as when a link arrives while it is on view.
 */
async function open(transactionId?: string, store = setupStore()) {
  const { rerender } = render(page(store, transactionId));
  await pass();
  return (nextId: string) => rerender(page(store, nextId));
}

/**
 * sent holds other requests too, such as analytics events, so only those for donations are kept.
 */
const donationRequests = (sent: SentRequest[]) =>
  sent.filter(({ url }) => url.includes('/transactions/'));

test('a link to another donation replaces the receipt on view', async () => {
  serve();
  const openNext = await open('100');
  expect(screen.getByText('£1.00')).toBeOnTheScreen();
  openNext('200');
  // Checked before time moves on: the old receipt must be gone while the new one is still loading.
  expect(screen.queryByText('£1.00')).toBeNull();
  await pass();
  expect(screen.getByText('£2.00')).toBeOnTheScreen();
});

// Covers how the service's statuses map to the three copies: 'Tobepaid' counts as Confirmed, while
// an unknown status or none at all counts as Pending.
test.each([
  ['investigating', 'It is Pending'],
  ['Tobepaid', 'It is Confirmed'],
  ['Lost', 'It is Pending'],
  [null, 'It is Pending'],
  ['Declined', 'It is Declined'],
])('a donation with the status %s says "%s"', async (status, line) => {
  // The unreadable date is there to show that the page still renders with one.
  serve({ status, transactionDate: 'unreadable' });
  await open('100');
  expect(screen.getByText(line)).toBeOnTheScreen();
  const isDeclined = status === 'Declined';
  const struck = isDeclined ? 'line-through' : undefined;
  // Only a declined amount is struck through. For the others the expected style is undefined,
  // which means no line.
  expect(screen.getByText('£1.00')).toHaveStyle({ textDecorationLine: struck });
  const heading = isDeclined ? 'Declined' : 'We’ve tracked your donation!';
  expect(screen.getByRole('heading', { name: heading })).toBeOnTheScreen();
  expect(jest.mocked(VectorAnimation).mock.calls.length > 0).toBe(!isDeclined);
});

test('nothing flies for a member who reduces motion', async () => {
  // Answers true for one call only, so later tests get the usual answer again.
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValueOnce(true);
  serve();
  await open('100');
  expect(screen.getByText('£1.00')).toBeOnTheScreen();
  expect(VectorAnimation).not.toHaveBeenCalled();
});

test('a donation that came from no shop says nothing of a shop', async () => {
  serve({ transactionType: 'Goodwill', transactionValue: null });
  await open('100');
  // The day of 2024-05-01T10:15 in the British order, day before month.
  expect(screen.getByText('01/05/2024')).toBeOnTheScreen();
  expect(screen.queryByText(/Retailer|Eligible amount/)).toBeNull();
  expect(screen.queryByTestId('retailer-image')).toBeNull();
});

test('a donation that the service tells nothing about has a page without a receipt', async () => {
  // The request succeeds but holds no transaction. That is not a failure, so the page opens and
  // leaves out just the receipt.
  fakeService(() => ({ details: {} }));
  await open('100');
  expect(screen.getByText('View your donation history')).toBeOnTheScreen();
  expect(screen.queryByText('Purchase Date')).toBeNull();
});

// A missing id and two strings that isTransactionId refuses. '..' would be read as a step up in a
// path.
test.each([undefined, '', '..'])('without an id (%j) nothing is asked for', async (id) => {
  const sent = serve();
  await open(id);
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(donationRequests(sent)).toEqual([]);
  expect(queryContent).not.toHaveBeenCalled();
});

// Either failure alone is enough for the error view. At first the service is offline while the
// content loads; after one refresh the donation loads but the content is rejected; the second
// refresh gets both.
test('after a failure both are asked for again', async () => {
  fakeService(() => OFFLINE);
  await open('100');
  serve();
  jest.mocked(queryContent).mockRejectedValueOnce(new Error());
  fireEvent.press(screen.getByText('Refresh'));
  await pass();
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Refresh'));
  await pass();
  expect(screen.getByText('£1.00')).toBeOnTheScreen();
});

// Only the iPhone gets the experiment's tray; Android and the iPad share the other one, although
// the iPad is iOS as well. isAndroidDR follows the platform, not the tray.
test.each([
  ['an iOS phone', true, false, 'DonationReminderExperimentTrayStack'],
  ['an Android phone', false, false, 'DonationReminderModalTrayStack'],
  ['an iPad', true, true, 'DonationReminderModalTrayStack'],
])('on %s the reminder card opens the tray of that device', async (_, ios, tablet, tray) => {
  jest.spyOn(device, 'isIOS').mockReturnValue(ios);
  jest.spyOn(device, 'isAndroid').mockReturnValue(!ios);
  jest.spyOn(device, 'isPhone').mockReturnValue(!tablet);
  serve();
  const store = setupStore();
  // The cast lets the test give just the variant's name, without building the full type.
  const variant = { variantName: 'Treatment' } as never;
  store.dispatch(setExpermientData('mobile-improve-dr-tray', variant));
  await open('100', store);
  fireEvent.press(screen.getByText('Get donations in one tap, next time!'));
  expect(navigate).toHaveBeenCalledWith(tray, { isAndroidDR: !ios });
});

test('members with the reminder are sent to their stamp card', async () => {
  const sent = serve();
  const store = setupStore();
  // With the reminder on, the page shows the reward card in place of the reminder card.
  store.dispatch(setDRStatus(true));
  await open('100', store);
  fireEvent.press(screen.getByText('Reward for Confirmed'));
  expect(navigate).toHaveBeenCalledWith('RewardsTab');
  // Events are not looked for at once: time is moved on so that the request carrying them can go
  // out.
  await pass(500);
  expect(sent.map(({ body }) => body)).toContainEqual(
    expect.objectContaining({
      event: 'tappedPromoCard',
      eventData: expect.objectContaining({ type: 'rewardPromoCard' }),
    }),
  );
});

test('the page about the status tells what helped, and takes questions', async () => {
  const sent = serve();
  const openUrl = jest.spyOn(links, 'openURL').mockResolvedValue();
  const goBack = jest.fn();
  const params = {
    title: 'Why?',
    showPromoCard: true,
    rewardTitle: 'You may have earned a stamp',
    screenName: 'Pending',
    donationID: '987',
  } as const;
  // Rendered without a store or the confirmation page, since all it shows comes from its
  // parameters.
  render(<DonationConfirmationNotification navigation={{ goBack }} route={{ params }} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Thumbs up' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Thumbs down' }));
  fireEvent.press(screen.getByText('Report a problem with your donations'));
  fireEvent.press(screen.getByText('You may have earned a stamp'));
  expect(navigate).toHaveBeenCalledWith('RewardsTab');
  // Pressed last, and the order of all these presses is the order of the names expected below.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await pass(500);
  expect(goBack).toHaveBeenCalled();
  expect(openUrl.mock.calls[0][0]).toContain('/claim/missing-donation/new/987/?origin=');
  // Not each request needs to have a body, hence the optional access in the filter. Events of
  // other categories are dropped before the names are compared.
  const events = sent.map(({ body }) => body as { category?: string; event?: string });
  expect(
    events.filter((body) => body?.category === 'donationConfirmation').map(({ event }) => event),
  ).toEqual([
    'likedPendingInfo',
    'notLikedPendingInfo',
    'tappedPendingInfoReport',
    'tappedPendingInfoPromoCard',
    'tappedPendingInfoBack',
  ]);
});
