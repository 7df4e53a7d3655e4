/*
 * Catalogue entry for the retailer card placeholder, framed at full width.
 */
import { controls, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { LoadingRetailerCard } from '@/components/loading/LoadingRetailerCard';

export default {
  title: 'Molecules/LoadingRetailerCard',
  component: LoadingRetailerCard,
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    text('accessibilityLabel', 'The accessibility ID'),
    text('testID', 'A test ID'),
  ),
} satisfies Presentation<typeof LoadingRetailerCard>;

/**
 * Needs no args, as both props in the controls are optional texts for accessibility and testing.
 */
export const Basic: Story<typeof LoadingRetailerCard> = {};
