/*
 * Renders the referral card and the bonus screen against real storage helpers, with analytics and
 * navigation replaced by spies. The card tests vary pence and deadline to reach each status, then
 * check what a press or a mere display leaves in storage. The screen test feeds pounds through the
 * store and pence through the route, as the two come from different sources.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import type { User } from '@/core/api/account';
import { receivedUserData } from '@/core/appState/actions';
import * as navigationRef from '@/core/navigation/navigationRef';
import { hiddenReferrals } from '@/core/rewards/referral';
import { setupStore } from '@/core/store';
import { storage } from '@/platform/storage';

import { ReferralBonusScreen } from './ReferralBonusScreen';
import { ReferralContainer } from './ReferralContainer';

/**
 * The clock is not faked here, so these two have to lie ahead of and behind the real today.
 */
const LATER = '2034-06-05T12:00:00.000Z';
const EARLIER = '2020-06-05T12:00:00.000Z';
const HIDDEN = '@hideReferralDialog';
const user = { id: 42, amountRaised: { amount: '12.50', currency: 'GBP' } } as User;

let navigate: jest.SpyInstance;
beforeEach(async () => {
  // Restoring comes first, or it would undo the spies set up below it.
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  jest.spyOn(Analytics, 'experimentAction').mockReturnValue(undefined as never);
  navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  // Tests share one member and a success card stores itself as hidden, so a record left behind
  // would spoil the check that 499 pence stores nothing.
  await storage.removeItem(HIDDEN);
});

// With a bonus of 500 pence, 350 raised leaves 150, shown as £1.50, while nothing raised shows the
// round £5. In the last row 600 pence would be enough, yet the passed deadline decides.
test.each<[string, number | undefined, string | undefined, RegExp, string]>([
  ['nothing raised', undefined, LATER, /got £5 left to raise by 05\/06\/2034/, 'Find out more'],
  ['some of it raised', 350, LATER, /got £1\.50 left to raise/, 'Find out more'],
  ['an unreadable deadline', 350, 'soon', /got £1\.50 left to raise by to/, 'Find out more'],
  ['enough raised', 500, LATER, /^For raising £5/, 'View donations page'],
  ['enough raised, but late', 600, EARLIER, /^Unfortunately/, 'Dismiss'],
])('the card tells how the bonus stands: %s', (_, raisedSoFar, expiry, text, button) => {
  const referral = { raisedSoFar, referralExpiryDate: expiry };
  render(<ReferralContainer referral={referral} user={user} setReferralflag={jest.fn()} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
});

test('the card leads on to the explanation or to the donations', () => {
  const referral = { raisedSoFar: 350, referralExpiryDate: LATER };
  const card = (raisedSoFar: number) => (
    <ReferralContainer
      referral={{ ...referral, raisedSoFar }}
      user={user}
      setReferralflag={jest.fn()}
    />
  );
  const { rerender } = render(card(350));
  fireEvent.press(screen.getByText('Find out more'));
  // The card gets a spread copy of the record, so this compares by value: 350 pence with the same
  // deadline.
  expect(navigate).toHaveBeenCalledWith('ReferralScreen', { referralResponse: referral });
  rerender(card(500));
  fireEvent.press(screen.getByText('View donations page'));
  expect(navigate).toHaveBeenLastCalledWith('CauseDonationsTab');
});

// One penny below the bonus is still pending and leaves no record, which reads as undefined;
// exactly 500 pence is a success.
test.each([
  [499, undefined],
  [500, true],
])('only congratulations are not shown again: %i pence', async (raisedSoFar, hidden) => {
  const referral = { raisedSoFar, referralExpiryDate: LATER };
  render(<ReferralContainer referral={referral} user={user} setReferralflag={jest.fn()} />);
  // Lets the write begun by the effect finish before the record is read.
  await act(async () => {});
  expect(await hiddenReferrals.read(user.id)).toBe(hidden);
});

test('a missed bonus goes once that is stored, and stays when it could not be', async () => {
  const setReferralflag = jest.fn();
  const referral = { raisedSoFar: 0, referralExpiryDate: EARLIER };
  render(<ReferralContainer referral={referral} user={user} setReferralflag={setReferralflag} />);

  // Only the first write fails. The second press gets past it and reaches the storage itself.
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('Full'));
  fireEvent.press(screen.getByText('Dismiss'));
  // The report is sent from the catch branch, so once it is seen the failed attempt is over and
  // the check below is not merely too early.
  await waitFor(() => expect(Analytics.monitoring).toHaveBeenCalled());
  expect(setReferralflag).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Dismiss'));
  await waitFor(() => expect(setReferralflag).toHaveBeenCalledWith(false));
  expect(await hiddenReferrals.read(user.id)).toBe(true);
});

// Columns are pence eligible, pounds raised, the sentence, what is left and the progress in
// percent. 350 of 500 pence gives 70. 700 pence would give 140 but stops at 100, and the remainder
// of -200 is raised to 0, shown as £0.00 because something was raised. An amount that is no number
// reads as £0.
test.each<[number | undefined, string, string, string, number]>([
  [350, '12.50', 'raised £12.50 so far, of which £3.50 are eligible', '£1.50 left', 70],
  [0, '0', 'raised £0 so far, of which £0 are eligible', '£5 left', 0],
  [undefined, 'much', 'raised £0 so far, of which £0 are eligible', '£5 left', 0],
  [700, '7', 'raised £7.00 so far, of which £7.00 are eligible', '£0.00 left', 100],
])(
  'with %j pence of %j pounds the screen tells the way to go',
  (pence, amount, text, left, now) => {
    const store = setupStore();
    const member = { ...user, amountRaised: { amount, currency: 'GBP' } };
    store.dispatch(receivedUserData({ user: member } as never));
    const referralResponse = { raisedSoFar: pence, referralExpiryDate: LATER };
    render(
      <Provider store={store}>
        <ReferralBonusScreen
          navigation={{ setParams: jest.fn() }}
          route={{ params: { referralResponse } }}
        />
      </Provider>,
    );
    expect(screen.getByText(`You’ve ${text} donations`)).toBeOnTheScreen();
    expect(screen.getByText(left)).toBeOnTheScreen();
    expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now, text: left });
    fireEvent.press(screen.getByText('View all donations'));
    expect(navigate).toHaveBeenCalledWith('CauseDonationsTab');
  },
);
