/*
 * Shows the survey question together with the texts for both answers, so either path can be tried
 * in the catalogue.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Survey } from '@/components/forms/Survey';

export default {
  title: 'Molecules/Survey',
  component: Survey,
  argTypes: controls(property('title', 'title to display on survey')),
} satisfies Presentation<typeof Survey>;

export const Basic: Story<typeof Survey> = {
  args: {
    title: 'Happy with the information above?',
    // Each of the three handlers logs its own name, which tells the presses apart in the console.
    onAgreePress: () => console.log('onAgreePress'),
    onDisagreePress: () => console.log('onDisagreePress'),
    agreeText: 'Thank you! 💚',
    disagreeText: 'Let us help you further! 💪',
    disagreeLinkText: 'Report a problem with your donations',
    onDisagreeLinkPress: () => console.log('onDisagreeLinkPress'),
  },
};
