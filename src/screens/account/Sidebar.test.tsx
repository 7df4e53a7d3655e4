/*
 * Drives the menu through opening, closing and signing out, and compares the account events with
 * the exact expected order. The drawer status is a mock, so each rerender sets it by hand, and
 * closeDrawer is a stub that changes nothing on the screen.
 */
import * as drawer from '@react-navigation/drawer';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeMemberService, settled } from '@/core/session/testing';
import * as end from '@/core/session/end';
import { setupStore } from '@/core/store';

import { Sidebar } from './Sidebar';

jest.mock('@react-navigation/drawer', () => ({ useDrawerStatus: jest.fn() }));

test('the menu reports when it opens and closes, and a burst of taps signs out once', async () => {
  const logout = jest.spyOn(end, 'logout').mockReturnValue(async () => {});
  const service = fakeMemberService();
  const store = setupStore();
  const closeDrawer = jest.fn();
  const menu = (status: 'open' | 'closed') => {
    jest.mocked(drawer.useDrawerStatus).mockReturnValue(status);
    return (
      <Provider store={store}>
        <Sidebar
          {...({ navigation: { closeDrawer } } as unknown as Parameters<typeof Sidebar>[0])}
        />
      </Provider>
    );
  };
  // Opened at once, it is open when it is first drawn.
  const { rerender, unmount } = render(menu('open'));
  rerender(menu('closed'));
  rerender(menu('open'));

  jest.useFakeTimers();
  // The taps come at 0, 400 and 800 ms and each one restarts the delay of 500 ms. At 1200 ms
  // nothing has happened yet; the last timer fires at 1300 ms, within the next advance.
  for (let tap = 0; tap < 3; tap++) {
    fireEvent.press(screen.getByText('Log out'));
    act(() => jest.advanceTimersByTime(400));
  }
  expect(closeDrawer).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  jest.useRealTimers();
  // The sign-out takes it away before it has closed.
  unmount();
  await act(settled);
  expect(logout).toHaveBeenCalledTimes(1);
  // The last closing event comes from the unmount, since the mocked status still says open at that
  // point.
  expect(service.events('account').flat()).toEqual([
    'displayedSideBar',
    'sideBarClosed',
    'displayedSideBar',
    'logOut',
    'sideBarClosed',
  ]);
});
