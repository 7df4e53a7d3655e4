/*
 * Checks the conditions under which the journey is due and where the reminder's state is read
 * from. Stored values, device mocks and a fake toggle service supply the inputs. The device mocks
 * and the broken-journey flag keep their values from one test to the next, so tests set those they
 * depend on.
 */
import { storage } from '@/platform/storage';

import { fakeService, OFFLINE } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import * as device from '../config/device';
import { NativeBridge } from '../native/NativeBridge';
import { checkIsDREnabledByUDO, checkIsDREnableFlow, setJourneyBroken } from './status';

jest.mock('../config/device', () => ({
  ...jest.requireActual('../config/device'),
  isIOS: jest.fn(() => true),
  isTablet: jest.fn(() => false),
}));

const isTablet = jest.mocked(device.isTablet);
const isIOS = jest.mocked(device.isIOS);

/**
 * OFFLINE makes the toggle request itself fail, which status turns into a toggle that is off.
 */
const withToggle = (isOn: boolean | typeof OFFLINE) =>
  fakeService(({ url }) => {
    if (url !== AppConfig.v3Urls.featureFlags) return {};
    if (isOn === OFFLINE) return OFFLINE;
    return { details: { flags: { 'mandatory-donation-reminder-flow': isOn } } };
  });

// The columns are the stored value, the toggle, tablet, reminder on and the expected answer. Only
// the exact string 'false' leaves the journey open, so both '' and 'fal' count as spared.
test.each([
  ['on a new install', 'false', true, false, false, true],
  ['when the reminder is on', 'false', true, false, true, false],
  ['on a tablet', 'false', true, true, false, false],
  ['when it is switched off', 'false', false, false, false, false],
  ['when that cannot be told', 'false', OFFLINE, false, false, false],
  ['after the member has been through it', 'true', true, false, false, false],
  ['on an install older than it', '', true, false, false, false],
  ['when what is stored cannot be read', 'fal', true, false, false, false],
] as const)('the journey %s', async (_, stored, toggle, onTablet, isReminderOn, isDue) => {
  await storage.setItem(AppConfig.hadMDRFlow, stored);
  isTablet.mockReturnValue(onTablet);
  const sent = withToggle(toggle);
  expect(await checkIsDREnableFlow(isReminderOn)).toBe(isDue);
  // The toggle is requested in each case, even where another condition settles the answer, because
  // both lookups start together.
  expect(sent.map(({ url }) => url)).toContain(AppConfig.v3Urls.featureFlags);
});

test('a journey that could not be loaded is not due again before the next sign-in', async () => {
  await storage.setItem(AppConfig.hadMDRFlow, 'false');
  isTablet.mockReturnValue(false);
  withToggle(true);
  setJourneyBroken(true);
  expect(await checkIsDREnableFlow(false)).toBe(false);
  // The same call now gives true, so the flag alone had held the journey back.
  setJourneyBroken(false);
  expect(await checkIsDREnableFlow(false)).toBe(true);
});

// Only the boolean true counts; the string 'true' and a missing object both mean off.
test.each([
  [{ history_installed_ios_dr: true }, true],
  [{ history_installed_ios_dr: 'true' }, false],
  [null, false],
])('on iOS, %j says that the reminder is on: %s', async (udo, isOn) => {
  expect(await checkIsDREnabledByUDO(udo)).toBe(isOn);
});

test('on Android the device tells, whatever the service says', async () => {
  isIOS.mockReturnValue(false);
  // The bridge answers through a callback, called here at once. The service's true and the
  // device's false differ on purpose, to show which one is used.
  jest.spyOn(NativeBridge, 'isDREnabled').mockImplementation((answer) => answer(false));
  expect(await checkIsDREnabledByUDO({ history_installed_ios_dr: true })).toBe(false);
});
