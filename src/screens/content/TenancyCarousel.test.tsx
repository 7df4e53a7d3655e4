/*
 * Tests the carousel against a fake service, with the real store setup around it. One helper draws
 * the slides, lets the requests settle and gives back the bodies of the retailer requests and a
 * way to read the homepage events. The tests cover what slides take from retailers, when a request
 * is sent, what shows while it runs or fails, and where a press leads.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE } from '@/core/http/testing';
import type { TenancySlide } from '@/core/home/homeContent';
import { navigateToScreen } from '@/core/ports';
import { setupStore } from '@/core/store';

import { TenancyCarousel } from './TenancyCarousel';

const SHOP = {
  hash: 'h1',
  retailer: { hash: 'h1', name: 'Shop', logoUri: 'logo', headlineRates: { monetary: '£2' } },
};

type Record = { category: string; event: string; eventData: { message?: string } };

/** Draws the slides; gives the requests for retailers and the events, as "category/event". */
async function draw(slides: TenancySlide[], retailers: unknown = [SHOP]) {
  // Only the bulk request gets retailers or a failure; every other call, analytics included, is
  // answered with an empty object.
  const sent = fakeService(({ url }) => {
    if (!url.includes('retailer/bulk')) return {};
    return retailers === OFFLINE ? OFFLINE : { details: { retailers } };
  });
  render(
    <Provider store={setupStore()}>
      <TenancyCarousel content={{ title: 'Top picks', slides }} isRegisteredCharity={false} />
    </Provider>,
  );
  // A timer of no delay fires after the promises already waiting, which lets the answers reach the
  // screen.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  const requests = sent.filter(({ url }) => url.includes('retailer/bulk'));
  // A function, so that a test can read again after a press. A body may hold a list of events or
  // be one itself; the hashes of a retailer request fall out at the category.
  const events = () =>
    sent
      .flatMap(({ body }) => (body as { events?: Record[] }).events ?? (body as Record))
      .filter(({ category }) => category === 'home')
      .map(({ event }) => event);
  return { hashes: requests.map(({ body }) => body), events };
}

test('slides take from their retailer what they do not say themselves', async () => {
  const { hashes, events } = await draw([
    { slideType: 'bigDonations' },
    { slideTitle: ' ', retailerHash: 'h1' },
    { slideTitle: 'Own title', retailerHash: 'h1' },
    { slideTitle: 'Unknown shop', retailerHash: 'h2' },
    { retailerHash: '' },
  ]);
  // One request for all slides, with the repeated h1 kept. The big donations slide and the empty
  // hash add nothing.
  expect(hashes).toEqual([['h1', 'h1', 'h2']]);
  for (const title of ['Up to £2 donation', 'Own title', 'Unknown shop']) {
    expect(screen.getByText(title)).toBeOnTheScreen();
  }
  // Sorted, so the order of sending does not matter. Slides without a title or retailer are
  // counted too, which makes five items.
  expect(events().sort()).toEqual([
    'displayTenancyCarousel',
    ...Array(5).fill('displayTenancyCarouselItem'),
  ]);
});

test('slides without any retailer need no request', async () => {
  const { hashes } = await draw([{ slideType: 'bigDonations' }]);
  expect(hashes).toEqual([]);
  expect(screen.getByTestId('tenancyCard')).toBeOnTheScreen();
});

test('the slides do not wait for their retailers, nor leave without them', async () => {
  // Not awaited yet: draw renders before its first await, so the next line sees the slides before
  // any answer.
  const drawing = draw([{ slideTitle: 'Own title', retailerHash: 'h1' }], OFFLINE);
  expect(screen.getByText('Own title')).toBeOnTheScreen();
  await drawing;
  expect(screen.getByText('Own title')).toBeOnTheScreen();
});

test('a slide leads to its place in the app, one without a place nowhere', async () => {
  const open = jest.fn();
  navigateToScreen.provide((_, route, parameter) => () => open(route, parameter));
  const { events } = await draw([
    {
      slideTitle: 'Away',
      callToAction: { appLink: 'qby://retailer/h1', link: { href: 'https://x.example' } },
    },
    { slideTitle: 'Nowhere', callToAction: { appLink: '' } },
  ]);
  // The display events are already in, so the count can only stay equal if pressing "Nowhere"
  // reports nothing.
  const displayed = events().length;
  fireEvent.press(screen.getByText('Nowhere'));
  expect(events()).toHaveLength(displayed);
  fireEvent.press(screen.getByText('Away'));
  // The app link wins over the web address beside it, and the slide without a place has added no
  // call.
  expect(open.mock.calls).toEqual([['RetailerScreen', 'h1']]);
});
