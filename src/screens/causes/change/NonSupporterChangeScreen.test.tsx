/*
 * Plays the change of cause on the whole screen, from the explanation to the way into the app or
 * back out. The two API calls are replaced by spies, time moves when a test says so, and the
 * system's back button is a function that the tests call. Results are read from the store, the
 * visible texts and the recorded analytics events. The last table checks the splitting of
 * addresses by itself.
 */
import '@/components/testing';

import { act, fireEvent, screen } from '@testing-library/react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { receivedUserData, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { logout } from '@/core/session/end';
import * as partnerGate from '@/core/session/partnerGate';
import type { Cause } from '@/core/api/causes';
import { systemBack } from '@/platform/systemBack';

import { CAUSE, showAsMember } from '../testing';
import { getEmailSplit } from './emailSplit';
import { NonSupporterChangeScreen } from './NonSupporterChangeScreen';

jest.mock('@/core/session/end', () => ({ logout: jest.fn(() => async () => {}) }));

jest.useFakeTimers();

const changeCause = jest.spyOn(ApiClient, 'changeCause');
const getUserData = jest.spyOn(ApiClient, 'getUserData');
/**
 * Holds the listener registered last. The screen has to be open before a press does anything.
 */
let pressSystemBack = () => false;
jest.spyOn(systemBack, 'onBackPress').mockImplementation((listener) => {
  pressSystemBack = listener;
  return { remove: () => {} };
});

/**
 * Its id is the defaultCauseId set before each test, so this is the cause that the screen asks
 * for.
 */
const NEW_CAUSE = { ...CAUSE, id: 11, name: 'Ambervale Community Fund' } as Cause;
/**
 * The async form also lets promises settle between timers, which the answers of the mocked
 * requests need.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** The progress bar fills up, and once more in the colour of the error. */
async function seeFailure() {
  // Two steps rather than one of 1200, so that React renders the end of the first animation before
  // time moves on for the second.
  await pass(600);
  await pass(600);
}

// Resetting also drops one-time answers that a test left unused. By default the service still
// reports the former cause, so a rejected change counts as failed unless a test says otherwise.
beforeEach(() => {
  changeCause.mockReset().mockResolvedValue(NEW_CAUSE);
  getUserData.mockReset().mockResolvedValue({ userDataResponse: { cause: CAUSE } } as never);
  jest.mocked(logout).mockClear();
  jest.replaceProperty(AppConfig, 'defaultCauseId', 11);
  jest.replaceProperty(AppConfig, 'defaultCauseName', NEW_CAUSE.name);
});

/**
 * The returned cause() looks into the store at the moment it is called, so a test can use it
 * before and after a change.
 */
function open() {
  const setOptions = jest.fn();
  const shown = showAsMember(<NonSupporterChangeScreen navigation={{ setOptions } as never} />);
  return { ...shown, cause: () => shown.store.getState().appState.cause.name };
}

function confirm() {
  fireEvent.press(screen.getByText('Change my cause'));
  fireEvent.press(screen.getByText('Confirm'));
}

test('a member changes their cause and goes on into the app', async () => {
  const { store, cause, events } = open();
  fireEvent.press(screen.getByText('Change my cause'));
  fireEvent.press(screen.getByText('Cancel'));
  // A full second after cancelling. Had the cancelled dialog started a change, the check below for
  // no calls would fail.
  await pass(1000);
  confirm();
  // Checks both sides of the wait: nothing is sent after 999 ms, and the request goes out with the
  // 1000th.
  await pass(999);
  expect(changeCause).not.toHaveBeenCalled();
  await pass(1);
  expect(changeCause.mock.calls).toEqual([[11]]);
  expect(cause()).toBe(NEW_CAUSE.name);

  fireEvent.press(screen.getByText('Continue'));
  expect(store.getState().appState.initialNavigationState).toMatchObject({
    isNonSupporter: false,
    pushNotificationPermission: true,
  });
  await pass(10);
  // The list is compared whole, so it also shows that closing the dialog by its button is recorded
  // as one cancellation, and that confirming is not recorded as one.
  expect(events('coBrandNonSupporter')).toEqual([
    'displayedScreen',
    'clickedChangeCause',
    'clickedCancel',
    'clickedChangeCause',
    'clickedConfirmChange',
    'displayedChangeCauseSuccess',
    'clickedChangeCauseSuccessContinue',
  ]);
});

