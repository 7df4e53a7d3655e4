import type { UDO, User } from '../api/account';
import { expectCampaignCard } from './campaignCard';
import { expectHomeExperiments } from './homeConfig';
import { fetchHomepage } from './homeContent';
import { expectInterstitial } from './interstitial';

/**
 * Asks for all that home is made of while the member's own data are on their way. Home asks for the same
 * when it opens, and finds the answers.
 */
export function expectHome(user: User, udo: Promise<UDO>) {
  fetchHomepage().catch(() => {});
  expectHomeExperiments(String(user.id));
  udo.then(expectCampaignCard).catch(() => {});
  udo.then(expectInterstitial).catch(() => {});
}
