/*
 * Catalogue entry for the block of cause information, filled with sample texts and a logo address
 * from the shared sample data.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { logoUrl } from '@/catalogue/sampleData';
import { CauseInformation } from '@/screens/causes/signUp/CauseInformation';

export default {
  title: 'Molecules/CauseInformation',
  component: CauseInformation,
  argTypes: controls(
    property(
      'name',
      'The name for the cause. Shrinking at 3 lines does not work in the catalogue.',
    ),
    property('imageUrl', 'The image url'),
    property('location', 'The location text for the header'),
    property('amountRaised', 'Amount raised'),
    property('supporters', 'Number of supporters'),
  ),
} satisfies Presentation<typeof CauseInformation>;

/**
 * The amount and supporter count are strings without any trailing words, '£2,000.48' and '260',
 * unlike the cause card sample, which passes '£2,000.48 raised' and '260 supporters'.
 */
export const Basic: Story<typeof CauseInformation> = {
  args: {
    name: 'Charity',
    imageUrl: { uri: logoUrl() },
    location: 'London',
    amountRaised: '£2,000.48',
    supporters: '260',
  },
};
