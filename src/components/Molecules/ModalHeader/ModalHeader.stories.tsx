import { View } from 'react-native';

import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Header } from '@/components/headers/Header';

export default {
  title: 'Molecules/ModalHeader',
  component: Header,
  argTypes: controls(
    property('title', 'Specifies the title to be included in the modal header'),
    property(
      'children',
      'Specifies the children to be rendered. Specifically the ModalHeader.HeaderAction children',
      { control: false },
    ),
  ),
} satisfies Presentation<typeof Header>;

export const Basic: Story<typeof Header> = {
  args: { title: 'Log In' },
  render: ({ title }) => (
    <View style={{ width: '100%' }}>
      <Header title={title}>
        <Header.HeaderAction icon="close" iconLabel="Close" onPress={() => {}} />
      </Header>
    </View>
  ),
};
