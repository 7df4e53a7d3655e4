/*
 * Catalogue entry for the cause details card, placed in a full area with a share of 0.5. The story
 * shows the filled card, while the loading look is reached by taking `details` away.
 */
import { controls, fn, number, other, text } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { logoUrl } from '@/catalogue/sampleData';
import { CauseDetailsCard } from '@/screens/causes/signUp/CauseDetailsCard';

export default {
  title: 'Molecules/CauseDetails',
  component: CauseDetailsCard,
  argTypes: controls(
    other(
      'details',
      'Details',
      'The details for the cause. If not provided, the card will display as loading.',
      { control: 'object' },
    ),
    text('accessibilityLabel', 'The accessibility label for the card'),
    number('loadingWidth', 'For adjusting the card to suit other screen dimensions'),
    fn('onPress', 'Function to be called when pressing the card', {
      required: true,
      action: undefined,
    }),
  ),
  decorators: [inFullArea({ share: 0.5 })],
} satisfies Presentation<typeof CauseDetailsCard>;

/**
 * `details` is supplied, so by its control description the card shows content rather than its
 * loading state. `loadingWidth` is set as well, which gives the card a width of 300 to use once
 * `details` is cleared.
 */
export const Basic: Story<typeof CauseDetailsCard> = {
  args: {
    details: {
      name: 'The Whitcombe Trust',
      raisedInformation: '£124.00 raised',
      logoSource: { uri: logoUrl() },
      supporterInformation: '3 supporters',
      location: 'Dublin/United Kingdom',
    },
    loadingWidth: 300,
  },
};
