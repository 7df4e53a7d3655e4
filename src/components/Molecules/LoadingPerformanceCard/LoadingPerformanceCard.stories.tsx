/*
 * Catalogue entry for the loading version of the performance card, imported from the same module
 * as that card's other code.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { LoadingPerformanceCard } from '@/screens/causeAdmin/main/PerformanceCard';

export default {
  title: 'Molecules/LoadingPerformanceCard',
  component: LoadingPerformanceCard,
  argTypes: controls(
    property('accessibilityLabel', 'The accessibility label for the component'),
    property('testID', 'Test identifier for the component'),
    property('cardStyle', 'Style object for the card container', { control: 'object' }),
  ),
} satisfies Presentation<typeof LoadingPerformanceCard>;

/**
 * Supplies only the label and the test id; `cardStyle` stays unset, so no override is applied to
 * the container.
 */
export const Basic: Story<typeof LoadingPerformanceCard> = {
  args: { accessibilityLabel: 'Loading performance card', testID: 'loading-performance-card' },
};
