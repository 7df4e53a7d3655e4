import { View } from 'react-native';

import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { BenefitsCard } from '@/components/cards/BenefitsCard';
import { Picture } from '@/platform/picture';
import { spacing } from '@/theme';

export default {
  title: 'Molecules/BenefitsCard',
  component: BenefitsCard,
  argTypes: controls(
    text('title', 'Title for benefits card', { required: true }),
    text('subTitle', 'subtitle for benefits card', { required: true }),
    text('align', 'align for benefits card'),
  ),
} satisfies Presentation<typeof BenefitsCard>;

const picture = { uri: pictureUrl() };

export const Basic: Story<typeof BenefitsCard> = {
  args: { title: 'Title', subTitle: 'Long SubTtile....', align: 'center' },
  render: (args) => (
    <BenefitsCard
      mediaComponent={
        <View style={{ width: spacing[56], height: spacing[56] }}>
          <Picture
            source={picture}
            resizeMode="contain"
            style={{ width: '100%', height: '100%' }}
          />
        </View>
      }
      {...args}
    />
  ),
};
