/*
 * Fakes platform, window and device facts, takes a new reading through the module under test, and
 * checks both the reading and the quick checks that answer from it.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { windowFacts } from '@/platform/windowFacts';

import { getCurrentDeviceSettings, hasNotch, isAndroid, isIpad } from './device';

type Device = {
  os?: 'ios' | 'android';
  size?: [number, number];
  tablet?: boolean;
  island?: boolean;
};

/**
 * Unless told otherwise the device is an upright Android phone of 375 by 800. The plain notch is
 * fixed at false, so the island alone decides whether a notch is reported.
 */
function on({ os = 'android', size: [width, height] = [375, 800], tablet, island }: Device) {
  jest.replaceProperty(windowFacts, 'platformName', os);
  jest.spyOn(windowFacts, 'getWindow').mockReturnValue({ width, height });
  jest.spyOn(deviceInfo, 'isTablet').mockReturnValue(Boolean(tablet));
  jest.spyOn(deviceInfo, 'hasNotch').mockReturnValue(false);
  jest.spyOn(deviceInfo, 'hasDynamicIsland').mockReturnValue(Boolean(island));
  return getCurrentDeviceSettings();
}

afterEach(() => jest.restoreAllMocks());

it('measures the shorter and the longer side however the phone is held', () => {
  expect(on({ size: [800, 375] })).toMatchObject({
    portraitWidth: 375,
    portraitHeight: 800,
    isLandscape: true,
    isPortrait: false,
  });
  // Equal sides are not "narrower than high", so a square falls to landscape.
  expect(on({ size: [500, 500] })).toMatchObject({ isLandscape: true, isPortrait: false });
});

it.each<[string, Device, boolean]>([
  ['an iPhone 320 wide', { os: 'ios', size: [320, 568] }, true],
  ['a wider iPhone', { os: 'ios' }, false],
  ['an Android phone 320 wide', { size: [320, 568] }, false],
  ['an iPad in a window 320 wide', { os: 'ios', size: [320, 568], tablet: true }, false],
])('%s, small phone or not', (_, device, expected) => {
  expect(on(device).isSmallPhone).toBe(expected);
});

it('answers the quick checks from the last reading', () => {
  on({ os: 'ios', tablet: true, island: true });
  expect([isIpad(), isAndroid(), hasNotch()]).toEqual([true, false, true]);
  // A second reading has to replace every fact of the first, including the island.
  on({ tablet: true });
  expect([isIpad(), isAndroid(), hasNotch()]).toEqual([false, true, false]);
});
