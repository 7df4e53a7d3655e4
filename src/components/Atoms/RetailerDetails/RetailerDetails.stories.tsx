import { View } from 'react-native';

import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { RetailerDetailsText } from '@/screens/retailers';
import { spacing } from '@/theme';

export default {
  title: 'Atoms/RetailerDetails',
  component: RetailerDetailsText,
  parameters: { docs: { description: { component: 'A details display for retailers' } } },
  argTypes: controls(
    property('name', 'The name of the retailer'),
    property('information', 'The information about the retailer'),
    property('type', 'The alignment of the title'),
  ),
} satisfies Presentation<typeof RetailerDetailsText>;

export const Basic: Story<typeof RetailerDetailsText> = {
  args: { name: 'Tesco Groceries', information: 'up to 7.5% donation', type: 'notCentered' },
  render: (args) => (
    <View style={{ padding: spacing[16] }}>
      <RetailerDetailsText {...args} />
    </View>
  ),
};
