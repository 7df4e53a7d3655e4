import { about, controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { LogoImageDeck } from '@/components/pictures/LogoImageDeck';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { QBY_ICON } from '@/theme/assets';

export default {
  title: 'Molecules/LogoImageDeck',
  component: LogoImageDeck,
  parameters: about(
    'A component that displays up to three logo images in an overlapping deck formation.',
  ),
  argTypes: controls(
    property('cardSize', 'Size of each card in pixels', { control: 'number' }),
    property('logos', 'Array of logo configurations', { control: 'object' }),
  ),
} satisfies Presentation<typeof LogoImageDeck>;

const logo = {
  type: 'brand',
  source: { uri: getPictureAddress(QBY_ICON) },
  containerBackgroundColor: '#f0f0f0',
};

export const Basic: Story<typeof LogoImageDeck> = {
  args: { logos: [logo, logo, logo], cardSize: 80 },
};
