/*
 * Shows a retailer's card in the catalogue, with sample text and a logo taken from the theme's
 * assets. `onPress` is listed in the table but has its control turned off.
 */
import { about, controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { RetailerCard } from '@/screens/retailers/RetailerCard';
import { LANTERNHOUSE_LOGO } from '@/theme/assets';

export default {
  title: 'Atoms/RetailerCard',
  component: RetailerCard,
  parameters: about('A Card used for retailers'),
  argTypes: controls(
    property('name', 'The name of the retailer'),
    property('information', 'The information about the retailer'),
    property('imageUrl', 'Image uri of the retailer'),
    property('onPress', 'Used to determine the onPress action', { control: false }),
  ),
} satisfies Presentation<typeof RetailerCard>;

/**
 * `imageUrl` is an image source object, not a plain string, so the address from
 * `getPictureAddress` has to be wrapped as `uri`.
 */
export const Basic: Story<typeof RetailerCard> = {
  args: {
    name: 'Tesco Groceries',
    imageUrl: { uri: getPictureAddress(LANTERNHOUSE_LOGO) },
    information: 'up to £30.00 donation',
  },
};
