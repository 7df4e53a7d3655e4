/*
 * Checks that makeImagePath escapes spaces, leaves a whole address as it is and gives null for an
 * empty file name or no asset.
 */
import { AppConfig } from '../config/AppConfig';
import { makeImagePath } from './pictures';

const BASE = AppConfig.contentCacheImageBase;

test.each([
  [{ uid: 'u1', filename: 'two words.png' }, `${BASE}u1/two%20words.png`],
  [{ uid: 'u1', filename: 'https://files.example/a.json' }, 'https://files.example/a.json'],
  [{ uid: 'u1', filename: '' }, null],
  [null, null],
])('the file %j has its address', (asset, address) => {
  expect(makeImagePath(asset)).toBe(address);
});
