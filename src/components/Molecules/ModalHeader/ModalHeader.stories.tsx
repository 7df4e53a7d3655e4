/*
 * Shows the header across the full width of its frame, with one close action as its child.
 */
import { controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { Header } from '@/components/headers/Header';

export default {
  title: 'Molecules/ModalHeader',
  component: Header,
  decorators: [inFrame({ width: '100%' })],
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
  // Takes just the title from the args, so the control can change it while the action stays fixed.
  // Its press handler is empty, so pressing the icon changes nothing here.
  render: ({ title }) => (
    <Header title={title}>
      <Header.HeaderAction icon="close" iconLabel="Close" onPress={() => {}} />
    </Header>
  ),
};
