/*
 * Shows one numbered step with its text; the component is taken from the push notification screen,
 * which exports it.
 */
import type { Presentation, Story } from '@/catalogue/framework';
import { StepNumber } from '@/screens/account/PushNotificationScreen';

export default {
  title: 'Molecules/StepNumber',
  component: StepNumber,
} satisfies Presentation<typeof StepNumber>;

export const Basic: Story<typeof StepNumber> = {
  args: { step: '1', infoText: 'Learn about ways to raise even more for your cause' },
};
