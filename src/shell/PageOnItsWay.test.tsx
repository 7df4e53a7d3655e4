/*
 * Drives the waiting sign on a fake clock; the pages are promises that settle after a set time.
 */
import './wiring';

import { act, render, screen } from '@testing-library/react-native';

import { showPageOnItsWay } from '@/core/ports';

import { PageOnItsWay } from './PageOnItsWay';

jest.useFakeTimers();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = () => screen.queryByRole('progressbar') !== null;

test('a slow page shows that it is on its way until it has come or failed, or the member is elsewhere', async () => {
  render(<PageOnItsWay />);
  const after = (ms: number, end: () => Promise<unknown>) =>
    new Promise((resolve) => setTimeout(resolve, ms)).then(end);

  let hasLeft = false;
  const show = (page: Promise<unknown>) => showPageOnItsWay(page, () => hasLeft);
  // Settles at 300 ms, before the 400 ms of patience run out, so the sign is never set.
  show(after(300, () => Promise.resolve()));
  await pass(1000);
  expect(isShown()).toBe(false);

  show(after(2000, () => Promise.reject(new Error('500'))));
  // Another tap meanwhile: the newest page counts.
  await pass(1000);
  show(after(3000, () => Promise.resolve()));
  // At 2500 ms the first of the two has failed, but the newer one, begun at 1000, is awaited until
  // 4000.
  await pass(1500);
  expect(isShown()).toBe(true);
  await pass(1500);
  expect(isShown()).toBe(false);

  show(after(3000, () => Promise.resolve()));
  // The timer still fires at 400 ms, yet nothing shows because hasLeft now answers true.
  hasLeft = true;
  await pass(1000);
  expect(isShown()).toBe(false);
});