// Half of the wait has passed when the button is pressed. The second press must not sign out
// again, and the 5000 ms afterwards would reveal a timer that was left running.
test('going back before the request is sent calls the change off', async () => {
  open();
  confirm();
  await pass(500);
  act(() => void pressSystemBack());
  act(() => void pressSystemBack());
  await pass(5000);
  expect(logout).toHaveBeenCalledTimes(1);
  expect(changeCause).not.toHaveBeenCalled();
});

test('a late answer does not reach the next member', async () => {
  // Keeps the promise's resolve function, so the test can release the answer after another member
  // has signed in.
  let answer: (cause: Cause) => void = () => {};
  changeCause.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { store, cause } = open();
  confirm();
  await pass(1000);
  act(() => void pressSystemBack());
  // The different id is what counts: it is compared with the one read before the request, and the
  // late cause is then dropped.
  const next = { user: { id: 43 }, cause: { ...CAUSE, name: 'Theirs' }, udo: {} };
  act(() => void store.dispatch({ type: 'RECEIVED_USER_DATA', payload: next }));
  await act(async () => answer(NEW_CAUSE));
  expect(cause()).toBe('Theirs');
});

test.each([
  ["one of the edition's causes goes on into the app", false],
  ['a third cause still has to change it', true],
])('a member who has changed to %s', async (_, isStopped) => {
  const check = jest.spyOn(partnerGate, 'isNonSupporter').mockResolvedValue(isStopped);
  const { store } = open();
  const { user, udo } = store.getState().appState;
  // Starts from true, so that false at the end can come from nothing but the screen's own entry.
  store.dispatch(setInitialNavigationState({ isNonSupporter: true }));
  // The changed hash sets off the check, since the screen compares it with the hash it was opened
  // with.
  const cause = { ...CAUSE, hash: 'chosen on the web site' } as Cause;
  act(() => void store.dispatch(receivedUserData({ user, udo, cause })));
  await pass(100);
  // Expects a single question, about the new cause. The cause the screen opened with must not be
  // asked about.
  expect(check.mock.calls.map(([, asked]) => asked)).toEqual([cause]);
  expect(store.getState().appState.initialNavigationState.isNonSupporter).toBe(isStopped);
  check.mockRestore();
});

// The rejection holds for one call, so the second attempt gets the default answer, NEW_CAUSE.
test('a refused change can be tried again, after the same wait', async () => {
  changeCause.mockRejectedValueOnce(new Error('No such cause'));
  const { cause, events } = open();
  confirm();
  await pass(1000);
  // The request has failed by now, but the bar is still running and the error has to wait for it.
  expect(screen.queryByText('Try Again')).toBeNull();
  await seeFailure();
  expect(screen.getByText('We were unable to change your cause')).toBeTruthy();
  expect(events('coBrandNonSupporter')).toContain('displayedChangeCauseError: No such cause');

  fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByText('Changing your cause to')).toBeTruthy();
  await pass(999);
  // Still the call of the first attempt: trying again goes through the full wait too.
  expect(changeCause).toHaveBeenCalledTimes(1);
  await pass(1);
  expect(cause()).toBe(NEW_CAUSE.name);
});

// The request fails, yet the member's data already names the new cause, so the change is treated
// as done and no error appears.
test('a change whose answer was lost counts', async () => {
  changeCause.mockRejectedValueOnce(new Error('Connection lost'));
  getUserData.mockResolvedValueOnce({ userDataResponse: { cause: NEW_CAUSE } } as never);
  const { cause } = open();
  confirm();
  await pass(1000);
  expect(screen.getByText('Continue')).toBeTruthy();
  expect(cause()).toBe(NEW_CAUSE.name);
});

test('without a cause to change to, no request is sent', async () => {
  jest.replaceProperty(AppConfig, 'defaultCauseId', null);
  open();
  confirm();
  await pass(1000);
  await seeFailure();
  fireEvent.press(screen.getByText('Go back'));
  expect(changeCause).not.toHaveBeenCalled();
  expect(logout).toHaveBeenCalled();
});

// A quoted name may hold an "@" of its own, hence the cut at the last one. Without an "@" the name
// is empty and the whole text counts as the domain.
test.each([
  ['ada@quillbury.test', 'ada', '@quillbury.test'],
  ['"a@b"@c.test', '"a@b"', '@c.test'],
  ['nobody', '', 'nobody'],
])('%s is cut before its domain', (email, name, domain) => {
  expect(getEmailSplit(email)).toEqual([name, domain]);
});
