/*
 * Checks which campaign card appears for given member data, and what showing, pressing and closing
 * it leave behind in storage and in the reported events. A fake service makes up a card for the id
 * it is asked for, and time moves through pass, so a test can look between the steps of a
 * dismissal.
 */
import '@/components/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { fakeService } from '@/core/http/testing';
import { setupStore } from '@/core/store';
import type { UDO } from '@/core/api/account';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { CampaignCardSlot } from './CampaignCardSlot';

jest.useFakeTimers();

/**
 * Holds one id, that of the card dismissed last; with 'c6' stored, 'c7' still shows.
 */
const LAST_DISMISSED = '@qbyCampaignCardLastDismissed';
const DEFAULT = 'default-safari-extensions-ios';

const makeEntry = (uid: string) => ({
  uid,
  heading: `Card ${uid}`,
  button: {
    destination: {
      href: 'https://x.example/?u=[USER_ID]&i=[INSTALLATION_ID]',
      title: 'Find out more',
    },
  },
});

/** Answers with the card that is asked for; gives what was reported about cards. */
function serveCards() {
  const sent = fakeService(({ url }) => {
    // The group runs to the end of the address, so id has to be its last parameter.
    const id = /type=mobile_app_campaign_card&id=(.+)/.exec(url)?.[1];
    return id ? makeEntry(id) : {};
  });
  // Gives a function, because sent goes on filling while the test runs.
  return () =>
    sent
      .map(({ body }) => body as { category?: string; event?: string })
      .filter((body) => body?.category === 'campaignCard')
      .map(({ event }) => event);
}

/**
 * A call makes a new store unless one is handed in, which a rerender needs to keep its state.
 */
const slot = (udo: UDO, store = setupStore()) => (
  <Provider store={store}>
    <CampaignCardSlot udo={udo} userId={42} />
  </Provider>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// Storage outlasts a test; a 'c7' left there would hide the card in the next.
beforeEach(() => storage.removeItem(LAST_DISMISSED));

// Empty member data mean that they are still to come and give the general card; data without a
// card for this platform give none.
test.each<[string, UDO, string | null, string | null]>([
  ['before the member data are there', {}, null, DEFAULT],
  ['when the general card was dismissed', {}, DEFAULT, null],
  ['without a card in the member data', { personalisation: true }, null, null],
  ['for the other platform', { ad_inventory_android_app_campaign_card: 'c7' }, null, null],
  ['named by the member data', { ad_inventory_ios_app_campaign_card: 'c7' }, 'c6', 'c7'],
  ['dismissed last', { ad_inventory_ios_app_campaign_card: 'c7' }, 'c7', null],
])('the card %s', async (_, udo, dismissed, shown) => {
  serveCards();
  if (dismissed) await storage.setItem(LAST_DISMISSED, dismissed);
  render(slot(udo));
  await pass(0);
  if (shown) expect(screen.getByText(`Card ${shown}`)).toBeOnTheScreen();
  else expect(screen.queryByTestId('CampaignCard')).toBeNull();
});

test('its button opens the page as this member and is the end of the card', async () => {
  const events = serveCards();
  const open = jest.spyOn(links, 'openURL').mockResolvedValue();
  Analytics.setInstallId('install-1');
  render(slot({ ad_inventory_ios_app_campaign_card: 'c7' }));
  await pass(0);
  fireEvent.press(screen.getByText('Find out more'));
  expect(screen.queryByTestId('CampaignCard')).toBeNull();
  await pass(500);
  expect(open.mock.calls[0][0]).toContain('https://x.example/?u=42&i=install-1');
  expect(await storage.getItem(LAST_DISMISSED)).toBe('c7');
  // A tap is not reported as a dismissal as well.
  expect(events()).toEqual(['campaignCardImpression', 'campaignCardTapped']);
});

test('a card that the member data name meanwhile outlives the dismissal of the last one', async () => {
  const events = serveCards();
  const store = setupStore();
  const { rerender } = render(slot({ ad_inventory_ios_app_campaign_card: 'c7' }, store));
  await pass(1000);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(600);
  // After 600 ms the dismissal is still unreported, so 'c8' arrives in the middle of it.
  expect(events()).toEqual(['campaignCardImpression']);
  rerender(slot({ ad_inventory_ios_app_campaign_card: 'c8' }, store));
  await pass(0);
  await pass(100);
  await pass(1000);
  expect(screen.getByText('Card c8')).toBeOnTheScreen();
  expect(screen.getByTestId('CampaignCard')).not.toHaveStyle({ height: 0 });
  // The stored id is the old card's: finishing its dismissal has not taken 'c8' along.
  expect(await storage.getItem(LAST_DISMISSED)).toBe('c7');
  expect(events()).toEqual([
    'campaignCardImpression',
    'campaignCardImpression',
    'campaignCardDismissed',
  ]);
});
