/*
 * Shows the large retailer header at full width. Its control descriptions and sample retailer come
 * from the module that the other retailer stories share.
 */
import { controls } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import * as retailer from '@/catalogue/retailerStories';
import { RetailerDetailsHeader } from '@/screens/retailers/details/RetailerDetailsHeader';

export default {
  title: 'Molecules/RetailerDetailsHeader',
  component: RetailerDetailsHeader,
  argTypes: controls(
    retailer.headerTranslation,
    retailer.logoSource,
    retailer.shopButtonOnPress,
    retailer.favouriteButtonOnPress,
  ),
  decorators: [inFrame({ width: '100%' })],
} satisfies Presentation<typeof RetailerDetailsHeader>;

/**
 * The icon follows the spread, so 'star' wins over an icon in the sample retailer.
 */
export const Basic: Story<typeof RetailerDetailsHeader> = {
  args: { ...retailer.sampleRetailer, favouriteButtonIcon: 'star' },
};
