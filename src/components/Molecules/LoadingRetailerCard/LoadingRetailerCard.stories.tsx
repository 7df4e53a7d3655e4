import { View } from 'react-native';

import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { LoadingRetailerCard } from '@/components/loading/LoadingRetailerCard';

export default {
  title: 'Molecules/LoadingRetailerCard',
  component: LoadingRetailerCard,
  argTypes: controls(
    text('accessibilityLabel', 'The accessibility ID'),
    text('testID', 'A test ID'),
  ),
} satisfies Presentation<typeof LoadingRetailerCard>;

export const Basic: Story<typeof LoadingRetailerCard> = (args) => (
  <View style={{ width: '100%' }}>
    <LoadingRetailerCard {...args} />
  </View>
);
