import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

/** Opens the page on how donations come about: members and causes have one each. */
export const explainDonations = (reader: 'supporter' | 'cause') =>
  navigate(ROUTES.DonationHelpStack, {
    screen: ROUTES.DonationHelpPage,
    params: { campaignId: `${reader}_donations_explained` },
  });
