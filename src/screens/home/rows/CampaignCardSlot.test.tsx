/*
 * Takes the campaign card through a press of its button and through closing, with a fake clock and
 * a fake service that collects the reports. `Slot` plays the parent that drops a dismissed card.
 * Each test starts `watchEvents` before rendering, so that the impression is caught too, and then
 * moves time on with `pass` before looking at the screen, the storage or the reports.
 */
import '@/components/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { fakeService } from '@/core/http/testing';
import { tellUnopenedPage } from '@/core/ports';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { CampaignCardSlot } from './CampaignCardSlot';

jest.useFakeTimers();

/**
 * Each call makes a new `entry`, and the slot reports an impression for each new entry object, so
 * another render of `Slot` with the card still up would add one. The two placeholders in the
 * address become 42 and install-1 in the first test.
 */
const makeCard = (id: string) => ({
  id,
  entry: {
    heading: `Card ${id}`,
    button: {
      destination: {
        href: 'https://x.example/?u=[USER_ID]&i=[INSTALLATION_ID]',
        title: 'Find out more',
      },
    },
  },
});

const store = setupStore();
/**
 * Remembers only the id dismissed last, so after 'c7' is closed a card with the id 'c8' still
 * appears.
 */
function Slot({ id }: { id: string }) {
  const [dismissed, setDismissed] = useState<string>();
  if (id === dismissed) return null;
  return <CampaignCardSlot card={makeCard(id)} userId={42} onDismiss={setDismissed} />;
}
const slot = (id: string) => (
  <Provider store={store}>
    <Slot id={id} />
  </Provider>
);
/**
 * The async form lets promises settle as the timers advance, and `act` applies the state updates
 * that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Gives what was reported about cards. */
function watchEvents() {
  // The result is a function, so each call reads the reports collected up to that moment.
  const sent = fakeService(() => ({}));
  return () =>
    sent
      .map(({ body }) => body as { category?: string; event?: string })
      .filter((body) => body?.category === 'campaignCard')
      .map(({ event }) => event);
}

test('its button opens the page as this member, which is the end of the card', async () => {
  const events = watchEvents();
  // Only the first attempt fails. The member must be told once, and the card must stay so that its
  // button can be pressed again.
  const open = jest.spyOn(links, 'openURL').mockRejectedValueOnce(new Error('No browser'));
  const tellMember = jest.fn();
  tellUnopenedPage.provide(tellMember);
  Analytics.setInstallId('install-1');
  render(slot('c7'));
  fireEvent.press(screen.getByText('Find out more'));
  await pass(500);
  expect(tellMember).toHaveBeenCalledTimes(1);

  open.mockResolvedValue();
  fireEvent.press(screen.getByText('Find out more'));
  await pass(500);
  expect(screen.queryByTestId('CampaignCard')).toBeNull();
  // `toContain` leaves room for anything added after the filled-in address.
  expect(open.mock.lastCall?.[0]).toContain('https://x.example/?u=42&i=install-1');
  expect(await storage.getItem('@qbyCampaignCardLastDismissed')).toBe('c7');
  // Both presses are reported, the one that opened nothing included.
  expect(events()).toEqual(['campaignCardImpression', 'campaignCardTapped', 'campaignCardTapped']);
});

test('a closed card folds and is gone, which the next card is not', async () => {
  const events = watchEvents();
  const { rerender } = render(slot('c7'));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(600);
  // After 600 ms the dismissal has not been reported yet, and by 700 ms the card is gone. A fold
  // of another length would need both waits adjusted.
  expect(events()).toEqual(['campaignCardImpression']);
  await pass(100);
  expect(screen.queryByTestId('CampaignCard')).toBeNull();
  // The same `Slot` instance goes on with 'c7' as its dismissed id, which shows that the dismissal
  // of one card does not hide the next.
  rerender(slot('c8'));
  await pass(100);
  expect(screen.getByText('Card c8')).toBeOnTheScreen();
  expect(await storage.getItem('@qbyCampaignCardLastDismissed')).toBe('c7');
  expect(events()).toEqual([
    'campaignCardImpression',
    'campaignCardDismissed',
    'campaignCardImpression',
  ]);
});
