/*
 * Draws the sign-up page of a cause and the cause search against a fake service, on fake timers
 * throughout. Each test goes through `show`, which puts a fresh store around the screen and
 * answers requests with the function it is given. Time stands still until a test calls `pass`, so
 * slow answers, pauses in typing and the drawing of lists happen in the order the test writes
 * them. Navigation is a spy, so a test reads the route that would have opened.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { fakeService, type SentRequest } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { storage } from '@/platform/storage';

import { CAUSE } from '../testing';
import { SignUpCauseEntry } from './SignUpCauseEntry';
import { SignUpCauseInfoScreen } from './SignUpCauseInfoScreen';

jest.useFakeTimers();

let navigate: jest.SpyInstance;
beforeEach(() => {
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
});
// Puts back the real functions, also that of `storage`, which one test replaces; so the spy on
// `navigate` has to be set anew before each test.
afterEach(() => jest.restoreAllMocks());

/**
 * The async form lets promises settle between timers, so `pass(0)` is enough for an answer that
 * needs no timer.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const after = (ms: number, answer: unknown) =>
  new Promise((resolve) => setTimeout(() => resolve(answer), ms));

/**
 * The service is faked before the screen is drawn, since a screen may send requests as soon as it
 * mounts.
 */
function show(element: ReactElement, answer: (request: SentRequest) => unknown) {
  const store = setupStore();
  const sent = fakeService(answer);
  render(<Provider store={store}>{element}</Provider>);
  return { store, sent };
}

describe('the page of a cause', () => {
  const page = (causeHash: string, name: string) => (
    <SignUpCauseInfoScreen route={{ params: { causeHash, name } }} />
  );
  const supportButton = () => screen.getByText('Sign up and support this cause');

  test('never shows the cause looked at before, and signs up for its own', async () => {
    const { store } = show(page('new', 'New cause'), ({ url }) =>
      url.includes('cause/new') ? after(5000, { details: { cause: CAUSE } }) : {},
    );
    // Puts another cause into the store while the page's own is still 5000 ms away.
    act(() => {
      store.dispatch({
        type: ACTIONS.GetCauseInfoCompleted,
        payload: { data: { hash: 'old', name: 'Old cause', info: '' } },
      });
    });
    expect(screen.queryByText('Old cause')).toBeNull();

    fireEvent.press(supportButton());
    // The cause has not arrived yet, so the hash and name that reach the store must come from the
    // route.
    await pass(0);
    expect(store.getState().createAccountViewState).toMatchObject({
      currentlySelectedCauseHash: 'new',
      currentlySelectedCauseName: 'New cause',
    });
    expect(navigate).toHaveBeenCalledWith('SignUpOptions');

    await pass(6000);
    expect(screen.getByText(CAUSE.name)).toBeTruthy();
  });

  test('that cannot be loaded is asked for again, with all that is told of it', async () => {
    // Read at each request, so setting it to false lets the next one succeed. While it is true the
    // feature toggles fail as well, so a refresh has to bring both them and the cause.
    let isDown = true;
    show(page('new', 'New cause'), ({ url }) => {
      if (isDown) return { status: 500, data: {} };
      if (url.includes('feature-toggles')) {
        return { details: { flags: { 'mobile-app-cause-details-url': true } } };
      }
      return url.includes('cause/new') ? { details: { cause: CAUSE } } : {};
    });
    await pass(0);
    isDown = false;
    fireEvent.press(screen.getByText('Refresh'));
    await pass(0);
    expect(screen.getByText(CAUSE.name)).toBeTruthy();
    expect(screen.getByText(CAUSE.website!)).toBeTruthy();
  });

  test.each([
    ['{"active":true}', 'SignUpOptionsContinueSocialScreen'],
    ['{}', 'SignUpOptions'],
  ])('with the Apple record %s it leads to %s', async (record, route) => {
    // The spy gives the same record for every key.
    jest.spyOn(storage, 'getItem').mockResolvedValue(record);
    show(page('a', 'A'), () => ({}));
    fireEvent.press(supportButton());
    await pass(0);
    expect(navigate).toHaveBeenCalledWith(route);
  });
});

