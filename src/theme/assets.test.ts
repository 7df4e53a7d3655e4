/*
 * Checks the pictures and animations that the theme registers. Picture paths are taken from the
 * source text of assets.ts, and sizes are read from the files on disk, so the module mocks do not
 * affect those checks. The logo tests do use the mocks, and switch the app name to see which logo
 * each edition gets.
 */
import { existsSync, readFileSync } from 'fs';
import { join } from 'path';

import { AppConfig } from '@/core/config/AppConfig';

import * as animations from './animations';
import * as assets from './assets';

// Each logo is replaced by a distinct string, so the tests below can tell which file a function
// returned.
jest.mock('../assets/images/qbyLogo.png', () => 'product logo');
jest.mock('../assets/images/heronmere-logo.png', () => 'heronmere logo');
jest.mock('../assets/images/heronmere-welcome-logo.png', () => 'heronmere welcome logo');

const registry = readFileSync(join(__dirname, 'assets.ts'), 'utf8');
/**
 * The pattern captures the path inside each require call, relative to this folder. It matches
 * single quotes only, so a path written another way would drop out of the checks.
 */
const pictures = [...registry.matchAll(/require\('(.+?)'\)/g)].map(([, file]) => file);

/** Width and height, from the file's own head. */
function sizeOf(file: string) {
  // A GIF stores its width and height as little-endian 16-bit numbers at bytes 6 and 8, a PNG as
  // big-endian 32-bit numbers at bytes 16 and 20.
  const head = readFileSync(join(__dirname, file));
  if (file.endsWith('.gif')) {
    expect(head.toString('latin1', 0, 6)).toBe('GIF89a');
    return { width: head.readUInt16LE(6), height: head.readUInt16LE(8) };
  }
  // The comparison starts at byte 1 because the first byte of the PNG signature is not a text
  // character.
  expect(head.toString('latin1', 1, 8)).toBe('PNG\r\n\x1a\n');
  return { width: head.readUInt32BE(16), height: head.readUInt32BE(20) };
}

const drawnAt: Record<string, [number, number]> = {
  'qbyLogo.png': [274, 65],
  'ambervale-logo.png': [240, 56],
  'lanternhouse-logo.png': [240, 56],
  'heronmere-logo.png': [240, 56],
  'logo/lockup.png': [160, 26],
  'androidDr/samsung-settings-apps.png': [260, 48],
  'androidDr/pixel-settings-allow.png': [260, 144],
  'androidDr/other-settings-allow.png': [260, 96],
  'androidDr/samsung-enhanced-step-one.png': [260, 520],
  'androidDr/samsung-enhanced-controls.png': [184, 100],
  'drEnable/dr-enable-about-app.png': [11, 10],
  'drEnable/tray.png': [104, 59],
  'ios_dr_success.png': [100, 41],
  'androidDrFeedback/emoticons.png': [80, 36],
  'paymentCard/payment-card-mask.png': [328, 192],
  'don-con-reward.png': [1, 1],
  'summaryPlayback/circle-slide-white.png': [1, 1],
};

test('the registry has lost none of its pictures', () => {
  // A lower bound lets pictures be added without touching this test.
  expect(pictures.length).toBeGreaterThanOrEqual(45);
});

test.each(pictures)('%s is a picture, and its sharper copies are the same but larger', (file) => {
  const { width, height } = sizeOf(file);
  for (const scale of [2, 3]) {
    const sharper = file.replace(/(\.\w+)$/, `@${scale}x$1`);
    // A GIF may lack sharper copies. A PNG may not: reading the absent file throws and fails the
    // test.
    if (file.endsWith('.gif') && !existsSync(join(__dirname, sharper))) continue;
    expect(sizeOf(sharper)).toEqual({ width: width * scale, height: height * scale });
  }
});

test.each(Object.entries(drawnAt))('%s has the proportions it is shown in', (file, [w, h]) => {
  const { width, height } = sizeOf(`../assets/images/${file}`);
  // The width is compared with the one its height implies. At 274 by 65, a picture 130 high should
  // be 548 wide, with less than one pixel of rounding allowed.
  expect(Math.abs(width - (height * w) / h)).toBeLessThan(1);
});

test.each(Object.entries(animations))('%s can be played', (_, animation) => {
  // The end frame must lie after the start frame, or there would be nothing to play.
  expect(animation.op).toBeGreaterThan(animation.ip);
  expect(animation.layers.length).toBeGreaterThan(0);
});

// Names match by exact case, so "Heronmere" gets the product logo, as do editions without their
// own.
test.each([
  ['heronmere', 'heronmere logo', 'heronmere welcome logo', { width: 240, height: 56 }],
  ['Heronmere', 'product logo', 'product logo', { width: 274, height: 65 }],
  ['corbelton', 'product logo', 'product logo', { width: 274, height: 65 }],
  ['quillbury', 'product logo', 'product logo', { width: 274, height: 65 }],
])('the logos of the edition "%s"', (appName, logo, welcomeLogo, size) => {
  // The name is replaced after assets has loaded, so these functions must read it at each call and
  // not keep it from load time.
  jest.replaceProperty(AppConfig, 'appName', appName as typeof AppConfig.appName);
  expect(assets.GET_WHITELABEL_LOGO()).toBe(logo);
  expect(assets.GET_WHITELABEL_WELCOME_LOGO()).toBe(welcomeLogo);
  expect(assets.GET_WHITELABEL_LOGO_DIMENSION()).toEqual(size);
  jest.restoreAllMocks();
});
