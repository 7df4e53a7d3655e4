import { FullArea, type Presentation, type Story } from '@/catalogue/framework';
import { Gradient } from '@/components/pictures/Gradient';

export default {
  title: 'Atoms/Gradient',
  component: Gradient,
  parameters: {
    docs: { description: { component: 'A gradient component used within mobile applications' } },
  },
  decorators: [
    (Story) => (
      <FullArea>
        <Story />
      </FullArea>
    ),
  ],
} satisfies Presentation<typeof Gradient>;

export const Basic: Story<typeof Gradient> = {
  args: {
    startStopProps: { stopColor: '#FFF' },
    endStopProps: { stopColor: '#000', stopOpacity: 0.2 },
    style: { width: '100%', height: '100%' },
  },
};
