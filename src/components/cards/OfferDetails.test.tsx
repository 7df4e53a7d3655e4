/*
 * Checks how an expiry reads in several time zones, and that copying comes before the caller's
 * callback. The time zone is switched through the outer process's environment and put back after
 * each test, so the cases do not affect one another.
 */
import { runInThisContext } from 'node:vm';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { clipboard } from '@/platform/clipboard';

import { OfferDetails } from './OfferDetails';

/** The process outside of the test's sandbox: only its time zone counts. */
const { env } = runInThisContext('process') as NodeJS.Process;
const ownTimeZone = env.TZ;
afterEach(() => {
  // Assigning undefined to an environment variable would store the word "undefined", so a variable
  // that was not set is deleted.
  if (ownTimeZone === undefined) delete env.TZ;
  else env.TZ = ownTimeZone;
});

// Tokyo is nine hours ahead of UTC, so 20:59 on the 30th reads 05:59 on the 31st.
it.each([
  ['America/New_York', '2022-07-30', '30/07/2022'],
  ['Asia/Tokyo', '2022-07-30', '30/07/2022'],
  ['Asia/Tokyo', '2022-07-30T20:59:00.000Z', '31/07/2022 - 05:59'],
  ['Europe/London', '2022-02-31', '2022-02-31'],
  ['Europe/London', 'soon', 'soon'],
])('in %s, the expiry %s reads %s', (timeZone, expiry, text) => {
  env.TZ = timeZone;
  render(<OfferDetails code="SAVE10" expiry={expiry} />);
  expect(screen.getByText(`Expires on ${text}`)).toBeOnTheScreen();
});

test('the code is copied before the caller hears of it', () => {
  // Both callbacks write to one list, which makes their order visible.
  const calls: string[] = [];
  jest.spyOn(clipboard, 'setText').mockImplementation((text) => void calls.push(text));
  render(<OfferDetails code="SAVE10" expiry={null} onCopyPress={() => calls.push('told')} />);
  expect(screen.queryByText(/Expires/)).toBeNull();
  fireEvent.press(screen.getByText('Copy'));
  expect(calls).toEqual(['SAVE10', 'told']);
});
