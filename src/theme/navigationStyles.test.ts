/*
 * Checks the header, tab bar and tray options against written-out numbers, with the device answers
 * mocked and the real theme values in place. A changed colour or spacing step in the scale can
 * therefore fail these tests.
 */
import { isAndroid, isIOS, isTablet } from '@/core/config/device';
import { windowFacts } from '@/platform/windowFacts';
import {
  accountTrayHeaderOptions,
  globalHeaderOptions,
  HeaderType,
  tabBarOptions,
  trayModalGroupOptions,
} from './navigationStyles';

// The mocks return undefined until runOn gives them an answer.
jest.mock('@/core/config/device', () => ({
  isIOS: jest.fn(),
  isAndroid: jest.fn(),
  isTablet: jest.fn(),
}));

/**
 * Android is set as the opposite of iOS, so the two can never both hold.
 */
const runOn = ({ ios = true, tablet = false }) => {
  jest.mocked(isIOS).mockReturnValue(ios);
  jest.mocked(isAndroid).mockReturnValue(!ios);
  jest.mocked(isTablet).mockReturnValue(tablet);
};

// Puts every test back on an iOS phone, since a mocked answer would else last into the next one.
beforeEach(() => runOn({}));

test('a header takes its colour by kind, and a shadow only when asked', () => {
  expect(globalHeaderOptions(HeaderType.TEAL).headerStyle).toEqual({
    backgroundColor: '#59d9c8',
    shadowOpacity: 0,
    elevation: 0,
    shadowRadius: 0,
    borderBottomWidth: 0,
  });
  expect(globalHeaderOptions(HeaderType.WHITE, true).headerStyle).toEqual({
    backgroundColor: '#ffffff',
    shadowColor: '#000000',
    shadowRadius: 16,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.07,
    elevation: 16,
  });
});

// Any inset above 0 adds 24 in place of 8, whatever its size, hence the case of 1: 20 + 16 + 2 * 8
// + 24 + 6 = 82.
test.each([
  { inset: 0, height: 66, padding: 20 },
  { inset: 34, height: 82, padding: 36 },
  { inset: 1, height: 82, padding: 36 },
])('the tab bar with a bottom inset of $inset is $height high', ({ inset, height, padding }) => {
  const options = tabBarOptions(inset, 375);
  expect(options).toMatchObject({ tabBarHeight: height, tabBarBottomPadding: padding });
  // 375 less 2 * 16 at the sides is 343; less four gaps of 12 it is 295, and 295 / 5 = 59.
  expect(options.itemWidth(5)).toBe(59);
});

test('tab items keep their width on a tablet, as long as its window has room for them', () => {
  runOn({ tablet: true });
  // On a tablet the tabs share 400: (400 - 3 * 12) / 4 = 91.
  expect(tabBarOptions(0, 768).itemWidth(4)).toBe(91);
  expect(tabBarOptions(0, 1366).itemWidth(4)).toBe(91);
  expect(tabBarOptions(0, 375).itemWidth(5)).toBe(59);
});

test('the tray header makes room for the status bar', () => {
  const statusBar = jest.spyOn(windowFacts, 'getStatusBarHeight').mockReturnValue(0);
  expect(accountTrayHeaderOptions()).toMatchObject({
    headerStatusBarHeight: 0,
    headerStyle: { height: 56 },
    headerTitleStyle: { fontWeight: '700' },
  });

  runOn({ ios: false });
  statusBar.mockReturnValue(24);
  expect(accountTrayHeaderOptions()).toMatchObject({
    headerStatusBarHeight: 24,
    headerStyle: { height: 80 },
  });
});

test('a tray is a card in the middle of a tablet, and a sheet on a phone', () => {
  expect(trayModalGroupOptions()).toMatchObject({ gestureEnabled: true });

  runOn({ tablet: true });
  expect(trayModalGroupOptions()).toMatchObject({
    detachPreviousScreen: false,
    cardStyle: { width: 600, height: 600, maxWidth: '100%', marginVertical: 'auto' },
  });
});
