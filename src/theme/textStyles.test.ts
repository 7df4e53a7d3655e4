/*
 * Checks the text styles and the side padding for iOS, Android and tablets. The styles are fixed
 * while their module loads, so each case goes through one loader that mocks the device first and
 * then requires the module afresh. The tests then read plain values from that copy.
 */
import type * as TextStyles from './textStyles';
import { fontFiles } from './fonts';

const loadFor = (device: { isIos: boolean; isTablet: boolean }) => {
  let styles: typeof TextStyles;
  // A registry of its own makes the module run again; a cached copy would keep the answers of an
  // earlier device.
  jest.isolateModules(() => {
    jest.doMock('@/core/config/device', () => ({
      isIOS: () => device.isIos,
      isTablet: () => device.isTablet,
    }));
    styles = require('./textStyles');
  });
  return styles!;
};

test.each([
  { isIos: true, isTablet: false },
  { isIos: false, isTablet: true },
])('every text style asks for a font that is loaded (%j)', (device) => {
  const { globalStyles } = loadFor(device);
  const textStyles = Object.entries(globalStyles).filter(([name]) => name.endsWith('Font'));

  // Without a lower limit the loop below would also pass on an empty list. The size table yields
  // exactly 40 names.
  expect(textStyles.length).toBeGreaterThanOrEqual(40);
  for (const [, style] of textStyles) {
    expect(Object.keys(fontFiles)).toContain((style as { fontFamily: string }).fontFamily);
  }
});

test('a weight is named on iOS and is a font file of its own on Android', () => {
  const size = { fontSize: 22, lineHeight: 32, letterSpacing: 0 };

  expect(loadFor({ isIos: true, isTablet: false }).globalStyles.baseSemiBoldFont).toEqual({
    ...size,
    fontFamily: 'SofiaPro-SemiBold',
    fontWeight: '600',
  });
  expect(loadFor({ isIos: false, isTablet: false }).globalStyles.baseSemiBoldFont).toEqual({
    ...size,
    fontFamily: 'SofiaPro-SemiBold',
  });
});

test('xl and zunyXl are different sizes', () => {
  const { globalStyles } = loadFor({ isIos: true, isTablet: false });
  expect(globalStyles.xlSemiBoldFont.fontSize).toBe(23);
  expect(globalStyles.zunyXlSemiBoldFont.fontSize).toBe(34);
  expect(globalStyles.zunyxlLightFont).toEqual(globalStyles.zunyXlLightFont);
});

test('a tablet has wider sides', () => {
  expect(loadFor({ isIos: true, isTablet: false }).sidePadding).toBe(16);
  expect(loadFor({ isIos: true, isTablet: true }).sidePadding).toBe(96);
});
