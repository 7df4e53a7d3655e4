import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { CauseInformation } from '@/screens/causes';
import { QBY_ICON } from '@/theme/assets';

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

export const Basic: Story<typeof CauseInformation> = {
  args: {
    name: 'Charity',
    imageUrl: { uri: getPictureAddress(QBY_ICON) },
    location: 'London',
    amountRaised: '£2,000.48',
    supporters: '260',
  },
};
