/*
 * Shows the cause page to a member and checks what becomes of answers that arrive late, fail or
 * change. The API, the content query, navigation and the window size are mocked with defaults that
 * let the page load. A test replaces only the answers it is about, often for a single call, and
 * queues them before the step that asks for them. `showAsMember` gives back the store, the events
 * sent and `comeBack`, which plays the member's return to the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ApiClient } from '@/core/api/ApiClient';
import * as graphql from '@/core/api/queryContent';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { signInMember } from '@/core/http/testing';
import * as navigationRef from '@/core/navigation/navigationRef';
import * as pages from '@/core/navigation/watchPage';
import { ACTIONS } from '@/core/store/actions';
import type { Cause } from '@/core/api/causes';
import { storage } from '@/platform/storage';
import * as windowFacts from '@/platform/windowFacts';

import { CAUSE, showAsMember } from '../testing';
import { CauseDetails } from './CauseDetails';

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
const getCauseByHash = jest.spyOn(ApiClient, 'getCauseByHash');
const getFeatureToggles = jest.spyOn(ApiClient, 'getFeatureToggles');
const useWindow = jest.spyOn(windowFacts, 'useWindow');
jest.spyOn(ApiClient, 'getLeaderboard').mockResolvedValue([]);
jest.spyOn(ApiClient, 'getLeaderboardMe').mockResolvedValue({} as never);
/**
 * Not reset between tests, so another answer has to be queued with a `Once` form; the default then
 * returns by itself.
 */
const queryContent = jest.spyOn(graphql, 'queryContent').mockResolvedValue({
  all_referral_section: { items: [{ app_referral_cta_text: 'Ask a friend' }] },
});

/**
 * Both are on by default, so that the website and the charity number can be looked for.
 */
const TOGGLES = { 'mobile-app-cause-details-url': true, 'mobile-app-cause-details-charity': true };

beforeEach(() => {
  // `mockClear` forgets the calls but keeps the empty implementation. The requests below are reset
  // instead, which also drops answers left in the queue.
  navigate.mockClear();
  getCauseByHash.mockReset().mockResolvedValue(CAUSE);
  getFeatureToggles.mockReset().mockResolvedValue(TOGGLES);
  useWindow.mockReturnValue({ width: 390, height: 844 });
});

// One test turns on a fake clock; the others count on the real one.
afterEach(() => jest.useRealTimers());

test('a supporter sees the cause and invites others to it', async () => {
  const { events } = showAsMember(<CauseDetails />);
  expect(await screen.findByText('£1,234.50 raised')).toBeTruthy();
  for (const text of ['10,250 supporters', 'Leeds, West Yorkshire', 'www.marshlane.example']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getByText('Charity number: 1234567')).toBeTruthy();

  fireEvent.press(screen.getByText('Ask a friend'));
  expect(navigate).toHaveBeenCalledWith('CauseReferralModalTrayStack');
  expect(screen.getByText('We hand out parcels on Tuesdays & Fridays.')).toBeTruthy();
  // This description is short enough to stand whole, so there is nothing to read on.
  expect(screen.queryByText('read more')).toBeNull();
  await waitFor(() =>
    expect(events('cause')).toEqual(['displayedScreen', 'tappedInvitePeopleToJoin']),
  );
});

test('without its invitation the cause is shown all the same', async () => {
  queryContent.mockRejectedValueOnce(new Error('500'));
  showAsMember(<CauseDetails />);
  expect(await screen.findByText('£1,234.50 raised')).toBeTruthy();
  expect(screen.queryByTestId('QRAndReferrals-InviteButton')).toBeNull();
});

test('nor does the cause wait for it', async () => {
  // A promise that never settles: a page that waited for its invitation would never show the
  // cause.
  queryContent.mockReturnValueOnce(new Promise(() => {}));
  showAsMember(<CauseDetails />);
  expect(await screen.findByText('£1,234.50 raised')).toBeTruthy();
});

test('a long description can be read on, and folded again', async () => {
  // The repeated sentence fills 210 characters, so the last words come well after the place where
  // the text is cut.
  const info = `<p>${'We hand out parcels. '.repeat(10)}Come on Fridays.</p>`;
  const { events } = showAsMember(<CauseDetails />, { cause: { ...CAUSE, info } });
  fireEvent.press(await screen.findByText('read more'));
  expect(screen.getByText(/Come on Fridays/)).toBeTruthy();
  fireEvent.press(screen.getByText('read less'));
  expect(screen.queryByText(/Come on Fridays/)).toBeNull();
  await waitFor(() =>
    expect(events('experimentAction')).toEqual([
      'causeScreenAboutShowMoreTapped',
      'causeScreenAboutShowLessTapped',
    ]),
  );
});

