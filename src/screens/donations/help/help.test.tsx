import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE } from '@/core/http/testing';
import { setupStore } from '@/core/store';

import { DonationConfirmation } from './ActivityDonationConfirmation';
import { DonationHelp } from './DonationHelp';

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
    if (url.includes('donation_confirmation/')) {
      return { details: { donationConfirmation: DONATION } };
    }
    const id = /type=mobile_app_modular_template&id=(.+)/.exec(url)?.[1];
    if (id === 'lost') return OFFLINE;
    return { modularBlocks: [{ title: { title: [{ text: `${id} ${TEXT}` }] } }] };
  });

async function open(Page: typeof DonationHelp | typeof DonationConfirmation, params: object) {
  const goBack = jest.fn();
  render(
    <Provider store={setupStore()}>
      <Page navigation={{ goBack }} route={{ params }} />
    </Provider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  return goBack;
}

test('the activity page tells of its donation', async () => {
  serve();
  await open(DonationConfirmation, { templateId: 'thanks', donationId: '5' });
  expect(screen.getByText('thanks Ada £1,234.50 {{causeName}}')).toBeOnTheScreen();
});

test('without a donation its placeholders stay, without a page it is left by "Refresh"', async () => {
  serve();
  await open(DonationConfirmation, { templateId: 'thanks', donationId: '' });
  expect(screen.getByText(`thanks ${TEXT}`)).toBeOnTheScreen();
  const goBack = await open(DonationConfirmation, { templateId: 'lost', donationId: '5' });
  fireEvent.press(screen.getByText('Refresh'));
  expect(goBack).toHaveBeenCalled();
});

test.each([{ campaignId: 'lost' }, {}])('help that cannot be had (%j) says so', async (params) => {
  const sent = serve();
  const goBack = await open(DonationHelp, params);
  expect(screen.getByTestId('donationHelpErrorText')).toBeOnTheScreen();
  expect(sent.some(({ url }) => url.includes('modular_template'))).toBe('campaignId' in params);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalled();
});
