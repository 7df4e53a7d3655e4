/*
 * Shows the two counts of the stamp card summary, each with its own title, on a dark padded frame
 * that keeps the light texts readable.
 */
import { controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { StampCardSummary } from '@/components/cards/StampCardSummary';
import { colors, spacing } from '@/theme';

export default {
  title: 'Molecules/StampCardSummary',
  component: StampCardSummary,
  // Its texts are light.
  decorators: [inFrame({ padding: spacing[24], backgroundColor: colors.ink500 })],
  argTypes: controls(
    property('numberOfCards', 'Number of stamp cards remaining'),
    property('numberOfReedemedRewards', 'Number of rewards redeemed'),
    property('numberOfCardsTitle', 'Title for displaying number of stamp cards remaining'),
    property('numberOfReedemedRewardsTitle', 'Title for displaying number of rewards redeemed'),
  ),
} satisfies Presentation<typeof StampCardSummary>;

/**
 * Counts and titles are separate args, so changing 3 to 1 does not alter the wording 'Stamp cards
 * remaining'.
 */
export const Basic: Story<typeof StampCardSummary> = {
  args: {
    numberOfCards: 3,
    numberOfReedemedRewards: 2,
    numberOfCardsTitle: 'Stamp cards remaining',
    numberOfReedemedRewardsTitle: 'Rewards redeemed',
  },
};
