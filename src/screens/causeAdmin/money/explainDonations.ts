import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

/** Opens the page on how a cause is paid. */
export const explainDonations = () =>
  navigate(ROUTES.DonationHelpStack, {
    screen: ROUTES.DonationHelpPage,
    params: { campaignId: 'cause_donations_explained' },
  });
