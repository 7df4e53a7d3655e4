/*
 * Shows the setup progress bar in the catalogue, inside a full area that cuts off whatever lies
 * beyond its edges, as a bar that rises into view may do.
 */
import { boolean, controls, fn, number } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { AppSetupProgressBar } from '@/screens/home/appSetup/AppSetupProgressBar';

export default {
  title: 'Molecules/AppSetupProgressBar',
  component: AppSetupProgressBar,
  argTypes: controls(
    number('completedSteps', 'Number of completed steps', { required: true }),
    number('totalSteps', 'Total number of steps', { required: true }),
    fn('onPress', 'Function to call on press', { required: true }),
    boolean('isVisible', 'If the bar has risen from behind the tab bar'),
  ),
  decorators: [inFullArea({ style: { overflow: 'hidden' } })],
} satisfies Presentation<typeof AppSetupProgressBar>;

/**
 * Three of five steps are done. The empty `onPress` fills a required prop.
 */
export const Basic: Story<typeof AppSetupProgressBar> = {
  args: { completedSteps: 3, totalSteps: 5, onPress: () => {} },
};