test('a cause that cannot be loaded can be asked for again', async () => {
  getCauseByHash.mockRejectedValueOnce(new Error('500'));
  const { events } = showAsMember(<CauseDetails />);
  // Also waits for the button to appear, since `getByRole` throws until it is there, and `waitFor`
  // tries again.
  const refreshed = () =>
    waitFor(() => expect(screen.getByRole('button', { name: 'Refresh' })).not.toBeBusy());
  await refreshed();

  // Without its figures an answer is of no use either.
  getCauseByHash.mockResolvedValueOnce({ ...CAUSE, donationTotal: undefined });
  fireEvent.press(screen.getByText('Refresh'));
  // Makes sure that the second try has begun; otherwise the wait below could pass on the state
  // left by the first.
  expect(screen.getByRole('button', { name: 'Refresh' })).toBeBusy();
  await refreshed();

  fireEvent.press(screen.getByText('Refresh'));
  expect(await screen.findByText('£1,234.50 raised')).toBeTruthy();
  // The rejected request and the answer without a total are reported alike. The third try succeeds
  // and adds no report.
  const report = `monitoringEvent: Error retrieving cause for hash: ${CAUSE.hash}`;
  expect(events('monitoring')).toEqual([report, report]);
});

test('who comes back finds the figures of the day, and what was there when they fail', async () => {
  // Only the flag of the yearly summary is on, and its button is looked for at the end, when the
  // flags could not be read again.
  getFeatureToggles.mockResolvedValue({ 'yearly-summary': true });
  const { comeBack } = showAsMember(<CauseDetails />);
  expect(await screen.findByText('£1,234.50 raised')).toBeTruthy();
  expect(getCauseByHash).toHaveBeenCalledTimes(1);

  getCauseByHash.mockResolvedValueOnce({ ...CAUSE, donationTotal: 2000 });
  await comeBack();
  expect(screen.getByText('£2,000.00 raised')).toBeTruthy();

  // Cause and flags fail together on this return, so the figure of 2000 and the summary must both
  // be those kept from before.
  getCauseByHash.mockRejectedValueOnce(new Error('500'));
  getFeatureToggles.mockRejectedValueOnce(new Error('500'));
  await comeBack();
  expect(screen.getByText('£2,000.00 raised')).toBeTruthy();
  expect(screen.getByText('Your Donation Day summary')).toBeTruthy();
});

test('a member whose account came without a cause can ask for it again', async () => {
  const account = jest.spyOn(ApiClient, 'getUserData');
  const answer = (cause: Partial<Cause>) =>
    account.mockResolvedValueOnce({ userDataResponse: { cause } } as never);
  // Queued before the page is drawn, for the account request it sends on opening. The answer with
  // a cause is queued only afterwards, for the press on "Refresh".
  answer({ hash: '' });
  showAsMember(<CauseDetails />, { cause: { ...CAUSE, hash: '' } });

  answer(CAUSE);
  fireEvent.press(await screen.findByText('Refresh'));
  expect(await screen.findByText('£1,234.50 raised')).toBeTruthy();
});

test('a cause that comes after its member has logged out is not the next member’s', async () => {
  let answer = (_: object) => {};
  // Holds the account answer back until the test calls `answer`, by which time the member has
  // logged out.
  jest
    .spyOn(ApiClient, 'getUserData')
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve as typeof answer)));
  const { store } = showAsMember(<CauseDetails />, { cause: { ...CAUSE, hash: '' } });
  await signInMember();
  await requestHandler.logout();
  await act(async () => answer({ userDataResponse: { cause: CAUSE } }));
  // The late answer carried the hash of `CAUSE`, so an unchanged empty hash shows that it was
  // dropped.
  expect(store.getState().appState.cause.hash).toBe('');
});

test('after a change of cause the late answer for the old one is not shown', async () => {
  let answerOld: (cause: Cause) => void = () => {};
  // The request for the first cause stays open while the member changes to another.
  getCauseByHash.mockReturnValueOnce(new Promise((resolve) => (answerOld = resolve)));
  const { store } = showAsMember(<CauseDetails />);

  // A total of 0 gives a text of its own, by which the new cause's figures can be told from the
  // old one's.
  const next = { ...CAUSE, hash: '2'.repeat(40), name: 'Harbour Club', donationTotal: 0 };
  getCauseByHash.mockResolvedValue(next);
  act(() => void store.dispatch({ type: ACTIONS.UpdateUserCause, payload: next }));
  expect(await screen.findByText('No donations raised yet')).toBeTruthy();
  await act(async () => answerOld(CAUSE));
  expect(screen.getByText('Harbour Club')).toBeTruthy();
  expect(screen.queryByText('Marsh Lane Food Bank')).toBeNull();
});

