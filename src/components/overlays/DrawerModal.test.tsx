/*
 * Drives the drawer through its window's events and through presses, with Jest's fake clock in
 * place of real time, and checks when the callbacks fire. The entrance takes 350 ms and the exit
 * 300 ms, so each wait is chosen to end before or after one of these.
 */
import '../testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import * as windowFacts from '@/platform/windowFacts';

import { DrawerModal, type DrawerModalHandle } from './DrawerModal';
import { Text } from '../texts/Text';

jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('an action given to closeDrawer runs once, when the drawer has slid out', () => {
  const drawer = createRef<DrawerModalHandle>();
  const action = jest.fn();
  const onDrawerClose = jest.fn();
  render(<DrawerModal ref={drawer} visible onDrawerClose={onDrawerClose} />);
  fireEvent(screen.getByTestId('drawerModal'), 'show');
  pass(400);

  act(() => drawer.current?.closeDrawer(action));
  pass(250);
  // Comes 250 ms into a 300 ms exit: it is dropped, its callback with it, and does not start the
  // exit again.
  act(() => drawer.current?.closeDrawer(action));
  expect(action).not.toHaveBeenCalled();
  pass(100);
  expect(action).toHaveBeenCalledTimes(1);
  expect(onDrawerClose).not.toHaveBeenCalled();
  expect(screen.getByTestId('drawerModal')).toHaveProp('visible', true);
});

// The parent never changes `visible` here, so the drawer stays and three exits can follow one
// another; each must end before the next press, or that press would be dropped.
test('all that closes the drawer slides it out first', () => {
  const onDrawerClose = jest.fn();
  render(<DrawerModal visible onDrawerClose={onDrawerClose} />);
  fireEvent.press(screen.getByTestId('CloseButton'));
  expect(onDrawerClose).not.toHaveBeenCalled();
  pass(350);
  fireEvent.press(screen.getByTestId('modalBackdrop'));
  pass(350);
  // The phone's own "back".
  fireEvent(screen.getByTestId('drawerModal'), 'requestClose');
  pass(350);
  expect(onDrawerClose).toHaveBeenCalledTimes(3);
});

test('the drawer leaves room at the top of the window', () => {
  jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width: 400, height: 800 });
  jest.mocked(useSafeAreaInsets).mockReturnValueOnce({ top: 24, bottom: 0, left: 0, right: 0 });
  render(
    <DrawerModal visible modalStyle={{ padding: 24 }}>
      <Text>Inside</Text>
    </DrawerModal>,
  );
  // 800 less the inset of 24 and a gap of 24.
  expect(screen.getByTestId('drawerPanel')).toHaveStyle({ maxHeight: 752, padding: 24 });
});