describe('the search', () => {
  const isSearch = ({ url }: SentRequest) => url.startsWith(AppConfig.v3Urls.causeSearchQuery);
  const fieldsOf = ({ url }: SentRequest) => Object.fromEntries(new URL(url).searchParams);

  // Makes one page of ten hits out of twenty, numbered on from the page before: page 2 has `from`
  // 10 and ids 11 to 20. The names carry the searched text, so a test can tell whose hits are on
  // view.
  const found = (request: SentRequest) => {
    const { q, page } = fieldsOf(request);
    const from = 10 * (Number(page) - 1);
    const results = Array.from({ length: 10 }, (_, index) => ({
      id: from + index + 1,
      hash: `${q}-${from + index + 1}`,
      name: `${q} ${from + index + 1}`,
    }));
    return { details: { result: { page: Number(page), size: 10, from, count: 20, results } } };
  };
  const type = (text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('Start typing the name of a cause...'), text);

  test('shows only the hits of the last text, however slow the service', async () => {
    show(<SignUpCauseEntry route={{}} />, (request) =>
      isSearch(request) ? after(2000, found(request)) : {},
    );
    type('ab');
    await pass(1000);
    type('abc');
    // The clock now stands at 2600 ms. A search for "ab" sent within 600 ms of typing has been
    // answered by now, while that for "abc", typed at 1000, cannot be answered before 3000.
    await pass(1600);
    expect(screen.queryByText('ab 1')).toBeNull();
    await pass(3000);
    expect(screen.getByText('We found 20 causes for “abc”')).toBeTruthy();

    fireEvent.press(screen.getByText('abc 3'));
    expect(navigate).toHaveBeenCalledWith('SignUpCauseInfo', { name: 'abc 3', causeHash: 'abc-3' });
  });

  /** All hits are near the view, as in a wide window. */
  const drawList = async (contentHeight: number) => {
    // Nothing is laid out in a test, so the list is told its sizes by hand: a window 2000 high and
    // content of the given height.
    const list = screen.getByTestId('CauseSearchContent-list');
    fireEvent(list, 'layout', { nativeEvent: { layout: { width: 390, height: 2000 } } });
    fireEvent(list, 'contentSizeChange', 390, contentHeight);
    await pass(100);
  };

  test('a search made anew still goes on to its second page', async () => {
    const { sent } = show(<SignUpCauseEntry route={{}} />, (request) =>
      isSearch(request) ? found(request) : {},
    );
    type('ab');
    await pass(600);
    await drawList(2500);
    await drawList(2500);
    // The same text is searched again and its list is as high as before. Page 2 must still be
    // asked for, and only after the second page 1.
    fireEvent(screen.getByDisplayValue('ab'), 'submitEditing');
    await pass(600);
    await drawList(2500);
    await pass(600);
    expect(sent.filter(isSearch).map((request) => fieldsOf(request).page)).toEqual(['1', '1', '2']);
  });

  test('a first page that leaves room in the window is followed by the next', async () => {
    show(<SignUpCauseEntry route={{}} />, (request) => (isSearch(request) ? found(request) : {}));
    type('ab');
    await pass(600);
    // Content of 1500 in a window of 2000 leaves nothing to scroll, so the next page must come by
    // itself. Its first hit is "ab 11".
    await drawList(1500);
    await pass(600);
    expect(screen.getByText('ab 11')).toBeTruthy();
  });

  test('asks for causes of the partners that have arrived since it opened', async () => {
    const { store, sent } = show(
      <SignUpCauseEntry route={{ params: { enableCausePartnership: true } }} />,
      (request) => (isSearch(request) ? found(request) : {}),
    );
    // The partners arrive after the screen is drawn and before anything is typed; a filter fixed
    // on opening would miss them.
    act(() => {
      store.dispatch({ type: ACTIONS.SetPartnershipsData, payload: ['north', 'south'] });
    });
    type('ab');
    await pass(600);
    expect(fieldsOf(sent.find(isSearch)!)).toMatchObject({
      filterType: 'partnerUri',
      filter: 'north,south',
    });
  });

  test('offers another try after a failure', async () => {
    let isDown = true;
    show(<SignUpCauseEntry route={{}} />, (request) => {
      if (!isSearch(request)) return {};
      // Stands for a request that gets no answer at all, unlike the status 500 above.
      if (isDown) throw new Error('down');
      return found(request);
    });
    type('ab');
    await pass(600);
    expect(screen.getByText('Search currently unavailable')).toBeTruthy();
    isDown = false;
    fireEvent.press(screen.getByText('Try again'));
    await pass(600);
    expect(screen.getByText('ab 1')).toBeTruthy();
  });
});
