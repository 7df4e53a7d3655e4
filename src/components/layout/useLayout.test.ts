/*
 * Checks when a tablet's window counts as one: both the device and the width must allow it.
 */
import { renderHook } from '@testing-library/react-native';

import * as device from '@/core/config/device';
import * as windowFacts from '@/platform/windowFacts';

import { useLayout } from './useLayout';

// A wide phone does not pass, nor does a tablet's window of 507, as when two apps share the
// screen.
test.each([
  [false, 700, false],
  [true, 375, false],
  [true, 507, false],
  [true, 744, true],
])('a tablet (%s) whose window is %d wide has room for its own layouts: %s', (...row) => {
  const [isTablet, width, isTabletWindow] = row;
  jest.spyOn(device, 'isTablet').mockReturnValue(isTablet);
  jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width, height: 800 });
  expect(renderHook(useLayout).result.current.isTabletWindow).toBe(isTabletWindow);
});
