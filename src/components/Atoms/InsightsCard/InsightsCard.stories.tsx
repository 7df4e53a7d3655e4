/*
 * Shows the card with three sample figures on a padded white frame. The values are strings ready
 * to print, such as '$10,000' and '75%', with their signs and separators already in place.
 */
import { about, controls, fn, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { InsightsCard } from '@/screens/causeAdmin/main/InsightsCard';
import { colors, spacing } from '@/theme';

export default {
  title: 'Atoms/InsightsCard',
  component: InsightsCard,
  parameters: about(
    'A card component displaying insights with a title, summary data, and a footer action.',
  ),
  decorators: [inFrame({ width: '100%', padding: spacing[16], backgroundColor: colors.white })],
  argTypes: controls(
    property('title', 'The title of the insights card'),
    property('summaryData', 'An array of objects containing title and value pairs'),
    property('footerLabel', 'The label for the footer action button'),
    fn('onFooterTap', 'Callback function triggered when the footer is tapped'),
  ),
} satisfies Presentation<typeof InsightsCard>;

/**
 * summaryData is a list of title and value pairs. onFooterTap has a row but no value here, so
 * these args supply no handler for the footer.
 */
export const Basic: Story<typeof InsightsCard> = {
  args: {
    title: 'Business Overview',
    summaryData: [
      { title: 'Revenue', value: '$10,000' },
      { title: 'Users', value: '1,500' },
      { title: 'Engagement', value: '75%' },
    ],
    footerLabel: 'View Details',
  },
};
