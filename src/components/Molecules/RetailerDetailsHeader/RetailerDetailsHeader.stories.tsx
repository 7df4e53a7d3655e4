import { View } from 'react-native';

import { controls } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import * as retailer from '@/catalogue/retailerStories';
import { RetailerDetailsHeader } from '@/screens/retailers';

export default {
  title: 'Molecules/RetailerDetailsHeader',
  component: RetailerDetailsHeader,
  argTypes: controls(
    retailer.headerTranslation,
    retailer.logoSource,
    retailer.shopButtonOnPress,
    retailer.favouriteButtonOnPress,
  ),
  decorators: [
    (Story) => (
      <View style={{ width: '100%' }}>
        <Story />
      </View>
    ),
  ],
} satisfies Presentation<typeof RetailerDetailsHeader>;

export const Basic: Story<typeof RetailerDetailsHeader> = {
  args: { ...retailer.sampleRetailer, favouriteButtonIcon: 'star' },
};
