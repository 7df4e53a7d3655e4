import { expectCampaignCard } from './campaignCard';
import { expectHomeExperiments } from './homeConfig';
import { fetchHomepage } from './homeContent';
import { expectStartMessage, type ExpectedMember } from './startMessage';

/**
 * Asks for all that home is made of while the member's own data are on their way. Home asks for the same
 * when it opens, and finds the answers.
 */
export function expectHome(member: ExpectedMember) {
  const { user, udo, isReminderOn } = member;
  fetchHomepage().catch(() => {});
  expectHomeExperiments(user, isReminderOn);
  udo.then(expectCampaignCard).catch(() => {});
  expectStartMessage(member);
}