test('the monthly summary stands out until it has been opened', async () => {
  // Months count from 0, so this is 15 January 2024 and the summary is that of December 2023.
  // `advanceTimers` lets the fake clock run along with real time, without which waiting for
  // elements could hang.
  jest.useFakeTimers({ now: new Date(2024, 0, 15), advanceTimers: true });
  const { sent, comeBack } = showAsMember(<CauseDetails />, {
    variantKey: 'Treatment',
    // By this clock the answers of the other tests are still fresh.
    user: { id: 43, firstName: 'Ada', lastName: 'Bell', emailAddress: 'ada@quillbury.test' },
  });
  expect(await screen.findByText('Ready to view!')).toBeTruthy();
  expect(screen.getByText('From 01/12/23 to 31/12/23 ')).toBeTruthy();
  // The member has gone elsewhere before it could open.
  jest.spyOn(pages, 'watchPage').mockReturnValueOnce(() => true);
  fireEvent.press(screen.getByText('View your December update'));
  // Waits a full second, so that navigation which is merely late would be noticed as well. The
  // summary must not count as seen either.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.getByText('Ready to view!')).toBeTruthy();

  fireEvent.press(screen.getByText('View your December update'));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SummaryPlaybackMonthlyTray'));
  // Opening the summary is what leaves this mark on the device, and the call to view it goes away
  // with it.
  expect(await storage.getItem('@dataPlaybackSeen')).toBe('true');
  expect(screen.queryByText('Ready to view!')).toBeNull();

  // In February the summary is that of January. The cause request of this return never settles, so
  // the new month has to show without waiting for it.
  jest.setSystemTime(new Date(2024, 1, 1));
  getCauseByHash.mockReturnValueOnce(new Promise(() => {}));
  await comeBack();
  expect(screen.getByText('View your January update')).toBeTruthy();
  // The member's id 43 is sent as text.
  expect(sent.find(({ url }) => url.endsWith('/evaluation'))?.body).toMatchObject({
    entityID: '43',
    flagKey: 'cause-data-playback',
    entityContext: { shouldBeInExperiment: true },
  });
});

test('the yearly summary takes its place, and leaves no trace on the device', async () => {
  // The test before leaves this key set. Only when it is gone does the null at the end prove that
  // the yearly summary wrote nothing.
  await storage.removeItem('@dataPlaybackSeen');
  getFeatureToggles.mockResolvedValue({ ...TOGGLES, 'yearly-summary': true });
  showAsMember(<CauseDetails />, { variantKey: 'control' });
  fireEvent.press(await screen.findByText('Your Donation Day summary'));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SummaryPlaybackYearlyTray'));
  expect(await storage.getItem('@dataPlaybackSeen')).toBeNull();
});

test('on a tablet the logo follows when its header has been scrolled away', async () => {
  // This width brings up the tablet page, which the scroll events below are sent to.
  useWindow.mockReturnValue({ width: 1024, height: 768 });
  const { events } = showAsMember(<CauseDetails />);
  await screen.findByText('£1,234.50 raised');
  const size = {
    contentSize: { width: 1024, height: 2000 },
    layoutMeasurement: { width: 1024, height: 688 },
  };
  // Three points on the way in: at 490 the bar is 112 above its place, at 518 half of that, and at
  // 600 it has arrived.
  for (const [y, translateY] of [
    [490, -112],
    [518, -56],
    [600, 0],
  ]) {
    fireEvent.scroll(screen.getByTestId('TabletCausePage'), {
      nativeEvent: { contentOffset: { y, x: 0 }, ...size },
    });
    // The bar can be hidden from accessibility while it is out of view, and the query would then
    // pass it over without this option.
    const bar = screen.getByTestId('TabletStickyHeader', { includeHiddenElements: true });
    expect(bar).toHaveStyle({ transform: [{ translateY }] });
  }
  fireEvent.press(screen.getByRole('button', { name: 'Top supporters' }));
  expect(await screen.findByText('Leaderboard')).toBeTruthy();
  // Opening the tab is reported once, after the screen itself.
  await waitFor(() => expect(events('cause')).toEqual(['displayedScreen', 'tappedTab']));
});
