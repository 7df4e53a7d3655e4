/*
 * Taps the "Energy" category of the big donations screen and follows its shops: when they are
 * fetched, kept, hidden and asked for again. `open` draws the screen over a fake service and hands
 * back readers for the shop requests and the reported taps; `tapEnergy` taps and lets time pass.
 * The tests change the service's answer between taps, so the order of the steps matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { watchReturns } from '@/components/loading/testing';
import { fakeService, OFFLINE } from '@/core/http/testing';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';

import { BigDonationsScreen } from './BigDonationsScreen';
import { BIG_DONATION_CATEGORIES } from './categories';

jest.useFakeTimers();

const ENERGY = BIG_DONATION_CATEGORIES.find(({ title }) => title === 'Energy')!.hashes;

/**
 * The third result has no shop behind it, so the tests also cover an entry that cannot be drawn.
 */
const makeRetailer = (hash: string, index: number) => ({
  hash,
  retailer: index === 2 ? null : { hash, name: `Shop ${index}`, headlineRates: { monetary: '£9' } },
});

/**
 * `answer` is called for each shop request rather than once, so a test can change the outcome
 * midway. Other requests, such as reports, get an empty record.
 */
function open(answer: () => unknown) {
  const sent = fakeService(({ url }) => (url.includes('retailer/bulk') ? answer() : {}));
  render(
    <Provider store={setupStore()}>
      <BigDonationsScreen />
    </Provider>,
  );
  const requests = () => sent.filter(({ url }) => url.includes('retailer/bulk'));
  const taps = () =>
    sent
      .map(({ body }) => body as { event?: string; eventData: object } | undefined)
      .filter((body) => body?.event === 'bigDonationsTappedCategory');
  return { requests, taps };
}

async function tapEnergy() {
  fireEvent.press(screen.getByRole('button', { name: 'Energy' }));
  // Runs the timers and promises that a tap sets off; with fake timers, nothing moves on by
  // itself.
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

test('a category fetches its shops once, and leads to their pages', async () => {
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  const { requests, taps } = open(() => ({ details: { retailers: ENERGY.map(makeRetailer) } }));
  await tapEnergy();
  expect(screen.getAllByTestId('retailerCardButton')).toHaveLength(3);
  fireEvent.press(screen.getByText('Shop 1'));
  expect(navigate).toHaveBeenCalledWith('RetailerScreen', {
    hash: ENERGY[1],
    name: 'Shop 1',
    targetScreen: 'TargetBigDonationsScreen',
  });

  // This tap closes the category and the next opens it again. The single request below shows that
  // the shops were kept.
  await tapEnergy();
  expect(screen.queryByText('Shop 1')).toBeNull();
  await tapEnergy();
  expect(screen.getByText('Shop 1')).toBeOnTheScreen();
  expect(requests()).toMatchObject([
    { url: expect.stringMatching(/supportingRegisteredCharity=false$/), body: ENERGY },
  ]);
  // Three taps, one report: closing and reopening a filled category is not counted.
  expect(taps()).toMatchObject([{ eventData: { cateogry: 'Energy' } }]);
});

test('a category without shops asks for them with the next tap', async () => {
  let retailers: object[] = [];
  const { taps } = open(() => ({ details: { retailers } }));
  await tapEnergy();
  // The first answer was an empty list, which must not be kept as a final one. From here on the
  // service has shops.
  retailers = ENERGY.map(makeRetailer);
  await tapEnergy();
  await tapEnergy();
  expect(screen.getByText('Shop 1')).toBeOnTheScreen();
  expect(taps()).toHaveLength(2);
});

test('shops that cannot be renewed on another day stay, and can be closed and opened', async () => {
  const returnTomorrow = watchReturns();
  let answer: unknown = { details: { retailers: ENERGY.map(makeRetailer) } };
  const { requests } = open(() => answer);
  await tapEnergy();
  // The service has to fail before the return, or the renewal could succeed.
  answer = OFFLINE;
  returnTomorrow();
  await tapEnergy();
  await tapEnergy();
  expect(screen.getByText('Shop 1')).toBeOnTheScreen();
  // The first fetch and the failed renewal; closing and opening add no more.
  expect(requests()).toHaveLength(2);
});

test('shops that cannot be had are asked for again', async () => {
  let answer: unknown = OFFLINE;
  open(() => answer);
  await tapEnergy();
  answer = { details: { retailers: ENERGY.map(makeRetailer) } };
  fireEvent.press(screen.getByText('Refresh'));
  // No delay has to pass here: advancing by 0 lets the waiting promises finish.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByText('Shop 1')).toBeOnTheScreen();
});
