import type { UDO, User } from '../api/account';
import { expectCampaignCard } from './campaignCard';
import { expectHomeExperiments } from './homeConfig';
import { fetchHomepage } from './homeContent';
import { expectStartMessage } from './startMessage';

type HomeExpectations = {
  user: User;
  udo: Promise<UDO>;
  isReminderOn: Promise<boolean>;
  /** The member has just signed up. */
  isNewUser: boolean;
};

/**
 * Asks for all that home is made of while the member's own data are on their way. Home asks for the same
 * when it opens, and finds the answers.
 */
export function expectHome({ user, udo, isReminderOn, isNewUser }: HomeExpectations) {
  fetchHomepage().catch(() => {});
  expectHomeExperiments(user, isReminderOn);
  udo.then(expectCampaignCard).catch(() => {});
  expectStartMessage({ user, udo, isReminderOn, isNewUser });
}
