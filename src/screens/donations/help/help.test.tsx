/*
 * Runs both pages against a fake service and checks their text, a second try after a failure, and
 * the way back. Each test calls serve before open, since the pages start loading once rendered.
 * open then waits for the answers, so the checks that follow see the settled screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE } from '@/core/http/testing';
import { setupStore } from '@/core/store';

import { DonationConfirmation } from './ActivityDonationConfirmation';
import { DonationHelp } from './DonationHelp';

/**
 * The amount is in hundredths, and the cause is null to show what becomes of a placeholder without
 * a value.
 */
const DONATION = {
  donationAmount: 123450,
  user: { firstName: 'Ada' },
  retailer: { name: 'Books' },
  cause: null,
};
const TEXT = '{{supporterName}} {{donationAmount}} {{causeName}}';

/** Serves a page under every id but "lost", and one donation. */
const serve = () =>
  fakeService(({ url }) => {
    // Tested before the template pattern, so a request for the donation never gets a page as its
    // answer.
    if (url.includes('donation_confirmation/')) {
      return { details: { donationConfirmation: DONATION } };
    }
    // Takes the rest of the address as the id, or undefined if the address has another form.
    const id = /type=mobile_app_modular_template&id=(.+)/.exec(url)?.[1];
    if (id === 'lost') return OFFLINE;
    // The id leads the text, so a test can tell which page was asked for.
    return { modularBlocks: [{ title: { title: [{ text: `${id} ${TEXT}` }] } }] };
  });

/**
 * The timer fires after the promise callbacks already waiting, and act applies the state changes
 * they cause.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));

async function open(Page: typeof DonationHelp | typeof DonationConfirmation, params: object) {
  const goBack = jest.fn();
  render(
    <Provider store={setupStore()}>
      <Page navigation={{ goBack }} route={{ params }} />
    </Provider>,
  );
  await settle();
  return goBack;
}

test('the activity page tells of its donation', async () => {
  serve();
  await open(DonationConfirmation, { templateId: 'thanks', donationId: '5' });
  expect(screen.getByText('thanks Ada £1,234.50 {{causeName}}')).toBeOnTheScreen();
});

test('without a donation its placeholders stay', async () => {
  serve();
  // An empty id counts as none: no donation is requested, and the text keeps its placeholders.
  await open(DonationConfirmation, { templateId: 'thanks', donationId: '' });
  expect(screen.getByText(`thanks ${TEXT}`)).toBeOnTheScreen();
});

test.each([
  ['the activity page', DonationConfirmation, { templateId: 'lost', donationId: '5' }],
  ['help', DonationHelp, { campaignId: 'lost' }],
])('%s that cannot be had is asked for again, and can be left', async (_, Page, params) => {
  const sent = serve();
  const requests = () => sent.filter(({ url }) => url.includes('id=lost')).length;
  const goBack = await open(Page, params);
  expect(requests()).toBe(1);
  fireEvent.press(screen.getByText('Refresh'));
  // Checked without waiting, as the press itself must send the second request.
  expect(requests()).toBe(2);
  // Lets the second failure arrive before the page is left.
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('help without a page to show asks for none', async () => {
  const sent = serve();
  await open(DonationHelp, {});
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(sent.some(({ url }) => url.includes('modular_template'))).toBe(false);
});
