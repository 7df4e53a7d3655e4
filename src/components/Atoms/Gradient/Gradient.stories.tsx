/*
 * Shows a gradient from white to black at an opacity of 0.2. Its size is 100% both ways, which
 * needs a parent that has a size, here the full area.
 */
import { about } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { Gradient } from '@/components/pictures/Gradient';

export default {
  title: 'Atoms/Gradient',
  component: Gradient,
  parameters: about('A gradient component used within mobile applications'),
  decorators: [inFullArea()],
} satisfies Presentation<typeof Gradient>;

export const Basic: Story<typeof Gradient> = {
  args: {
    startStopProps: { stopColor: '#FFF' },
    endStopProps: { stopColor: '#000', stopOpacity: 0.2 },
    style: { width: '100%', height: '100%' },
  },
};
